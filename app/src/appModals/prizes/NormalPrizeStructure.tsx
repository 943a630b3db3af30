/*
 * Shows the prize break-up of one contest as a sheet resting on the bottom edge of the screen. The
 * heading and the guaranteed line stay in place while PrizeStructureBody scrolls below them. The
 * window is visible as long as the component is mounted, so onClose has to make the caller unmount
 * it. The system's request to close, such as the back button on Android, is answered by an empty
 * function, which leaves the cross as the way out.
 */
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import type { MatchRecord } from '@/core/records/matches';
import { BottomInset } from '@/ui/common/BottomInset';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { GuaranteedLine } from './GuaranteedLine';
import { PrizeStructureBody } from './PrizeStructureBody';
import { NoPrizes } from './PrizeStructureModal';
import { isSurelyPaid } from './prizeRules';

export type NormalPrizeStructureProps = {
  modalData: ContestRecord | undefined;
  /**
   * Handed on to PrizeStructureBody as it is; it may be partial, null or absent.
   */
  matchData?: Partial<MatchRecord> | null;
  modalVisible?: boolean;
  onClose: () => void;
};

/** The sheet of the newer cards. */
export function NormalPrizeStructure({ modalData: contest, matchData, onClose }: NormalPrizeStructureProps) {
  // Covers both a missing contest and one without a prize structure, and lets the code below rely
  // on both. An empty list passes, since an empty array is truthy.
  if (!contest?.prizeStructure) return <NoPrizes onClose={onClose} />;
  return (
    <DialogWindow visible animationType="fade" statusBarTranslucent onRequestClose={() => {}}>
      <View style={styles.ground}>
        <View style={styles.sheet}>
          <CardText id="modal-header" weight="bold" size={16} style={styles.heading}>
            Prize Break-up
          </CardText>
          {isSurelyPaid(contest) ? (
            <GuaranteedLine
              iconId={TestIds.ContestsV2.psModalGuaranteedIcon(contest.contestId)}
              id={TestIds.ContestsV2.psModalUltimatedGuaranteedText(contest.contestId)}
              text="100% Guaranteed Winnings"
            />
          ) : null}
          <ScrollView>
            <PrizeStructureBody modalData={contest} matchData={matchData} />
            <BottomInset />
          </ScrollView>
          {/* On wide screens it reaches into the table, and must lie above it. */}
          <TouchableOpacity
            {...setTestIdPlatform('modal-close-btn', 'Close')}
            role="button"
            hitSlop={12}
            onPress={onClose}
            style={styles.close}
          >
            <Icon name="close" size={20} color={colors.textGrayDarker4} />
          </TouchableOpacity>
        </View>
      </View>
    </DialogWindow>
  );
}

/**
 * The ground fills the window and pushes the sheet to its lower end. The limit in percent is a
 * share of the ground: at a height of 800 the sheet stops at about 722, and longer content scrolls
 * inside it.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.backgroungGrayLighter6 },
  sheet: {
    maxHeight: '90.27%',
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: colors.bgWhite,
  },
  heading: { textAlign: 'center', paddingTop: 16, paddingBottom: 4 },
  close: { position: 'absolute', top: windowSize.width * 0.04, right: windowSize.width * 0.04 },
});
