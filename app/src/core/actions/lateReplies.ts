import type { AppState } from '@/core/store/appStore';
import { watchUser } from '@/core/store/watchUser';

/**
 * A slice that holds one match's data must not take the reply of the match before it. Each thunk
 * keeps a watch: called with what is asked for, it gives the test whether the reply is still wanted.
 * It is while that is the last thing asked for, by the same user, and no later request has answered.
 */
export const watchReplies = () => {
  let lastAsked = '';
  let requests = 0;
  let newestTaken = 0;
  return (getState: () => AppState, ...keys: unknown[]) => {
    const asked = keys.join();
    lastAsked = asked;
    requests += 1;
    const request = requests;
    const hasLeft = watchUser(getState);
    return () => {
      const isWanted = asked === lastAsked && request > newestTaken && !hasLeft();
      if (isWanted) newestTaken = request;
      return isWanted;
    };
  };
};
