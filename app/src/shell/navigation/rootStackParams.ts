/*
 * Declares what each route must be given when it is opened, and derives the route names from those
 * declarations. A screen's own params type is imported where it has one; small shapes shared by
 * several routes are written here. The names then drive the route map, which must hold a screen
 * for each of them but MainTabbar. All imports are type imports and vanish at run time, so
 * depending on the screens' types loads none of their code and leaves them free to arrive lazily.
 */
import type { CarromLobbyParams } from '@/carrom/lobby/CarromLobby';
import type { ContestPageParams } from '@/components/ContestDetail/contestPageParams';
import type { ContestsParams } from '@/components/Contests/flatList/ContestsScreen';
import type { ContestListParams } from '@/components/Contests/sectionedLobby/ContestListViewV2Screen';
import type { ContestSectionParams } from '@/components/Contests/sectionedLobby/ContestSectionViewScreen';
import type { ChooseTeamParams } from '@/components/CreateTeam/chooseTeam/ChooseTeamScreen';
import type { ChooseTeamLoadingParams } from '@/components/CreateTeam/loading/ChooseTeamLoadingScreen';
import type { MyTeamParams } from '@/components/CreateTeam/myTeams/myTeamParams';
import type { CreateTeamParams } from '@/components/CreateTeam/picking/CreateTeamScreen';
import type { PlayerProfileParams } from '@/components/CreateTeam/playerProfile/PlayerProfile';
import type { TeamPreviewParams } from '@/components/CreateTeam/preview/teamPreviewParams';
import type { CaptainStep, SubstitutesStep } from '@/components/CreateTeam/teamJourney';
import type { MyJoinedContestsLoadingParams } from '@/components/MyJoinedContests/MyJoinedContestsLoadingScreen';
import type { MyJoinedContestsParams } from '@/components/MyJoinedContests/MyJoinedContestsScreen';
import type { InviteFriendsParams } from '@/components/PrivateContest/invite/InviteFriendsScreen';
import type { InviteCodeParams } from '@/components/PrivateContest/inviteCode/InviteCodeScreen';
import type { PrivateContestParams } from '@/components/PrivateContest/PrivateContestScreen';
import type { FullScoreBoardParams } from '@/components/Scores/fullScoreboard/FullScoreBoard';
import type { CompletedPlayerStatsParams } from '@/components/Scores/playerStats/CompletedPlayerStats';
import type { LBScoreBreakupParams } from '@/components/SeriesLeaderboards/breakup/LBScoreBreakupScreen';
import type { LBMatchesParams } from '@/components/SeriesLeaderboards/matches/LBMatchesPage';
import type { SeriesLeaderboardDetailParams } from '@/components/SeriesLeaderboards/series/SeriesLeaderboardDetailScreen';
import type { BonusCashHistoryParams } from '@/wallet/bonusCash/history/BonusCashHistory';
import type { PexoContainerParams } from '@/web/container/PexoContainer';
import type { ExpertAdviceWebViewParams } from '@/web/pages/ExpertAdviceWebView';
import type { MoreMenuWebViewParams } from '@/web/pages/MoreMenuWebView';
import type { PromotionsParams } from '@/web/pages/PromotionsWebView';

/** A page of the service, and where the user came from. */
type Page = {
  url?: string;
  /** Null hides it. */
  header?: null;
  initiationPoint?: string;
  /**
   * Text or number, so a strict comparison must first bring both sides to one type: 7 and '7'
   * don't match.
   */
  channelId?: string | number;
};
/**
 * Partial, because the tab may be opened with only some of the container's params, or with none.
 */
type BafParams = Partial<PexoContainerParams>;
/**
 * Shared by LeaderboardPage and LBHowToPlayScreen. Only lbId is required, and it is a number, so
 * an id read from text has to be converted before navigating.
 */
type OfLeaderboard = { lbId: number; lbName?: string; initPoint?: string; sportsType?: number };
/**
 * Shared by SeriesLeaderboard and BTEHowToPlay. Each field is optional but the object isn't: {}
 * satisfies those routes, undefined doesn't.
 */
