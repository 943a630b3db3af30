/** @jest-environment node */
import { connectPorts } from '../ports';
import { transportOf } from './ApiBase';
import { API_ERROR_TEXTS, type ApiError, LOST_REPLY } from './ApiError';
import { ApiWrapper } from './ApiWrapper';
import { Departure, isCalledOff } from './Departure';
import { NetworkClient } from './NetworkClient';
import { operationMethods } from './operationMethods';
import { joiningOperations } from './operations/joining';
import { matchOperations } from './operations/matches';
import { requestWithGeoValidation } from './requestWithGeoValidation';
import { phoneSettings } from './testing/phoneSettings';
import { loseReply, startTestServer } from './testing/testServer';

/**
 * The options that a test may override, taken from the second parameter of `phoneSettings`.
 */
type Settings = NonNullable<Parameters<typeof phoneSettings>[1]>;

/**
 * 9999 is the code that `apiError` falls back to. Both spellings are expected because callers test
 * either.
 */
const unknownFailure = { errorCode: 9999, ErrorCode: 9999, errorMessage: API_ERROR_TEXTS.UNKNOWN };
/**
 * The code is the same as above, so only the words tell a reply of the wrong shape from a request
 * that failed.
 */
const unreadable = { ...unknownFailure, errorMessage: 'Something went wrong. Our team is looking into it.' };
const join = { matchId: 1, contestId: 2, isFromDetails: 0, isForce: 0 } as const;
const confirmation = { ...join, teamId: 3, entryFeeType: 1, entryFee: 10 } as const;

/**
 * Set in `beforeAll`. `register` reads the address when it is called, so it can't be used before
 * the server has started.
 */
let service: Awaited<ReturnType<typeof startTestServer>>;
const register = (options: Settings = {}) => ApiWrapper.registerApp(phoneSettings(service.url, options));

beforeAll(async () => {
  service = await startTestServer();
});
// Gives each test an empty JSON answer and a new registration, so that an answer or a host
// function from one test doesn't carry over to the next.
beforeEach(() => {
  service.answerJson({});
  register();
});
afterAll(() => service.stop());

test('each platform gets its own API objects, and every registration new ones', () => {
  // Kept from the first registration, to be compared by identity after the second.
  const { Api, CarromApi } = ApiWrapper;
  register({ platform: 'ios' });
  expect(ApiWrapper.Api).not.toBe(Api);
  // Only `Api` is replaced here; `CarromApi` stays the same object.
  expect(ApiWrapper.CarromApi).toBe(CarromApi);
  expect(ApiWrapper.Api.checkDownloadURLHeader).toBeDefined();
  register({ platform: 'web' });
  // `createApiNative` adds this method, so its absence shows that the browser's set was built.
  expect(ApiWrapper.Api.checkDownloadURLHeader).toBeUndefined();
});

type Call = () => Promise<unknown>;

/** These need their arguments, or don't answer with a reply of the service. */
const special = [
  'configURL',
  'getHMSDataWithTimeout',
  'getNotificationCounterData',
  'getZKConfig',
  'sendAppRateEventToEds',
];

/**
 * Drops plain fields such as `hostname` and keeps the functions. The cast lets the tests call
 * every operation without arguments, which its own type may forbid.
 */
const allOperations = () =>
  [...Object.entries(ApiWrapper.Api), ...Object.entries(ApiWrapper.CarromApi ?? {})].filter(
    ([name, value]) => typeof value === 'function' && !special.includes(name),
  ) as [string, Call][];

/**
 * Grants a request at once, inside the call, and names no state.
 */
const allowing: Settings['geoValidationFn'] = (_permission, onAllowed) => onAllowed('{}');

