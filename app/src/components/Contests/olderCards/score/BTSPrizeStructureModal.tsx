/*
 * Lists the rewards of one contest in a panel: a head with name and entry fee, a table of target
 * score, multiplier and winnings, and the contest's notes. The notes stand outside the scrolling
 * part, so a long table does not push them out of it. While the contest is undefined the panel
 * keeps its heading and its way to close, and only the body is left out.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PrizeDescriptionList } from '@/appModals/prizes/PrizeNotes';
import { PrizePanel } from '@/appModals/prizes/PrizePanel';
import { disclaimerOf } from '@/appModals/prizes/prizeRules';
import { feeAsSent } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { EntryFeeLabel } from '../../entry/EntryFeeLabel';
import type { Milestones } from './milestones';

export type BTSPrizeStructureProps = {
  contestData: ContestRecord | undefined;
  modalVisible?: boolean;
  onClose: () => void;
};

const caption = { size: 11, color: colors.textGrayDarker4 } as const;

/**
 * Rows are numbered from 1 in their ids and striped by index: the first is white, the second blue.
 * The multiplier serves as key, so two rewards of one contest must not share it. The winnings are
 * prizeValue as it comes, not worked out from fee and multiplier. An empty list leaves the row of
 * titles alone.
 */
function Rewards({ milestones }: { milestones: Milestones }) {
  // Both objects read styles, which is set up further down, so they cannot move to module level at
  // this place. The cell style gives each column an equal share of the width, which keeps titles
  // and values in line.
  const title = { size: 11, weight: 'medium', color: colors.textGrayDarker4, style: styles.cell } as const;
  const value = { size: 13, color: colors.textGrayDarker8, style: styles.cell } as const;
  return (
    <View>
      <View style={[styles.row, styles.titles]}>
        <CardText id="bts-col-target" {...title}>
          TARGET SCORE
        </CardText>
        <CardText id="bts-col-reward" {...title}>
          REWARD
        </CardText>
        <CardText id="bts-col-winnings" {...title}>
          WINNINGS
        </CardText>
      </View>
      {milestones.map(({ score, multiplier, prizeValue }, at) => (
        <View key={multiplier} style={[styles.row, at % 2 ? styles.blue : styles.white]}>
          <CardText id={`bts-target-${at + 1}`} {...value}>
            {score}
          </CardText>
          <CardText id={`bts-reward-${at + 1}`} {...value}>
            {`${multiplier}x`}
          </CardText>
          <CardText id={`bts-winnings-${at + 1}`} {...value}>
            {feeAsSent(prizeValue)}
          </CardText>
        </View>
      ))}
    </View>
  );
}

/** Every reward of a contest for a score, and the mark that it asks for. */
export function BTSPrizeStructureModal({ contestData: contest, onClose }: BTSPrizeStructureProps) {
  // An undefined contest does not reach disclaimerOf. The length of the list also decides about
  // the bordered box below, so that no empty frame is drawn.
  const notes = contest ? disclaimerOf(contest) : [];
  return (
    <PrizePanel heading="Winnings Prize Break-up" name="btsmodal" onClose={onClose}>
      {contest ? (
        <View style={styles.body}>
          <View style={styles.head}>
            <View style={styles.name}>
              <CardText id="bts-contest-name-header" {...caption}>
                Contest Name
              </CardText>
              <CardText id="bts-contest-name" weight="bold" size={14} color={colors.textGrayDarker8}>
                {contest.contestTileTag}
              </CardText>
            </View>
            <View style={styles.fee}>
              <CardText id="bts-entry-fee-header" {...caption}>
                Entry Fee
              </CardText>
              <EntryFeeLabel contest={contest} look={{ ticketHeight: 11 }} />
            </View>
          </View>
          <ScrollView style={styles.scroll} contentContainerStyle={styles.rewards}>
            <View style={styles.information}>
              <CardText id="bts-info" size={12} color={colors.textGrayDarker7}>
                Beat the target score to win the chosen prize
              </CardText>
            </View>
            <Rewards milestones={contest.mileStoneDetails ?? []} />
          </ScrollView>
          {notes.length ? (
            <View style={styles.notes}>
              <PrizeDescriptionList descText={notes} lineId="bts-note-" />
            </View>
          ) : null}
        </View>
      ) : null}
    </PrizePanel>
  );
}

/**
 * Has to stand before styles, which reads it while the module loads.
 */
const line = colors.borderGrayLighter7;

/**
 * The body takes at most three quarters of the window's height, for example 600 of 800. Within it
 * the scrolling part neither grows nor insists on its height: a short table keeps its own size, a
 * long one shrinks and scrolls while head and notes stay whole. Blue rows have borders at the
 * sides only, since the white rows next to them draw the lines between.
 */
const styles = StyleSheet.create({
  body: { maxHeight: windowSize.height * 0.75, padding: 14, gap: 12 },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  name: { flexShrink: 1, gap: 3 },
  fee: { alignItems: 'flex-end', gap: 3 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  rewards: { gap: 12 },
  information: { alignItems: 'center', padding: 8, borderRadius: 4, backgroundColor: colors.btsWarningColor },
  row: { minHeight: 34, flexDirection: 'row', alignItems: 'center' },
  titles: { backgroundColor: colors.bgTableHeader },
  white: { borderWidth: 1, borderColor: line },
  blue: {
    borderLeftWidth: 1,
    borderRightWidth: 1,
    borderColor: line,
    backgroundColor: colors.bgBlueLighter4,
  },
  cell: { flex: 1, textAlign: 'center' },
  notes: { paddingHorizontal: 10, borderWidth: 1, borderRadius: 4, borderColor: line },
});
