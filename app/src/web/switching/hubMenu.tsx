/*
 * Builds the options of the hub bar's More menu, each a title, a test id, an icon and an action
 * that leads to a page. hubMenu picks the list for a lobby; useHubBar finds the tapped option in
 * that list and calls its `open` with the lobby.
 */
import type { MoreMenuOption } from '@floating-action-bar';
import { Screen } from '@/core/constants/Screen';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { colors } from '@/ui/theme/LegacyTheme';
import { MenuIcon, type MenuIconName } from '../more/MenuIcon';
import { openMenuPage } from '../more/openMenuPage';

/** The lobbies that stand in the hub. */
export type HubLobby = typeof Screen.MATCH_CENTER | typeof Screen.CARROM_LOBBY;
/**
 * A tap hands back the package's MoreMenuOption, which is typed without `open`, so the option is
 * looked up again by title. Titles must therefore differ within one menu.
 */
export type HubOption = MoreMenuOption & { open: (from: HubLobby) => void };

const { FAB } = TaxonomyEvents;

/**
 * Runs while the module loads, so the options and their icon elements are made once and shared by
 * both lobbies.
 */
const option = (title: string, testID: string, icon: MenuIconName, open: HubOption['open']): HubOption => ({
  title,
  testID,
  icon: <MenuIcon name={icon} color={colors.textWhite} />,
  open,
});

/**
 * Callers pass a name such as 'pexoBafForHV' as appUrl, not a web address.
 */
export const openHubPage = (appUrl: string) => NavigationService.navigate(Screen.PEXOCONTAINER, { appUrl });

const withdraw = option('Withdraw', 'withdraw', 'bank', () => {
  openHubPage('pexoWithDrawForHV');
  Taxonomy.queue(FAB.T_WITHDRAW_CLICK);
});
const promotions = option('Promotions', 'promotions', 'gift', () => {
  openMenuPage('promotionsWV');
  Taxonomy.queue(FAB.T_PROMOTIONS_CLICK);
});
const joinPrivate = option('Join Private Contests', 'joinPrivateContests', 'mail', () =>
  NavigationService.navigate('InviteCode'),
);
const privateTransactions = option(
  'Private Contests Transactions',
  'privateContestsTransactions',
  'terms',
  () => NavigationService.navigate('PrivateContestTransactions'),
);
const points = option('Fantasy Point System', 'fantasySystem', 'points', () =>
  openMenuPage('zorvaniPointSystemWV'),
);
/**
 * The one option that uses `from`: the same entry leads to a different help page in each lobby.
 */
const support = option('Help and Support', 'chat', 'help', (from) => {
  openHubPage(from === Screen.MATCH_CENTER ? 'vpxHelpSupportHV' : 'carromHelpSupportHV');
  Taxonomy.queue(FAB.T_HELP_AND_SUPPORT_CLICK);
});

/** The options of a lobby. */
export const hubMenu = (from: HubLobby): HubOption[] =>
  from === Screen.MATCH_CENTER
    ? [withdraw, promotions, joinPrivate, privateTransactions, points, support]
    : [withdraw, support];
