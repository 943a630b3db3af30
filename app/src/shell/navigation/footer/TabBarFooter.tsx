/*
 * Draws the bar under the tabs from the navigator's state, the user's attributes and the tab bar's
 * parameters. `footerButtons` decides which buttons there are, `TabElement` draws them, and
 * `press` sends each press to a tab, the Carrom gate or the poker launch. The tooltip about the
 * club lies in the same bar.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HALVORO_BUNDLE } from '@/core/constants/flavour';
import { Screen } from '@/core/constants/Screen';
import { useAppSelector } from '@/core/store/hooks';
import { colors } from '@/ui/theme/LegacyTheme';
import type { MainTabbarParams } from '../rootStackParams';
import { ClubUpgradeTooltip } from './ClubUpgradeTooltip';
import { type FooterButton, footerButtons } from './footerButtons';
import { reportTabPress } from './reportTabPress';
import { TabElement } from './TabElement';
import { useCarromGate } from './useCarromGate';
import { usePokerLaunch } from './usePokerLaunch';

type Props = BottomTabBarProps & { tabbarParams: MainTabbarParams };

export function TabBarFooter({ state, navigation, tabbarParams }: Props) {
  const { bottom } = useSafeAreaInsets();
  const attributes = useAppSelector(({ allHMSData }) => allHMSData.attributes);
  // Read up here but acted on after the last hook, because React needs the same hooks in the same
  // order on each draw.
  const isInHub = useAppSelector(({ root }) => root.bundleType === HALVORO_BUNDLE);
  const openCarrom = useCarromGate();
  const launchPoker = usePokerLaunch();
  const activeRoute = state.routes[state.index]?.name;
  const buttons = footerButtons({ routeNames: state.routeNames, attributes, tabbarParams });

  const press = ({ navigateTo }: FooterButton) => {
    // A button without a tab leaves before the report, so `reportTabPress` is not called for
    // poker.
    if (!navigateTo) return void launchPoker();
    reportTabPress(navigateTo);
    // Carrom is reported like a tab, but the gate's function is called in place of navigating
    // directly.
    if (navigateTo === Screen.CARROM_LOBBY) openCarrom();
    else navigation.navigate(navigateTo);
  };

  // The hub's floating bar lies in its place.
  if (isInHub) return null;
  return (
    <View role="tablist" style={[styles.footer, { paddingBottom: bottom }]}>
      <ClubUpgradeTooltip />
      {buttons.map((button) => (
        <TabElement
          key={button.title}
          {...button}
          isActive={button.navigateTo === activeRoute}
          onPress={() => press(button)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    backgroundColor: colors.bgWhite,
    shadowColor: colors.shadowBlack,
    shadowOffset: { width: 0, height: -2 },
    shadowOpacity: 0.12,
    shadowRadius: 5.5,
    elevation: 12,
  },
});
