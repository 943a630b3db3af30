import { isPlaystoreBuild } from '@/core/constants/flavour';
import { Screen } from '@/core/constants/Screen';
import { isIOS } from '@/core/platformName';
import type { MainTabbarParams } from '../rootStackParams';
import type { FooterIconName } from './FooterIcon';

export type FooterButton = {
  /** The position of the button's tab on this platform, whether or not the tabs before it are drawn. */
  index: number;
  title: string;
  /** The tab; without one the button leaves the client. */
  navigateTo?: string;
  icon: FooterIconName;
  /** Pictures from the configuration, in place of the icon. */
  remote?: { plain: string; active: string };
};

type Situation = {
  routeNames: readonly string[];
  attributes: Record<string, unknown> | undefined;
  tabbarParams: MainTabbarParams;
};

function leagueIcon({ videoTabIcon, videoTabIconActive, videoTabIconInactive }: MainTabbarParams) {
  if (!videoTabIcon || !videoTabIconActive || !videoTabIconInactive) return undefined;
  return { plain: videoTabIconInactive, active: videoTabIconActive };
}

/** The footer's buttons for this flavour, platform and user; one whose page does not exist leads nowhere. */
export function footerButtons({ routeNames, attributes, tabbarParams }: Situation): FooterButton[] {
  const hasLeague = isIOS() && !!tabbarParams.showLeagueIconInBottomBar;
  const hasSiblings = !isPlaystoreBuild && !isIOS();
  const shift = isIOS() ? 1 : 0;
  const all: (FooterButton & { isShown: boolean })[] = [
    { index: 0, title: 'Home', navigateTo: Screen.MATCH_CENTER, icon: 'home', isShown: true },
    {
      index: 1,
      title: 'League',
      navigateTo: Screen.VIDEO_LIB_WEBVIEW,
      icon: 'league',
      remote: leagueIcon(tabbarParams),
      isShown: hasLeague,
    },
    {
      index: 2 + shift,
      title: 'Carrom',
      navigateTo: Screen.CARROM_LOBBY,
      icon: 'carrom',
      isShown: hasSiblings && !!attributes?.carromButton,
    },
    { index: 3 + shift, title: 'Poker', icon: 'poker', isShown: hasSiblings && !!attributes?.pokerButton },
    {
      index: 1 + shift,
      title: 'Refer & Earn',
      navigateTo: Screen.BAF,
      icon: 'refer',
      isShown: !isPlaystoreBuild,
    },
    { index: 4 + shift, title: 'More', navigateTo: Screen.More, icon: 'more', isShown: true },
  ];
  return all
    .filter(({ isShown, navigateTo }) => isShown && (!navigateTo || routeNames.includes(navigateTo)))
    .map(({ isShown, ...button }) => button);
}
