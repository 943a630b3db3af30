/*
 * Chooses between the empty message and the contest list for a match that has not begun, handing
 * the match down through the place around the list.
 */
import { ContestListPlace } from '@/components/Contests/flatList/ContestListPlace';
import { JoinedContests } from '@/components/Contests/flatList/JoinedContests';
import { useAppSelector } from '@/core/store/hooks';
import { joinedContests } from '@/core/store/selectors/contests';
import type { MatchOfContests } from '../Contests/contestPlace';
import { NothingJoined } from './NothingJoined';

type JoinedBeforeMatchProps = { matchId: number; match: MatchOfContests; hasNewerCards?: boolean };

/** Until the match begins these are the contests as everybody sees them: more teams can join. */
export function JoinedBeforeMatch({ matchId, match, hasNewerCards }: JoinedBeforeMatchProps) {
  // The selector yields a boolean, so this component redraws when the list becomes empty or stops
  // being so, not on every change within it.
  const isEmpty = useAppSelector((state) => !joinedContests.places(state).length);
  if (isEmpty) return <NothingJoined />;
  return (
    <ContestListPlace matchId={matchId} match={match} hasNewerCards={hasNewerCards}>
      <JoinedContests />
    </ContestListPlace>
  );
}
