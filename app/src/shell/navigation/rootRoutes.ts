/*
 * Maps each route name of the root stack, except MainTabbar, to the component that draws it, its
 * header options and its background. The closing satisfies ties the map to RootStackParams both
 * ways: a name declared there without an entry here fails the type check, and so does an entry
 * with an undeclared name. It also keeps each entry's own shape, so code that reads header or
 * ground from an arbitrary entry must first treat it as a Route. The tabs reuse some of these
 * screens, so replacing one here changes its tab too.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { laterView } from '@/components/laterView';
import { lazyView } from '@/core/helpers/lazyView';
import { colors } from '@/ui/theme/LegacyTheme';
import type { RootRoute, RootStackParams } from './rootStackParams';

/**
 * Every field may be left out, and so may the whole header. Leaving it out isn't the same as
 * hiding it: Challenger sets isHidden, while Home has no header object at all, so a reader must
 * cope with undefined before it looks at a field.
 */
type RouteHeader = {
  /**
   * Not unique and not required: LeaderboardPage and LBScoreBreakupScreen both say 'Leaderboard',
   * and LBHowToPlayScreen has a header without a title. Tell routes apart by their key, not by
   * this text.
   */
  title?: string;
  /** For pages whose title stands in one place, whatever the others do. */
  isLeftAligned?: boolean;
  /**
   * Independent of the title: Downloader sets both, LBHowToPlayScreen sets this one alone.
   */
  hasNoRightSide?: boolean;
  /** The screen draws its own. */
  isHidden?: boolean;
};

/**
 * One entry of the map below. Given a name, it binds the screen to that route's params; without
 * one it stands for an entry of whichever route, with the params of all routes as a union. The map
 * uses the first form for its check, so each entry is measured against its own name.
 */
export type Route<Name extends RootRoute = RootRoute> = {
  /**
   * The component gets its params as route.params, typed by RootStackParams. For example,
   * Route<'MyJoinedContestsV2'> asks for a screen that takes { matchId: number }, while for
   * Route<'Home'> the params are undefined.
   */
  screen: ComponentType<StaticScreenProps<RootStackParams[Name]>>;
  /**
   * Belongs to the root stack's entry alone. A tab that borrows a screen takes the component and
   * the name, so neither this header nor the ground below goes with it: CarromLobby's dark ground,
   * for one, isn't part of its tab entry.
   */
  header?: RouteHeader;
  /** The background, which also shows under the phone's own bar; white by default. */
  ground?: string;
};

