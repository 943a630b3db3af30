/*
 * Shows on a gold sheet what a VIP wins by scoring more than the expert: the expert's picture, the
 * sum of multiplier and entry, and the lines of the prize description. Users who aren't VIPs also
 * get a block that leads into the club, fed with the amount still to play and the progress.
 * Closing runs through a local handler that reports first and then hands over to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Trophy } from '@/components/Commons/Trophy';
import { vipWinning } from '@/components/Contests/contestFacts';
import { Contest } from '@/core/constants/Contest';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Picture } from '@/ui/common/Picture';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import { WayIntoClub } from '../vipGates/WayIntoClub';
import { GoldSheet } from './GoldSheet';
import { PrizeDescriptionList } from './PrizeNotes';

export type VipBTEPrizeStructureProps = {
  contest: ContestRecord;
  matchId: number;
  isVip: boolean;
  /**
   * This and the progress below reach the screen only while isVip is false.
   */
  toPlayAmount: number;
  progressPercentage: number;
  modalVisible?: boolean;
  onClose: () => void;
};

/** What VIPs win against the expert, and how to become one. */
export function VipBTEPrizeStructure(props: VipBTEPrizeStructureProps) {
  const { contest, matchId, isVip, toPlayAmount, progressPercentage, onClose } = props;
  const { contestId, isParent, expertImgUrl, prizeDetails } = contest;
  // A contest without details shows 0 for both numbers on the left of the sum. The right side
  // comes from vipWinning, which is given the whole contest.
  const { vipMultiplier = 0, entryPerPlayer = 0 } = prizeDetails ?? {};
  // The sheet gets this handler in place of the bare onClose; with onClose passed directly the
  // dialog would close without its event.
  const close = () => {
    // The flag is set for a parent contest. For others the key stays in the event with the value
    // undefined.
    const contestFlag = isParent ? Contest.CONTEST_FLAG_FOR_TAXONOMY.SUPER_MEGA : undefined;
    Taxonomy.queue(TaxonomyEvents.CONTESTS.T_PRIZE_STRUCTURE_CLOSE, { matchId, contestId, contestFlag });
    onClose();
  };
  // The description may be undefined: the list then draws no lines, so it needs no check of its
  // own.
  return (
    <GoldSheet heading="Winnings Prize Break-up" onClose={close}>
      <View style={styles.rule}>
        {expertImgUrl ? <Picture uri={expertImgUrl} style={styles.expert} /> : null}
        <View style={styles.words}>
          <CardText size={13}>Score more than me to become a winner</CardText>
          <View style={styles.prize}>
            <Trophy width={24} />
            <CardText weight="bold" size={17}>
              <CardText weight="bold" size={22} color={base.warning55}>
                {`${vipMultiplier} x `}
              </CardText>
              {`₹${entryPerPlayer} = ₹${vipWinning(contest)}`}
            </CardText>
          </View>
        </View>
      </View>
      {isVip ? null : (
        <WayIntoClub
          text="Only VIPs can join this contest"
          toPlayAmount={toPlayAmount}
          progress={progressPercentage}
        />
      )}
      <View style={styles.notes}>
        <PrizeDescriptionList descText={prizeDetails?.prizeDescription} />
      </View>
    </GoldSheet>
  );
}

const styles = StyleSheet.create({
  rule: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    margin: 14,
    paddingBottom: 14,
    borderBottomWidth: 1,
    borderBottomColor: base.yellow850,
  },
  expert: { width: 62, height: 62, borderRadius: 31 },
  words: { flex: 1, gap: 4 },
  prize: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  notes: { paddingHorizontal: 14, paddingBottom: 14 },
});
