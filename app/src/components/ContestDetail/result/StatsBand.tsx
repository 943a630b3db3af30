import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { formatMoney, formatNumber } from '@/core/helpers/common/money';
import type { ContestRecord } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { DownChevron } from '../../Contests/contestCard/DownChevron';
import { isPractice } from '../../Contests/contestFacts';
import { useContestPlace } from '../../Contests/contestPlace';

const Label = ({ children }: { children: string }) => (
  <CardText size={12} color={colors.textGrayDarker4}>
    {children}
  </CardText>
);

const Value = ({ children }: { children: string }) => (
  <CardText weight="bold" size={13} color={colors.textGrayDarker8} style={styles.centred}>
    {children}
  </CardText>
);

const Cell = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.cell}>
    <Label>{label}</Label>
    {children}
  </View>
);

/** What was played for. A touch on the winners opens the prizes rank by rank. */
export function StatsBand({ contest }: { contest: ContestRecord }) {
  const { actions } = useContestPlace();
  const { contestId, totalPrizeAmount, noOfWinners, entryFee } = contest;
  const hasPrizes = !isPractice(contest);
  const winners = hasPrizes ? formatNumber(noOfWinners) : 'N/A';
  return (
    <View style={styles.band}>
      <Cell label="Total Winnings">
        <Value>{hasPrizes ? formatMoney(totalPrizeAmount) : 'Practice Contest'}</Value>
      </Cell>
      <TouchableOpacity
        {...setTestIdPlatform(TestIds.Leaderboard.playerStatsPrizeStructure(contestId), winners)}
        role="button"
        disabled={!hasPrizes}
        onPress={() => actions.openPrizes?.(contest)}
        style={styles.cell}
      >
        <Label>Winners</Label>
        <View style={styles.line}>
          <Value>{winners}</Value>
          {hasPrizes ? <DownChevron /> : null}
        </View>
      </TouchableOpacity>
      <Cell label="Entry Fee">
        <Value>{formatMoney(entryFee)}</Value>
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
