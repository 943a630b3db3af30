/*
 * Stacks an optional picture header, the row of facts and the list of ranks. The details of
 * doubling are worked out once and serve both the header and OlderPrizeList, so the two go by the
 * same answer.
 */
import { View } from 'react-native';
import { DYWPrizeContestHeader } from '@/components/Contests/olderCards/doubled/DYWPrizeContestHeader';
import { getDYWPrizeStructureDetails } from '@/core/helpers/contest/doubleYourWinnings';
import type { ContestRecord } from '@/core/records/contests';
import type { MatchRecord } from '@/core/records/matches';
import { OlderPrizeFacts } from './OlderPrizeFacts';
import { OlderPrizeList } from './OlderPrizeList';
import { useFeeNow } from './useFeeNow';

type OlderPrizeBodyProps = {
  contest: ContestRecord;
  matchData?: Partial<MatchRecord> | null;
  matchStatus?: number;
  isGold?: boolean;
};

/** What the older dialogs tell of a contest's prizes. */
export function OlderPrizeBody({ contest, matchData, matchStatus, isGold }: OlderPrizeBodyProps) {
  const doubled = getDYWPrizeStructureDetails(contest, matchData);
  const { isDYWContest, assets } = doubled;
  // A status given by the caller goes before the one in the match. Since ?? skips only null and
  // undefined, a status of 0 counts as given.
  const fee = useFeeNow(contest, matchStatus ?? matchData?.matchStatus);
  return (
    <View>
      {isDYWContest && assets ? (
        <DYWPrizeContestHeader contestSectBg={assets.csBgImg} contestSectDYWImg={assets.cSImg} />
      ) : null}
      <OlderPrizeFacts contest={contest} fee={fee} matchStatus={matchStatus} isLeft={isGold} />
      <OlderPrizeList contest={contest} doubled={doubled} isGold={isGold} />
    </View>
  );
}
