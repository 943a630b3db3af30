import type { MenuIconName } from './MenuIcon';

export type MoreMenuItem = {
  id: string;
  title: string;
  icon?: MenuIconName;
  /** A row with children opens them in place of a page. */
  children?: MoreMenuItem[];
};

type MenuSituation = {
  isStoreFlavour: boolean;
  isIOS: boolean;
  hasUpdates: boolean;
  /** Users outside the chat's experiment choose among the help pages themselves. */
  hasHelpPages: boolean;
};

const helpPages: MoreMenuItem[] = [
  { id: 'help', title: 'FAQ', icon: 'question' },
  { id: 'helpcenter', title: 'Help Center', icon: 'book' },
  { id: 'contact', title: 'Contact Us', icon: 'mail' },
];

/** The menu's rows in their order, as far as this build, phone and user have them. */
export function moreMenuItems({ isStoreFlavour, isIOS, hasUpdates, hasHelpPages }: MenuSituation) {
  const isCashFlavour = !isStoreFlavour;
  const rows: [isShown: boolean, MoreMenuItem][] = [
    [
      isCashFlavour,
      {
        id: 'accountDetails',
        title: 'Account Details',
        icon: 'account',
        children: [{ id: 'ticket', title: 'Tickets', icon: 'ticket' }],
      },
    ],
    [true, { id: 'point', title: 'Fantasy Point System', icon: 'points' }],
    [!isIOS, { id: 'videos', title: 'Winners Speak', icon: 'video' }],
    [
      isCashFlavour,
      {
        id: 'helpAndSupport',
        title: 'Help and Support',
        icon: 'help',
        children: hasHelpPages ? helpPages : undefined,
      },
    ],
    [true, { id: 'legal', title: 'Legality', icon: 'legal' }],
    [true, { id: 'tnc', title: 'Terms of Service', icon: 'terms' }],
    [hasUpdates, { id: 'update', title: 'App Update', icon: 'update' }],
    [true, { id: 'logout', title: 'Logout', icon: 'logout' }],
  ];
  return rows.filter(([isShown]) => isShown).map(([, item]) => item);
}