/** The screens that exist, each loaded when it is first opened. */
export const rootRoutes = {
  Home: {
    screen: lazyView(async () => (await import('@/components/Lobby/MatchCenterScreen')).MatchCenterScreen),
  },
  ContestListLoading: {
    screen: laterView('ContestListLoadingScreen'),
  },
  Contests: {
    screen: laterView('ContestsScreen'),
  },
  MyJoinedContestsLoading: {
    screen: laterView('MyJoinedContestsLoadingScreen'),
  },
  MyJoinedContests: {
    screen: laterView('MyJoinedContestsScreen'),
    ground: colors.liightShadedGray,
  },
  ContestDetailsScreen: {
    screen: laterView('ContestDetailsScreen'),
  },
  LeaderboardScreenV2: {
    screen: laterView('LeaderboardScreenV2'),
  },
  // Asked for by name; nothing in the client leads here.
  Leaderboard: {
    screen: laterView('LeaderboardScreen'),
  },
  LeaderboardPage: {
    screen: laterView('LeaderboardPageScreen'),
    header: { title: 'Leaderboard' },
  },
  LBScoreBreakupScreen: {
    screen: laterView('LBScoreBreakupScreen'),
    header: { title: 'Leaderboard' },
  },
  LBMatchesPage: {
    screen: laterView('LBMatchesPage'),
    header: { title: 'Leaderboard Matches' },
    ground: colors.bgGrayLighter5,
  },
  LBHowToPlayScreen: {
    screen: laterView('LBHowToPlayScreen'),
    header: { hasNoRightSide: true },
  },
  SeriesLeaderboard: {
    screen: laterView('SeriesLeaderboardScreen'),
  },
  SeriesLeaderboardDetail: {
    screen: laterView('SeriesLeaderboardDetailScreen'),
  },
  BTEHowToPlay: {
    screen: laterView('BTEHowToPlayScreen'),
    header: { title: 'HOW TO PLAY' },
  },
  ContestSectionView: {
    screen: laterView('ContestSectionViewScreen'),
  },
  ContestListViewV2: {
    screen: laterView('ContestListViewV2Screen'),
  },
  MyJoinedContestsV2: {
    screen: laterView('MyJoinedContestsV2Screen'),
    ground: colors.bgGrayLighter7,
  },
  // This route and the next are asked for by name; nothing in the client leads to them.
  ContestsOldListViewNewTiles: {
    screen: laterView('ContestsScreenOldListViewNewTiles'),
  },
  MyContestsScreenOldViewNewTiles: {
    screen: laterView('MyContestsScreenOldViewNewTiles'),
    ground: colors.liightShadedGray,
  },
  ChooseTeamLoading: {
    screen: laterView('ChooseTeamLoadingScreen'),
    header: { title: 'CREATE TEAM' },
  },
  // Asked for by name; nothing in the client leads here.
  ChooseTeam: {
    screen: laterView('ChooseTeamScreen'),
    header: { title: 'CREATE TEAM', hasNoRightSide: true },
  },
  CreateTeam: {
    screen: laterView('CreateTeamScreen'),
  },
  MyTeam: {
    screen: laterView('MyTeamScreen'),
  },
  TeamPreview: {
    screen: laterView('TeamPreviewScreen'),
    ground: colors.bgField,
  },
  ChooseCaptain: {
    screen: laterView('ChooseCaptainScreen'),
  },
  ChooseSubstitutes: {
    screen: laterView('ChooseSubstitutesScreen'),
  },
  SubsInfo: {
    screen: laterView('SubstituteInfoScreen'),
  },
  PlayerProfile: {
    screen: laterView('PlayerProfile'),
  },
  CompletedPlayerStats: {
    screen: laterView('CompletedPlayerStats'),
  },
  FullScoreBoard: {
    screen: laterView('FullScoreBoard'),
    ground: colors.bgGrayLighter7,
  },
  Downloader: {
    screen: laterView('DownloaderScreen'),
    header: { title: 'Download Teams', hasNoRightSide: true },
  },
  PrivateContest: {
    screen: laterView('PrivateContestScreen'),
    ground: colors.pcMianbg,
  },
  InviteFriends: {
    screen: laterView('InviteFriendsScreen'),
    ground: colors.pcMianbg,
  },
  InviteCode: {
    screen: laterView('InviteCodeScreen'),
    header: { title: 'Private Contest' },
    ground: colors.pcMianbg,
  },
  PrivateContestTransactions: {
    screen: laterView('PrivateContestTransactions'),
  },
  Challenger: {
    screen: laterView('Challenger'),
    header: { isHidden: true },
    ground: '#f4f6f8',
  },
  More: { screen: laterView('MoreMenuScreen') },
  MoreMenuWebView: {
    screen: laterView('MoreMenuWebView'),
    ground: colors.bgGrayLighter7,
  },
  ExpertAdviceWebView: {
    screen: laterView('ExpertAdviceWebView'),
  },
  PromotionsWebView: {
    screen: laterView('PromotionsWebView'),
    ground: '#e2e2e3',
  },
  VideoLibraryWebView: {
    screen: laterView('VideoLibraryWebView'),
  },
  MoreMenuTicketsView: {
    screen: laterView('MoreMenuTicketsView'),
  },
  PromoCashExpiry: {
    screen: laterView('PromoCashExpiry'),
    header: { title: 'My Wallet', hasNoRightSide: true },
    ground: colors.bgGrayLighter7,
  },
  BonusCashPage: {
    screen: laterView('BonusCashPage'),
    header: { title: 'Bonus Cash' },
    ground: colors.bgGrayLighter7,
  },
  BonusCashHistory: {
    screen: laterView('BonusCashHistory'),
    header: { title: 'Bonus Cash' },
    ground: colors.bgGrayLighter7,
  },
  VipLanding: {
    screen: laterView('VipLanding'),
    header: { title: 'VIP' },
  },
  VipContactUsScreen: {
    screen: laterView('VipContactUsScreen'),
  },
  PexoContainer: {
    screen: laterView('PexoContainer'),
  },
  CarromLobby: {
    screen: laterView('CarromLobby'),
    ground: '#0a2747',
  },
  UpdatePage: {
    screen: laterView('UpdatePage'),
    header: { title: 'App Update', isLeftAligned: true },
  },
  Test: {
    screen: lazyView(async () => (await import('../developer/TestScreen')).TestScreen),
    header: { title: 'Test screen', isLeftAligned: false },
  },
} satisfies { [Name in Exclude<RootRoute, 'MainTabbar'>]: Route<Name> };
