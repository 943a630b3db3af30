/*
 * Measures the time from a blank page to a lobby that has answered a tap, and holds it against two
 * floors: an empty app, and the lobby's first screen as finished HTML. The lobby is opened once
 * beforehand, because the finished HTML is copied from it. The comparison then runs twice on the
 * slowed phone, the second time with delayed answers, and medians of the runs become the figures.
 * The lengths of the single stages come from the first comparison.
 */
import { type Figure, median, ms, report } from './figure';
import { type Loaded, loadedBy, sizeFigures } from './limits';
import { Phone, type Service, serve } from './phone';
import { plainLobby } from './plainPage';

const RUNS = 15;
const AIM = 3.5;
const PLAIN_AIM = 3;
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

/**
 * `spent` holds one length for each of `stages`, in the same order; it is empty for the empty app,
 * which does not go through them.
 */
type Start = { time: number; loaded: Loaded[]; spent: number[] };

/** Starts from a blank page: what stood before must have gone, or the next app pays for taking it down. */
async function startOn(phone: Phone, service: Service) {
  await phone.page.goto('about:blank');
  await phone.page.waitForTimeout(300);
  // Comes back once the navigation is committed, not when the page has loaded, so the wait for the
  // first row begins while the app is still starting.
  await phone.page.goto(`${service.url}/app/`, { waitUntil: 'commit' });
}

async function plainStart(phone: Phone, service: Service) {
  await startOn(phone, service);
  return (await phone.pressFirstRow(ROW)).answered;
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
  // The moments at which the stages end, in the order of `stages`. A request that is not found
  // gives NaN, which spoils the stages on both sides of it but not the total.
  const ends = [
    configuration?.startTime,
    configuration?.responseEnd,
    request('checkLogin')?.responseEnd,
    list?.startTime,
    list?.responseEnd,
    row,
    answered,
  ].map((end) => end ?? Number.NaN);
  // Turns ends into lengths: ends of 400, 450 and 700 give 400, 50 and 250. Only the first has no
  // end before it and counts from 0.
  return { time: answered, loaded, spent: ends.map((end, index) => end - (ends[index - 1] ?? 0)) };
}

type Services = { lobby: Service; empty: Service; plain: Service };

/** In turns, so that a busy moment of the machine meets all of them. */
async function compare(phone: Phone, { lobby, empty, plain }: Services) {
  const lobbies: Start[] = [];
  const empties: Start[] = [];
  const plains: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    empties.push(await emptyStart(phone, empty));
    plains.push(await plainStart(phone, plain));
    lobbies.push(await lobbyStart(phone, lobby));
  }
  const time = median(lobbies.map((start) => start.time));
  // A lobby at 2100 ms against a floor of 700 ms gives a ratio of 3, which is within AIM.
  const against = (floor: number, name: string) => ({
    value: ms(time),
    floor: `${ms(floor)} (${name})`,
    ratio: time / floor,
  });
  return {
    toEmpty: against(median(empties.map((start) => start.time)), 'empty app painted'),
    toPlain: against(median(plains), 'the same as finished HTML'),
    lobbies,
    empties,
  };
}

async function measure() {
  const lobby = await serve(process.env.CLIENT_FOLDER);
  const phone = await Phone.start();
  await phone.openLobby(lobby);
  await startOn(phone, lobby);
  const plain = await serve(await plainLobby(phone, ROW));
  const services = { lobby, empty: await serve(process.env.EMPTY_FOLDER), plain };
  await phone.slowDown();
  const { toEmpty, toPlain, lobbies, empties } = await compare(phone, services);
  // Comes after the first comparison, because nothing here takes the delay off again.
  await phone.delayAnswers(LATENCY);
  const far = await compare(phone, services);
  await phone.stop();

  const figures: Figure[] = [
    {
      figure: 'Start to a lobby that answers a tap',
      ...toEmpty,
      aim: `≤ ${AIM}`,
      isOk: toEmpty.ratio <= AIM,
    },
    {
      figure: '  Against its first screen without a script',
      ...toPlain,
      aim: `≤ ${PLAIN_AIM}`,
      isOk: toPlain.ratio <= PLAIN_AIM,
    },
    ...stages.map((stage, index) => ({
      figure: `  ${stage}`,
      value: ms(median(lobbies.map(({ spent }) => spent[index] ?? Number.NaN))),
    })),
    { figure: `  The same with answers after ${LATENCY} ms`, ...far.toEmpty },
    ...sizeFigures(lobbies[0]?.loaded ?? [], empties[0]?.loaded ?? []),
  ];
  report(figures);
  process.exit();
}

void measure();
