/*
 * Lists the milestones of a chain in their order, with nothing folded. Because the list type is
 * PAST, MilestoneCard leaves out its button section, and without onClick the cards don't fold at a
 * touch.
 */
import type { ChallengeChain } from '@/core/challenges/ChallengeChain';
import { listType } from '@/core/challenges/challengerEnums';
import { MilestoneCard } from '../milestone/MilestoneCard';
import { ChainCard } from './ChainCard';
import { factsOf } from './chainFacts';

export function PastChallengeChain({ chain }: { chain: ChallengeChain }) {
  return (
    <ChainCard chain={chain}>
      {chain.milestoneList.map((milestone, index) => (
        <MilestoneCard
          key={milestone.id}
          milestone={milestone}
          index={index}
          list={listType.PAST}
          chain={factsOf(chain)}
        />
      ))}
    </ChainCard>
  );
}
