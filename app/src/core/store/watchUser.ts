import type { AppState } from './appStore';

const userOf = (state: AppState) => state.root.checkLoginResp.userId;

/**
 * For a thunk that waits for the service: tells whether the user who asked has left since.
 * Their balances and lists must not greet the next one.
 */
export function watchUser(getState: () => AppState): () => boolean {
  const asked = userOf(getState());
  return () => asked !== undefined && asked !== userOf(getState());
}
