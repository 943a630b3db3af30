/*
 * Puts fresh challenge lists into the state, one setter for the active and one for the past ones.
 * Each builds its list from the replies, writes it to the state it was given and returns that same
 * state, which therefore must be writable.
 */
import type { ChallengeChain as ChallengeChainReply } from '../records/challenges';
import { ChallengeChainList } from './ChallengeChainList';

type ChallengeLists = { ActiveChallenges: ChallengeChainList; PastChallenges: ChallengeChainList };

/** A new list object each time: the store sees a change only in what was replaced. */
function listOf(replies: ChallengeChainReply[]): ChallengeChainList {
  const list = new ChallengeChainList();
  list.initChallengeChainList(replies);
  return list;
}

export const ActiveChallengesUC = {
  setActiveChallenges<State extends ChallengeLists>(state: State, replies: ChallengeChainReply[]): State {
    state.ActiveChallenges = listOf(replies);
    return state;
  },
};

export const PastChallengesUC = {
  setPastChallenges<State extends ChallengeLists>(state: State, replies: ChallengeChainReply[]): State {
    state.PastChallenges = listOf(replies);
    return state;
  },
};
