/** @jest-environment node */

import { get, request } from 'node:http';
import type { ContestRecord } from '@/core/records/contests';
import type { MatchRecord } from '@/core/records/matches';
import { usualZones } from '../sockets/zoneMessages';
import { startService } from '../startService';
import { prizeOfTable, type Tournament } from '../world/carromTournaments';
import { HOUR } from '../world/fixtures';
import { rupees } from './page';

// On a busy machine a whole world takes its time.
jest.setTimeout(60_000);

type Service = Awaited<ReturnType<typeof startService>>;
/**
 * One service and one world serve all the tests, so postings and clock moves of one test are still
 * there in the next. `cookie` decides for whom `ask` speaks.
 */
let service: Service;
let cookie = '';
beforeAll(async () => {
  service = await startService();
  const { users } = service.world;
  const user = users.find('9000000001');
  cookie = `SSID=${user && users.logIn(user)}`;
});
afterAll(() => service.stop());

type Answer = { code?: number; text: string };

/** The test environment puts the client's own `fetch` in the place of Node's. */
const ask = (path: string, body?: object) =>
  new Promise<Answer>((resolve, reject) => {
    const headers = { cookie, 'Content-Type': 'application/json' };
    // A body makes it a POST. The promise resolves with any status, so tests can expect a 400 or
    // 404; it rejects when the connection fails.
    const call = (body ? request : get)(
      service.url + path,
      { headers, method: body ? 'POST' : 'GET' },
      async (response) => {
        let text = '';
        for await (const part of response) text += part;
        resolve({ code: response.statusCode, text });
      },
    );
    // A call made with `request` is sent only when it is ended, with or without a body.
    call.on('error', reject).end(body && JSON.stringify(body));
  });

test('every page that the configuration names is there, and no name of one ends a session', async () => {
  const { text } = await ask('/mobileapp/config.json');
  // Finds the quoted addresses of pages in the raw text, wherever they stand in the configuration,
  // drops duplicates and cuts off what comes before `/pages`, because `ask` puts the service's own
  // address in front.
  const pages = [...new Set(text.match(/[^"]*\/pages\/[^"]+\.html/g))].map((url) =>
    url.replace(/^.*?\/pages/, '/pages'),
  );
  // Without this a pattern that finds nothing would let the test pass with an empty loop.
  expect(pages.length).toBeGreaterThan(25);
  // Collected rather than expected one by one, so that a failure names all missing pages together.
  const missing: string[] = [];
  for (const page of pages) {
    const { code, text: markup } = await ask(page);
    if (code !== 200) missing.push(page);
    expect(page + markup).not.toMatch(/lobby\.html|logout/);
  }
  expect(missing).toEqual([]);
});

test("the store's app, where nobody hosts a contest or doubles a prize, is not asked to", async () => {
  const matchId = service.world.fixtures(1).find((fixture) => fixture.isOpen(service.world.now()))?.id;
  const seenBy = async (isNonCashAppVersion: boolean) => {
    const list = { matchId, contestCategory: '2,3,4', isParentSupported: true, isNonCashAppVersion };
    const { shareCard } = JSON.parse((await ask('/api/lobbyApi/v1/getContests', list)).text);
    const zones = JSON.stringify(usualZones('android', service.world, isNonCashAppVersion));
    // This request doesn't say which app is asking, so its outcome can only differ through what
    // the calls before it have left behind. It has to come after `getContests`.
    const { text: promotions } = await ask('/pages/promotions.html');
    return [
      !!shareCard,
      zones.includes('INVITECONTEST'),
      ...['Host your own', 'Double your winnings'].map((offer) => promotions.includes(offer)),
    ];
  };
  // The two runs follow one another and must not be made parallel, as both use the same session.
  expect([await seenBy(false), await seenBy(true)]).toEqual([
    [true, true, true, true],
    [false, false, false, false],
  ]);
});

test("a match of the store's app counts the joined contests that it shows", async () => {
  const sent = { sportsType: 1, isNonCashAppVersion: true };
  const { matches } = JSON.parse((await ask('/api/lobbyApi/v1/getMatches', sent)).text);
  // Needs a match with at least two joined contests, so that some remain to be counted when one is
  // left out.
  const [match] = matches[3].filter(({ joinedContests }: MatchRecord) => joinedContests > 1);
  const list = { ...sent, matchId: match.matchId, contestCategory: '2,3,4', isParentSupported: true };
  const { contests, joinedContests } = JSON.parse((await ask('/api/lobbyApi/v1/getMyContests', list)).text);
  const shown = contests.filter(({ displayAttributes }: ContestRecord) => !displayAttributes.dyw);
  // Exactly one contest in the list carries `dyw`, and neither count includes it: with three
  // contests in the list, both counts must be two.
  expect(contests.length).toBe(shown.length + 1);
  expect([match.joinedContests, joinedContests]).toEqual([shown.length, shown.length]);
});