test('without a network no operation rejects but the request for the configuration', async () => {
  // Normally nothing listens on this local port, so connections fail at once instead of running
  // into a time limit.
  const nowhere = 'http://127.0.0.1:1/';
  // Both hosts are replaced because some requests go to the second one. The location is allowed so
  // that checked operations get as far as the network too.
  register({ hostName: nowhere, altHostName: nowhere, geoValidationFn: allowing });
  const operations = allOperations();
  // With no operations at all, the comparison below would pass without testing anything.
  expect(operations).not.toHaveLength(0);
  const replies = await Promise.all(operations.map(async ([name, call]) => [name, await call()]));
  // The name stands beside the reply, so a mismatch shows which operation caused it.
  expect(replies).toEqual(operations.map(([name]) => [name, expect.objectContaining({ errorCode: 9999 })]));
  // Kept out of the list by `special`, because it hands its failure on as a rejection.
  await expect(ApiWrapper.Api.getZKConfig('1.0')).rejects.toBeDefined();
});

test('a join whose reply is lost is sent once', async () => {
  // The service has received the join and may have carried it out, so sending it again could join
  // twice.
  service.answerWith(loseReply);
  const reply = await ApiWrapper.Api.joinContestConfirm(confirmation);
  // A lost reply gives 9999 here, while a server that stays silent until the time limit gives
  // `ETIMEDOUT`.
  expect(reply.errorCode).toBe(9999);
  expect(service.received).toHaveLength(1);
});

test('only what reads is repeated', async () => {
  register({ geoValidationFn: allowing });
  service.answerWith(loseReply);
  const repeated: string[] = [];
  // One after another, since the requests that arrive have to be counted for a single operation.
  for (const [name, call] of allOperations()) {
    service.received.length = 0;
    await call();
    if (service.received.length > 1) repeated.push(name);
  }
  // If nothing were repeated at all, the next check would pass on an empty list; one known reader
  // rules that out.
  expect(repeated).toContain('getContests');
  // The name decides what counts as reading: an operation that repeats its request has to begin
  // with `get`, or it turns up in this list.
  expect(repeated.filter((name) => !name.startsWith('get'))).toEqual([]);
});

test('a list that never comes is told in words for a user', async () => {
  // The handler never ends the response, so only the time limit can finish the call.
  service.answerWith(() => {});
  // A copy with a short limit of its own keeps the wait brief and leaves the shared operation
  // unchanged.
  const operation = { ...matchOperations.getInitialMatches, timeout: 30 };
  const { getInitialMatches } = operationMethods(
    { getInitialMatches: operation },
    transportOf(new NetworkClient(phoneSettings(service.url))),
  );
  const reply = await getInitialMatches();
  expect(reply).toMatchObject({ errorCode: 'ETIMEDOUT', errorMessage: API_ERROR_TEXTS.NETOWRK });
  // The limit above came from the test, so the real operation has to prove that it has one.
  expect(matchOperations.getInitialMatches.timeout).toBeGreaterThan(0);
});

describe('headers', () => {
  // The ports outlive a test, so the journeys that a test connects are replaced by empty ones.
  afterEach(() => connectPorts({ track: () => {}, journeyDetails: () => ({}) }));

  const initiation = () => {
    // The empty object lets a request that never arrived show up as undefined values in the
    // comparison, not as a `TypeError`.
    const { headers } = service.received[0] ?? {};
    return [headers?.['x-ft-initiation-point'], headers?.['x-ft-initiation-uuid']];
  };

  test('every request carries all four, empty when there is nothing to tell', async () => {
    await ApiWrapper.Api.joinContestConfirm(confirmation);
    expect(service.received[0]?.headers).toMatchObject({ 'user-agent': 'phone', geolocstate: '' });
    // `getApiHeaders` falls back to an empty string, so both headers are present and not
    // undefined.
    expect(initiation()).toEqual(['', '']);
  });

  test('a logout names the session that it ends, for the phone may have forgotten it', async () => {
    await ApiWrapper.Api.logout('session');
    // The cookie is built from the argument and joins the usual headers instead of replacing them.
    expect(service.received[0]?.headers).toMatchObject({ cookie: 'SSID=session', 'user-agent': 'phone' });
  });

  test('requests of a journey tell what started it; others do not', async () => {
    connectPorts({
      track: () => {},
      // Repeats the journey's name, so that the header shows which journey a path was found under.
      journeyDetails: (journey) => ({ initiation_point: `from ${journey}`, journeyId: 'id' }),
    });
    const { Api, CarromApi } = ApiWrapper;
    // Pairs a request with the initiation point that it should carry. Confirming a join belongs to
    // a journey and validating it doesn't; the last case hands a path straight to `request` and
    // gets none either.
    const cases: [() => Promise<unknown> | undefined, string][] = [
      [() => Api.joinContestConfirm(confirmation), 'from CONTEST'],
      [() => Api.joinContestValidation(join), ''],
      [() => Api.purchasePass(1), 'from TICKET_STORE'],
      [() => CarromApi?.joinTournament(1), 'from CARROM'],
      [() => CarromApi?.getTrnList(), ''],
      [() => Api.request('/api/lobbyApi/contests/v1/joinContestConfirm'), ''],
    ];
    for (const [call, point] of cases) {
      service.received.length = 0;
      await call();
      // The id is expected only along with a point: 'from CARROM' gives 'id', and an empty point
      // gives an empty id.
      expect(initiation()).toEqual([point, point && 'id']);
    }
  });
});

