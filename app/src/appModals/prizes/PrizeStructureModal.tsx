import { StyleSheet, View } from 'react-native';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { getDYWPrizeStructureDetails } from '@/core/helpers/contest/doubleYourWinnings';
import type { ContestRecord } from '@/core/records/contests';
import type { MatchRecord } from '@/core/records/matches';
import { CloseControl } from '@/ui/dialogs/CloseControl';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { OverlayFrame } from '@/ui/dialogs/OverlayFrame';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { OlderPrizeFacts } from './OlderPrizeFacts';
import { OlderPrizeList } from './OlderPrizeList';
import { isSurelyPaid } from './prizeRules';

export type PrizeStructureModalProps = {
  modalData: ContestRecord | undefined;
  /** Some matches multiply their prizes. */
  matchData?: Partial<MatchRecord> | null;
  matchStatus?: number;
  modalVisible?: boolean;
  onClose: () => void;
};

const HEADING = 'Winnings Prize Break-up';

/** A way out of a dialog that has nothing to show: it would hold up every later one. */
export function NoPrizes({ onClose }: { onClose: () => void }) {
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
  if (!contest?.prizeStructure) return <NoPrizes onClose={onClose} />;
  const doubled = getDYWPrizeStructureDetails(contest, matchData);
  return (
    <DialogWindow visible animationType="fade" statusBarTranslucent onRequestClose={() => {}}>
      <View style={styles.ground}>
        <View style={styles.panel}>
          <View style={styles.bar}>
            <CardText id="modal-header" weight="bold" size={15}>
              {HEADING}
            </CardText>
            {isSurelyPaid(contest) ? (
              <CardText
                id={TestIds.SuperMega.smUltimatePrizeStructureDesc(contest.contestId)}
                size={12}
                color={colors.textGreenDraker1}
              >
                100% Guaranteed
              </CardText>
            ) : null}
            <CloseControl
              {...setTestIdPlatform('modal-close-btn')}
              size={26}
              onPress={onClose}
              style={styles.close}
            />
          </View>
          <OlderPrizeFacts contest={contest} matchStatus={matchStatus} />
          <OlderPrizeList contest={contest} doubled={doubled} />
        </View>
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.backgroungGrayLighter1 },
  panel: { backgroundColor: colors.bgWhite },
  bar: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 6,
    backgroundColor: colors.bgModalHeader,
  },
  close: { position: 'absolute', right: 10 },
  none: { padding: 28, textAlign: 'center' },
});