test('what stands in the address stays text', async () => {
  const { text } = await ask('/pages/scratch.html?cpto=%22%3E%3Cscript%3Ealert(1)%3C/script%3E');
  // The page has script elements of its own, so the test looks for the tag together with the text
  // from the address.
  expect(text).not.toContain('<script>alert');
  // Every plain object inherits these names, so a bare lookup in a table of pictures would find
  // something. They must be as unknown as any other name.
  for (const name of ['pages/constructor', 'pages/__proto__', 'img/constructor', 'img/banner/__proto__']) {
    expect({ name, code: (await ask(`/${name}.svg`)).code }).toEqual({ name, code: 404 });
  }
});

test('money moves once, and only as far as there is some', async () => {
  const { ledger } = service.world;
  // The amounts below are compared with this snapshot, since the user's balance doesn't start at
  // zero.
  const before = ledger.balance(5001);
  const paid = JSON.parse((await ask('/pages/do/deposit', { amount: '250' })).text);
  // `firstDepositor` is false because this user's ledger already holds a deposit.
  expect(paid.send).toEqual([{ type: 29, data: { amount: 250, firstDepositor: false } }]);
  expect((await ask('/pages/do/deposit', { amount: '-5' })).code).toBe(400);
  expect(
    (await ask('/pages/do/withdraw', { pocket: 'winnings', amount: `${before.winnings + 1}` })).code,
  ).toBe(400);
  // The same `attempt` marks a repeated press: the second request must get the same answer and
  // take no more money.
  const again = { pocket: 'winnings', amount: '1', attempt: 'a' };
  const withdrawn = await ask('/pages/do/withdraw', again);
  expect(await ask('/pages/do/withdraw', again)).toEqual(withdrawn);
  // Whoever has not heard the answer may ask for another sum: they read which one has gone.
  const other = JSON.parse((await ask('/pages/do/withdraw', { ...again, amount: '2' })).text);
  // The sum of 2 comes with the old attempt, so the answer still speaks of the ₹1 that has gone.
  expect(other.say).toContain('₹1 is');
  expect(other.content).toContain(rupees(before.winnings - 1));
  // `1e9` is a valid number for the action, so it is refused for the balance. The refusal too
  // brings a fresh page with what is left.
  const refused = JSON.parse((await ask('/pages/do/withdraw', { pocket: 'winnings', amount: '1e9' })).text);
  expect(refused.content).toContain(rupees(before.winnings - 1));
  await ask('/pages/do/scratch', { card: '9' });
  // Neither request carries an attempt, so it is the card's note in the ledger that stops a second
  // prize.
  await ask('/pages/do/scratch', { card: '9' });
  const after = ledger.balance(5001);
  expect(after.deposit).toBe(before.deposit + 250);
  expect(after.winnings).toBe(before.winnings - 1);
  expect(after.coins - before.coins).toBeLessThan(11);
  expect(after.coins).toBeGreaterThan(before.coins);
});

test.each([
  [true, 1],
  [false, 0],
])('a finished carrom tournament shows who has won the table: the user, %s', async (hasWon, wins) => {
  const { world } = service;
  const user = world.users.add({ mobile: '9812345699', loginId: 'Zarina' });
  world.ledger.post(user.id, world.now(), 'Added cash', { deposit: 500 });
  // From here on `ask` speaks for the new user, so tests that rely on the first user's session
  // belong above this one.
  cookie = `SSID=${world.users.logIn(user)}`;
  // The search also enters the user: `enter` is called only for a tournament with a pool and free
  // places, and an empty return value ends the search there.
  const tournament = world.carrom.tournaments.find(
    (each) => each.pool && each.demand < each.places && !world.carrom.enter(user, each),
  ) as Tournament;
  const page = async () => (await ask(`/pages/tournament.html?trnId=${tournament.id}`)).text;
  // Moves the clock by the difference, which lands exactly on the start. Playing, getting up with
  // the result and the further hour must follow in this order, since the winner is expected only
  // at the end.
  world.moveClock(tournament.startsAt - world.now());
  world.carrom.startPlaying(user.id, tournament.id);
  expect(await page()).not.toContain('Zarina');
  world.carrom.getUp(user.id, hasWon);
  world.moveClock(HOUR);
  // Takes the text of the first place up to the end of its list item. If there is none, the empty
  // text fails the check of the prize.
  const [, first = ''] = /1\. (.*?)<\/li>/.exec(await page()) ?? [];
  expect(first).toContain(rupees(prizeOfTable(tournament)));
  // Splitting gives one piece more than the name occurs: two for a winner, one for a loser.
  expect(first.split('Zarina')).toHaveLength(wins + 1);
});