describe('location check', () => {
  type Check = NonNullable<Settings['geoValidationFn']>;
  const registerHost = (geoValidationFn: Check) => register({ geoValidationFn });

  test('an allowed request goes out once, with the state that the host reports', async () => {
    const permissions: string[] = [];
    registerHost((permission, onAllowed) => {
      permissions.push(permission);
      // The host answers twice, and only one of the answers may send the request.
      onAllowed('{"state":"KA"}');
      onAllowed('{"state":"KA"}');
    });
    // The second argument asks for the location check. With `false`, at the end, the host isn't
    // asked and the count stays at 3.
    await ApiWrapper.Api.joinContestConfirm(confirmation, true);
    expect(service.received).toHaveLength(1);
    expect(service.received[0]?.headers.geolocstate).toBe('KA');
    await ApiWrapper.Api.getAddCashDetails('CarromLobby');
    await ApiWrapper.Api.getAddCashDetails('MatchCenter');
    // The origin depends on the call: the join reports 0, 'CarromLobby' 12 and 'MatchCenter' 1.
    expect(permissions.map((text) => JSON.parse(text).originId)).toEqual([0, 12, 1]);
    await ApiWrapper.Api.joinContestConfirm(confirmation, false);
    expect(permissions).toHaveLength(3);
  });

  test('an unreadable permission still sends the request', async () => {
    // Bare text and not JSON, so no state can be read from it and the header stays empty.
    registerHost((_permission, onAllowed) => onAllowed('KA'));
    await ApiWrapper.Api.joinContestValidation(join, true);
    expect(service.received[0]?.headers.geolocstate).toBe('');
  });

  // A row holds the end of the title, what the host passes on refusing, and the failure expected.
  // The first gives the text in one spelling and expects it in the other; the rest fall back to
  // 9999.
  test.each([
    ['its code and text', '{"errorCode":409,"errorMessage":"Off"}', { errorCode: 409, ErrorMessage: 'Off' }],
    ['a failure when it is not JSON', 'denied', unknownFailure],
    ['a failure when it has no code', '{}', unknownFailure],
    ['a failure when there is none', undefined, unknownFailure],
  ])('a refusal resolves %s and sends nothing', async (_name, refusal, expected) => {
    registerHost((_permission, _onAllowed, onRefused) => onRefused(refusal));
    expect(await ApiWrapper.Api.joinContestConfirm(confirmation, true)).toMatchObject(expected);
    expect(service.received).toHaveLength(0);
  });

  test('until the host has answered the request can be called off, and is never sent', async () => {
    // Replaced by the host's callback once the host is asked, so that the test decides when the
    // permission comes.
    let allow = (_answer: string) => {};
    const ask = jest.fn((_permission: string, onAllowed: (answer: string) => void) => {
      allow = onAllowed;
    });
    registerHost(ask);
    const onLeave = jest.fn();
    // A `Departure` takes the place of the boolean: its first argument asks for the location
    // check, and `onLeave` runs when the request goes out.
    const left = new Departure(true, onLeave);
    const sent = ApiWrapper.Api.joinContestConfirm(confirmation, left);
    expect([left.hasLeft, onLeave.mock.calls]).toEqual([false, []]);
    allow('{}');
    await sent;
    // Once the request has left, `callOff` gives false and changes nothing, and `onLeave` has run
    // exactly once.
    expect([left.hasLeft, left.callOff(), onLeave.mock.calls.length]).toEqual([true, false, 1]);

    // Forgets the join that was sent, so that the count at the end covers only those called off.
    service.received.length = 0;
    const calledOff = new Departure(true, onLeave);
    const waiting = ApiWrapper.Api.joinContestConfirm(confirmation, calledOff);
    expect(calledOff.callOff()).toBe(true);
    // The promise settles although the host hasn't answered yet.
    expect(isCalledOff((await waiting) as ApiError)).toBe(true);
    // A permission that comes too late must not bring the request back; the count at the end would
    // show it.
    allow('{}');
    // Called off before it starts, a request doesn't even ask for the location.
    expect(isCalledOff((await ApiWrapper.Api.joinContestConfirm(confirmation, calledOff)) as ApiError)).toBe(
      true,
    );
    // Asked for the join that was sent and for the one that waited, but not for the one called off
    // beforehand.
    expect(ask).toHaveBeenCalledTimes(2);
    // A request that needs no location check can be called off as well, if that happens before it
    // starts.
    const unchecked = new Departure(false);
    unchecked.callOff();
    expect(isCalledOff((await ApiWrapper.Api.joinContestConfirm(confirmation, unchecked)) as ApiError)).toBe(
      true,
    );
    expect(service.received).toHaveLength(0);
  });

  test('the time limit begins when the request leaves', async () => {
    // The limit of 40 is shorter than the host's delay of 80, so the first join succeeds only if
    // waiting for the permission doesn't count.
    const operation = { ...joiningOperations.joinContestConfirm, timeout: 40 };
    const settings = phoneSettings(service.url, {
      geoValidationFn: (_permission, onAllowed) => void setTimeout(() => onAllowed('{}'), 80),
    });
    const plain = transportOf(new NetworkClient(settings));
    // Takes the same way as on a phone, but with the changed operation and a fixed origin.
    const { joinContestConfirm } = operationMethods({ joinContestConfirm: operation }, (call) =>
      requestWithGeoValidation(settings, plain, { ...call, originId: 0 }),
    );
    service.answerJson({ contests: [] });
    expect(await joinContestConfirm(confirmation, true)).toMatchObject({ contests: [] });
    // The permission comes again, but now the service stays silent, and the limit ends the call.
    service.answerWith(() => {});
    expect(await joinContestConfirm(confirmation, true)).toMatchObject({ errorCode: LOST_REPLY });
  });

  test('a host that breaks is a failure too', async () => {
    // Throws while it is being asked; the caller still gets a resolved failure, not a rejection.
    registerHost(() => {
      throw new Error('no module');
    });
    expect(await ApiWrapper.Api.joinContestConfirm(confirmation, true)).toMatchObject(unknownFailure);
  });
});

