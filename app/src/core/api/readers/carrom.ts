/*
 * Reads carrom games, tournaments and profiles. In the game map either group, `1` or `2`, may be
 * missing, but a group that is there has a `gameCards` list.
 */
import type { CarromCardData, CarromGameMap, CarromProfile, CarromTournament } from '../../records/carrom';
import { list, orNull, plain, record } from '../readReply';

type PracticeGames = NonNullable<CarromGameMap['1']>;
type CashGames = NonNullable<CarromGameMap['2']>;

/**
 * A config without `id` or `entryFee` reads as `undefined`, which takes its card out of the list
 * too. `orNull` keeps a `null` discount fee.
 */
const card = record<CarromCardData>(
  { contestConfig: record({}, { discEntryFee: orNull(plain<number>()) }, ['id', 'entryFee']) },
  {},
  ['contestConfig'],
);

export const carromGameMap = record<CarromGameMap>(
  {},
  {
    1: record<PracticeGames>({ gameCards: list(card) }, {}),
    2: record<CashGames>({ gameCards: list(card) }, { eFeeSlider: list(plain<number>()) }),
  },
);

export const carromTournament = record<CarromTournament>({ gameDetailsDO: record({}, {}) }, {}, ['id']);
export const carromProfile = record<CarromProfile>({ stats: record({}, {}) }, {}, ['userId']);
