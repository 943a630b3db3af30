/*
 * Shows total winnings, winners and entry fee in a band of three cells. Amounts pass through
 * orDash with a formatter for fees or for counts. A practice contest replaces the first two values
 * with words, while its entry fee is shown as usual. The middle cell is a button that opens the
 * prizes through the actions of the contest place.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { DownChevron } from '@/components/Contests/olderCards/ordinary/DownChevron';
import { feeCut, numberCut } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { orDash } from '../../Commons/orDash';
import { isPractice } from '../../Contests/contestFacts';
import { useContestPlace } from '../../Contests/contestPlace';

/**
 * The id is optional because the texts inside the winners button go without one; the button
 * carries the test id for both.
 */
type TextProps = { id?: string; text: string };

const Label = ({ id, text }: TextProps) => (
  <CardText id={id} size={12} color={colors.textGrayDarker4}>
    {text}
  </CardText>
);

const Value = ({ id, text }: TextProps) => (
  <CardText id={id} weight="bold" size={13} color={colors.textGrayDarker8} style={styles.centred}>
    {text}
  </CardText>
);

/**
 * Derives the label's id from its own, so "entry-fee" gives "entry-fee-label". The value is a
 * child and has to bring its own id. The winners don't use Cell, as they need a touchable
 * container, but they share its style to keep the same width.
 */
const Cell = ({ id, label, children }: { id: string; label: string; children: ReactNode }) => (
  <View style={styles.cell}>
    <Label id={`${id}-label`} text={label} />
    {children}
  </View>
);

/** What was played for. A touch on the winners opens the prizes rank by rank. */
export function StatsBand({ contest }: { contest: ContestRecord }) {
  const { actions } = useContestPlace();
  const { contestId, totalPrizeAmount, noOfWinners, entryFee } = contest;
  const hasPrizes = !isPractice(contest);
  // Kept in a variable because it is used twice: as the visible text and as the button's text for
  // setTestIdPlatform. In a practice contest both say "N/A", and the button is disabled and loses
  // its chevron.
  const winners = hasPrizes ? orDash(noOfWinners, numberCut) : 'N/A';
  return (
    <View style={styles.band}>
      <Cell id="total-winnings" label="Total Winnings">
        <Value
          id="total-winnings-value"
          text={hasPrizes ? orDash(totalPrizeAmount, feeCut) : 'Practice Contest'}
        />
      </Cell>
      <TouchableOpacity
        {...setTestIdPlatform(TestIds.Leaderboard.playerStatsPrizeStructure(contestId), winners)}
        role="button"
        disabled={!hasPrizes}
        onPress={() => actions.openPrizes?.(contest)}
        style={styles.cell}
      >
        <Label text="Winners" />
        <View style={styles.line}>
          <Value text={winners} />
          {hasPrizes ? <DownChevron /> : null}
        </View>
      </TouchableOpacity>
      <Cell id="entry-fee" label="Entry Fee">
        <Value id="entry-fee-value" text={orDash(entryFee, feeCut)} />
      </Cell>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row', paddingVertical: 9, backgroundColor: colors.bgBlueLighter4 },
  cell: { flex: 1, alignItems: 'center', gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  centred: { textAlign: 'center' },
});
