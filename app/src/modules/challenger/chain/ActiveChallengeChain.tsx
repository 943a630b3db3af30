/*
 * Shows a chain as up to three parts: the milestones done, the live one and those to come. The
 * first and the last are either one accordion row or a run of cards, as the flags in isOpen tell.
 * The row and its cards share one toggle, so a touch on either turns the flag round. Unfolding
 * also offers the hint of useFoldHint, which appears on the first card of that group.
 */
import { useState } from 'react';
import type { ChallengeChain } from '@/core/challenges/ChallengeChain';
import { accordianType, listType } from '@/core/challenges/challengerEnums';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { TestIds } from '@/ui/testIds/TestIds';
import { MilestoneCard } from '../milestone/MilestoneCard';
import { ChainCard } from './ChainCard';
import { ChallengeAccordion } from './ChallengeAccordion';
import { factsOf } from './chainFacts';
import { useFoldHint } from './useFoldHint';

const ids = TestIds.CHALLENGER;
const { top, bottom } = accordianType;

/** The milestone that runs now, with what was done folded above it and what comes folded below. */
export function ActiveChallengeChain({ chain }: { chain: ChallengeChain }) {
  const { id, chainName, completedMilestoneList, upcomingMilestoneList, liveIndex, milestoneList } = chain;
  // Undefined when liveIndex points at no milestone; the live card is then left out.
  const live = milestoneList[liveIndex];
  // With no live milestone the coming ones start unfolded, and the call for the bottom group below
  // passes canFold as false, so they stay that way.
  const [isOpen, setOpen] = useState({ [top]: false, [bottom]: !live });
  const hint = useFoldHint();
  const facts = factsOf(chain);

  const toggle = (type: accordianType) => () => {
    // isOpen still holds the state before this touch: true means that the cards are about to fold,
    // so their hint goes too. The offer runs on by itself, as it has to read the storage first.
    if (isOpen[type]) hint.hide();
    else void hint.offer(type);
    Taxonomy.queue(TaxonomyEvents.CHALLENGER.T_CLICK_ON_CHALLENGE_CHAIN_ACCORDIAN, {
      challenge_chain_id: id,
      challenge_chain_name: chainName,
      dropdown_type: type === top ? 'completed' : 'incompleted',
    });
    setOpen({ ...isOpen, [type]: !isOpen[type] });
  };

  // index is the place in the whole chain and at the place in this group. In a chain of five with
  // the third one live, the first coming card has index 3 but at 0, and so carries the hint.
  const unfolded = (type: accordianType, list: typeof completedMilestoneList, canFold: boolean) =>
    list.map(({ milestone, index }, at) => (
      <MilestoneCard
        key={milestone.id}
        milestone={milestone}
        index={index}
        list={listType.ACTIVE}
        chain={facts}
        onClick={canFold ? toggle(type) : undefined}
        hasHint={hint.shown === type && at === 0}
      />
    ));

  return (
    <ChainCard chain={chain}>
      {completedMilestoneList.length && !isOpen[top] ? (
        <ChallengeAccordion
          type={top}
          message={chain.getTopAccordianStatusText()}
          title={chain.getTopAccordianTitle()}
          isLarge={chain.completedMilestones.count > 0}
          ids={{
            row: ids.COMPLETED_ACCORDIAN(id),
            message: ids.MILESTONE_COMPLETED_NUMBER(id),
            title: ids.OFFERS_WON(id),
          }}
          onClick={toggle(top)}
        />
      ) : null}
      {isOpen[top] ? unfolded(top, completedMilestoneList, true) : null}
      {live ? (
        <MilestoneCard milestone={live} index={liveIndex} list={listType.ACTIVE} chain={facts} />
      ) : null}
      {upcomingMilestoneList.length && !isOpen[bottom] ? (
        <ChallengeAccordion
          type={bottom}
          message={chain.getBottomAccordianStatusText()}
          title={chain.getBottomAccordianTitle()}
          isLarge={chain.upcomingMilestones.count > 0}
          ids={{
            row: ids.UPCOMING_ACCORDIAN(id),
            message: ids.UPCOMING_MILESTONES(id),
            title: ids.UPCOMING_OFFERS(id),
          }}
          onClick={toggle(bottom)}
        />
      ) : null}
      {isOpen[bottom] ? unfolded(bottom, upcomingMilestoneList, !!live) : null}
    </ChainCard>
  );
}
