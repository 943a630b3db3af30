/*
 * Shows the prize break-up of a contest against an expert in a panel. A banner on top gives the
 * expert's picture, the joined teams and the entry fee; a box below holds the prize title, the
 * winnings and the disclaimer as notes. The content reads from one contest record, while the
 * heading and closing are handed to PrizePanel.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PrizeDescriptionList } from '@/appModals/prizes/PrizeNotes';
import { PrizePanel } from '@/appModals/prizes/PrizePanel';
import { disclaimerOf } from '@/appModals/prizes/prizeRules';
import { ExpertFigure } from '@/components/Commons/ExpertFigure';
import { numberAsSent } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { CoinsEntryInfo } from '../../entry/CoinsEntryInfo';
import { EntryFeeLabel } from '../../entry/EntryFeeLabel';
import { ExpertWinnings } from './ExpertWinnings';

export type BTEPrizeStructureProps = {
  /**
   * May be undefined: the panel then has its heading and no body, and onClose is still passed on.
   */
  modalData: ContestRecord | undefined;
  modalVisible?: boolean;
  onClose: () => void;
};

const ids = TestIds.LoyaltyPoints;
/**
 * Shared by both captions of the banner. "as const" keeps size the literal 11, which a plain
 * object would widen to number.
 */
const caption = { size: 11, color: colors.textGrayDarker4 } as const;

/**
 * The picture has a fixed width and the joined teams take the free space, which pushes the fee to
 * the right edge.
 */
function Banner({ contest }: { contest: ContestRecord }) {
  return (
    <View style={[styles.box, styles.banner]}>
      <ExpertFigure
        uri={contest.expertImgUrl}
        width={64}
        height={92}
        shownHeight={73}
        testID="expert-image"
      />
      <View style={styles.joined}>
        <CardText id="joined-teams-header" {...caption}>
          Joined Teams
        </CardText>
        <CardText id="joined-teams-count" weight="bold" size={14} color={colors.textGrayDarker8}>
          {numberAsSent(contest.joinedTeamCount)}
        </CardText>
      </View>
      <View style={styles.fee}>
        <CardText id="entry-fee-header" {...caption}>
          Entry Fee
        </CardText>
        <EntryFeeLabel contest={contest} />
        <CoinsEntryInfo contest={contest} />
      </View>
    </View>
  );
}

/** What a contest against an expert pays. */
export function BTEPrizeStructureModal({ modalData: contest, onClose }: BTEPrizeStructureProps) {
  // Without prizeDetails the coloured title bar stays and its text is empty; the winnings and
  // notes below do not depend on it here.
  return (
    <PrizePanel heading="Winnings Prize Break-up" name="btemodal" onClose={onClose}>
      {contest ? (
        <ScrollView style={styles.scroll} contentContainerStyle={styles.body}>
          <Banner contest={contest} />
          <View style={styles.box}>
            <View style={styles.title}>
              <CardText id="prize-details-title" weight="bold" size={13} color={colors.textGrayDarker7}>
                {contest.prizeDetails?.descOnPrizeTile}
              </CardText>
            </View>
            <ExpertWinnings contest={contest} />
            <View style={styles.notes}>
              <PrizeDescriptionList descText={disclaimerOf(contest)} lineId={ids.psDetails('')} />
            </View>
          </View>
        </ScrollView>
      ) : null}
    </PrizePanel>
  );
}

/**
 * flexGrow 0 lets short content end where it ends, while maxHeight starts the scrolling at three
 * quarters of the window: 600 in one 800 high.
 */
const styles = StyleSheet.create({
  scroll: { flexGrow: 0, maxHeight: windowSize.height * 0.75 },
  body: { gap: 12, padding: 14 },
  box: { overflow: 'hidden', borderWidth: 1, borderRadius: 6, borderColor: colors.borderGrayLighter7 },
  banner: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingRight: 14 },
  joined: { flex: 1, gap: 3 },
  fee: { alignItems: 'flex-end', gap: 3 },
  title: { alignItems: 'center', padding: 8, backgroundColor: colors.bgBlueLighter2 },
  notes: { paddingHorizontal: 12, paddingBottom: 4 },
});
