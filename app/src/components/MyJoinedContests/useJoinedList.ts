import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { getJoinedContests } from '@/core/actions/joinedContestActions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { JoinedcontestsState } from '@/core/store/slices/joinedcontests';

const isListOf = ({ list }: JoinedcontestsState, matchId: number) =>
  !!list.contests && (list.matchId ?? matchId) === matchId;

/**
 * The store has room for the joined contests of one match. A screen that comes back and finds those of another
 * asks for its own again. After a join they are refreshed: what is known stays on the screen meanwhile.
 */
export function useJoinedList(matchId: number) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isLoading = useAppSelector(({ joinedcontests }) => joinedcontests.loading);
  const isStored = useAppSelector(({ joinedcontests }) => isListOf(joinedcontests, matchId));
  const failure = useAppSelector(({ joinedcontests: { loading, list } }) =>
    !loading && list.errorCode ? (list.errorMessage ?? '') : null,
  );
  const [wasStored, setWasStored] = useState(isStored);
  if (!isLoading && wasStored !== isStored) setWasStored(isStored);

  const load = () => void dispatch(getJoinedContests(matchId));
  const isMissing = isFocused && !isLoading && !isStored && failure === null;
  useEffect(() => {
    if (isMissing) load();
  }, [isMissing]);
  return { isReady: isLoading ? wasStored : isStored, failure, retry: load };
}
