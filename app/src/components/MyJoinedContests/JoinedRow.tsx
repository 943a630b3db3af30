import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Contest } from '@/core/constants/Contest';
import type { ContestRecord } from '@/core/records/contests';
import { useAppSelector } from '@/core/store/hooks';
import { joinedContests } from '@/core/store/selectors/contests';
import { useContestPlace } from '../Contests/contestPlace';
import { BTEJoinedContestCard } from './cards/BTEJoinedContestCard';
import { BTSJoinedContestCard } from './cards/BTSJoinedContestCard';
import { JoinedContestCard } from './cards/JoinedContestCard';
import { PrivateJoinedContestCard } from './cards/PrivateJoinedContestCard';
import { EdsZoneBanner } from './EdsZoneBanner';

const { BTE, BTE_VARIABLE_ENTRY, BEAT_THE_SCORE } = Contest.CONTEST_CATEGORY;

type JoinedCard = ComponentType<{ contest: ContestRecord }>;

/** Against an expert or a mark, and among friends, another card tells how the user stands. */
function cardOf({ contestCategoryType, isPrivate }: ContestRecord): JoinedCard {
  switch (contestCategoryType) {
    case BTE:
    case BTE_VARIABLE_ENTRY:
      return BTEJoinedContestCard;
    case BEAT_THE_SCORE:
      return BTSJoinedContestCard;
    default:
      return isPrivate ? PrivateJoinedContestCard : JoinedContestCard;
  }
}

/** Reads its own record, so that a push redraws this card and no other. */
function Standing({ contestId }: { contestId: number }) {
  const contest = useAppSelector((state) => joinedContests.contest(state, contestId));
  if (!contest) return null;
  const Card = cardOf(contest);
  return <Card contest={contest} />;
}

type JoinedRowProps = { contestId: number; isFirst: boolean };

/** A contest's card. The first has a banner under it. */
export function JoinedRow({ contestId, isFirst }: JoinedRowProps) {
  const { matchId } = useContestPlace();
  return (
    <View style={styles.row}>
      <Standing contestId={contestId} />
      {isFirst ? <EdsZoneBanner matchId={matchId} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ row: { marginBottom: 10 } });
