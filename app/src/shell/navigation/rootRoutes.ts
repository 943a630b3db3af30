import type { StaticScreenProps } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { lazyView } from '@/core/helpers/lazyView';
import type { RootRoute, RootStackParams } from './rootStackParams';

type RouteHeader = {
  title?: string;
  /** For pages whose title stands in one place, whatever the others do. */
  isLeftAligned?: boolean;
  hasNoRightSide?: boolean;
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
    screen: lazyView(
      async () =>
        (await import('@/components/Contests/screen/ContestListLoadingScreen')).ContestListLoadingScreen,
    ),
  },
  Contests: {
    screen: lazyView(
      async () => (await import('@/components/Contests/screen/ContestsScreen')).ContestsScreen,
    ),
  },
  MyJoinedContestsLoading: {
    screen: lazyView(
      async () =>
        (await import('@/components/MyJoinedContests/MyJoinedContestsLoadingScreen'))
          .MyJoinedContestsLoadingScreen,
    ),
  },
  MyJoinedContests: {
    screen: lazyView(
      async () =>
        (await import('@/components/MyJoinedContests/MyJoinedContestsScreen')).MyJoinedContestsScreen,
    ),
  },
  ContestDetailsScreen: {
    screen: lazyView(
      async () => (await import('@/components/ContestDetail/ContestDetailsScreen')).ContestDetailsScreen,
    ),
  },
  LeaderboardScreenV2: {
    screen: lazyView(
      async () => (await import('@/components/ContestDetail/v2/LeaderboardScreenV2')).LeaderboardScreenV2,
    ),
  },
  Leaderboard: {
    screen: lazyView(
      async () => (await import('@/components/Leaderboard/screen/LeaderboardScreen')).LeaderboardScreen,
    ),
  },
  LeaderboardPage: {
    screen: lazyView(
      async () =>
        (await import('@/components/SeriesLeaderboards/LeaderboardPageScreen')).LeaderboardPageScreen,
    ),
    header: { title: 'Leaderboard' },
  },
  LBScoreBreakupScreen: {
    screen: lazyView(
      async () =>
        (await import('@/components/SeriesLeaderboards/breakup/LBScoreBreakupScreen')).LBScoreBreakupScreen,
    ),
    header: { title: 'Leaderboard' },
  },
  LBMatchesPage: {
    screen: lazyView(
      async () => (await import('@/components/SeriesLeaderboards/matches/LBMatchesPage')).LBMatchesPage,
    ),
    header: { title: 'Leaderboard Matches' },
  },
  LBHowToPlayScreen: {
    screen: lazyView(
      async () =>
        (await import('@/components/SeriesLeaderboards/howToPlay/LBHowToPlayScreen')).LBHowToPlayScreen,
    ),
    header: { hasNoRightSide: true },
  },
  SeriesLeaderboard: {
    screen: lazyView(
      async () =>
        (await import('@/components/SeriesLeaderboards/series/SeriesLeaderboardScreen'))
          .SeriesLeaderboardScreen,
    ),
  },
  SeriesLeaderboardDetail: {
    screen: lazyView(
      async () =>
        (await import('@/components/SeriesLeaderboards/series/SeriesLeaderboardDetailScreen'))
          .SeriesLeaderboardDetailScreen,
    ),
  },
  BTEHowToPlay: {
    screen: lazyView(
      async () =>
        (await import('@/components/SeriesLeaderboards/howToPlay/BTEHowToPlayScreen')).BTEHowToPlayScreen,
    ),
    header: { title: 'HOW TO PLAY' },
  },
  ContestSectionView: {
    screen: lazyView(
      async () =>
        (await import('@/components/Contests/sections/ContestSectionViewScreen')).ContestSectionViewScreen,
    ),
  },
  ContestListViewV2: {
    screen: lazyView(
      async () =>
        (await import('@/components/Contests/sections/ContestListViewV2Screen')).ContestListViewV2Screen,
    ),
  },
  MyJoinedContestsV2: {
    screen: lazyView(
      async () =>
        (await import('@/components/Contests/sections/MyJoinedContestsV2Screen')).MyJoinedContestsV2Screen,
    ),
  },
  ContestsOldListViewNewTiles: {
    screen: lazyView(
      async () =>
        (await import('@/components/Contests/screen/ContestsScreen')).ContestsScreenOldListViewNewTiles,
    ),
  },
  MyContestsScreenOldViewNewTiles: {
    screen: lazyView(
      async () =>
        (await import('@/components/MyJoinedContests/MyJoinedContestsScreen'))
          .MyContestsScreenOldViewNewTiles,
    ),
  },
  ChooseTeamLoading: {
    screen: lazyView(
      async () =>
        (await import('@/components/CreateTeam/loading/ChooseTeamLoadingScreen')).ChooseTeamLoadingScreen,
    ),
    header: { title: 'CREATE TEAM' },
  },
  ChooseTeam: {
    screen: lazyView(
      async () => (await import('@/components/CreateTeam/chooseTeam/ChooseTeamScreen')).ChooseTeamScreen,
    ),
    header: { title: 'CREATE TEAM', hasNoRightSide: true },
  },
  CreateTeam: {
    screen: lazyView(
      async () => (await import('@/components/CreateTeam/picking/CreateTeamScreen')).CreateTeamScreen,
    ),
  },
  MyTeam: {
    screen: lazyView(async () => (await import('@/components/CreateTeam/myTeams/MyTeamScreen')).MyTeamScreen),
  },
  TeamPreview: {
    screen: lazyView(
      async () => (await import('@/components/CreateTeam/preview/TeamPreviewScreen')).TeamPreviewScreen,
    ),
  },
  ChooseCaptain: {
    screen: lazyView(
      async () => (await import('@/components/CreateTeam/captain/ChooseCaptainScreen')).ChooseCaptainScreen,
    ),
  },
  ChooseSubstitutes: {
    screen: lazyView(
      async () =>
        (await import('@/components/CreateTeam/substitutes/ChooseSubstitutesScreen')).ChooseSubstitutesScreen,
    ),
  },
  SubsInfo: {
    screen: lazyView(
      async () =>
        (await import('@/components/CreateTeam/substitutes/SubstituteInfoScreen')).SubstituteInfoScreen,
    ),
  },
  PlayerProfile: {
    screen: lazyView(
      async () => (await import('@/components/CreateTeam/playerProfile/PlayerProfile')).PlayerProfile,
    ),
  },
  CompletedPlayerStats: {
    screen: lazyView(
      async () => (await import('@/components/Scores/playerStats/CompletedPlayerStats')).CompletedPlayerStats,
    ),
  },
  FullScoreBoard: {
    screen: lazyView(
      async () => (await import('@/components/Scores/fullScoreboard/FullScoreBoard')).FullScoreBoard,
    ),
  },
  Downloader: {
    screen: lazyView(
      async () => (await import('@/components/Leaderboard/download/DownloaderScreen')).DownloaderScreen,
    ),
    header: { title: 'Download Teams', hasNoRightSide: true },
  },
  PrivateContest: {
    screen: lazyView(
      async () => (await import('@/components/PrivateContest/PrivateContestScreen')).PrivateContestScreen,
    ),
  },
  InviteFriends: {
    screen: lazyView(
      async () =>
        (await import('@/components/PrivateContest/invite/InviteFriendsScreen')).InviteFriendsScreen,
    ),
  },
  InviteCode: {
    screen: lazyView(
      async () => (await import('@/components/PrivateContest/inviteCode/InviteCodeScreen')).InviteCodeScreen,
    ),
    header: { title: 'Private Contest' },
  },
  PrivateContestTransactions: {
    screen: lazyView(
      async () =>
        (await import('@/components/PrivateContest/transactions/PrivateContestTransactions'))
          .PrivateContestTransactions,
    ),
  },
  Challenger: {
    screen: lazyView(async () => (await import('@/modules/challenger/screen/Challenger')).Challenger),
  },
  More: { screen: lazyView(async () => (await import('@/web/more/MoreMenuScreen')).MoreMenuScreen) },
  MoreMenuWebView: {
    screen: lazyView(async () => (await import('@/web/pages/MoreMenuWebView')).MoreMenuWebView),
  },
  ExpertAdviceWebView: {
    screen: lazyView(async () => (await import('@/web/pages/ExpertAdviceWebView')).ExpertAdviceWebView),
  },
  PromotionsWebView: {
    screen: lazyView(async () => (await import('@/web/pages/PromotionsWebView')).PromotionsWebView),
  },
  VideoLibraryWebView: {
    screen: lazyView(async () => (await import('@/web/pages/VideoLibraryWebView')).VideoLibraryWebView),
  },
  MoreMenuTicketsView: {
    screen: lazyView(
      async () => (await import('@/web/pages/tickets/MoreMenuTicketsView')).MoreMenuTicketsView,
    ),
  },
  PromoCashExpiry: {
    screen: lazyView(async () => (await import('@/wallet/myWallet/PromoCashExpiry')).PromoCashExpiry),
    header: { title: 'My Wallet', hasNoRightSide: true },
  },
  BonusCashPage: {
    screen: lazyView(async () => (await import('@/wallet/bonusCash/page/BonusCashPage')).BonusCashPage),
    header: { title: 'Bonus Cash' },
  },
  BonusCashHistory: {
    screen: lazyView(
      async () => (await import('@/wallet/bonusCash/history/BonusCashHistory')).BonusCashHistory,
    ),
    header: { title: 'Bonus Cash' },
  },
  VipLanding: {
    screen: lazyView(async () => (await import('@/wallet/vip/VipLanding')).VipLanding),
    header: { title: 'VIP' },
  },
  VipContactUsScreen: {
    screen: lazyView(async () => (await import('@/wallet/vip/VipContactUsScreen')).VipContactUsScreen),
  },
  PexoContainer: {
    screen: lazyView(async () => (await import('@/web/container/PexoContainer')).PexoContainer),
  },
  CarromLobby: {
    screen: lazyView(async () => (await import('@/carrom/lobby/CarromLobby')).CarromLobby),
  },
  UpdatePage: {
    screen: lazyView(async () => (await import('@/ui/ota/UpdatePage')).UpdatePage),
    header: { title: 'App Update', isLeftAligned: true },
  },
  Test: {
    screen: lazyView(async () => (await import('../developer/TestScreen')).TestScreen),
    header: { title: 'Test screen', isLeftAligned: false },
  },
} satisfies { [Name in RootRoute]?: Route<Name> };
