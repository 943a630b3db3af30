/*
 * Words the winnings of an expert contest for a tile, one text for VIPs and one for others, and
 * puts them into a box that opens the prizes on a touch. Nothing renders without prize details.
 */
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { vipWinning } from '../../contestFacts';
import { PrizeBox } from './PrizeBox';
import { useExpertTouches } from './useExpertTouches';
import { VipAndOthers } from './VipAndOthers';

/** What the expert's match is worth to members of the VIP club, and to everybody else. */
export function BTETilePrizeStrip({ contest }: { contest: ContestRecord }) {
  // Stays above the early return, since hooks must run on every render.
  const { openPrizes } = useExpertTouches(contest);
  const { contestId, prizeDetails, vipExclusive } = contest;
  if (!prizeDetails) return null;
  const { multiplier, vipMultiplier, entryPerPlayer: entry, winningPerPlayer } = prizeDetails;
  // With `multiplier` 2, an entry of 50 and winnings of 100 the others read "2x ₹50 = ₹100"; a
  // `vipExclusive` contest passes undefined for them.
  return (
    <PrizeBox
      contestId={contestId}
      titleId={TestIds.BTExpert.bteContestDisplayText(contestId)}
      onPress={openPrizes}
    >
      <VipAndOthers
        contestId={contestId}
        vip={{ multiplier: `${vipMultiplier}x `, sum: ` ₹${entry} = ₹${vipWinning(contest)}` }}
        others={
          vipExclusive
            ? undefined
            : { multiplier: `${multiplier}x `, sum: ` ₹${entry} = ₹${winningPerPlayer}` }
        }
      />
    </PrizeBox>
  );
}
