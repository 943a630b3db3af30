/*
 * Assembles the menu as a list of plain items, from the rows defined here and those of
 * accountRows. Each row is paired with a condition, and the ones whose condition fails are
 * dropped, so the order of the table is the order on screen. An item is either a link with an open
 * function or a parent with children.
 */
import { Screen } from '@/core/constants/Screen';
import type { Sport } from '@/core/records/matches';
import { appStore } from '@/core/store/appStore';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { endSession } from '@/shell/services/endSession';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { accountDetails, bonusCash, openContact, withdrawals } from './accountRows';
import type { MenuIconName } from './MenuIcon';
import { openMenuPage } from './openMenuPage';

/** A drawing of the menu's own, a picture of the service, or the sign of a sport. */
export type MenuSign = MenuIconName | { uri: string } | { sport: Sport };

type MenuEntry = { id: string; title: string; icon: MenuSign };
/**
 * The optional "children?: undefined" is what makes the union below distinguishable: a check of
 * item.children tells a link from a parent, and reading children is allowed on both.
 */
type MenuLink = MenuEntry & { open: () => void; children?: undefined };

/** A row leads somewhere, or opens the rows below it. */
export type MoreMenuItem = MenuLink | (MenuEntry & { children: MenuLink[]; onToggle?: () => void });

/**
 * The caller gathers these facts and passes them in, so the choice of rows doesn't read the store
 * or the platform itself.
 */
type MenuSituation = {
  isStoreFlavour: boolean;
  isIOS: boolean;
  hasUpdates: boolean;
  /** Users outside the chat's experiment choose among the help pages themselves. */
  hasHelpPages: boolean;
  hasQuiz: boolean;
  hasBonusCash: boolean;
};

/**
 * Shared by both variants of the help row. The menu screen looks for this id to place the switch
 * button under the row, so it has to be the same in both.
 */
const help = { id: 'helpAndSupport', title: 'Help and Support', icon: 'help' } as const;

const helpPages: MoreMenuItem = {
  ...help,
  children: [
    { id: 'help', title: 'FAQ', icon: 'question', open: () => openMenuPage('helpWV') },
    { id: 'helpcenter', title: 'Help Center', icon: 'book', open: () => openMenuPage('helpCenterWV') },
    { id: 'contact', title: 'Contact Us', icon: 'mail', open: openContact },
  ],
};

const helpChat: MoreMenuItem = {
  ...help,
  // Null for the header is passed on to the web view screen, since the chat page brings its own.
  open() {
    openMenuPage('chatbotWV', { header: null });
    Taxonomy.queue(TaxonomyEvents.GENERIC.CLICK_ON_HELP_AND_SUPPORT);
  },
};

const privateContest: MoreMenuItem = {
  id: 'invite',
  title: 'Join Private Contest',
  icon: 'friends',
  open() {
    Taxonomy.queue(
      TaxonomyEvents.INVITE_WITH_CODE.T_CLICK_ON_JOIN_CONTEST_WITH_INVITE_CODE_HAMBURGER_INITIATOR,
    );
    NavigationService.navigate(Screen.INVITE_CODE);
  },
};

const points: MoreMenuItem = {
  id: 'point',
  title: 'Fantasy Point System',
  icon: 'points',
  // The store key replaces the first key in the store flavour only; rows without one use the same
  // page in both.
  open: () => openMenuPage('zorvaniPointSystemWV', { storeKey: 'zorvaniPointSystemWVPS' }),
};

const videos: MoreMenuItem = {
  id: 'videos',
  title: 'Winners Speak',
  icon: 'video',
  open: () => NavigationService.navigate(Screen.VIDEO_LIB_WEBVIEW),
};

const legality: MoreMenuItem = {
  id: 'legal',
  title: 'Legality',
  icon: 'legal',
  open: () => openMenuPage('legalityWV', { storeKey: 'legalityWVPS' }),
};

const terms: MoreMenuItem = {
  id: 'tnc',
  title: 'Terms of Service',
  icon: 'terms',
  open: () => openMenuPage('tncWV', { storeKey: 'tncWVPS' }),
};

const update: MoreMenuItem = {
  id: 'update',
  title: 'App Update',
  icon: 'update',
  open: () => NavigationService.navigate(Screen.UPDATE_PAGE),
};

const logout: MoreMenuItem = {
  id: 'logout',
  title: 'Logout',
  icon: 'logout',
  // "void" marks the promise as deliberately not awaited, as open returns nothing.
  open: () => void endSession(appStore),
};

/** The menu's rows in their order, as far as this build, phone and user have them. */
export function moreMenuItems({
  isStoreFlavour,
  isIOS,
  hasUpdates,
  hasHelpPages,
  hasQuiz,
  hasBonusCash,
}: MenuSituation) {
  // The help entry is one slot with two variants, so the pages and the chat can't appear together.
  // For the store flavour on Android without updates, the conditions leave point, videos, legal,
  // tnc and logout; on an iPhone videos goes too.
  const rows: [isShown: boolean, MoreMenuItem][] = [
    [!isStoreFlavour, accountDetails(hasQuiz)],
    [!isStoreFlavour && hasBonusCash, bonusCash],
    [!isStoreFlavour, withdrawals],
    [!isStoreFlavour, privateContest],
    [true, points],
    [!isIOS, videos],
    [!isStoreFlavour, hasHelpPages ? helpPages : helpChat],
    [true, legality],
    [true, terms],
    [hasUpdates, update],
    [true, logout],
  ];
  // The condition is stripped after filtering, so callers receive bare items.
  return rows.filter(([isShown]) => isShown).map(([, item]) => item);
}
