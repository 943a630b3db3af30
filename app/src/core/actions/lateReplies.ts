import type { AppState } from '@/core/store/appStore';
import { watchUser } from '@/core/store/watchUser';

/**
 * A slice that holds one match's data must not store a late reply for the match before it. So each thunk
 * keeps a watch: called with what is asked for, it returns a function that tells whether the reply is still
 * wanted. It no longer is when something else was asked for since, another user came, or a later request has
 * been answered.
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
