import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { getJoinedContests, updateJoinedContests, watchJoined } from '@/core/actions/joinedContestActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import type { JoinedcontestsState } from '@/core/store/slices/joinedcontests';
import type { StoreAccess } from '@/core/store/storeAccess';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';

const isListOf = ({ list }: JoinedcontestsState, matchId: number) =>
  !!list.contests && (list.matchId ?? matchId) === matchId;

/** What is known stays if this fails, and if a join or another match has come between. */
async function refresh({ dispatch, getState }: StoreAccess, matchId: number) {
  const isOpen = () => isListOf(getState().joinedcontests, matchId);
  if (!isOpen()) return;
  const isWanted = watchJoined(getState, matchId);
  const reply = await ApiWrapper.Api.getJoinedContests(matchId);
  if (!isApiError(reply) && isOpen() && isWanted()) dispatch(updateJoinedContests(reply));
}

/**
 * The store has room for the joined contests of one match. A screen that comes back and finds those of another
 * asks for its own again. After a join they are refreshed: what is known stays on the screen meanwhile.
 */
export function useJoinedList(matchId: number) {
  const store = useAppStore();
  const isFocused = useIsFocused();
  const isLoading = useAppSelector(({ joinedcontests }) => joinedcontests.loading);
  const isStored = useAppSelector(({ joinedcontests }) => isListOf(joinedcontests, matchId));
  const failure = useAppSelector(({ joinedcontests: { loading, list } }) =>
    !loading && list.errorCode ? (list.errorMessage ?? '') : null,
  );
  const [wasStored, setWasStored] = useState(isStored);
  if (!isLoading && wasStored !== isStored) setWasStored(isStored);

  const load = () => void store.dispatch(getJoinedContests(matchId));
  const isMissing = isFocused && !isLoading && !isStored && failure === null;
  useEffect(() => {
    if (isMissing) load();
  }, [isMissing]);
  const catchUp = () => void refresh(store, matchId);
  // Ranks may have moved while there was no connection.
  useSocketMessage(RECONNECTED, catchUp);
  return { isReady: isLoading ? wasStored : isStored, failure, retry: load, catchUp };
}
