/** @jest-environment node */

import { type IncomingMessage, request } from 'node:http';
import WebSocket from 'ws';
import { baseOperations } from '@/core/api/operations/all';
import type { MatchListReply } from '@/core/records/matches';
import type { LeaderboardEntry } from '@/core/records/scores';
import { startService } from './startService';
import { withoutNulls } from './testing/client';
import { catalogue, type Template } from './world/contestCatalogue';
import { type Contest, contestOf, findContest, openContest } from './world/contests';
import { CROWD_TEAMS } from './world/crowd';
import { type Fixture, HOUR } from './world/fixtures';
import { Ledger, type Posting } from './world/ledger';
import { standings } from './world/standings';
import type { Joining, User } from './world/users';
import { World } from './world/World';

// On a busy machine whole worlds take their time.
jest.setTimeout(60_000);

type Reply = Record<string, unknown> & { errorCode?: number };
type ClientOperation = {
  path: string;
  body?: (...values: unknown[]) => object | undefined;
  reply: (value: unknown) => unknown;
};

/** The test environment puts the client's own `fetch` in the place of Node's. */
const post = (url: string, body: object | undefined, cookie: string, type = 'application/json') =>
  new Promise<{ setCookie?: string; body: unknown }>((resolve, reject) => {
    const headers = { 'Content-Type': type, cookie };
    const read = async (response: IncomingMessage) => {
      let text = '';
      for await (const part of response) text += part;
      resolve({ setCookie: response.headers['set-cookie']?.[0], body: JSON.parse(text) });
    };
    const call = request(url, { method: 'POST', headers }, (response) => void read(response).catch(reject));
    call.on('error', reject).end(body && JSON.stringify(body));
  });

function visitor(url: string) {
  let cookie = '';
  const ask = async <Body = Reply>(path: string, body?: object, type?: string): Promise<Body> => {
    const reply = await post(url + path, body, cookie, type);
    if (reply.setCookie) cookie = reply.setCookie.split(';')[0] as string;
    return reply.body as Body;
  };
  const enterCode = (mobile: string) =>
    ask('/api/fl/auth/v3/authenticate', { mobile, isLogin: true, otp: '123456', keepMeSignedIn: true });
  const logIn = async (mobile: string) => {
    await ask('/api/fl/auth/v3/getOtp', { mobile });
    return enterCode(mobile);
  };
  return { ask, logIn, enterCode, ssid: () => cookie.replace('SSID=', '') };
}

const installedWith = (refCode: unknown) => ({ utmParams: { reqQueryParams: { refCode } } });

const nextFrame = (socket: WebSocket, type?: string) =>
  new Promise<Record<string, unknown>>((resolve) => {
    socket.on('message', (data) => {
      const frame = JSON.parse(String(data));
      if (frame.type === type) resolve(frame);
    });
  });

