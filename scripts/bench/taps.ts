/*
 * Times taps in the lobby while scores are pushed, and counts those answered later than PATIENCE.
 * The places of all targets are looked up once beforehand, so the search takes no part in the
 * times. Twenty rounds then tap tiles, list tabs and sports, with a separate list of times for
 * each kind.
 */
import { type Figure, median, ms } from './figure';
import { inView, tileOf, whilePushing } from './manyMatches';
import type { Phone, Point, Service } from './phone';

const ROUNDS = 20;
const PATIENCE = 100;
const PAUSE = 150;

const tiles = [tileOf(0), tileOf(1), tileOf(2), tileOf(3)];
const matchTabs = ['completed', 'upcoming', 'live'];
const sportsTabs = ['football-home', 'cricket-home'];

async function tapAll(phone: Phone, placeOf: Map<string, Point>) {
  const times = { tiles: [] as number[], tabs: [] as number[], sports: [] as number[] };
  // The cast relies on tapFigures, which stores a place for each of these ids before the tapping
  // starts.
  const place = (testId: string) => placeOf.get(testId) as Point;
  const tapTab = async (tab: string, kind: 'tabs' | 'sports' = 'tabs') => {
    times[kind].push(await phone.tapTab(place(tab)));
    // Waits after the time is taken, so that settling does not count and the next tap meets a page
    // at rest.
    await phone.ask('settled()');
  };
  for (let round = 0; round < ROUNDS; round++) {
    for (const tile of tiles) {
      times.tiles.push(await phone.pressTile(tile, place(tile)));
      await phone.page.waitForTimeout(PAUSE);
    }
    for (const tab of matchTabs) await tapTab(tab);
    for (const tab of sportsTabs) await tapTab(tab, 'sports');
    await tapTab('live');
  }
  return times;
}

/** Taps on tiles, on the lists' tabs and on the sports, while scores come in. */
export async function tapFigures(phone: Phone, service: Service): Promise<Figure[]> {
  await phone.ask('settled()');
  const placeOf = new Map<string, Point>();
  for (const testId of [...tiles, ...matchTabs, ...sportsTabs]) {
    placeOf.set(testId, await phone.centreOf(testId));
  }
  const { result: times } = await whilePushing(service, inView, () => tapAll(phone, placeOf));
  // Twenty rounds of four tiles, four list tabs and two sports make 200 taps.
  const all = Object.values(times).flat();
  const late = all.filter((time) => time > PATIENCE).length;
  const summary = (some: number[]) => `${ms(median(some))}, ${ms(Math.max(...some))}`;
  return [
    {
      figure: `${all.length} taps under those pushes: answered after ${PATIENCE} ms`,
      value: String(late),
      aim: '0',
      isOk: late === 0,
    },
    { figure: '  Tiles: median and slowest', value: summary(times.tiles) },
    { figure: '  Tabs, until their list is painted', value: summary(times.tabs) },
    { figure: '  Sports, with the request for their matches', value: summary(times.sports) },
  ];
}
