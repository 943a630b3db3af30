import { type Figure, median, ms, report } from './figure';
import { type Loaded, loadedBy, sizeFigures } from './limits';
import { Phone, type Service, serve } from './phone';

const RUNS = 15;
const AIM = 3.5;
const ROW = '[data-testid^="match-entry-"]';
/** What a phone waits for each answer, in ms. */
const LATENCY = 100;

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

type Start = { time: number; loaded: Loaded[]; spent: number[] };

/** Starts from a blank page: what stood before must have gone, or the next app pays for taking it down. */
async function startOn(phone: Phone, service: Service) {
  await phone.page.goto('about:blank');
  await phone.page.waitForTimeout(300);
  await phone.page.goto(`${service.url}/app/`, { waitUntil: 'commit' });
}

async function emptyStart(phone: Phone, service: Service): Promise<Start> {
  await startOn(phone, service);
  const time = await phone.ask<number>(`shown('[data-testid=first]')`);
  return { time, loaded: await loadedBy(phone), spent: [] };
}

async function lobbyStart(phone: Phone, service: Service): Promise<Start> {
  await startOn(phone, service);
  const { row, answered } = await phone.pressFirstRow(ROW);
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
    answered,
  ].map((end) => end ?? Number.NaN);
  return { time: answered, loaded, spent: ends.map((end, index) => end - (ends[index - 1] ?? 0)) };
}

/** In turns, so that a busy moment of the machine meets both. */
async function compare(phone: Phone, lobby: Service, empty: Service) {
  const lobbies: Start[] = [];
  const empties: Start[] = [];
  for (let run = 0; run < RUNS; run++) {
    empties.push(await emptyStart(phone, empty));
    lobbies.push(await lobbyStart(phone, lobby));
  }
  const time = median(lobbies.map((start) => start.time));
  const floor = median(empties.map((start) => start.time));
  const figure = { value: ms(time), floor: `${ms(floor)} (empty app painted)`, ratio: time / floor };
  return { figure, lobbies, empties };
}

async function measure() {
  const [lobby, empty] = [await serve(process.env.CLIENT_FOLDER), await serve(process.env.EMPTY_FOLDER)];
  const phone = await Phone.start();
  await phone.openLobby(lobby);
  await phone.slowDown();
  const { figure, lobbies, empties } = await compare(phone, lobby, empty);
  await phone.delayAnswers(LATENCY);
  const far = await compare(phone, lobby, empty);
  await phone.stop();

  const figures: Figure[] = [
    {
      figure: 'Start to a lobby that answers a tap',
      ...figure,
      aim: `≤ ${AIM}`,
      isOk: figure.ratio <= AIM,
    },
    ...stages.map((stage, index) => ({
      figure: `  ${stage}`,
      value: ms(median(lobbies.map(({ spent }) => spent[index] ?? Number.NaN))),
    })),
    { figure: `  The same with answers after ${LATENCY} ms`, ...far.figure },
    ...sizeFigures(lobbies[0]?.loaded ?? [], empties[0]?.loaded ?? []),
  ];
  report(figures);
  process.exit();
}

void measure();