describe('the service, from login to a push', () => {
  let service: Awaited<ReturnType<typeof startService>>;
  beforeAll(async () => {
    service = await startService();
  });
  afterAll(() => service.stop());

  it('lets a new number register, with an empty history and the welcome gift, and ends the session', async () => {
    const { ask, logIn } = visitor(service.url);
    expect(await ask('/api/morvesh/v1/checkLogin', { source: 'regLogin' })).toEqual({ loggedIn: false });
    const identity = { email: '', mobile: '9812345678', geoLocState: '', state: '' };
    expect(await ask('/api/fl/auth/v3/getOtp', identity)).toMatchObject({
      success: 1,
      data: { isLogin: false },
    });
    expect(await logIn('9812345678')).toMatchObject({ success: true, data: { register: true } });
    const session = await ask('/api/morvesh/v1/checkLogin', { source: 'regLogin' });
    expect(session).toMatchObject({ loggedIn: true, mobile: '9812345678', cashBalance: 600 });
    expect(await ask('/api/fl/auth/v3/getOtp', identity)).toMatchObject({ data: { isLogin: true } });
    await ask('/api/signup/v1/logout');
    expect((await ask('/api/cash/v1/getAccountBalance')).errorCode).toBe(401);
  });

  it.each([
    ['the client sends', '9812345601', { refCode: 'ASHA5001' }, 5001],
    ['only the install knows', '9812345602', { nae: installedWith('asha5001') }, 5001],
    ['is none', '9812345603', { nae: installedWith(7) }, undefined],
  ])('knows who has invited a new user: by a code that %s', async (_code, mobile, more, host) => {
    const { ask, enterCode } = visitor(service.url);
    await ask('/api/fl/auth/v3/getOtp', { mobile, ...more });
    await enterCode(mobile);
    expect(service.world.users.find(mobile)?.invitedBy).toBe(host);
  });

  it('refuses what does not fit and what it does not know, with a reason', async () => {
    const { ask, logIn } = visitor(service.url);
    await logIn('9000000001');
    const misfit = await ask('/api/lobbyApi/v1/getMatches', { sportsType: '1', isNonCashAppVersion: true });
    expect(misfit.errorMessage).toContain('"sportsType" must be one of 1, 2, 3');
    const { data } = await ask<{ data: { challenge: string } }>('/api/fl/auth/v2/getLogin', {
      loginid: 'AshaPlays',
    });
    const guess = { userId: 5001, token: data.challenge };
    expect((await ask('/api/fl/auth/v2/autoLogin', guess)).errorCode).toBe(1104);
    expect((await ask('//api/unheard/of')).errorMessage).toContain('/api/unheard/of');

    const everything = { featureName: 'constructor', UpdatePayload: { prototype: { count: 7 } } };
    await ask('/api/hms/v1/updateConfig', everything);
    expect({}).not.toHaveProperty('count');
    let nested: unknown = [];
    for (let depth = 0; depth < 1000; depth++) nested = [nested];
    const flags = { attributes: { carromButton: nested } };
    expect((await ask('/api/hms/v1/setAttributes', flags)).errorMessage).toContain('must be a record');
    expect(await ask('/dev/clock', { by: 1e300 })).toHaveProperty('reason');
  });

  it('refuses fields of another kind, also within a record, and a type that is none', async () => {
    const { ask, logIn } = visitor(service.url);
    await logIn('9000000001');
    const [matchId, strange] = [10_016, { toString: 1 }];
    const form = { name: 'Sunday', contestSize: 10, wnrCnt: 1, entryFee: 10, isMultiTeamAllowed: 0, matchId };
    const band = { rankFrom: 1, rankTo: 1, cashPrizePerPlayer: 5 };
    for (const name of Object.keys(band)) {
      const rankRanges = [{ ...band, [name]: strange }];
      const refusal = await ask('/api/lobbyApi/contests/private/v1/createCustom', { ...form, rankRanges });
      expect([name, refusal.errorCode]).toEqual([name, 400]);
    }
    const list = { matchId, isNonCashAppVersion: false };
    for (const filters of [{ 1: null }, { 1: [strange] }]) {
      expect((await ask('/api/lobbyApi/v2/getContests', { ...list, filters })).errorCode).toBe(400);
    }
    expect((await ask('/api/lobbyApi/v2/getContests', { ...list, filters: {} }, 'nonsense')).errorCode).toBe(
      400,
    );
    for (const fields of [{ card: 7 }, { card: '7', attempt: strange }]) {
      expect(await ask('/pages/do/scratch', fields)).toEqual({ say: 'There is no such page' });
    }
  });

  it('takes a code only for the number that it was sent to, and once', async () => {
    const { ask, enterCode } = visitor(service.url);
    await ask('/api/fl/auth/v3/getOtp', { mobile: '9000000003' });
    expect(await enterCode('9000000004')).toMatchObject({ ErrorCode: 1301 });
    expect(await enterCode('9000000003')).toMatchObject({ success: true });
    expect(await enterCode('9000000003')).toMatchObject({ ErrorCode: 1301 });

    // Whoever comes by name gets the code once more without learning the number.
    const named = await ask<{ data: { transactionId: string } }>('/api/fl/auth/v2/getLogin', {
      loginid: 'KabirRaids',
    });
    await enterCode('9000000004');
    const { transactionId } = named.data;
    const again = await ask('/api/fl/account/v1/sendOtp', { otpOnCall: true, otpType: 6, transactionId });
    expect(JSON.stringify([named, again])).not.toContain('9000000004');
    expect(await enterCode('9000000004')).toMatchObject({ success: true });
  });

  it.each([
    ['refused', 0],
    ['before', 0],
    ['during', 1],
    ['after', 1],
    ['half', 1],
  ])('loses a reply where it is told to (%s), and has handled the request or not', async (at, tickets) => {
    const { ask, logIn } = visitor(service.url);
    await logIn('9000000005');
    const bought = async () => (await ask<unknown[]>('/api/ticketPass/v1/listUserPasses')).length;
    const before = await bought();
    await ask('/dev/breaks', { path: 'assignPassConfirmation', at });
    await expect(ask('/api/ticketPass/v1/assignPassConfirmation', { ticketPassId: 1 })).rejects.toThrow();
    await service.settled();
    expect((await bought()) - before).toBe(tickets);
    await ask('/dev/clock', { by: 5000 });
  });

  it('takes a guarded account in only after its password and its code', async () => {
    const { ask } = visitor(service.url);
    const identity = { j_username: 'TaraGuards', j_password: 'monsoon1' };
    expect(await ask('/j_spring_security_check', identity)).toMatchObject({
      error: { ErrorCode: 120, reasonCode: 999 },
    });
    const checkLogin = () => ask('/api/morvesh/v1/checkLogin', { source: 'regLogin' });
    expect(await checkLogin()).toEqual({ loggedIn: false });
    await ask('/api/fl/account/v1/loginTwoFactorOtp', { verificationText: '123456', authType: 1 });
    expect(await checkLogin()).toMatchObject({ loggedIn: true, loginId: 'TaraGuards' });
  });

  it('sends nothing that the client would drop as unreadable', async () => {
    const { ask, logIn } = visitor(service.url);
    await logIn('9000000001');
    const { world } = service;
    const matchOf = (sport: 1 | 2 | 3, wanted: string) =>
      world.fixtures(sport).find((fixture) => fixture.phase(world.now()) === wanted)?.id ?? 0;
    const matches = [matchOf(1, 'upcoming'), matchOf(1, 'live'), matchOf(2, 'live'), matchOf(3, 'over')];
    const { teamId, contestId, matchId } = world.joinings[0] as (typeof world.joinings)[number];
    const perMatch = [
      'getMatchSquad',
      'getContests',
      'getJoinedContests',
      'getCompletedPlayerStats',
    ] as const;
    const questions: (readonly [keyof typeof baseOperations, ...unknown[]])[] = [
      ['getInitialMatches'],
      ...([1, 2, 3] as const).flatMap((sport) => [
        ['getMatches', sport] as const,
        ['getMyMatches', sport] as const,
        ['getLBCards', sport] as const,
      ]),
      ...matches.flatMap((id) => perMatch.map((name) => [name, id] as const)),
      ['getMatchesByPeerMatch', matchId],
      ['getUltimateTeam', matchId],
      ['getContestDetails', matchId, contestId],
      ['getLeaderboard', matchId, contestId],
      ['getMyTeams', matchId, contestId],
      ['getTeamDetail', matchId, teamId, contestId],
      ['getPlayerProfile', world.fixtures(1)[0]?.id, world.fixtures(1)[0]?.players[0]?.id],
      ['getAllLBCards'],
      ['getAccountBalance'],
      ['getUserWalletInfo'],
      ['fetchVipInfo'],
      ['fetchZrvCoinsVipAndPerkInfo'],
      ['getAllHMSData'],
      ['getHMSData', 'carrom'],
      ['getExperimentData'],
      ['getActiveChallenges'],
      ['getPastChallenges'],
    ];
    for (const [name, ...values] of questions) {
      const { path, body, reply } = baseOperations[name] as ClientOperation;
      const sent = await ask(`/${path}`, body?.(...values));
      expect({ name, code: sent.errorCode }).toEqual({ name, code: undefined });
      const read = withoutNulls(reply(structuredClone(sent)));
      expect({ name, read }).toEqual({ name, read: withoutNulls(sent) });
    }
  });

  it('tells of money also to whoever is in the carrom lobby, with its own connection', async () => {
    const { logIn, ssid } = visitor(service.url);
    await logIn('9000000002');
    const connect = async (path: string) => {
      const headers = { cookie: `SSID=${ssid()}` };
      const socket = new WebSocket(`${service.url.replace('http', 'ws')}/${path}`, { headers });
      await new Promise((resolve) => socket.on('open', resolve));
      return socket;
    };
    const [lobby, notifier] = await Promise.all(['carrom', 'notifier'].map(connect));
    lobby?.send(JSON.stringify({ type: 'ready', sessionId: ssid() }));
    await nextFrame(lobby as WebSocket, 'readyResponse');
    const told = new Promise<void>((resolve) => {
      notifier?.on('message', (data) => String(data).includes('"balance-5002') && resolve());
    });
    notifier?.send('{"type":"initMessage"}');
    await nextFrame(notifier as WebSocket);
    const { world } = service;
    world.tick();
    world.ledger.post(5002, world.now(), 'Won', { winnings: 10 });
    world.tick();
    await told;
    for (const socket of [lobby, notifier]) socket?.close();
  });

  it('moves a match to the live list at its start and tells everybody', async () => {
    const { ask, logIn, ssid } = visitor(service.url);
    await logIn('9000000001');
    const lists = () =>
      ask<MatchListReply>('/api/lobbyApi/v1/getMatches', { sportsType: 1, isNonCashAppVersion: true });
    const [next] = (await lists()).matches[1];
    const wait = (next?.matchStartTime ?? 0) - service.world.now();

    const socket = new WebSocket(`${service.url.replace('http', 'ws')}/ws`);
    await new Promise((resolve) => socket.on('open', resolve));
    socket.send(JSON.stringify({ type: 'ready', sessionId: { toString: 1, valueOf: 1 } }));
    socket.send(JSON.stringify({ type: 'ready', sessionId: ssid(), time: 0 }));
    expect(await nextFrame(socket, 'readyResponse')).toMatchObject({ userId: 5001 });
    const pushed = Promise.all(
      ['leaderboard', 'refreshfixture', 'liveMatchUpdate'].map((type) => nextFrame(socket, type)),
    );
    const notifier = new WebSocket(`${service.url.replace('http', 'ws')}/notifier`);
    await new Promise((resolve) => notifier.on('open', resolve));
    notifier.send('{"type":"initMessage"}');
    const { world } = service;
    const [, later] = world.fixtures(1).filter((fixture) => fixture.isOpen(world.now()));
    const renamed = new Promise<void>((resolve) => {
      notifier.on('message', (data) => String(data).includes(`matchId\\":${later?.id}`) && resolve());
    });
    await ask('/dev/clock', { by: wait + 60_000 });
    const [ranks] = await pushed;
    await renamed;
    notifier.close();
    expect(ranks).toMatchObject({ username: 'AshaPlays', rank: expect.any(Number) });
    expect(ranks?.leaderboard).not.toHaveLength(0);
    socket.close();

    const { matches, systemTime } = await lists();
    const live = matches[2].find(({ matchId }) => matchId === next?.matchId);
    expect(live?.score).toContain(' : ');
    expect(systemTime).toBeGreaterThanOrEqual(next?.matchStartTime ?? 0);
    expect(matches[1].length).toBeGreaterThan(5);
  });
});

