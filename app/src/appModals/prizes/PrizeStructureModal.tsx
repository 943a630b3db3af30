/*
 * Shows the break-up of a contest's winnings in a panel, or a small overlay with a message when
 * the contest or its prize structure is missing. Both ways end in the caller's onClose, so the
 * dialog can be left even without data. The overlay and the type of the props are exported because
 * the dialog for VIP contests uses them too.
 */
import { StyleSheet, View } from 'react-native';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import type { ContestRecord } from '@/core/records/contests';
import type { MatchRecord } from '@/core/records/matches';
import { OverlayFrame } from '@/ui/dialogs/OverlayFrame';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { GuaranteedLine } from './GuaranteedLine';
import { OlderPrizeBody } from './OlderPrizeBody';
import { PrizePanel } from './PrizePanel';
import { isSurelyPaid } from './prizeRules';

export type PrizeStructureModalProps = {
  modalData: ContestRecord | undefined;
  /** Some matches multiply their prizes. */
  matchData?: Partial<MatchRecord> | null;
  /**
   * Goes to the body next to matchData, which can hold a status of its own.
   */
  matchStatus?: number;
  modalVisible?: boolean;
  onClose: () => void;
};

const HEADING = 'Winnings Prize Break-up';

/** A way out of a dialog that has nothing to show: it would hold up every later one. */
export function NoPrizes({ onClose }: { onClose: () => void }) {
  // The ids are the ones PrizePanel builds from its default name 'modal', so a test finds heading
  // and cross in the same way with or without prizes.
  return (
    <OverlayFrame onClose={onClose} closeTestIds={setTestIdPlatform('modal-close-btn')}>
      <View style={styles.bar}>
        <CardText id="modal-header" weight="bold" size={15}>
          {HEADING}
        </CardText>
      </View>
      <CardText id="no-prize-text" size={14} style={styles.none}>
        {LegacyEnums.UI_MSGS.NO_PRIZE_DATA}
      </CardText>
    </OverlayFrame>
  );
}

export function PrizeStructureModal(props: PrizeStructureModalProps) {
  const { modalData: contest, matchData, matchStatus, onClose } = props;
  // After this return the contest is known to exist, which the id below relies on.
  if (!contest?.prizeStructure) return <NoPrizes onClose={onClose} />;
  const id = TestIds.SuperMega.smUltimatePrizeStructureDesc(contest.contestId);
  // No onBack is given, so the system's back key has no effect here and the cross is the way out.
  return (
    <PrizePanel
      heading={HEADING}
      more={isSurelyPaid(contest) ? <GuaranteedLine id={id} text="100% Guaranteed" /> : null}
      onClose={onClose}
    >
      <OlderPrizeBody contest={contest} matchData={matchData} matchStatus={matchStatus} />
    </PrizePanel>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bgModalHeader,
  },
  none: { padding: 28, textAlign: 'center' },
});
