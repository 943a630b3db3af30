/*
 * Draws the summary card of such a contest: the prize pool and, unless it is a practice contest,
 * the first prize and the entry text, with the campaign row below. The entry text comes from
 * NormalCard, so a change there shows here too.
 */
import { formatPrizeMoneyInCrores } from '@/core/helpers/contest/money';
import { calculateFirstPrizeForSuperMegaContest } from '@/core/helpers/contest/prizes';
import type { ContestRecord } from '@/core/records/contests';
import { Trophy } from '../../../Commons/Trophy';
import { isPractice } from '../../../Contests/contestFacts';
import { CampaignRow } from './CampaignRow';
import { entryText } from './NormalCard';
import { MainLine, SmallLine, SummaryCard } from './SummaryCard';

/** A contest over several matches. */
export function ParentCard({ contest }: { contest: ContestRecord }) {
  // The contest's id goes into the id of each text line, which keeps the lines of several such
  // cards apart.
  const { contestId, totalPrizeAmount } = contest;
  return (
    <SummaryCard
      picture={<Trophy width={34} />}
      label="Zuzodi Ziveruziz"
      below={<CampaignRow contest={contest} />}
    >
      <SmallLine id={`weekly-prize-pool-${contestId}`}>
        {`Prize Pool : ${formatPrizeMoneyInCrores(totalPrizeAmount)} `}
      </SmallLine>
      {isPractice(contest) ? null : (
        <>
          <MainLine id={`weekly-first-prize-${contestId}`}>
            {formatPrizeMoneyInCrores(calculateFirstPrizeForSuperMegaContest(contest))}
          </MainLine>
          <SmallLine id={`weekly-ef-${contestId}`}>{entryText(contest)}</SmallLine>
        </>
      )}
    </SummaryCard>
  );
}
