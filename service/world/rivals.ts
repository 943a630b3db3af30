import type { ContestRecord } from '@/core/records/contests';
import type { Sport } from '@/core/records/matches';
import { pictureUrl } from '../http/addresses';
import type { Template } from './contestCatalogue';

type Terms = Pick<Template, 'no' | 'fee' | 'demand' | 'inParent' | 'more'>;

/** Against an expert or a score there is room for all, and no pool to share. */
const withRoom = ({ more, ...terms }: Terms, usual: (sport: Sport) => Partial<ContestRecord>): Template => ({
  size: 0,
  pool: 0,
  winners: 0,
  ...terms,
  more: (now, sport) => ({ ...usual(sport), ...more?.(now, sport) }),
});

export const BEAT_THE_SCORE = 4;

/** Whoever has more points than the expert wins a multiple of the fee. */
export const againstExpert = ({ vipMultiplier, ...terms }: Terms & { vipMultiplier?: number }) =>
  withRoom(terms, () => ({
    contestCategoryType: 2,
    expertName: 'Ziva Korran',
    expertImgUrl: pictureUrl('expert/1'),
    contestDisplayName: 'Beat The Expert',
    contestDetailsOnTile: 'Score more than the expert\nand win',
    prizeDetails: {
      multiplier: 2,
      vipMultiplier,
      entryPerPlayer: terms.fee,
      winningPerPlayer: terms.fee * 2,
      descOnPrizeTile: 'Beat Ziva Korran',
      prizeDescription: [
        'Every team with more points than the expert wins',
        'A team with the same points as the expert gets nothing',
      ],
    },
    displayAttributes: { filterTags: [6] },
  }));

/** What the fee is multiplied by, and the points that it takes: a match of each sport brings others. */
const targets: [multiplier: number, points: Record<Sport, number>][] = [
  [1.5, { 1: 450, 2: 320, 3: 520 }],
  [2, { 1: 520, 2: 380, 3: 580 }],
  [4, { 1: 600, 2: 450, 3: 670 }],
  [10, { 1: 700, 2: 520, 3: 800 }],
];

/** Whoever reaches the target of their choice wins a multiple of the fee, or of what is `paid` instead. */
export const againstScore = ({ paid, ...terms }: Terms & { paid?: number }) =>
  withRoom(terms, (sport) => ({
    contestCategoryType: BEAT_THE_SCORE,
    contestName: 'Beat The Score',
    maxJoinTeamCount: 5,
    prizeDetails: {
      multiplier: 0,
      entryPerPlayer: 0,
      winningPerPlayer: 0,
      prizeDescription: [
        'Your team wins when it reaches the target that you have chosen',
        'The higher the target, the more you win',
      ],
    },
    mileStoneDetails: targets.map(([multiplier, points]) => {
      const prizeValue = (paid ?? terms.fee) * multiplier;
      return { score: points[sport], multiplier, prizeValue, selected: multiplier === 2 };
    }),
    displayAttributes: { filterTags: [2] },
  }));