describe('the money in the world', () => {
  it('takes a fee once, and pays the prize by rank once, when the match is over', () => {
    const world = new World(7);
    const user = world.users.find('9000000001');
    const [joining] = world.joinings.filter(({ result }) => !result);
    if (!user || !joining) throw new Error('The seed has nobody in a contest');
    const fixture = world.fixture(joining.matchId);
    world.moveClock(48 * HOUR);
    const settled = world.ledger.cash(user.id);
    world.tick();
    expect(world.ledger.cash(user.id)).toBe(settled);

    const { postings } = world.ledger;
    const title = `${fixture?.home.short} vs ${fixture?.away.short}`;
    const fees = postings.filter(
      ({ note, at }) => note === `Joined a contest: ${title}` && at === joining.at,
    );
    const ofMatch = world.joinings.filter(({ matchId }) => matchId === joining.matchId);
    expect(fees).toHaveLength(ofMatch.length);
    const won = world.joinings.reduce((sum, { result }) => sum + (result?.prize ?? 0), 0);
    const prizes = postings.filter(({ note }) => note.startsWith('Won: '));
    const paid = prizes.reduce((sum, { amounts }) => sum + (amounts.winnings ?? 0), 0);
    expect(paid).toBeCloseTo(won);
    expect(won).toBeGreaterThan(0);
  });

  it('shares the whole pool of a contest by rank, also between equals', () => {
    const world = new World(2);
    const over = world.allFixtures.filter((fixture) => fixture.phase(world.now()) === 'over');
    const small = catalogue.filter(({ pool, size }) => pool && size <= 500 && size > 1);
    for (const template of small) {
      for (const fixture of over) {
        const { page } = standings(world, contestOf(fixture, template, 0));
        const entries: LeaderboardEntry[] = [];
        for (let token: string | undefined = '0'; token; ) {
          const { leaderboard, pagingToken } = page(token);
          entries.push(...leaderboard);
          token = pagingToken;
        }
        const ranks = entries.map(({ rank }) => rank);
        expect(ranks).toEqual(ranks.toSorted((a, b) => a - b));
        expect(new Set(entries.map(({ teamId }) => teamId)).size).toBe(entries.length);
        const paid = entries.reduce((sum, { prizeAmount = 0 }) => sum + prizeAmount, 0);
        expect(paid).toBeLessThanOrEqual(template.pool);
        expect(paid).toBeGreaterThan(template.pool * 0.98);
      }
    }
  });

  it('ranks by the last ball as soon as it is bowled', () => {
    const world = new World(1);
    const fixture = world.fixtures(1).find((match) => match.phase(world.now()) === 'over') as Fixture;
    const contest = contestOf(fixture, catalogue[0] as Template, 0);
    const tokenAt = (at: number) => standings(world, contest, at).page().pagingToken;
    const lastMinute = Array.from({ length: 60 }, (_, second) => fixture.endsAt - second * 1000);
    expect(lastMinute.map(tokenAt)).toEqual(lastMinute.map((at) => tokenAt(at + 999)));
  });

  it('pays who reaches the chosen target, and who has more points than the expert', () => {
    const world = new World(1);
    const [joining] = world.joinings.filter(({ milestone, result }) => milestone && result);
    if (!joining) throw new Error('The seed has nobody against a target');
    const fixture = world.fixture(joining.matchId) as Fixture;
    const prizeIn = (no: number, by: Partial<Joining>) => {
      const template = catalogue.find((entry) => entry.no === no) as Template;
      return standings(world, contestOf(fixture, template, 0)).of({ ...joining, ...by }).prizeAmount;
    };
    const { totalScore: score } = standings(world, findContest(fixture, joining.contestId) as Contest).of(
      joining,
    );
    const prizeFor = (target: number) =>
      prizeIn(11, { milestone: { score: target, multiplier: 4, prizeValue: 200 } });
    expect([prizeFor(score), prizeFor(score + 0.5)]).toEqual([joining.fee * 4, 0]);

    const user = world.users.byId(joining.userId) as User;
    const same = world.saveTeam(user, fixture, world.crowd(fixture).lineup(CROWD_TEAMS));
    expect(prizeIn(17, { teamId: same.id, milestone: undefined })).toBe(0);
  });

  it('never spends what is not there', () => {
    const world = new World(1, 'poor-user');
    const { ledger, joinings } = world;
    expect(joinings).toHaveLength(0);
    ledger.post(5001, 0, 'Added cash', { deposit: 30, winnings: 30 });
    expect(ledger.spend(5001, 0, 'Too dear', 61)).toBeNull();
    const payment = ledger.spend(5001, 0, 'Affordable', 50);
    expect(ledger.balance(5001)).toMatchObject({ deposit: 0, winnings: 10 });
    if (payment) ledger.refund(payment, 0, 'Called off');
    expect(ledger.balance(5001)).toMatchObject({ deposit: 30, winnings: 30 });
  });

  it('spends promo cash first, the part that ends first before the others, and gives it back to the same part', () => {
    const ledger = new Ledger();
    const wallet = () => [ledger.cash(1), ...ledger.promoCash(1).map(({ amount }) => amount)];
    const [soon, later] = [HOUR, 2 * HOUR];
    ledger.post(1, 0, 'Added cash', { deposit: 10 });
    ledger.post(1, 0, 'Gift', { bonus: 200 }, later);
    ledger.post(1, 0, 'Gift', { bonus: 100 }, soon);
    expect(ledger.spend(1, 0, 'Too dear', 310.01)).toBeNull();

    const first = ledger.spend(1, 0, 'Joined', 60) as Posting;
    expect(wallet()).toEqual([250, 40, 200]);
    ledger.refund(first, 0, 'Called off');
    expect(wallet()).toEqual([310, 100, 200]);

    const second = ledger.spend(1, 0, 'Joined', 149.5) as Posting;
    ledger.expire(soon);
    expect(wallet()).toEqual([160.5, 150.5]);
    // One of its two parts has ended meanwhile.
    ledger.refund(second, soon + 1, 'Called off');
    expect(wallet()).toEqual([210, 200]);

    const third = ledger.spend(1, soon + 1, 'Joined', 205) as Posting;
    expect([ledger.balance(1).deposit, ledger.spent(1)]).toEqual([5, 5]);
    ledger.expire(later);
    expect(wallet()).toEqual([5]);
    ledger.refund(third, later, 'Called off');
    expect([wallet(), ledger.balance(1).bonus, ledger.spent(1)]).toEqual([[10], 0, 0]);
  });
});

