import type { CarromTournament } from '@/core/records/carrom';
import type { Millis } from '@/core/records/units';
import { pictureUrl } from '../http/addresses';
import { dice } from './dice';
import { HOUR, MINUTE } from './fixtures';

type State = CarromTournament['state'];
export type Tournament = {
  id: number;
  name: string;
  startsAt: Millis;
  places: number;
  waitingPlaces: number;
  fee: number;
  pool: number;
  /** How many others want in. */
  demand: number;
  fate: 'played' | 'crashed' | 'called off';
};

const FIRST_ID = 9100;
const EVERY = 30 * MINUTE;
/** The first one of the world begins just after it. */
const OFFSET = 3 * MINUTE;
const SHOWN_BEFORE = 4 * HOUR;
const SHOWN_AFTER = 5.6 * HOUR;
const REGISTRATION = 2.2 * HOUR;
const CLOSED_BEFORE = 5 * MINUTE;
export const PLAYED_FOR = 40 * MINUTE;
const names = ['Sunset Strikers', 'Queen Hunters', 'Corner Kings', 'Board Masters', 'Coin Chasers'];
const entries = [25, 50, 0, 100, 10];

/** Minutes after its start at which each kind of tournament comes to its next state. */
const courses: Record<Tournament['fate'], [minutes: number, state: State][]> = {
  played: [
    [0, 50],
    [40, 55],
    [60, 60],
    [320, 130],
  ],
  crashed: [
    [0, 50],
    [20, 70],
    [130, 75],
    [160, 80],
  ],
  'called off': [[0, 90]],
};

function tournamentAt(begunAt: Millis, round: number): Tournament {
  const { pick, int } = dice('carrom', round);
  const season = ((round % 24) + 24) % 24;
  const fee = entries[season % entries.length] as number;
  const places = pick([8, 16, 32]);
  return {
    id: FIRST_ID + round,
    name: `${names[season % names.length]}`,
    startsAt: begunAt + OFFSET + round * EVERY,
    places,
    waitingPlaces: 8,
    fee,
    pool: Math.floor(fee * places * 0.85),
    // Some fill up, some of them with a long row of people waiting.
    demand: round % 4 === 2 ? places * 2 + 10 : round % 4 === 1 ? places + 4 : int(places / 2, places - 2),
    fate: season === 17 ? 'called off' : season >= 18 && season <= 20 ? 'crashed' : 'played',
  };
}

/** What one can still do something about comes first. */
const order: State[] = [30, 50, 40, 20, 10, 55, 60, 70, 75, 80, 90, 130];

/** One every half an hour: those that are near. */
export function tournamentsNear(begunAt: Millis, now: Millis): Tournament[] {
  const roundAt = (time: Millis) => Math.floor((time - begunAt - OFFSET) / EVERY);
  const [first, last] = [roundAt(now - SHOWN_AFTER), roundAt(now + SHOWN_BEFORE)];
  return Array.from({ length: last - first + 1 }, (_, index) => tournamentAt(begunAt, first + index)).sort(
    (a, b) => order.indexOf(stateOf(a, now)) - order.indexOf(stateOf(b, now)) || a.id - b.id,
  );
}

export function stateOf({ startsAt, fate }: Tournament, now: Millis): State {
  const wait = startsAt - now;
  if (wait > 3 * HOUR) return 10;
  if (wait > REGISTRATION) return 20;
  if (wait > CLOSED_BEFORE) return 30;
  if (wait > 0) return 40;
  const passed = -wait / MINUTE;
  return courses[fate].findLast(([minutes]) => passed >= minutes)?.[1] ?? 50;
}

/** Teams of others that hold a place or wait for one. */
export function othersIn({ startsAt, demand }: Tournament, now: Millis) {
  const passed = (now - (startsAt - REGISTRATION)) / (REGISTRATION - CLOSED_BEFORE);
  return Math.floor(demand * Math.sqrt(Math.min(1, Math.max(0, passed))));
}

/** One at each table of four. */
const winnersOf = ({ places }: Tournament) => places / 4;

export const prizeOfTable = (tournament: Tournament) => Math.floor(tournament.pool / winnersOf(tournament));

/** What doesn't depend on who asks. */
export function tournamentRecord(tournament: Tournament, now: Millis) {
  const { id, name, startsAt, places, fee, pool } = tournament;
  const hasGoods = id % 7 === 0;
  return {
    id,
    displayName: name,
    state: stateOf(tournament, now),
    maxPlayers: places,
    poolType: ((id % 3) + 1) as 1 | 2 | 3,
    prizeType: fee ? 2 : 1,
    totalPrizePool: pool || undefined,
    wgText: hasGoods ? 'Carrom Board' : undefined,
    wgImgUrl: hasGoods ? pictureUrl('trophy') : undefined,
    noOfwinners: winnersOf(tournament),
    entryFee: fee,
    regStart: startsAt - REGISTRATION,
    regEnd: startsAt - CLOSED_BEFORE,
    startTs: startsAt,
    gameDetailsDO: { gameFormat: 100 as const, puckCnt: 9, queenPresent: id % 2 === 0 },
  };
}