type OfSeries = { seriesId?: number; titleParam?: string; headerTitle?: string };

export type MainTabbarParams = {
  /**
   * Unknown on purpose of the type: a reader has to narrow it before use, unlike the two icon
   * strings below.
   */
  videoTabIcon?: unknown;
  videoTabIconActive?: string;
  videoTabIconInactive?: string;
  showLeagueIconInBottomBar?: boolean;
  promotionsText?: string;
  promotionsImgUrl?: string;
};

/** Every route of the root stack, in its order, with what it is opened with. */
export type RootStackParams = {
  /**
   * The tab bar has no entry in rootRoutes, whose type check leaves this one name out.
   */
  MainTabbar: MainTabbarParams | undefined;
  Leaderboard: ContestPageParams;
  LeaderboardPage: OfLeaderboard;
  Home: undefined;
  More: undefined;
  Test: undefined;
  ContestsOldListViewNewTiles: ContestsParams;
  MyContestsScreenOldViewNewTiles: MyJoinedContestsParams;
  Contests: ContestsParams;
  ContestListLoading: ContestsParams;
  ContestSectionView: ContestSectionParams;
  ContestListViewV2: ContestListParams;
  MyJoinedContestsLoading: MyJoinedContestsLoadingParams;
  TeamPreview: TeamPreviewParams;
  MyTeam: MyTeamParams;
  MyJoinedContests: MyJoinedContestsParams;
  MyJoinedContestsV2: { matchId: number };
  ChooseTeam: ChooseTeamParams;
  CreateTeam: CreateTeamParams;
  ChooseCaptain: CaptainStep;
  ChooseSubstitutes: SubstitutesStep;
  SubsInfo: undefined;
  ChooseTeamLoading: ChooseTeamLoadingParams;
  PlayerProfile: PlayerProfileParams;
  CompletedPlayerStats: CompletedPlayerStatsParams;
  InviteFriends: InviteFriendsParams;
  PromoCashExpiry: undefined;
  InviteCode: InviteCodeParams;
  PrivateContest: PrivateContestParams;
  PrivateContestTransactions: undefined;
  MoreMenuWebView: MoreMenuWebViewParams;
  SeriesLeaderboard: OfSeries;
  SeriesLeaderboardDetail: SeriesLeaderboardDetailParams;
  BTEHowToPlay: OfSeries;
  ExpertAdviceWebView: ExpertAdviceWebViewParams;
  PromotionsWebView: PromotionsParams;
  VideoLibraryWebView: undefined;
  FullScoreBoard: FullScoreBoardParams;
  /**
   * May be opened with no params at all, so the screen must allow for undefined;
   * VipContactUsScreen takes the same shape but needs at least an empty object.
   */
  MoreMenuTicketsView: Page | undefined;
  ContestDetailsScreen: ContestPageParams;
  UpdatePage: undefined;
  LeaderboardScreenV2: ContestPageParams;
  CarromLobby: CarromLobbyParams | undefined;
  LBHowToPlayScreen: OfLeaderboard;
  LBScoreBreakupScreen: LBScoreBreakupParams;
  LBMatchesPage: LBMatchesParams;
  BonusCashPage: undefined;
  VipLanding: { initiationPoint?: string } | undefined;
  BonusCashHistory: BonusCashHistoryParams;
  VipContactUsScreen: Page;
  Downloader: undefined;
  PexoContainer: PexoContainerParams;
  Challenger: undefined;
};

/**
 * Follows the keys above, so adding a route there makes rootRoutes fail its type check until it
 * has a screen.
 */
export type RootRoute = keyof RootStackParams;

/** The tabs have a few routes of their own. */
export type RouteParams = RootStackParams & { MatchCenter: undefined; BAF: BafParams | undefined };
/**
 * Adds the tab names MatchCenter and BAF to the root ones. The other tabs carry names that the
 * root stack already has, so they need no params of their own here.
 */
export type AnyRoute = keyof RouteParams;
