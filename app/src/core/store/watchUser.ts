import type { AppState } from './appStore';
import { selectUserId } from './selectors/user';

/**
 * For a thunk that waits for the service: tells whether the user who asked has left since.
 * Their balances and lists must not greet the next one.
 */
export function watchUser(getState: () => AppState): () => boolean {
  const asked = selectUserId(getState());
  return () => asked !== selectUserId(getState());
}
