import { getHeaderTitle } from '@react-navigation/elements';
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useOpenTab } from '@/components/Header/useOpenTab';
import { HALVORO_BUNDLE } from '@/core/constants/flavour';
import { Screen } from '@/core/constants/Screen';
import { useAppSelector } from '@/core/store/hooks';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { HeaderBackButton } from '@/ui/common/HeaderBackButton';
import { HeaderBackground } from '@/ui/common/HeaderBackground';
import { ProductLogo } from '@/ui/icons/ProductLogo';
import { CardText } from '@/ui/text/CardText';
import { headerHeight } from '@/ui/theme/headerHeight';
import { colors } from '@/ui/theme/LegacyTheme';
import { isSmallPhone } from '@/ui/theme/windowSize';
import { RummySwitchButton } from '@/web/switching/RummySwitchButton';
import { useHeaderSwitch } from '@/web/switching/useRummySwitch';

/** These bring their own way out, the hub's floating bar. */
const HUB_LOBBIES: readonly string[] = [Screen.MATCH_CENTER, Screen.CARROM_LOBBY];

const goToLobby = () => NavigationService.navigate(Screen.MATCH_CENTER);

/** The hub has no footer, so its other tabs need an arrow to the lobby. */
function useIsHubTab() {
  const isInHub = useAppSelector(({ root }) => root.bundleType === HALVORO_BUNDLE);
  const tab = useOpenTab();
  return isInHub && !!tab && !HUB_LOBBIES.includes(tab);
}

/** The one header of the stack: the back arrow, a title or what stands for it, and the route's right side. */
export function RootHeader({ back, navigation, options }: NativeStackHeaderProps) {
  const { top } = useSafeAreaInsets();
  const { headerLeft, headerRight, headerTitle, headerTitleAlign } = options;
  const isHubTab = useIsHubTab();
  const canGoBack = !!back || isHubTab;
  const common = { tintColor: colors.textWhite, canGoBack };
  const title = getHeaderTitle(options, '');
  // Too long for its line, it would break in its middle.
  const isWord = !title.includes(' ');
  const hasSwitch = useHeaderSwitch();

  const middle = () => {
    if (typeof headerTitle === 'function')
      return headerTitle({ children: title, tintColor: common.tintColor });
    if (!title && !headerLeft && !canGoBack) return <ProductLogo isShort={hasSwitch || isSmallPhone} />;
    return (
      <CardText
        weight="bold"
        size={15}
        color={colors.textWhite}
        lines={isWord ? 1 : 2}
        adjustsFontSizeToFit={isWord || isSmallPhone}
        minimumFontScale={0.7}
        style={[styles.title, headerTitleAlign !== 'left' && styles.centred]}
      >
        {title}
      </CardText>
    );
  };

  return (
    <View style={{ paddingTop: top }}>
      <HeaderBackground />
      <View style={styles.bar}>
        <View style={styles.side}>
          {headerLeft?.(common) ??
            (canGoBack ? (
              <HeaderBackButton onClickHandler={back ? navigation.goBack : goToLobby} />
            ) : (
              <RummySwitchButton />
            ))}
        </View>
        <View style={styles.middle}>{middle()}</View>
        <View style={styles.side}>{headerRight?.(common)}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: headerHeight, flexDirection: 'row', alignItems: 'center' },
  side: { minWidth: 16 },
  /** The logo stands where the skeleton has it, whatever the right side needs. */
  middle: { flex: 1, alignItems: 'flex-start' },
  title: { alignSelf: 'stretch', marginHorizontal: isSmallPhone ? 6 : 12 },
  centred: { textAlign: 'center' },
});
