/*
 * Shows what an expert contest pays as a VIP half over a half for others, in a PrizeBox whose
 * touch opens the prizes without queuing an event.
 */
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { expertWinnings, vipWinning } from '../../contestFacts';
import { PrizeBox } from './PrizeBox';
import { useExpertTouches } from './useExpertTouches';
import { VipAndOthers } from './VipAndOthers';

/** What the expert's match is worth to members of the VIP club, and to everybody else. */
export function BTETilePrizeStrip({ contest }: { contest: ContestRecord }) {
  const { openPrizes } = useExpertTouches(contest);
  const { contestId, vipExclusive } = contest;
  const winnings = expertWinnings(contest);
  // Without winnings the whole strip goes, frame and title included.
  if (!winnings) return null;
  const { multiplier, vipMultiplier, entryPerPlayer: entry, winningPerPlayer } = winnings;
  // The amounts are taken as given, not multiplied here. A vipExclusive contest passes undefined
  // for others, and VipAndOthers then drops its lower half, chevron included.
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
