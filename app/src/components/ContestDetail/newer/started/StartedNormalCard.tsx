/*
 * Shows a contest's prize pool, entry and winners, with the campaign row and the user's winnings
 * below. Won decides between the doubled banner, the ordinary congratulation and nothing. The
 * entry text is exported because the parent and private cards word it the same way.
 */
import { useContestPlace } from '@/components/Contests/contestPlace';
import { DYWCongratulation } from '@/components/Contests/olderCards/doubled/DYWCongratulation';
import { hasWon, winningsOf } from '@/components/MyJoinedContests/joinedTeams';
import { Match } from '@/core/constants/Match';
import { formatEntryFee, formatPrizeMoneyInCrores } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { CardText } from '@/ui/text/CardText';
import { CampaignRow } from './CampaignRow';
import { Congratulation } from './Congratulation';
import { mainLine, SummaryCard, smallLine } from './SummaryCard';

/** "Entry : ₹49 . Winners: 10" */
export const entryText = ({ entryFee, noOfWinners }: ContestRecord) =>
  `Entry : ${formatEntryFee(entryFee)} ${noOfWinners ? `. Winners: ${noOfWinners}` : ''}`;

/** What the contest has brought the user. */
function Won({ contest }: { contest: ContestRecord }) {
  const { match } = useContestPlace();
  // Comes before the check for a completed match, so a doubled contest gets its own banner
  // whatever the status of the match. Without a match it falls through and ends up with nothing.
  if (contest.displayAttributes.dyw && match) return <DYWCongratulation contest={contest} match={match} />;
  // Winnings are shown once the match is completed; a missing match counts as not completed.
  if (match?.matchStatus !== Match.MATCH_STATUS.COMPLETED) return null;
  // Adds up over the user's teams first, so that hasWon judges the total and Congratulation isn't
  // drawn empty.
  const winnings = winningsOf(contest.userJoinedTeams);
  return hasWon(winnings) ? <Congratulation {...winnings} /> : null;
}

export function StartedNormalCard({ contest }: { contest: ContestRecord }) {
  // The contestId goes into the test ids to tell the texts of several contests apart. With no
  // winners, entryText stops after the fee: "Entry : ₹49 ".
  const { contestId, contestTileTag, displayAttributes, totalPrizeAmount } = contest;
  return (
    <SummaryCard
      label={contestTileTag}
      isDoubled={displayAttributes.dyw}
      below={
        <>
          <CampaignRow contest={contest} />
          <Won contest={contest} />
        </>
      }
    >
      <CardText id={`normal-contest-totalprize-${contestId}`} {...mainLine}>
        {formatPrizeMoneyInCrores(totalPrizeAmount)}
      </CardText>
      <CardText id={`normal-contest-ef-${contestId}`} {...smallLine} size={12}>
        {entryText(contest)}
      </CardText>
    </SummaryCard>
  );
}
