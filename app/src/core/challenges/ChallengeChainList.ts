/*
 * Holds chain models in the order of the replies; each call to fill it replaces the whole array.
 */
import type { ChallengeChain as ChallengeChainReply } from '../records/challenges';
import { ChallengeChain } from './ChallengeChain';

export class ChallengeChainList {
  challengeChainArr: ChallengeChain[] = [];

  initChallengeChainList(list: ChallengeChainReply[]) {
    this.challengeChainArr = list.map((reply) => new ChallengeChain(reply));
  }
}
