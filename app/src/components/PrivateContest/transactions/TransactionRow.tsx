/*
 * Draws one transaction as a card of four labelled lines. The card's minimum height and bottom
 * margin add up to `ROW_HEIGHT`, from which the list reckons whether its rows fill the screen.
 */
import { StyleSheet, View } from 'react-native';
import { Config } from '@/core/constants/Config';
import { formatDate } from '@/core/helpers/DateHelpers';
import type { HostTransaction } from '@/core/records/offers';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const ids = TestIds.PrivateContest;

/**
 * A plain truth test would turn an amount of 0 into a dash, so 0 is let through by name. An empty
 * text or an undefined value does become "-".
 */
const Line = ({ label, value, id }: { label: string; value?: string | number; id: string }) => (
  <View style={styles.line}>
    <CardText size={12} color={colors.textGrayDarker3} style={styles.label}>
      {label}
    </CardText>
    <CardText size={12} color={colors.textGrayDarker3}>
      :
    </CardText>
    <CardText id={id} weight="medium" size={13} color={colors.textGrayDarker7} style={styles.value}>
      {value || value === 0 ? value : '-'}
    </CardText>
  </View>
);

/** Amounts read as the service sends them. */
export function TransactionRow({ transaction }: { transaction: HostTransaction }) {
  const { id, updateTime, txnHead, amount, updatedBal, updatedTdsDeductedBal } = transaction;
  // The `||` in the balance line passes over 0 as well as a missing value: with 0 and an
  // `updatedBal` of 75 the line reads 75.
  return (
    <View style={styles.card}>
      <Line
        label="Date & Time"
        value={formatDate(updateTime, Config.TRANSACTION_DATE_TIME_FORMAT)}
        id={ids.privateContestTransactionDateTime(id)}
      />
      <Line label="Description" value={txnHead} id={ids.privateContestTransactionDesc(id)} />
      <Line label="Transaction Amount" value={amount} id={ids.privateContestTransactionAmount(id)} />
      <Line
        label="Withdrawable Balance"
        value={updatedTdsDeductedBal || updatedBal}
        id={ids.privateContestTransactionBalance(id)}
      />
    </View>
  );
}

/** Without a description that needs a second line. */
export const ROW_HEIGHT = 120;

/**
 * 110 of minimum height and 10 of margin make the 120 of `ROW_HEIGHT`. A change to the margin has
 * to be made in the subtraction too, or the list misjudges its free room. The fixed label width
 * sets the colons below one another.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: ROW_HEIGHT - 10,
    justifyContent: 'center',
    gap: 6,
    marginBottom: 10,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderGrayLighter8,
    backgroundColor: colors.bgWhite,
  },
  line: { flexDirection: 'row' },
  label: { width: 136 },
  value: { flex: 1, marginLeft: 8 },
});
