import type { ChallengeChain } from '@/core/challenges/ChallengeChain';

/** What a milestone's card says of its chain. */
export type ChainFacts = { id: ChallengeChain['id']; name: string | null; length: number };

export const factsOf = ({ id, chainName, milestoneList }: ChallengeChain): ChainFacts => ({
  id,
  name: chainName,
  length: milestoneList.length,
});
