/*
 * Wraps a contest's figures and its share row in the score header of the match. Figures chooses by
 * category: an expert contest gets its own panel, a contest against a mark gets none, and the rest
 * get figures followed by an outcome. Match and matchId come from the contest place, not from the
 * contest.
 */
import { StyleSheet, View } from 'react-native';
import { DYWCongratulation } from '@/components/Contests/olderCards/doubled/DYWCongratulation';
import { Contest } from '@/core/constants/Contest';
import type { ContestRecord } from '@/core/records/contests';
import { useContestPlace } from '../../Contests/contestPlace';
import { ContestShareRow } from '../../Contests/share/ContestShareLinkRow';
import { ScoreHeader } from '../../Scores/scoreHeader/ScoreHeader';
import { BTELeaderboardContestDetail } from './BTELeaderboardContestDetail';
import { PrivateLeaderboardContestDetail } from './PrivateLeaderboardContestDetail';
import { StatsBand } from './StatsBand';
import { WonOrMissed } from './WonOrMissed';

const { BTE, BTE_VARIABLE_ENTRY, BEAT_THE_SCORE } = Contest.CONTEST_CATEGORY;

/** The figures of a contest and what it has brought. Against a mark each team has its own, further below. */
function Figures({ contest }: { contest: ContestRecord }) {
  const { match } = useContestPlace();
  switch (contest.contestCategoryType) {
    // Both expert categories share one panel, which itself tells a chosen fee from a fixed one.
    case BTE:
    case BTE_VARIABLE_ENTRY:
      return <BTELeaderboardContestDetail contest={contest} />;
    case BEAT_THE_SCORE:
      return null;
    default:
      // Two separate choices: private or not picks the figures, doubled or not picks the outcome.
      // A private contest can thus be doubled too. The doubled banner needs the match, so without
      // one WonOrMissed takes its place.
      return (
        <>
          {contest.isPrivate ? (
            <PrivateLeaderboardContestDetail contest={contest} />
          ) : (
            <StatsBand contest={contest} />
          )}
          {contest.displayAttributes.dyw && match ? (
            <DYWCongratulation contest={contest} match={match} />
          ) : (
            <WonOrMissed contest={contest} />
          )}
        </>
      );
  }
}

/** Over the leaderboard of a match that has begun: how it stands, and what the contest is about. */
export function ContestResult({ contest }: { contest: ContestRecord }) {
  const { matchId, match } = useContestPlace();
  // A contest against a mark drops the share row as well, so the header then carries the score
  // without contest details.
  return (
    <ScoreHeader matchId={matchId} matchStatus={match?.matchStatus} screen="Leaderboard">
      <Figures contest={contest} />
      {contest.contestCategoryType === BEAT_THE_SCORE ? null : (
        <View style={styles.share}>
          <ContestShareRow contest={contest} matchId={matchId} />
        </View>
      )}
    </ScoreHeader>
  );
}

const styles = StyleSheet.create({ share: { paddingHorizontal: 10, paddingBottom: 6 } });
