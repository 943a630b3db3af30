import type { MatchListReply, MatchRecord } from '@/core/records/matches';
import { type Figure, median, ms, report } from './figure';
import { Phone, serve } from './phone';
import { plainPage } from './plainPage';

const MATCHES = 1000;
const FIRST_ID = 500_000;
const PUSH_EVERY = 20;
/** Even, so that the list ends where it began. */
const RUNS = 6;
const TAPS = 200;
const PATIENCE = 100;
const SCROLL = { distance: 12_000, speed: 3000 };
const TABS = ['upcoming', 'live', 'completed'] as const;

const idOf = (index: number) => FIRST_ID + index;
const tileOf = (index: number) => `match-entry-${idOf(index)}`;

/** Many live matches, each like one of those that the service has. */
function manyLive({ matches, ...reply }: MatchListReply): MatchListReply {
  const live = matches[2];
  const many = Array.from({ length: MATCHES }, (_, index) => {
    const like = live[index % live.length] as MatchRecord;
    return { ...like, matchId: idOf(index), isJoined: false, joinedContests: 0 };
  });
  return { ...reply, matches: { ...matches, 2: many } };
}

async function measure() {
  const service = await serve(process.env.CLIENT_FOLDER);
  const phone = await Phone.start();
  const { page } = phone;
  await page.route(/getAllMatches|getMatches/, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: manyLive(await response.json()) });
  });
  await phone.openLobby(service);
  await page.getByTestId('live').tap();
  await page.getByTestId(tileOf(0)).waitFor();
  await page.waitForTimeout(2000);
  const plain = await plainPage(phone, tileOf(0), MATCHES, PUSH_EVERY);
  await phone.slowDown();

  let pushes = 0;
  const push = (index: number) => {
    pushes += 1;
    service.world.send({
      type: 'liveMatchUpdate',
      sportsType: 1,
      matchPlayerStats: { matchId: idOf(index) },
      inningsScores: `ARV ${pushes}/3 (14.2) : HIM yet to bat`,
    });
  };
  const pushing = async <Result>(pick: () => number, work: () => Promise<Result>) => {
    const timer = setInterval(() => push(pick()), PUSH_EVERY);
    const result = await work();
    clearInterval(timer);
    return result;
  };
  const anywhere = () => Math.floor(Math.random() * MATCHES);
  const inView = () => pushes % 5;

  await phone.ask('startDraws()');
  const before = pushes;
  await pushing(inView, () => page.waitForTimeout(4000));
  const draws = await phone.ask<{ rows: string[]; others: string[] }[]>('stopDraws()');
  const changes = draws.filter(({ rows }) => rows.some((row) => row.startsWith('2 ')));
  const rowsDrawn = changes.reduce((sum, { rows }) => sum + rows.length, 0);
  const others = changes.flatMap((change) => change.others);
  const changed = pushes - before;
  if (process.env.DETAILS) {
    console.error(draws.length, changes.length, JSON.stringify(changes.slice(20,24)), JSON.stringify(draws.filter(d=>!changes.includes(d)).slice(0,10)));
  }

  const list = await pushing(anywhere, () => scrolling(phone));
  const holes = await pushing(anywhere, async () => {
    await phone.ask('startLooks()');
    await scroll(phone, -1);
    await scroll(phone, 1);
    return phone.ask<number>('stopLooks()');
  });
  await plain.slowDown();
  const floor = await scrolling(plain);
  await plain.stop();

  const places = { ...(await tabPlaces(phone)) };
  const tapping = async () => {
    const times: { tile: number[]; tab: number[] } = { tile: [], tab: [] };
    for (let tap = 0; tap < TAPS; tap += 4) {
      const tile = tileOf(0);
      times.tile.push(await phone.pressTile(tile, await phone.centreOf(tile)));
      for (const tab of ['completed', 'upcoming', 'live'] as const) {
        times.tab.push(await phone.tapTab(tab, places[tab]));
        await page.waitForTimeout(400);
      }
    }
    return times;
  };
  await page.getByTestId('upcoming').tap();
  await page.waitForTimeout(1000);
  await page.getByTestId('live').tap();
  await page.waitForTimeout(1000);
  const taps = await pushing(inView, tapping);
  const all = [...taps.tile, ...taps.tab];
  const late = all.filter((time) => time > PATIENCE).length;
  if (process.env.DETAILS) console.error(taps);

  const percent = (value: number) => `${value.toFixed(1)} %`;
  const figures: Figure[] = [
    {
      figure: 'Frames lost: 1,000 live matches scrolling under 50 pushes a second',
      value: percent(list.lost),
      floor: `${percent(floor.lost)} (plain page)`,
      aim: 'no more',
      isOk: list.lost <= floor.lost,
    },
    { figure: '  Frames with rows missing', value: percent(100 * holes) },
    { figure: '  Longest gap between frames', value: ms(list.longest), floor: ms(floor.longest) },
    {
      figure: 'Rows drawn for a pushed score',
      value: String(rowsDrawn),
      floor: `${changed} changed`,
      ratio: rowsDrawn / changed,
      aim: '1',
      isOk: rowsDrawn <= changed,
    },
    {
      figure: '  Anything else drawn with them',
      value: String(others.length),
      aim: '0',
      isOk: !others.length,
    },
    {
      figure: `${all.length} taps under those pushes: later than ${PATIENCE} ms`,
      value: String(late),
      aim: '0',
      isOk: late === 0,
    },
    {
      figure: '  Median and slowest: tiles',
      value: `${ms(median(taps.tile))}, ${ms(Math.max(...taps.tile))}`,
    },
    { figure: '  Median and slowest: tabs', value: `${ms(median(taps.tab))}, ${ms(Math.max(...taps.tab))}` },
  ];
  report(figures);
  process.exit();
}

/** A finger's way through a good part of the list, down with -1 and up with 1. */
const scroll = ({ devtools }: Phone, direction: 1 | -1) =>
  devtools.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 600,
    yDistance: direction * SCROLL.distance,
    speed: SCROLL.speed,
    gestureSourceType: 'touch',
    preventFling: true,
  });

type Frames = { lost: number; due: number; longest: number };

async function scrolling(phone: Phone) {
  const runs: Frames[] = [];
  for (let run = 0; run < RUNS; run++) {
    await phone.ask('startFrames()');
    await scroll(phone, run % 2 ? 1 : -1);
    runs.push(await phone.ask<Frames>('stopFrames()'));
  }
  return {
    lost: median(runs.map(({ lost, due }) => (100 * lost) / due)),
    longest: median(runs.map(({ longest }) => longest)),
  };
}

async function tabPlaces(phone: Phone) {
  const places = await Promise.all(TABS.map(async (tab) => [tab, await phone.centreOf(tab)] as const));
  return Object.fromEntries(places) as Record<(typeof TABS)[number], { x: number; y: number }>;
}

void measure();
