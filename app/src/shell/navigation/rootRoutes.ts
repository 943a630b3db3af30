import type { StaticScreenProps } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { lazyView } from '@/core/helpers/lazyView';
import type { RootRoute, RootStackParams } from './rootStackParams';

type RouteHeader = {
  title?: string;
  /** For pages whose title stands in one place, whatever the others do. */
  isLeftAligned?: boolean;
  hasNoRightSide?: boolean;
  /** The screen draws its own. */
  isHidden?: boolean;
};

export type Route<Name extends RootRoute = RootRoute> = {
  screen: ComponentType<StaticScreenProps<RootStackParams[Name]>>;
  header?: RouteHeader;
};

/** The screens that exist, each loaded when it is first opened. */
export const rootRoutes = {
  Home: {
    screen: lazyView(async () => (await import('@/components/Lobby/MatchCenterScreen')).MatchCenterScreen),
  },
  ContestListLoading: {
    screen: lazyView(async () => (await import('@/components/later')).ContestListLoadingScreen),
  },
  Contests: {
    screen: lazyView(async () => (await import('@/components/later')).ContestsScreen),
  },
  MyJoinedContestsLoading: {
    screen: lazyView(async () => (await import('@/components/later')).MyJoinedContestsLoadingScreen),
  },
  MyJoinedContests: {
    screen: lazyView(async () => (await import('@/components/later')).MyJoinedContestsScreen),
  },
  ContestDetailsScreen: {
    screen: lazyView(async () => (await import('@/components/later')).ContestDetailsScreen),
  },
  LeaderboardScreenV2: {
    screen: lazyView(async () => (await import('@/components/later')).LeaderboardScreenV2),
  },
  Leaderboard: {
    screen: lazyView(async () => (await import('@/components/later')).LeaderboardScreen),
  },
  LeaderboardPage: {
    screen: lazyView(async () => (await import('@/components/later')).LeaderboardPageScreen),
    header: { title: 'Leaderboard' },
  },
  LBScoreBreakupScreen: {
    screen: lazyView(async () => (await import('@/components/later')).LBScoreBreakupScreen),
    header: { title: 'Leaderboard' },
  },
  LBMatchesPage: {
    screen: lazyView(async () => (await import('@/components/later')).LBMatchesPage),
    header: { title: 'Leaderboard Matches' },
  },
  LBHowToPlayScreen: {
    screen: lazyView(async () => (await import('@/components/later')).LBHowToPlayScreen),
    header: { hasNoRightSide: true },
  },
  SeriesLeaderboard: {
    screen: lazyView(async () => (await import('@/components/later')).SeriesLeaderboardScreen),
  },
  SeriesLeaderboardDetail: {
    screen: lazyView(async () => (await import('@/components/later')).SeriesLeaderboardDetailScreen),
  },
  BTEHowToPlay: {
    screen: lazyView(async () => (await import('@/components/later')).BTEHowToPlayScreen),
    header: { title: 'HOW TO PLAY' },
  },
  ContestSectionView: {
    screen: lazyView(async () => (await import('@/components/later')).ContestSectionViewScreen),
  },
  ContestListViewV2: {
    screen: lazyView(async () => (await import('@/components/later')).ContestListViewV2Screen),
  },
  MyJoinedContestsV2: {
    screen: lazyView(async () => (await import('@/components/later')).MyJoinedContestsV2Screen),
  },
  ContestsOldListViewNewTiles: {
    screen: lazyView(async () => (await import('@/components/later')).ContestsScreenOldListViewNewTiles),
  },
  MyContestsScreenOldViewNewTiles: {
    screen: lazyView(async () => (await import('@/components/later')).MyContestsScreenOldViewNewTiles),
  },
  ChooseTeamLoading: {
    screen: lazyView(async () => (await import('@/components/later')).ChooseTeamLoadingScreen),
    header: { title: 'CREATE TEAM' },
  },
  ChooseTeam: {
    screen: lazyView(async () => (await import('@/components/later')).ChooseTeamScreen),
    header: { title: 'CREATE TEAM', hasNoRightSide: true },
  },
  CreateTeam: {
    screen: lazyView(async () => (await import('@/components/later')).CreateTeamScreen),
  },
  MyTeam: {
    screen: lazyView(async () => (await import('@/components/later')).MyTeamScreen),
  },
  TeamPreview: {
    screen: lazyView(async () => (await import('@/components/later')).TeamPreviewScreen),
  },
  ChooseCaptain: {
    screen: lazyView(async () => (await import('@/components/later')).ChooseCaptainScreen),
  },
  ChooseSubstitutes: {
    screen: lazyView(async () => (await import('@/components/later')).ChooseSubstitutesScreen),
  },
  SubsInfo: {
    screen: lazyView(async () => (await import('@/components/later')).SubstituteInfoScreen),
  },
  PlayerProfile: {
    screen: lazyView(async () => (await import('@/components/later')).PlayerProfile),
  },
  CompletedPlayerStats: {
    screen: lazyView(async () => (await import('@/components/later')).CompletedPlayerStats),
  },
  FullScoreBoard: {
    screen: lazyView(async () => (await import('@/components/later')).FullScoreBoard),
  },
  Downloader: {
    screen: lazyView(async () => (await import('@/components/later')).DownloaderScreen),
    header: { title: 'Download Teams', hasNoRightSide: true },
  },
  PrivateContest: {
    screen: lazyView(async () => (await import('@/components/later')).PrivateContestScreen),
  },
  InviteFriends: {
    screen: lazyView(async () => (await import('@/components/later')).InviteFriendsScreen),
  },
  InviteCode: {
    screen: lazyView(async () => (await import('@/components/later')).InviteCodeScreen),
    header: { title: 'Private Contest' },
  },
  PrivateContestTransactions: {
    screen: lazyView(async () => (await import('@/components/later')).PrivateContestTransactions),
  },
  Challenger: {
    screen: lazyView(async () => (await import('@/components/later')).Challenger),
    header: { isHidden: true },
  },
  More: { screen: lazyView(async () => (await import('@/components/later')).MoreMenuScreen) },
  MoreMenuWebView: {
    screen: lazyView(async () => (await import('@/components/later')).MoreMenuWebView),
  },
  ExpertAdviceWebView: {
    screen: lazyView(async () => (await import('@/components/later')).ExpertAdviceWebView),
  },
  PromotionsWebView: {
    screen: lazyView(async () => (await import('@/components/later')).PromotionsWebView),
  },
  VideoLibraryWebView: {
    screen: lazyView(async () => (await import('@/components/later')).VideoLibraryWebView),
  },
  MoreMenuTicketsView: {
    screen: lazyView(async () => (await import('@/components/later')).MoreMenuTicketsView),
  },
  PromoCashExpiry: {
    screen: lazyView(async () => (await import('@/components/later')).PromoCashExpiry),
    header: { title: 'My Wallet', hasNoRightSide: true },
  },
  BonusCashPage: {
    screen: lazyView(async () => (await import('@/components/later')).BonusCashPage),
    header: { title: 'Bonus Cash' },
  },
  BonusCashHistory: {
    screen: lazyView(async () => (await import('@/components/later')).BonusCashHistory),
    header: { title: 'Bonus Cash' },
  },
  VipLanding: {
    screen: lazyView(async () => (await import('@/components/later')).VipLanding),
    header: { title: 'VIP' },
  },
  VipContactUsScreen: {
    screen: lazyView(async () => (await import('@/components/later')).VipContactUsScreen),
  },
  PexoContainer: {
    screen: lazyView(async () => (await import('@/components/later')).PexoContainer),
  },
  CarromLobby: {
    screen: lazyView(async () => (await import('@/components/later')).CarromLobby),
  },
  UpdatePage: {
    screen: lazyView(async () => (await import('@/components/later')).UpdatePage),
    header: { title: 'App Update', isLeftAligned: true },
  },
  Test: {
    screen: lazyView(async () => (await import('../developer/TestScreen')).TestScreen),
    header: { title: 'Test screen', isLeftAligned: false },
  },
} satisfies { [Name in RootRoute]?: Route<Name> };
