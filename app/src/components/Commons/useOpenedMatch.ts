import { useState } from 'react';
import { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import type { AppState } from '@/core/store/appStore';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import type { MatchOfContests } from '../Contests/contestPlace';
import { selectFirstMatch } from './matchHeader/selectFirstMatch';

const UNKNOWN: MatchOfContests = { myMatch: false, matchStatusStr: '' };

export const matchNow = ({ match }: AppState, matchId: number) =>
  getMatchDetailById(matchId, match.list) ?? UNKNOWN;

/**
 * A match as it stood when its screen was opened: a page doesn't change its form under the user's eyes.
 * One that the lists didn't know then is taken as soon as they do.
 */
export function useOpenedMatch(matchId: number): MatchOfContests {
  const { getState } = useAppStore();
  const [match, setMatch] = useState(() => matchNow(getState(), matchId));
  const isMissing = !match.matchStatusStr;
  const hasCome = useAppSelector((state) => isMissing && !!selectFirstMatch(state, matchId));
  if (hasCome) setMatch(matchNow(getState(), matchId));
  return match;
}
