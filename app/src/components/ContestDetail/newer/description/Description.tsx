/*
 * Draws what stands under a contest card, in a fixed order: the invitation, boosters, VIP price,
 * ticket, notes. factsOf decides from the contest and the isUnfolded flag what may show;
 * Description makes a keyed group of each kind of fact, drops the empty ones and draws the rest.
 * The Fold arrow flips isUnfolded, and the next render asks factsOf again.
 */
import { Fragment, type ReactElement, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useContestPlace } from '@/components/Contests/contestPlace';
import { useApplyBooster } from '@/components/Contests/olderCards/description/useApplyBooster';
import type { SectionData } from '@/components/JoinContest/joinCall';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { base } from '@/ui/theme/DesignTokens';
import { BoosterRow } from './BoosterRow';
import { factsOf } from './factsOf';
import { InviteRow } from './InviteRow';
import { NoteLines } from './NoteLines';
import { TicketRow } from './TicketRow';
import { VipPriceRow } from './VipPriceRow';

type FoldProps = { isUnfolded: boolean; onPress: () => void };

const Fold = ({ isUnfolded, onPress }: FoldProps) => (
  <View style={styles.fold}>
    <View style={styles.rule} />
    <TouchableOpacity
      {...setTestIdPlatform('collapse-arrow', isUnfolded ? 'Less' : 'More')}
      role="button"
      aria-expanded={isUnfolded}
      hitSlop={10}
      onPress={onPress}
      style={styles.arrow}
    >
      <Icon name={isUnfolded ? 'chevron-up' : 'chevron-down'} size={12} color={base.dark400} />
    </TouchableOpacity>
    <View style={styles.rule} />
  </View>
);

type DescriptionProps = { contest: ContestRecord; sectionData?: SectionData };

/** Under the card of a contest: friends, boosters, other ways to pay, and the small print. */
export function Description({ contest, sectionData }: DescriptionProps) {
  const { matchId, offersBoosters } = useContestPlace();
  const [isUnfolded, setUnfolded] = useState(false);
  const applyBooster = useApplyBooster(contest);
  const { contestId } = contest;
  // Shared by the arrow's event and the one VipPriceRow sends, so both report the same match,
  // contest and section.
  const about = { matchId, contestId, sectionData };
  // Folded, only the first two items count. With the items booster, booster, ticket, the ticket
  // row waits for the arrow. hasMore is taken from the full list (3 > 2), so the arrow stays after
  // unfolding and the user can fold again.
  const facts = factsOf(contest, offersBoosters, isUnfolded);
  const fold = () => {
    // Names the state after the press. isUnfolded still holds the old value here, so true is
    // reported as 'collapsed'.
    const showMoreButton = isUnfolded ? 'collapsed' : 'open';
    const event = TaxonomyEvents.CONTEST_DETAILS.T_CLICK_ON_VIEW_MORE_LESS_ARROW;
    Taxonomy.queue(event, { ...about, showMoreButton });
    setUnfolded(!isUnfolded);
  };
  // Each element needs its own key, since the Fragment below takes over group.key. A null marks a
  // kind with nothing to show.
  const groups: (ReactElement | null)[] = [
    facts.boosters.length ? (
      <View key="boosters" style={styles.group}>
        {facts.boosters.map((booster) => (
          <BoosterRow key={booster.perkId} contest={contest} booster={booster} onApply={applyBooster} />
        ))}
      </View>
    ) : null,
    facts.tellsVipPrice ? <VipPriceRow key="vip" contest={contest} about={about} /> : null,
    facts.takesTicket ? <TicketRow key="ticket" contest={contest} /> : null,
    facts.notes.length ? <NoteLines key="notes" notes={facts.notes} /> : null,
  ];
  // The filter runs before the map, so at counts only the groups that are drawn. If boosters is
  // null and the VIP price comes first, it gets index 0, which is falsy, and so no divider above
  // it. The invitation stands outside the groups and does not depend on folding.
  return (
    <View style={styles.area}>
      <InviteRow contest={contest} />
      {groups
        .filter((group) => group !== null)
        .map((group, at) => (
          <Fragment key={group.key}>
            {at && isUnfolded ? <View style={styles.divider} /> : null}
            {group}
          </Fragment>
        ))}
      {facts.hasMore ? <Fold isUnfolded={isUnfolded} onPress={fold} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: 10, paddingHorizontal: 4, paddingBottom: 4 },
  group: { gap: 10 },
  divider: { height: 1, backgroundColor: base.dark900 },
  fold: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  rule: { flex: 1, height: 1, backgroundColor: base.dark900 },
  arrow: {
    width: 30,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: base.dark900,
    backgroundColor: base.light0,
  },
});
