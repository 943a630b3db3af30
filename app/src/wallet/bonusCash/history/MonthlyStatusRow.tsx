/*
 * Shows the earned, spent and expired totals of one month side by side, with a filter button under
 * each amount. The active status is owned by the parent: it comes in to mark the matching column,
 * and the buttons get its setter to change it.
 */
import { StyleSheet, View } from 'react-native';
import type { CoinsOfMonth } from '@/core/api/operations/money';
import { LoyaltyEnums } from '@/core/constants/LoyaltyEnums';
import { BtnDanger, BtnSuccess, BtnWarning, type TransactionStatus } from '../bonusButtons';
import { SplitAmount } from '../SplitAmount';

type Props = {
  data: CoinsOfMonth;
  activeStatus: TransactionStatus;
  setActiveStatus: (status: TransactionStatus) => void;
  isVip: boolean;
};

const { Earned, Spent, Expired } = LoyaltyEnums.ActiveTransactionStatus;

/**
 * The order here is the order on screen. The const assertion keeps the names in total as literal
 * types, so that data[total] is checked against the fields of CoinsOfMonth.
 */
const columns = [
  { status: Earned, total: 'totalEarned', Filter: BtnSuccess },
  { status: Spent, total: 'totalSpent', Filter: BtnWarning },
  { status: Expired, total: 'totalExpired', Filter: BtnDanger },
] as const;

/** The month's three totals; each is a filter of the rows below. */
export const MonthlyStatusRow = ({ data, activeStatus, setActiveStatus, isVip }: Props) => (
  <View style={styles.row}>
    {columns.map(({ status, total, Filter }) => {
      const isActive = activeStatus === status;
      return (
        <View key={status} style={styles.column}>
          <View style={styles.amount}>
            <SplitAmount amount={data[total]} className="summaryStatusAmnt" isActive={isActive} />
          </View>
          <Filter {...{ isActive, setActiveStatus, isVip }} month={data.month} />
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginVertical: 14 },
  column: { flex: 1, alignItems: 'center' },
  /** Room for the grown amount, so that nothing moves. */
  amount: { maxWidth: '100%', height: 40, justifyContent: 'center' },
});
