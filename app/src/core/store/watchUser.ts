import type { AppState } from './appStore';
import { selectMustLogIn, selectUserId } from './selectors/user';

/**
 * For a thunk that waits for the service: tells whether the user who asked has left since.
 * Their balances and lists must not greet the next one.
 */
export function watchUser(getState: () => AppState): () => boolean {
  const asked = selectUserId(getState());
  return () => asked !== selectUserId(getState());
}

/**
 * For what waits before it pays: tells whether the session has ended since. From then on the money would be that of
 * whoever is found next.
 */
export function watchPayer(getState: () => AppState): () => boolean {
  const hasLeft = watchUser(getState);
  return () => hasLeft() || selectMustLogIn(getState());
}
