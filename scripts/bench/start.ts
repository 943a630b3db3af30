import { type Figure, median, ms, report } from './figure';
import { Phone, type Service, serve } from './phone';

const RUNS = 9;
const AIM = 2.5;
const ROW = '[data-testid^="match-entry-"]';

type Loaded = { name: string; startTime: number; responseEnd: number; decodedBodySize: number };

/** What the client waits for, in this order; each stage ends where the next begins. */
const stages = [
  'Scripts',
  'Configuration',
  'Session',
  'Way to the lobby',
  'Match list',
  'Rows',
  'Tap',
] as const;

const scriptSize = (loaded: Loaded[]) =>
  loaded
    .filter(({ name }) => name.endsWith('.js'))
    .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);

const loadedBy = ({ page }: Phone) =>
  page.evaluate<Loaded[]>('performance.getEntriesByType("resource").map((entry) => entry.toJSON())');

async function emptyStart(phone: Phone, service: Service) {
  await phone.page.goto(`${service.url}/app/`);
  const time = await phone.ask<number>(`shown('[data-testid=first]')`);
  return { time, size: scriptSize(await loadedBy(phone)) };
}

async function lobbyStart(phone: Phone, service: Service) {
  await phone.page.goto(`${service.url}/app/`);
  const row = await phone.ask<number>(`shown('${ROW}')`);
  const first = phone.page.locator(ROW).first();
  const testId = (await first.getAttribute('data-testid')) ?? '';
  const answer = await phone.pressTile(testId, await phone.centreOf(testId));
  const loaded = await loadedBy(phone);
  const request = (path: string) => loaded.find(({ name }) => name.includes(path));
  const configuration = request('/config.json');
  const list = request('getAllMatches');
  const ends = [
    configuration?.startTime,
    configuration?.responseEnd,
    request('checkLogin')?.responseEnd,
    list?.startTime,
    list?.responseEnd,
    row,
    row + answer,
  ].map((end) => end ?? Number.NaN);
  return {
    time: row + answer,
    size: scriptSize(loaded),
    spent: ends.map((end, index) => end - (ends[index - 1] ?? 0)),
  };
}

async function measure() {
  const services = [await serve(process.env.CLIENT_FOLDER), await serve(process.env.EMPTY_FOLDER)] as const;
  const phone = await Phone.start();
  await phone.openLobby(services[0]);
  await phone.slowDown();
  const lobbies: Awaited<ReturnType<typeof lobbyStart>>[] = [];
  const empties: Awaited<ReturnType<typeof emptyStart>>[] = [];
  for (let run = 0; run < RUNS; run++) {
    empties.push(await emptyStart(phone, services[1]));
    lobbies.push(await lobbyStart(phone, services[0]));
  }
  await phone.stop();

  const time = median(lobbies.map((lobby) => lobby.time));
  const floor = median(empties.map((empty) => empty.time));
  const size = lobbies[0]?.size ?? Number.NaN;
  const emptySize = empties[0]?.size ?? Number.NaN;
  const kilobytes = (bytes: number) => `${Math.round(bytes / 1000)} kB`;
  const figures: Figure[] = [
    {
      figure: 'Start to a lobby that answers a tap',
      value: ms(time),
      floor: `${ms(floor)} (empty app painted)`,
      ratio: time / floor,
      aim: `≤ ${AIM}`,
      isOk: time / floor <= AIM,
    },
    ...stages.map((stage, index) => ({
      figure: `  ${stage}`,
      value: ms(median(lobbies.map(({ spent }) => spent[index] ?? Number.NaN))),
    })),
    {
      figure: 'Scripts that the lobby needs in the browser',
      value: kilobytes(size),
      floor: `${kilobytes(emptySize)} (empty app)`,
      ratio: size / emptySize,
    },
  ];
  report(figures);
  process.exit();
}

void measure();