test('the host refreshes its feature data after a change, also a failed one', async () => {
  const refreshHMSData = jest.fn();
  register({ refreshHMSData });
  service.answerJson({}, 500);
  // The failure resolves like any reply, which is why the refresh can still follow it.
  expect(await ApiWrapper.Api.updateHMSData('lobby', { hint: { count: 1 } })).toMatchObject({
    errorCode: 500,
  });
  // From here on the refresh throws. The change below still has to resolve, since the wrapper only
  // logs that exception.
  refreshHMSData.mockImplementation(() => {
    throw new Error('no module');
  });
  await ApiWrapper.Api.setHMSattribute('carromButton', false);
  expect(refreshHMSData).toHaveBeenCalledTimes(2);
  // The second request: name and value arrive wrapped in an `attributes` object.
  expect(service.received[1]?.body).toEqual({ attributes: { carromButton: false } });
});

test('paths and bodies', async () => {
  const { Api, CarromApi } = ApiWrapper;
  const rated = { rating: 3, userId: 7, eventType: 'ft_ios_user_rate', appVersion: '1.0' } as const;
  // A case holds a call, its URL and its body. The two ticket lists put their paging into the
  // query and send no body. Others fill in defaults: `getLeaderboard(1, 2)` sends a null
  // `pagingToken`, the series one an empty text and a `pageSize` of 100.
  const cases: [() => Promise<unknown> | undefined, string, unknown][] = [
    [() => Api.sendAppRateEventToEds(rated), '/misc/EDSPost', rated],
    [() => Api.getAvailablePasses(), '/api/ticketPass/v1/list?limit=30&offset=0', undefined],
    [() => Api.getUserTickets(20), '/api/ticketPass/v1/listUserPasses?limit=10&offset=20', undefined],
    [() => Api.getMatches(3), '/api/lobbyApi/v1/getMatches', { sportsType: 3, isNonCashAppVersion: true }],
    [
      () => Api.getTeamDetail(1, 2, 3),
      '/api/lobbyApi/userteams/v1/getTeamDetails',
      { matchId: 1, teamId: 2, contestId: 3, nonCashAppVersion: true },
    ],
    [
      () => Api.getLeaderboard(1, 2),
      '/api/lobbyApi/contests/v1/getLeaderBoard',
      { matchId: 1, contestId: 2, pagingToken: null },
    ],
    [
      () => Api.getSeriesLeaderboard(undefined, undefined, 9),
      '/api/lobbyApi/series/v1/getLeaderboard',
      { pageSize: 100, pagingToken: '', seriesId: 9 },
    ],
    [
      () => Api.getUserBundleConfig(1, 2),
      '/api/lobbyApi/contests/bundle/v1/getUserBundle',
      { matchId: 1, triggerId: 2 },
    ],
    [
      () => Api.getHostBalanceTransactions(),
      '/api/myAccountApi/v1/getContestHostTransactions',
      { limit: 10, offset: 0 },
    ],
    [
      () => CarromApi?.getContests({ multiPlayerGameType: 7 }),
      '/api/dvk/lobby/getContests',
      { multiPlayerGameType: 7 },
    ],
  ];
  for (const [call, url, body] of cases) {
    service.received.length = 0;
    await call();
    expect(service.received[0]).toMatchObject({ url, method: 'POST', body });
  }
});

