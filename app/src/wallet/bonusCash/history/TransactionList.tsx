/*
 * Lists the transactions of one month in the order in which they come, with description and day on
 * the left and heading and coins on the right. The list hands the active status to its rows, and a
 * row that doesn't match it draws nothing.
 */
import { StyleSheet, View } from 'react-native';
import type { CoinsOfMonth, CoinTransaction } from '@/core/api/operations/money';
import { LoyaltyEnums } from '@/core/constants/LoyaltyEnums';
import { formatDate } from '@/core/helpers/DateHelpers';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { TransactionStatus } from '../bonusButtons';
import { SplitAmount } from '../SplitAmount';

/**
 * Looked up by the row's bucketType. A bucket without an entry gives undefined, and the row then
 * falls back to the dark grey.
 */
const headColors: { [bucket: string]: string | undefined } = {
  earned: colors.btnSuccessText,
  spent: colors.btnWarningText,
  expired: colors.btnDangerText,
};

type Row = { rowData: CoinTransaction; activeStatus: TransactionStatus };

function TransactionRow({ rowData, activeStatus }: Row) {
  const { description, createdAt, txnHead, bucketType, coins } = rowData;
  // The status is compared directly with bucketType, so the enum's values must stay equal to the
  // bucket names in the data. With None the first test fails and the row is shown whatever its
  // bucket.
  if (activeStatus !== LoyaltyEnums.ActiveTransactionStatus.None && bucketType !== activeStatus) return null;
  return (
    <View style={styles.row}>
      <View style={styles.about}>
        <CardText size={13} color={colors.textGrayDarker9} grows>
          {description}
        </CardText>
        <CardText size={11} color={colors.textGrayDarker1} grows>
          {formatDate(createdAt, 'Do MMM')}
        </CardText>
      </View>
      <View style={styles.amount}>
        <CardText size={11} color={headColors[bucketType] ?? colors.textGrayDarker9}>
          {txnHead}
        </CardText>
        <SplitAmount amount={coins} className="summaryStatusRowAmnt" />
      </View>
    </View>
  );
}

export const TransactionList = ({
  data,
  activeStatus,
}: {
  data: CoinsOfMonth;
  activeStatus: TransactionStatus;
}) => (
  <View style={styles.list}>
    {data.transactions.map((row) => (
      <TransactionRow key={row.createdAt} rowData={row} activeStatus={activeStatus} />
    ))}
  </View>
);

/**
 * The two widths add up to the full row, so a long description wraps within its 70% and doesn't
 * push the amount aside.
 */
const styles = StyleSheet.create({
  list: { borderTopWidth: 1, borderTopColor: colors.borderGrayLighter7 },
  row: {
    flexDirection: 'row',
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter7,
  },
  about: { width: '70%', gap: 2 },
  amount: { width: '30%', alignItems: 'flex-end', gap: 2 },
});
