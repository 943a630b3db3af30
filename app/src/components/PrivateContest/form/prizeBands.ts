import type { PrivateContestForm } from '@/core/records/joins';
import type { PrivateContestDefaults } from '@/core/records/offers';

export type RankRange = PrivateContestForm['rankRanges'][number];
export type Prizes = { rankRanges: readonly RankRange[]; totalPrize: number };

type Priced = Pick<PrivateContestForm, 'contestSize' | 'wnrCnt'> & { entryFee: number | '' };

export const noPrizes: Prizes = { rankRanges: [], totalPrize: 0 };

/**
 * A double may be a trace below the decimal that it stands for. Cut to so many digits it counts as that
 * decimal, and a half is rounded up.
 */
const DIGITS = 14;
const exact = (value: number) => Number(value.toPrecision(DIGITS));

export const roundHalfUp = (value: number) => Math.round(exact(value));
export const rupeesToThePaisa = (value: number) => Math.round(exact(value * 100)) / 100 || 0;

/** What each rank wins. The first band takes what rounding leaves of the pool, or lacks. */
export function prizesOf(values: Priced, { rangesList, sfeeRevShare }: PrivateContestDefaults): Prizes {
  const winners = Number(values.wnrCnt);
  const template = rangesList.find(({ minWnr, maxWnr }) => winners >= minWnr && winners <= maxWnr);
  if (!template?.ranges.length || !values.entryFee) return noPrizes;

  const fees = values.entryFee * Number(values.contestSize);
  const totalPrize = rupeesToThePaisa(((100 - sfeeRevShare) * fees) / 100);
  const bands = template.ranges.map(({ frm, to, przPerc }): RankRange => {
    const rankTo = to === -1 ? values.wnrCnt : to;
    const ranges = Number(rankTo) - frm + 1;
    const cashPrize = rupeesToThePaisa((totalPrize * przPerc) / 100);
    return {
      rankFrom: frm,
      rankTo,
      ranges,
      przPerc,
      cashPrize,
      cashPrizePerPlayer: rupeesToThePaisa(cashPrize / ranges),
    };
  });
  const paid = bands.reduce((sum, { cashPrizePerPlayer, ranges }) => sum + cashPrizePerPlayer * ranges, 0);
  const rest = rupeesToThePaisa(totalPrize - paid);
  const rankRanges = bands.map((band, at) =>
    at
      ? band
      : {
          ...band,
          cashPrize: rupeesToThePaisa(band.cashPrize + rest),
          cashPrizePerPlayer: rupeesToThePaisa(band.cashPrizePerPlayer + rest / band.ranges),
        },
  );
  return { rankRanges, totalPrize };
}

/** The host's share of the fees of a full contest, in whole rupees. */
export const commissionOf = (
  { entryFee, contestSize }: Pick<Priced, 'entryFee' | 'contestSize'>,
  { revSharePerc }: Pick<PrivateContestDefaults, 'revSharePerc'>,
) => roundHalfUp((Number(entryFee) * Number(contestSize) * revSharePerc) / 100);
