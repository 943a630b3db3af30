/*
 * Joins the month slider, the row of totals and the transaction list into one section. The panel
 * owns the chosen month and the status filter, and hands both down so that its three children stay
 * in step.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { CoinsOfMonth } from '@/core/api/operations/money';
import { LoyaltyEnums } from '@/core/constants/LoyaltyEnums';
import type { TransactionStatus } from '../bonusButtons';
import { commonStyles } from '../commonStyles';
import { SectionTitle } from '../SectionTitle';
import { MonthlyStatusRow } from './MonthlyStatusRow';
import { MonthSlider } from './MonthSlider';
import { TransactionList } from './TransactionList';

type Props = { data: CoinsOfMonth[]; isVip: boolean };

function MonthlySummaryPanel({ data, isVip }: Props) {
  const [activeMonthIndex, setActiveMonth] = useState(0);
  const [activeStatus, setActiveStatus] = useState<TransactionStatus>(
    LoyaltyEnums.ActiveTransactionStatus.None,
  );
  const month = data[activeMonthIndex];
  // The index outlives a change of data, so a shorter list can leave it past the end. The return
  // has to stay below the hooks, which must run in the same order on each render.
  if (!month) return null;
  const status = { data: month, activeStatus };
  return (
    <>
      <MonthSlider {...{ data, activeMonthIndex, setActiveMonth, setActiveStatus, isVip }} />
      <MonthlyStatusRow {...status} setActiveStatus={setActiveStatus} isVip={isVip} />
      <TransactionList {...status} />
    </>
  );
}

export function MonthlySummarySection({ data, isVip }: Props) {
  // Checking here, outside the panel, unmounts it when the list is empty, so its state starts
  // afresh when months arrive.
  if (!data?.length) return null;
  return (
    <View style={commonStyles.section}>
      <SectionTitle id="monthly_summary_text" title="Monthly Summary" subtitle="Your monthly transactions" />
      <MonthlySummaryPanel data={data} isVip={isVip} />
    </View>
  );
}
