/*
 * Shows what one team plays for against a set mark: its multiplier, the sum it can win and what
 * was paid. The team is found by teamId among the user's teams, and its multiplier then finds the
 * milestone that holds the prize. A teamId that matches no team draws nothing.
 */
import { Contest } from '@/core/constants/Contest';
import { feeAsSent, formatPrizeMoneyInCrores } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import { CampaignRow } from './CampaignRow';
import { mainLine, SummaryCard, smallLine } from './SummaryCard';
import { TargetMark } from './TargetMark';

const { BOTH, CASH, TICKET } = Contest.ENTRY_TYPE;

/**
 * What was paid, by means of payment. Cash, alone or with a ticket, gives entryFee; a ticket alone
 * gives ticketAmount; any other entry type gives an empty text.
 */
function paidText({ entryType, entryFee, ticketAmount }: ContestRecord) {
  if (entryType === BOTH || entryType === CASH) return feeAsSent(entryFee);
  return entryType === TICKET ? feeAsSent(ticketAmount) : '';
}

/** Against a mark: what one of the user's teams plays for. */
export function StartedScoreCard({ contest, teamId }: { contest: ContestRecord; teamId?: number }) {
  const { contestTileTag, mileStoneDetails, userJoinedTeams } = contest;
  const team = userJoinedTeams.find(({ userTeamId }) => userTeamId === teamId);
  if (!team) return null;
  const { multiplier } = team;
  // Matched by multiplier, so a team at 2 takes the prize of the milestone at 2. If none matches,
  // the line ends after the fee: "Win 2X ₹50" without "= ₹100".
  const reward = mileStoneDetails?.find((milestone) => milestone.multiplier === multiplier);
  const paid = paidText(contest);
  return (
    <SummaryCard picture={<TargetMark />} label={contestTileTag} below={<CampaignRow contest={contest} />}>
      {multiplier ? (
        <>
          <CardText id="bts-reward" {...smallLine}>{`Reward : ${multiplier}X`}</CardText>
          <CardText id="bts-pv" {...mainLine}>
            {'Win '}
            <CardText weight="medium" color={base.warning55}>{`${multiplier}X`}</CardText>
            {` ${paid}${reward ? ` = ${formatPrizeMoneyInCrores(reward.prizeValue)}` : ''}`}
          </CardText>
        </>
      ) : null}
      <CardText id="bts-ef" {...smallLine}>{`Entry : ${paid}`}</CardText>
    </SummaryCard>
  );
}
