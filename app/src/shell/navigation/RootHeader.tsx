import { getHeaderTitle } from '@react-navigation/elements';
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIOS } from '@/core/platformName';
import { HeaderBackButton } from '@/ui/common/HeaderBackButton';
import { HeaderBackground } from '@/ui/common/HeaderBackground';
import { ProductLogo } from '@/ui/icons/ProductLogo';
import { CardText } from '@/ui/text/CardText';
import { headerHeight } from '@/ui/theme/headerHeight';
import { colors } from '@/ui/theme/LegacyTheme';
import { RummySwitchButton } from '@/web/switching/RummySwitchButton';
import { useHeaderSwitch } from '@/web/switching/useRummySwitch';

/** The one header of the stack: the back arrow, a title or what stands for it, and the route's right side. */
export function RootHeader({ back, navigation, options }: NativeStackHeaderProps) {
  const { top } = useSafeAreaInsets();
  const { headerLeft, headerRight, headerTitle, headerTitleAlign } = options;
  const canGoBack = !!back;
  const common = { tintColor: colors.textWhite, canGoBack };
  const title = getHeaderTitle(options, '');
  const hasSwitch = useHeaderSwitch();

  const middle = () => {
    if (typeof headerTitle === 'function')
      return headerTitle({ children: title, tintColor: common.tintColor });
    if (!title && !headerLeft && !canGoBack) return <ProductLogo isShort={hasSwitch} />;
    return (
      <CardText
        weight="bold"
        size={15}
        color={colors.textWhite}
        lines={2}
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
            (canGoBack ? <HeaderBackButton onClickHandler={navigation.goBack} /> : <RummySwitchButton />)}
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
  /** The logo stands where the skeleton has it, unless the right side needs the room. */
  middle: { flex: 1, alignItems: isIOS() ? 'center' : 'flex-start' },
  title: { alignSelf: 'stretch', marginHorizontal: 12 },
  centred: { textAlign: 'center' },
});
