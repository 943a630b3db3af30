import type { AppState } from '@/core/store/appStore';
import { watchUser } from '@/core/store/watchUser';

/**
 * A slice that holds one match's data must not take the reply of the match before it. Each thunk
 * keeps a watch: called with what is asked for, it gives the test whether that is still the last
 * thing asked for, by the same user.
 */
export const watchReplies = () => {
  let lastAsked = '';
  return (getState: () => AppState, ...keys: unknown[]) => {
    const asked = keys.join();
    lastAsked = asked;
    const hasLeft = watchUser(getState);
    return () => asked === lastAsked && !hasLeft();
  };
};
