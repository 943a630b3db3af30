/** @jest-environment node */

import { get, request } from 'node:http';
import { usualZones } from '../sockets/zoneMessages';
import { startService } from '../startService';

// On a busy machine a whole world takes its time.
jest.setTimeout(60_000);

type Service = Awaited<ReturnType<typeof startService>>;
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
    const call = (body ? request : get)(
      service.url + path,
      { headers, method: body ? 'POST' : 'GET' },
      async (response) => {
        let text = '';
        for await (const part of response) text += part;
        resolve({ code: response.statusCode, text });
      },
    );
    call.on('error', reject).end(body && JSON.stringify(body));
  });

test('every page that the configuration names is there, and no name of one ends a session', async () => {
  const { text } = await ask('/mobileapp/config.json');
  const pages = [...new Set(text.match(/[^"]*\/pages\/[^"]+\.html/g))].map((url) =>
    url.replace(/^.*?\/pages/, '/pages'),
  );
  expect(pages.length).toBeGreaterThan(25);
  const missing: string[] = [];
  for (const page of pages) {
    const { code, text: markup } = await ask(page);
    if (code !== 200) missing.push(page);
    expect(page + markup).not.toMatch(/lobby\.html|logout/);
  }
  expect(missing).toEqual([]);
});

test("the store's app, where nobody hosts a contest, is not asked to", async () => {
  const matchId = service.world.fixtures(1).find((fixture) => fixture.isOpen(service.world.now()))?.id;
  const seenBy = async (isNonCashAppVersion: boolean) => {
    const list = { matchId, contestCategory: '2,3,4', isParentSupported: true, isNonCashAppVersion };
    const { shareCard } = JSON.parse((await ask('/api/lobbyApi/v1/getContests', list)).text);
    const zones = JSON.stringify(usualZones('android', service.world, isNonCashAppVersion));
    return [
      !!shareCard,
      zones.includes('INVITECONTEST'),
      (await ask('/pages/promotions.html')).text.includes('Host your own'),
    ];
  };
  expect([await seenBy(false), await seenBy(true)]).toEqual([
    [true, true, true],
    [false, false, false],
  ]);
});

test('what stands in the address stays text', async () => {
  const { text } = await ask('/pages/scratch.html?cpto=%22%3E%3Cscript%3Ealert(1)%3C/script%3E');
  expect(text).not.toContain('<script>alert');
});

test('money moves once, and only as far as there is some', async () => {
  const { ledger } = service.world;
  const before = ledger.balance(5001);
  const paid = JSON.parse((await ask('/pages/do/deposit', { amount: '250' })).text);
  expect(paid.send).toEqual([{ type: 29, data: { amount: 250, firstDepositor: false } }]);
  expect((await ask('/pages/do/deposit', { amount: '-5' })).code).toBe(400);
  expect(
    (await ask('/pages/do/withdraw', { pocket: 'winnings', amount: `${before.winnings + 1}` })).code,
  ).toBe(400);
  const again = { pocket: 'winnings', amount: '1', attempt: 'a' };
  expect(await ask('/pages/do/withdraw', again)).toEqual(await ask('/pages/do/withdraw', again));
  await ask('/pages/do/scratch', { card: '9' });
  await ask('/pages/do/scratch', { card: '9' });
  const after = ledger.balance(5001);
  expect(after.deposit).toBe(before.deposit + 250);
  expect(after.winnings).toBe(before.winnings - 1);
  expect(after.coins - before.coins).toBeLessThan(11);
  expect(after.coins).toBeGreaterThan(before.coins);
});