it('goes on for days with live matches, without growing, and pays abandoned ones back', () => {
  const world = new World(1);
  const { ledger, joinings } = world;
  const user = world.users.find('9000000001') ?? world.users.add({ mobile: '9000000001' });
  ledger.post(user.id, world.now(), 'Added cash', { deposit: 100_000 });
  let quiet = 0;
  const HOURS = 24 * 5;
  for (let hour = 0; hour < HOURS; hour++) {
    for (const sport of [1, 2, 3] as const) {
      const phases = world.fixtures(sport).map((fixture) => fixture.phase(world.now()));
      if (!phases.includes('live')) quiet++;
      const next = world.fixtures(sport)[phases.indexOf('upcoming')] as Fixture;
      const team = world.saveTeam(user, next, world.crowd(next).lineup(hour));
      world.join(user, openContest(next, catalogue[0] as Template, world.now()), team);
    }
    world.moveClock(HOUR);
  }
  expect(quiet).toBeLessThan(HOURS * 3 * 0.25);
  expect(world.allFixtures.length).toBeLessThan(400);
  const open = joinings.filter(({ result }) => !result);
  expect(open.length).toBeLessThan(20);

  const sumOf = (start: string) =>
    ledger.postings
      .filter(({ note }) => note.startsWith(start) && !note.includes('carrom'))
      .reduce(
        (sum, { amounts: { deposit = 0, winnings = 0, bonus = 0 } }) => sum + deposit + winnings + bonus,
        0,
      );
  const refunded = joinings.filter(({ result }) => result?.rank === 0);
  expect(refunded.length).toBeGreaterThan(3);
  expect(sumOf('Refund')).toBe(refunded.reduce((sum, { fee }) => sum + fee, 0));
  expect(sumOf('Won')).toBeCloseTo(joinings.reduce((sum, { result }) => sum + (result?.prize ?? 0), 0));
});

it('makes the same world of the same seed, with teams that keep to the rules', () => {
  const squads = [3, 3, 4].map((seed) => new World(seed).clubs.map(({ players }) => players));
  expect(squads[0]).toEqual(squads[1]);
  expect(squads[0]).not.toEqual(squads[2]);
  const world = new World(3);
  for (const { players } of world.allFixtures) {
    expect(new Set(players.map(({ short }) => short)).size).toBe(players.length);
  }
  for (const fixture of world.allFixtures.slice(0, 30)) {
    const lineup = world.crowd(fixture).lineup(5);
    expect(lineup.playerIds).toHaveLength(fixture.sport === 2 ? 7 : 11);
    expect(lineup.captainId).not.toBe(lineup.viceCaptainId);
  }
});
