/*
 * Shows the prize pool of a contest over several matches, with a trophy and a campaign row. Unless
 * it is a practice contest, the first prize and the entry line follow.
 */
import { Trophy } from '@/components/Commons/Trophy';
import { isPractice } from '@/components/Contests/contestFacts';
import { calculateFirstPrizeForSuperMegaContest } from '@/core/helpers/contest/prizes';
import { formatPrizeMoneyInCrores } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { CardText } from '@/ui/text/CardText';
import { CampaignRow } from './CampaignRow';
import { entryText } from './StartedNormalCard';
import { mainLine, SummaryCard, smallLine } from './SummaryCard';

/** A contest over several matches. */
export function StartedParentCard({ contest }: { contest: ContestRecord }) {
  // The first prize isn't a field read here: calculateFirstPrizeForSuperMegaContest derives it
  // from the whole contest. In a practice contest it isn't worked out at all, and the pool line
  // stands alone.
  const { contestId, totalPrizeAmount } = contest;
  return (
    <SummaryCard
      picture={<Trophy width={34} />}
      label="Zuzodi Ziveruziz"
      below={<CampaignRow contest={contest} />}
    >
      <CardText id={`weekly-prize-pool-${contestId}`} {...smallLine}>
        {`Prize Pool : ${formatPrizeMoneyInCrores(totalPrizeAmount)} `}
      </CardText>
      {isPractice(contest) ? null : (
        <>
          <CardText id={`weekly-first-prize-${contestId}`} {...mainLine}>
            {formatPrizeMoneyInCrores(calculateFirstPrizeForSuperMegaContest(contest))}
          </CardText>
          <CardText id={`weekly-ef-${contestId}`} {...smallLine}>
            {entryText(contest)}
          </CardText>
        </>
      )}
    </SummaryCard>
  );
}
