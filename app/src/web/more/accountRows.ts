/*
 * Defines the menu rows that concern the user's account and money, together with the action behind
 * the contact row. Most targets are web pages opened in one container screen by their key, the
 * others are screens of the app. The rows are plain data whose open functions run on a press. Only
 * a type is imported from moreMenuItems, which itself imports these rows, so the two modules don't
 * depend on each other in a circle at run time.
 */
import { Screen } from '@/core/constants/Screen';
import { VipEnums } from '@/core/constants/VipEnums';
import { WebView } from '@/core/constants/WebView';
import { appStore } from '@/core/store/appStore';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import type { MoreMenuItem } from './moreMenuItems';
import { openMenuPage } from './openMenuPage';

const { BONUS, QUIZZER } = TaxonomyEvents;
const QUIZ_KEY = WebView.pexoAppUrlKey.QUIZZER;

/**
 * Returns a function instead of navigating, so that it can stand directly as a row's open. Code
 * that wants to navigate at once has to call the result too, as the bonus row does.
 */
const openPage = (appUrl: string) => () => NavigationService.navigate(Screen.PEXOCONTAINER, { appUrl });

/**
 * Navigates by itself because openPage can't pass query parameters. "as const" keeps the icon as
 * the literal "question", which the icon type requires; a plain string would not fit.
 */
const quiz = {
  id: 'quizzer',
  title: 'ZeviChallenge',
  icon: 'question',
  open() {
    Taxonomy.queue(QUIZZER.T_CLICK_ON_QUIZZER_ICON, { initPoint: 'more_menu' });
    NavigationService.navigate(Screen.PEXOCONTAINER, {
      appUrl: QUIZ_KEY,
      queryParams: { initiationPoint: 'more_menu' },
    });
  },
} as const;

/**
 * A function, unlike the other rows here, because its last child depends on the argument: six
 * children without the quiz, seven with it.
 */
export const accountDetails = (hasQuiz: boolean): MoreMenuItem => ({
  id: 'accountDetails',
  title: 'Account Details',
  icon: 'account',
  children: [
    { id: 'myaccount', title: 'My Account', icon: 'account', open: openPage('pexoMyAccountWV') },
    { id: 'transaction', title: 'View Transactions', icon: 'terms', open: openPage('pexoTransactionsWV') },
    {
      id: 'bonus',
      title: 'Bonus Summary',
      icon: 'gift',
      open() {
        Taxonomy.queue(BONUS.T_BONUS_SUMMARY_CLICKED);
        openPage('pexoBonusWV')();
      },
    },
    {
      id: 'ticket',
      title: 'Tickets',
      icon: 'ticket',
      open: () => NavigationService.navigate('MoreMenuTicketsView'),
    },
    { id: 'acl', title: 'Add Cash Limits', icon: 'limits', open: openPage('pexoACLWV') },
    {
      id: 'private-contest-transactions',
      title: 'Private Contest Transactions',
      icon: 'terms',
      open: () => NavigationService.navigate(Screen.PRIVATE_CONTEST_TRANSACTIONS),
    },
    ...(hasQuiz ? [quiz] : []),
  ],
});

export const bonusCash: MoreMenuItem = {
  id: 'bonusCash',
  title: 'Bonus Cash',
  icon: 'coins',
  open: () => NavigationService.navigate(Screen.BONUSCASH),
};

export const withdrawals: MoreMenuItem = {
  id: 'withdrawals',
  title: 'Withdrawals',
  icon: 'bank',
  children: [
    { id: 'withdraw', title: 'Request Withdrawals', icon: 'bank', open: openPage('pexoWithdrawWV') },
    {
      id: 'withdrawHistory',
      title: 'Withdrawal History',
      icon: 'terms',
      open: openPage('pexoWithdrawHistoryWV'),
    },
  ],
};

/** VIP users have an adviser of their own, where the configuration names one. */
export function openContact() {
  // Read at the moment of the press, so a club or configuration that loaded after the menu was
  // built still counts.
  const { root, vip } = appStore.getState();
  const isVip = vip.vipInfo.currentClub?.id === VipEnums.VIP_CLUB_ENUMS.VIP_CLUB_ID;
  // Both conditions must hold. A user without a current club, or a VIP without configured details,
  // gets the general contact page.
  if (isVip && root.configData.zkData?.appConfigs?.RMDetails) {
    NavigationService.navigate(Screen.VIP_CONTACT_US_SCREEN, {});
  } else openMenuPage('contactUsWV');
}
