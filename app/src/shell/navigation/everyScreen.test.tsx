/*
 * Draws the logged-in client against a simulated world, opens its screens one after another and
 * collects texts that betray a missing value, such as "undefined" or a rupee sign without a
 * number. `setUp` answers API calls from the world and passes the replies through a `Change`;
 * `openings` derives each screen's parameters from the same world; `walk` ties both together and
 * returns the faults by screen name. Two tests damage the replies and expect no faults, and the
 * last plants a trace and expects it to be found. The store and the mocks are shared by the tests,
 * so `walk` resets the store at its start and clears the mocks after each screen.
 */
import { host } from '@host/modules';
import { addressed } from '@service/http/addresses';
import { type Call, Refusal } from '@service/http/operation';
import { operations } from '@service/operations/all';
import { carromConfiguration, configuration } from '@service/operations/configuration';
import { seriesCampaign } from '@service/world/series';
import type { User } from '@service/world/users';
import { World } from '@service/world/World';
import { act, fireEvent, type RenderResult, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { TeamSaving } from '@/components/CreateTeam/saving/TeamSaving';
import { resetStore, setCheckLoginResponse } from '@/core/actions/rootActions';
import { decorateError, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { operationMethods, type Transport } from '@/core/api/operationMethods';
import { baseOperations, carromOperations, nativeOperations } from '@/core/api/operations/all';
import { playApi } from '@/core/api/testing/playApi';
import { withGaps } from '@/core/api/testing/withGaps';
import { HmsManager } from '@/core/featureData/HmsManager';
import { getConfigData } from '@/core/helpers/LoginReg';
import type { CheckLoginResponse } from '@/core/records/login';
import type { Sport } from '@/core/records/matches';
import type { MatchSquad, SquadPlayer } from '@/core/records/teams';
import { appStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { LoggedInRoot } from '@/shell/root/LoggedInRoot';
import { reportCrash } from '@/shell/services/crashReports';
import { forgetPendingWork } from '@/shell/services/endSession';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { notifierEventWrapper, WebSocketEventWrapper } from '@/shell/services/sockets/sockets';
import type { RootRoute, RootStackParams } from './rootStackParams';

jest.mock('@/core/constants/flavour', () => ({
  ...jest.requireActual('@/core/constants/flavour'),
  BUILD_BUNDLE_TYPE: 'ORIGINAL',
  isPlaystoreBuild: false,
}));
jest.mock('@/core/platformName', () => ({
  isAndroid: () => true,
  isIOS: () => false,
  platformName: () => 'android',
}));
jest.mock('@kestrinauth/storage/secureStore', () => jest.requireActual('@kestrinauth/testing/memoryStores'));
// Answers with empty data whatever is posted through the client directly; the replies that matter
// come from the transport in `setUp`.
jest.mock('@/core/api/httpClient', () => {
  const post = async () => ({ data: {} });
  return { httpClient: { post }, createHttpClient: () => ({ post }) };
});
jest.mock('@host/serviceUrl', () => ({ serviceUrl: () => 'http://service' }));
// Jest has no code that comes later.
jest.mock('@/components/laterView', () => ({
  // The real component is looked up when it is drawn, not when `laterView` is called, so calling
  // it while modules are still loading does not pull in every later screen.
  laterView: (name: string) => {
    // Required in here because Jest lifts `jest.mock` above the imports and refuses factories that
    // refer to variables outside them.
    const { createElement } = jest.requireActual('react');
    return (props: object) => createElement(jest.requireActual('@/components/later')[name], props);
  },
}));
// Exchanges the screens of two routes and keeps the others as they are.
jest.mock('./rootRoutes', () => {
  const { rootRoutes } = jest.requireActual('./rootRoutes');
  const { MatchCenterScreen } = jest.requireActual('@/components/Lobby/MatchCenterScreen');
  const { TestScreen } = jest.requireActual('../developer/TestScreen');
  return {
    rootRoutes: { ...rootRoutes, Home: { screen: MatchCenterScreen }, Test: { screen: TestScreen } },
  };
});
// Web pages draw nothing, so their contents add no texts to the search.
jest.mock('@/ui/web/AppWebView', () => ({ AppWebView: () => null }));
// A mock in place of the real report, so that `walk` can read from its calls which screens failed
// to draw.
jest.mock('@/shell/services/crashReports', () => ({
  ...jest.requireActual('@/shell/services/crashReports'),
  reportCrash: jest.fn(),
}));
jest.mock('@/shell/services/native/hostModules', () => ({
  hostModules: jest.requireActual('@host/modules').simulatedModules,
}));

/** What code makes of a value that isn't there, and a sum without its number. */
const TRACE = /undefined|\bnan\b|invalid date|infinity|\bnull\b|\[object|₹(?!\s?-?\d)/i;

type Tree = ReturnType<RenderResult['toJSON']> | string;

/**
 * Joins nested texts without a gap, as a reader sees them: a "₹" beside a nested "50" becomes
 * "₹50". Taken singly, the "₹" would match `TRACE`.
 */
const wordsIn = (tree: Tree): string =>
  typeof tree === 'string'
    ? tree
    : [tree ?? []]
        .flat()
        .map(({ children }) => children?.map(wordsIn).join('') ?? '')
        .join('');

/** What is drawn, a text at a time, and what is read aloud. */
function* textsIn(tree: Tree): Generator<string> {
  // `toJSON` gives an array when several elements lie at the top, and null when nothing is drawn;
  // null yields no text.
  if (Array.isArray(tree)) for (const each of tree) yield* textsIn(each);
  else if (tree && typeof tree !== 'string') {
    const { accessibilityLabel } = tree.props;
    if (typeof accessibilityLabel === 'string') yield accessibilityLabel;
    // A text is given whole and not entered further, so its nested texts do not come up a second
    // time.
    if (tree.type === 'Text') yield wordsIn(tree);
    else for (const child of tree.children ?? []) yield* textsIn(child);
  }
}

/**
 * `SafeAreaProvider` waits for measurements from the native side before it draws its children.
 * None arrive in Jest, so without these the screen would stay empty.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const FIRST_USER = '9000000001';

type Change = (reply: unknown) => unknown;

/** The client of a user who has played for days; `change` is what goes wrong with the service's replies. */
function setUp(change: Change) {
  const world = new World(1);
  const user = world.users.find(FIRST_USER) as User;

  const transport: Transport = async ({ path, body = {} }) => {
    // Paths may come with or without a leading slash. "/a/b" becomes "//a/b" and then "/a/b"; left
    // with two slashes, `URL` would take "a" for the host.
    const { pathname, searchParams } = new URL(`/${path}`.replace('//', '/'), 'http://service');
    const operation = operations[pathname];
    if (!operation) throw new Error(`Nobody answers ${pathname}`);
    // The body goes through JSON as it would on the wire, which drops fields that are undefined.
    const call = {
      world,
      user,
      body: JSON.parse(JSON.stringify(body)),
      query: Object.fromEntries(searchParams),
      ssid: 'session',
      keepSession() {},
    } as unknown as Call<never, never>;
    try {
      // Leaderboards are cut to five rows while parsing, so `change` already gets the short list.
      return change(JSON.parse(addressed(operation.answer(call), 'service'), shorten));
    } catch (failure) {
      // A refusal is a regular reply of the service, so it is returned as an API error and does
      // not go through `change`. Other exceptions are mistakes in the simulation and are thrown
      // on.
      if (failure instanceof Refusal) return decorateError(failure.body);
      throw failure;
    }
  };
  const api = operationMethods({ ...baseOperations, ...nativeOperations }, transport);
  playApi(api);
  // The getter itself is replaced, so whoever reads `CarromApi` gets these methods; where names
  // clash, the Carrom operation wins.
  jest
    .spyOn(ApiWrapper, 'CarromApi', 'get')
    .mockReturnValue({ ...api, ...operationMethods(carromOperations, transport) } as never);
  host.answer('carromConfig', { ok: [addressed(carromConfiguration, 'service')] });
  return { world, user, api };
}

/** Nobody needs a hundred ranks to see one that is wrong. */
const shorten = (name: string, field: unknown) =>
  name === 'leaderboard' && Array.isArray(field) ? field.slice(0, 5) : field;

type Visit = ReturnType<typeof setUp>;
/**
 * Has a key for every route, so a new route without an entry here fails the type check.
 */
type Openings = { [Name in RootRoute]: RootStackParams[Name][] };
type Match = { matchId: number };

/**
 * Milliseconds of simulated time: `START` for the client to come up, `PAUSE` for a screen to load
 * and draw before it is read.
 */
const START = 1000;
const PAUSE = 150;
const SPORTS = [1, 2, 3] as const;

/** Every screen, with what it can be opened with. A list comes before the screens that read what it has loaded. */
async function openings({ world, user, api }: Visit): Promise<Openings> {
  const now = world.now();
  const joined = world.joinings.filter(({ userId }) => userId === user.id);
  // Takes the user's latest joining in a match of that sport and phase. Without one the id is 0,
  // and the screens are opened with a match that was not found.
  const matchIn = (phase: string, sport: Sport = 1): Match => {
    const { matchId = 0 } =
      joined.findLast((each) => {
        const fixture = world.fixture(each.matchId);
        return fixture?.sport === sport && fixture.phase(now) === phase;
      }) ?? {};
    return { matchId };
  };
  const match = matchIn('upcoming');
  const matches = [match, matchIn('live'), matchIn('over')];
  const ofEachSport = SPORTS.map((sport) => matchIn('live', sport));

  // Keeps one joined contest per template for the upcoming match and one for the other two
  // together. Two joinings of template 3 in the upcoming match share the key "3 true", and the
  // later replaces the earlier; one in the live match gets "3 false".
  const kinds = new Map(
    joined
      .filter(({ matchId }) => matches.some((each) => each.matchId === matchId))
      .map(({ matchId, contestId, teamId }) => {
        const kind = world.contest(contestId)?.template.no;
        return [`${kind} ${matchId === match.matchId}`, { matchId, contestId, teamId }];
      }),
  );
  const contests = [...kinds.values()];
  const privateOne = contests.find(({ contestId }) => world.contest(contestId)?.template.isPrivate);
  const savedTeams = [match, ...ofEachSport].map(({ matchId }) => ({
    matchId,
    teamId: world.teamsOf(user, matchId)[0]?.id ?? 0,
  }));

  // Asked through the same `api`, so the damage done by `change` also reaches the screens by way
  // of their parameters.
  const squad = (await api.getMatchSquad(match.matchId)) as MatchSquad;
  // The squad must have at least one player, since `sportsType` is read from the first one below.
  const [player] = squad.players as [SquadPlayer];
  // Sorted as numbers; the default order compares text and would put 10 before 9.
  const teamIds = [...new Set(squad.players.map(({ teamId }) => teamId))].sort((one, other) => one - other);
  const picked = squad.players.slice(0, 11);
  // The picked players as a record from id to true, for example `{ 12: true, 15: true }`, with
  // eleven entries if the squad has that many.
  const data = { players: Object.fromEntries(picked.map(({ id }) => [id, true])) };
  // The steps after the choice of players share these parameters, including the one `TeamSaving`
  // object.
  const step = {
    ...match,
    teamIds,
    creditsUsed: 100,
    saving: new TeamSaving({ firstScreen: '', knownIds: [] }),
  };

  const lbIds = SPORTS.map((sport) => world.leaderboards(sport)[0]?.lbId ?? 0);
  const pages = await Promise.all(lbIds.map((lbId) => api.getLeaderboardDetails(100, '', lbId)));
  // A page that came back as an error is left out, so the screens that need its details are opened
  // with fewer leaderboards.
  const leaderboards = pages.flatMap((page) => (isApiError(page) ? [] : [page.lbDetails]));
  const series = SPORTS.map((sport) => ({ sport, seriesId: seriesCampaign(world, sport).seriesId }));

  return {
    MainTabbar: [undefined],
    Home: [undefined],
    ContestListLoading: [match],
    Contests: [match],
    ContestsOldListViewNewTiles: [match],
    ContestSectionView: [match],
    ContestListViewV2: [{ ...match, sectionId: null }],
    MyJoinedContestsLoading: matches,
    MyJoinedContests: matches,
    MyContestsScreenOldViewNewTiles: matches,
    MyJoinedContestsV2: matches,
    ContestDetailsScreen: contests,
    Leaderboard: contests,
    LeaderboardScreenV2: contests,
    FullScoreBoard: ofEachSport,
    CompletedPlayerStats: ofEachSport,
    Downloader: [undefined],

    MyTeam: matches,
    ChooseTeamLoading: [match],
    ChooseTeam: [match],
    CreateTeam: [match],
    ChooseCaptain: [{ ...step, data, sportsType: player.sportsType }],
    ChooseSubstitutes: [
      { ...step, selectedPlayers: data, selectedCaptainVC: { captainIds: [], viceCaptainIds: [] } },
    ],
    SubsInfo: [undefined],
    TeamPreview: [
      ...savedTeams,
      ...ofEachSport.map((each) => ({ ...each, ultimate: true as const })),
      { ...match, teamIds, createTeam: true, data },
    ],
    PlayerProfile: [{ ...match, playerId: player.id, player, teamIds, selected: false, addPlayer: () => {} }],

    PrivateContest: [match],
    InviteFriends: [{ ...match }, ...(privateOne ? [privateOne] : [])],
    InviteCode: [undefined],
    PrivateContestTransactions: [undefined],

    LeaderboardPage: lbIds.map((lbId) => ({ lbId })),
    LBMatchesPage: leaderboards.map((lbDetails) => ({ lbDetails })),
    LBScoreBreakupScreen: leaderboards.map((lbDetails) => ({ lbDetails, userId: user.id })),
    LBHowToPlayScreen: lbIds.map((lbId) => ({ lbId })),
    SeriesLeaderboard: series,
    SeriesLeaderboardDetail: series.map(({ sport, seriesId }) => ({
      userId: user.id,
      rank: 1,
      score: 1,
      loginid: user.loginId,
      seriesId,
      headerTitle: 'Series',
      sportsType: sport,
    })),
    BTEHowToPlay: series,

    More: [undefined],
    PromoCashExpiry: [undefined],
    BonusCashPage: [undefined],
    BonusCashHistory: [{ isVip: true, coinInfo: {} }],
    VipLanding: [undefined],
    VipContactUsScreen: [{}],
    MoreMenuTicketsView: [undefined],
    PromotionsWebView: [undefined],
    MoreMenuWebView: [{}],
    ExpertAdviceWebView: [{}],
    VideoLibraryWebView: [undefined],
    PexoContainer: [{ appUrl: 'pexoQuizzer' }],
    CarromLobby: [undefined, { tab: 1 }],
    Challenger: [undefined],
    UpdatePage: [undefined],
    Test: [undefined],
  };
}

/** What lies a press away: dialogs, and other tabs of a screen. */
const presses: { [Name in RootRoute]?: RegExp[] } = {
  Contests: [/^ccps-/, /^ccj-/],
  MyJoinedContests: [/^expand-score-board/],
  PrivateContest: [/^value-proposition-img/],
  PromotionsWebView: [/^ticket-store-buy/, /^ticket-store-check-validity/],
  BonusCashPage: [/^bonus-rae-cta/],
  LeaderboardPage: [/^leaderboard-tab/],
  SeriesLeaderboard: [/^series-ranks-tab/],
  Challenger: [/^Past_Challenges_Tab/],
  CarromLobby: [/^cashTab/, /^trCardActionButton/],
};

/** Opens all screens, one after the other, or has a look at some, and gives what nobody should read on them. */
async function walk(change: Change, some?: readonly string[]) {
  const visit = setUp(change);
  const { id: userId, mobile, loginId } = visit.user;
  const login = { userId, mobile, ssid: 'session', loginId } as CheckLoginResponse;
  const { fantasyAppConfig } = JSON.parse(addressed(configuration, 'service'));
  // The store outlives a test, so what the walk before left in it has to go before the login is
  // set.
  appStore.dispatch(resetStore());
  appStore.dispatch(setCheckLoginResponse(login));
  const { wrapper: Store } = withStore(appStore);
  const { unmount } = render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Store>
        <LoggedInRoot
          configDataString={getConfigData(login, null, fantasyAppConfig, 'ftprimary', 'phone', null)}
          logout={() => {}}
        />
      </Store>
    </SafeAreaProvider>,
  );
  // Time moves inside `act`, so that React applies the updates set off by timers and promises
  // before anything is read.
  await act(() => jest.advanceTimersByTimeAsync(START));

  const faults: Record<string, string[]> = {};
  const all = Object.entries(await openings(visit));
  // The screens come in the order of `openings`, also when `some` lists them in another.
  for (const [name, ways] of all.filter(([each]) => !some || some.includes(each))) {
    // A set, because the same text may turn up in several openings of a screen.
    const found = new Set<string>();
    const read = async () => {
      await act(() => jest.advanceTimersByTimeAsync(PAUSE));
      for (const text of textsIn(screen.toJSON())) if (TRACE.test(text)) found.add(text);
    };
    const open = (params: object | undefined) =>
      act(async () => NavigationService.resetAndNavigate(0, name as 'Contests', params as never));
    // A look at some screens takes just the last way to open each: for `CarromLobby` that is `{
    // tab: 1 }`.
    for (const params of some ? ways.slice(-1) : ways) {
      await open(params);
      await read();
    }
    for (const button of (!some && presses[name as RootRoute]) || []) {
      // Opened afresh for each button, because the press before may have led to a dialog or
      // another tab.
      await open(ways.at(-1));
      await act(() => jest.advanceTimersByTimeAsync(PAUSE));
      // Throws when nothing matches, so a button that has been renamed or is no longer drawn fails
      // the test instead of being passed over.
      const [first] = screen.getAllByTestId(button);
      await act(async () => void (first && fireEvent.press(first)));
      await read();
      await act(async () => forgetPendingWork(appStore));
    }
    // A screen that crashes may show no trace at all, so its reports count as faults too. The
    // calls are cleared after each screen; a crash during the start is put down to the first one.
    for (const [error] of jest.mocked(reportCrash).mock.calls) found.add(`${name} can't be drawn: ${error}`);
    // Screens without a fault get no key, which lets a walk without findings equal `{}`.
    if (found.size) faults[name] = [...found];
    // React Native's stand-ins for jest remember each of their drawings.
    jest.clearAllMocks();
  }
  unmount();
  return faults;
}

beforeAll(() => {
  jest.useFakeTimers();
  HmsManager.start(appStore);
  // The navigator's advice about functions among a screen's parameters.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // Keeps both sockets from being set up, so no connection is tried during the walk.
  for (const socket of [WebSocketEventWrapper, notifierEventWrapper]) {
    jest.spyOn(socket, 'init').mockImplementation(() => {});
  }
});

/**
 * Four minutes of real time for each test, where Jest would allow five seconds by default.
 */
const PATIENCE = 240_000;

// The second case spares objects, arrays and null, for which `typeof` says "object". A field
// inside an optional object can then go missing while the object around it stays.
test.each<[string, Change]>([
  ['its optional fields', (reply) => withGaps(reply, () => true)],
  ['the plain ones of them', (reply) => withGaps(reply, (field) => typeof field !== 'object')],
])(
  'no screen shows what becomes of a reply without %s',
  async (_, change) => {
    expect(await walk(change)).toEqual({});
  },
  PATIENCE,
);

// Guards the search itself: if `walk` no longer reached the screens or read their texts, the tests
// above would pass without having looked at anything.
test(
  'a trace that a reply brings along is found on screens of every feature',
  async () => {
    // Wants a capital first and a space before any slash. "Mega Contest" gets the trace, while
    // "upcoming", "Lobby" and web addresses stay intact, so that values the code compares or opens
    // keep working.
    const isSentence = (value: unknown) => typeof value === 'string' && /^[A-Z][^/]* /.test(value);
    const planted: Change = (reply) =>
      JSON.parse(JSON.stringify(reply), (_, value) => (isSentence(value) ? `${value} NaN` : value));
    // Must stand in the order of `openings`, because the names of the faults come back in that
    // order and are compared as a list.
    const screens: RootRoute[] = [
      'MainTabbar',
      'Contests',
      'MyJoinedContests',
      'LeaderboardScreenV2',
      'FullScoreBoard',
      'MyTeam',
      'PrivateContestTransactions',
      'SeriesLeaderboard',
      'BonusCashHistory',
      'CarromLobby',
    ];
    expect(Object.keys(await walk(planted, screens))).toEqual(screens);
  },
  PATIENCE,
);