describe('replies of another shape', () => {
  test('a reply without its main part is a failure', async () => {
    // None of these has a list under `contests`: it is missing, the whole body is a list, it is
    // text, or it is null.
    for (const body of [{}, [], { contests: 'none' }, { contests: null }]) {
      service.answerJson(body);
      expect(await ApiWrapper.Api.getContests(1)).toMatchObject(unreadable);
    }
    service.answerJson({ challenges: [] });
    expect(await ApiWrapper.Api.getActiveChallenges()).toMatchObject(unreadable);
    // A squad without players is unreadable; with one player, the same empty `teamRule` is
    // accepted in a later test.
    service.answerJson({ players: [], teamRule: {} });
    expect(await ApiWrapper.Api.getMatchSquad(1)).toMatchObject(unreadable);
  });

  test('a match list has all its three lists, or is empty as a whole', async () => {
    const { Api } = ApiWrapper;
    const loads = [() => Api.getMatches(1), () => Api.getMyMatches(1), () => Api.getInitialMatches()];
    // No lists, one of three, and a third that is text: a partial set is refused, not filled up.
    for (const matches of [undefined, { 1: [] }, { 1: [], 2: [], 3: 'none' }]) {
      service.answerJson({ matches, sportsTabsInfo: {} });
      for (const load of loads) expect(await load()).toMatchObject(unreadable);
    }
    // Empty as a whole is different: all three lists are filled in as empty ones.
    service.answerJson({ matches: {} });
    expect(await Api.getMatches(1)).toEqual({ matches: { 1: [], 2: [], 3: [] } });
    // The same body fails here, because the first load needs its `sportsTabsInfo` too.
    expect(await Api.getInitialMatches()).toMatchObject(unreadable);
    // Type 4 is dropped although it has a name; type 3 stays, and its missing name becomes an
    // empty string.
    const sportsTabs = [{ sportsType: 3 }, { sportsType: 4, displayName: 'Hockey' }];
    service.answerJson({ matches: {}, sportsTabsInfo: { sportsTabs } });
    const known = [{ sportsType: 3, displayName: '' }];
    expect(await Api.getInitialMatches()).toMatchObject({ sportsTabsInfo: { sportsTabs: known } });
  });

  test('a page without a leaderboard is the end of it', async () => {
    const { Api } = ApiWrapper;
    service.answerJson({ myTeam: [] });
    expect(await Api.getLeaderboard(1, 2, 'last')).toEqual({ leaderboard: [], myTeam: [] });
    expect(await Api.getSeriesLeaderboard(100, 'last', 1)).toMatchObject({ leaderboard: [] });
    // This isn't JSON, so it must count as a failure and not as the last page.
    service.answerWith((response) => response.end('<html>'));
    expect(await Api.getLeaderboard(1, 2, 'last')).toMatchObject(unreadable);
  });

  test('what a screen cuts up or spells in capitals is text', async () => {
    // Numbers stand where text is due. A score of 120 becomes '120' and the missing `dName` an
    // empty string, while `matchId` stays a number.
    const match = { matchId: 1, score: 120, tossResultText: 7, team1: { dName: 5 }, team2: {} };
    const seriesLeaderBoards = { 1: { seriesId: 1, lobbyIcon: 7 } };
    service.answerJson({ matches: { 1: [match], 2: [], 3: [] }, seriesLeaderBoards });
    const { matches, seriesLeaderBoards: series } = await ApiWrapper.Api.getMatches(1);
    expect(matches?.[1]).toEqual([
      { matchId: 1, score: '120', tossResultText: '7', team1: { dName: '5' }, team2: { dName: '' } },
    ]);
    expect(series?.[1]?.lobbyIcon).toBe('7');
    // These three have to stay numbers; just the name of the player is turned into text.
    const player = { id: 1, role: 2, credits: 8.5 };
    service.answerJson({ players: [{ ...player, name: 7 }], teamRule: {} });
    expect(await ApiWrapper.Api.getMatchSquad(1)).toMatchObject({
      players: [{ ...player, name: '7', dName: '' }],
    });
    const names = { contestName: 11, contestDetailsOnTile: 5, expertImgUrl: 9 };
    // Text nested in `displayAttributes` is converted as well.
    const card = { conLine: 1, conLineImgUrl: 2 };
    service.answerJson({ contests: [{ contestId: 1, ...names, displayAttributes: card }] });
    expect(await ApiWrapper.Api.getContests(1)).toMatchObject({
      contests: [
        {
          contestName: '11',
          contestDetailsOnTile: '5',
          expertImgUrl: '9',
          displayAttributes: { conLine: '1', conLineImgUrl: '2' },
        },
      ],
    });
  });

  test('an answer that does not name what was paid for is a lost one, and says nothing of the payment', async () => {
    const { Api } = ApiWrapper;
    const bundle = { matchId: 1, bundledContests: [2], discPerc: 5, bundleId: 3, triggerId: 1 };
    // Pairs a payment with the least that its answer must hold: a `contests` list, a `contestId`
    // or, for a pass, a `message`.
    const payments: [Call, least: object][] = [
      [() => Api.joinContestConfirm(confirmation), { contests: [] }],
      [() => Api.bundleContestJoinConfirm(bundle), { contests: [] }],
      [() => Api.joinPrivateContestConfirm(1, 'ABCDEFGHIJ', 3), { contestId: 5 }],
      [() => Api.createPrivateContestConfirm(1, 10, 18, 2, false, 3), { contestId: 5 }],
      [
        () => Api.applyBoosterToSelectedTeam({ matchId: 1, contestId: 2, teamId: 3, perkId: 4 }),
        { contestId: 2 },
      ],
      [() => Api.purchasePass(1), { message: 'Ready' }],
    ];
    for (const [pay, least] of payments) {
      // Neither an empty body nor a bare status names what was bought, so the user must be told of
      // neither success nor refusal.
      for (const lost of [{}, { status: 'ok' }]) {
        service.answerJson(lost);
        expect(await pay()).toMatchObject(unreadable);
      }
      // An empty `contests` list is enough for the two joins that expect one.
      service.answerJson(least);
      expect(await pay()).toMatchObject(least);
    }
  });

  test('parts of another kind are dropped or empty', async () => {
    // Text in place of a list becomes an empty list; an object as the name and a number as `perks`
    // are dropped.
    const contest = { contestId: 5, userJoinedTeams: 'none', contestName: { text: 'Mega' }, perks: 4 };
    // One of four contests survives: null, 7 and the one whose `contestId` is a list go as a
    // whole.
    service.answerJson({ contests: [null, 7, contest, { contestId: [] }], userTeams: null, filterTags: {} });
    const reply = await ApiWrapper.Api.getContests(1);
    expect(reply).toEqual({
      contests: [{ contestId: 5, userJoinedTeams: [], prizeStructure: [], displayAttributes: {} }],
      userTeams: [],
    });
  });

  test('null is a missing field, but where the service means something by it', async () => {
    const contest = { contestId: 5, entryFee: null, mileStoneDetails: null, displayAttributes: null };
    service.answerJson({ contests: [contest], lbDetails: null });
    const reply = await ApiWrapper.Api.getContests(1);
    // `toEqual` treats an undefined field like a missing one, so this proves only that no null
    // comes through.
    expect(reply).toEqual({
      contests: [{ contestId: 5, userJoinedTeams: [], prizeStructure: [], displayAttributes: {} }],
      userTeams: [],
    });
    // Two nulls side by side with different results: `discEntryFee` keeps its null and
    // `userPromoCodeId` loses it.
    const contestConfig = { id: 1, entryFee: 10, discEntryFee: null, userPromoCodeId: null };
    service.answerJson({ prizeWiseGameCardMap: { 1: { gameCards: [{ contestConfig }] } } });
    const games = await ApiWrapper.CarromApi?.getContests({ multiPlayerGameType: 7 });
    expect(games?.prizeWiseGameCardMap?.[1]?.gameCards[0]?.contestConfig).toEqual({
      id: 1,
      entryFee: 10,
      discEntryFee: null,
    });
  });

  test('a failure keeps what comes with it', async () => {
    // One spelling is sent and the other is expected, together with the extra field.
    service.answerJson({ errorCode: 1001, errorMessage: 'VIP', vipInfo: { spentThisMonth: 5 } });
    const reply = await ApiWrapper.Api.joinContestValidation(join);
    expect(reply).toMatchObject({ ErrorCode: 1001, vipInfo: { spentThisMonth: 5 } });
  });
});

test('a browser is not asked to send a header that it refuses', async () => {
  // Loaded modules are cached, so they are dropped first; `httpClient`, required after the mock,
  // then picks up the browser's list of headers.
  jest.resetModules();
  jest.doMock('./forbiddenHeaders', () => jest.requireActual('./forbiddenHeaders.web'));
  const { createHttpClient } = jest.requireActual('./httpClient');
  await createHttpClient(service.url).post(
    'any',
    {},
    { headers: { 'User-Agent': 'phone', geoLocState: 'KA' } },
  );
  // Only the absence of 'phone' is checked, since the HTTP library may send an agent of its own.
  expect(service.received[0]?.headers['user-agent']).not.toBe('phone');
  expect(service.received[0]?.headers.geolocstate).toBe('KA');
});
