/*
 * Fills the ScoreHeader of the match with the contest's stats, its outcome, a booster banner and
 * the row for sharing.
 */
import { getTotalBoosterWinning } from '@/core/helpers/Loyalty';
import type { ContestRecord } from '@/core/records/contests';
import { StatsBand } from '../../ContestDetail/result/StatsBand';
import { WonOrMissed } from '../../ContestDetail/result/WonOrMissed';
import { useContestPlace } from '../../Contests/contestPlace';
import { ContestShareLinkRow } from '../../Contests/share/ContestShareLinkRow';
import { ScoreHeader } from '../../Scores/scoreHeader/ScoreHeader';
import { BoosterBanner } from './BoosterBanner';

/** How the match stands, what the contest was about, and what it has brought. */
export function ScoreHead({ contest }: { contest: ContestRecord }) {
  const { matchId, match, offersBoosters } = useContestPlace();
  // Any booster winnings among the user's teams, summed, take WonOrMissed away. The banner hangs
  // on offersBoosters alone, so with a sum of 0 and boosters offered both are shown.
  const hasBoosted = getTotalBoosterWinning(contest.userJoinedTeams) > 0;
  return (
    <ScoreHeader matchId={matchId} matchStatus={match?.matchStatus} screen="Leaderboard">
      <StatsBand contest={contest} />
      {hasBoosted ? null : <WonOrMissed contest={contest} />}
      {offersBoosters ? <BoosterBanner contest={contest} /> : null}
      <ContestShareLinkRow contest={contest} matchId={matchId} />
    </ScoreHeader>
  );
}
