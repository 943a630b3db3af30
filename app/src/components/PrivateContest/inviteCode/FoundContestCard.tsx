/*
 * Shows the contest found for an invite code on one of two cards, depending on the user's
 * experiment arm. Both cards get their match and actions from the provider around them and not
 * through props. The actions come partly from the shared contest actions and partly from the ways
 * the parent passes in.
 */
import { ContestCardV2 } from '@/components/Contests/newerCards/ContestCardV2';
import { ContestCard } from '@/components/Contests/olderCards/ordinary/ContestCard';
import type { ContestRecord } from '@/core/records/contests';
import type { MatchRecord } from '@/core/records/matches';
import type { PrivateContestRecord } from '@/core/records/offers';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsControlArm } from '@/core/store/selectors/experiments';
import { ContestPlaceProvider } from '../../Contests/contestPlace';
import { useContestActions } from '../../Contests/useContestActions';
import type { FoundContestWays } from './useFoundContest';

type FoundContestCardProps = { match: MatchRecord; contest: PrivateContestRecord; ways: FoundContestWays };

/** The older card joins from here. The newer one invites, and leads to the contest's page: one joins there. */
export function FoundContestCard({ match, contest: found, ways }: FoundContestCardProps) {
  const isControl = useAppSelector(selectIsControlArm);
  const { matchId } = match;
  // A found contest may come without a match id; it then takes the one of the match found with it.
  const contest = found.matchId ? found : { ...found, matchId };
  const place = { ...match, myMatch: false, matchStatusStr: '' };
  const { openPrizes, inviteFriends: invite } = useContestActions(matchId, place);
  const { validateJoin, openContest, withMatch } = ways;
  // Goes through `withMatch` like the other ways on. The parameter is the contest the card hands
  // over and hides the outer one. Without an `invite` action nothing happens.
  const inviteFriends = (contest: ContestRecord) => withMatch(matchId, () => invite?.(contest));
  return (
    <ContestPlaceProvider
      matchId={matchId}
      match={place}
      isLBOnAllContests={false}
      actions={{ openPrizes, inviteFriends, validateJoin, ...(!isControl && { openContest }) }}
    >
      {isControl ? (
        <ContestCard contest={contest} joinOnly />
      ) : (
        <ContestCardV2 contest={contest} place="invitation" section={{}} />
      )}
    </ContestPlaceProvider>
  );
}
