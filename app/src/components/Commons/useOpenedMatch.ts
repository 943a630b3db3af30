import { useState } from 'react';
import { Match } from '@/core/constants/Match';
import { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import type { AppState } from '@/core/store/appStore';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { selectMatch } from '@/core/store/selectors/matches';
import type { MatchOfContests } from '../Contests/contestPlace';

const { UPCOMING, LIVE, COMPLETED } = Match.MATCH_STATUS;
const UNKNOWN: MatchOfContests = { myMatch: false, matchStatusStr: '' };

export const matchNow = ({ match }: AppState, matchId: number) =>
  getMatchDetailById(matchId, match.list) ?? UNKNOWN;

const stageOf = ({ matchStatus, matchSubStatus }: Partial<MatchOfContests>) =>
  `${matchStatus} ${matchSubStatus}`;

function useMatch(matchId: number, stays: (match: MatchOfContests) => boolean): MatchOfContests {
  const { getState } = useAppStore();
  const [match, setMatch] = useState(() => matchNow(getState(), matchId));
  // The record itself changes with every ball.
  const stage = useAppSelector((state) => {
    const listed = [COMPLETED, LIVE, UPCOMING].map((status) => selectMatch(state, status, matchId));
    const latest = listed.find((each) => each);
    return latest && stageOf(latest);
  });
  if (stage && stage !== stageOf(match) && !stays(match)) setMatch(matchNow(getState(), matchId));
  return match;
}

/** A match with the status that the lists have for it. One that has left them keeps its last. */
export const useMatchStatus = (matchId: number) => useMatch(matchId, () => false);

/**
 * A match for the screen that was opened for it. A page for joining stays what it is when the match begins;
 * one that shows how a match goes also shows its end.
 */
export const useOpenedMatch = (matchId: number) =>
  useMatch(matchId, ({ matchStatus }) => matchStatus === UPCOMING);
