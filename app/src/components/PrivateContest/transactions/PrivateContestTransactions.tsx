/*
 * Puts together the host's balance, a filter, the list of transactions and the button for a
 * withdrawal. Balance and transactions come from two hooks that load and fail independently, so
 * one can be shown while the other is missing. The filter is held here and passed to both the menu
 * and the list; changing it sends no request by itself, as the list picks from rows already
 * loaded. A withdrawal goes through the account hook, which asks for the PAN first if it isn't on
 * file.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { PrivateContest } from '@/core/constants/PrivateContest';
import { rupeesRounded } from '@/core/helpers/money';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { CtaButton } from '@/ui/buttons/CtaButton';
import { useNewSession } from '@/ui/common/appCover';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { commission, openWithdrawal, reportWithdrawal } from '../hostAccount';
import { useHostAccount } from '../useHostAccount';
import { FilterMenu, type TransactionFilter } from './FilterMenu';
import { TransactionList } from './TransactionList';
import { useTransactions } from './useTransactions';

const ids = TestIds.PrivateContest;

/**
 * With both values null, as during the first load, the label stands alone. A failure takes the
 * label's place and brings the retry button with it.
 */
type BalanceLineProps = { amount: string | null; failure: string | null; onRetry: () => void };

/** No amount stands there while none is known. */
function BalanceLine({ amount, failure, onRetry }: BalanceLineProps) {
  // A new session repeats the request just when the last one left a failure on show.
  useNewSession(() => {
    if (failure !== null) onRetry();
  });
  return (
    <View style={styles.balance}>
      <CardText size={13} color={colors.textGrayDarker7} style={styles.balanceText}>
        {failure ?? 'Private Contest Balance Amount: '}
        {amount === null ? null : (
          <CardText id={ids.privateContestBalance} weight="bold" size={15}>
            {amount}
          </CardText>
        )}
      </CardText>
      {failure === null ? null : (
        <TouchableOpacity role="button" hitSlop={10} onPress={onRetry}>
          <CardText weight="bold" size={13} color={colors.textBlue}>
            Try Again
          </CardText>
        </TouchableOpacity>
      )}
    </View>
  );
}

/** What hosting private contests has brought, and what has become of it. */
export function PrivateContestTransactions() {
  // Both hooks watch the focus of the screen and ask again when the user returns to it.
  const account = useHostAccount();
  const transactions = useTransactions();
  const [filter, setFilter] = useState<TransactionFilter>(PrivateContest.TRANSACTION_TYPE.GAME);
  const { balance, failure, retry } = account;

  // `withPan` takes two ways on. With a PAN on file the first runs at once, and the press has been
  // reported above. Otherwise the form opens, and after saving the second runs, which reports
  // again before it opens the withdrawal.
  const withdraw = () => {
    reportWithdrawal();
    account.withPan(openWithdrawal, () => {
      reportWithdrawal();
      openWithdrawal();
    });
  };
  const select = (value: TransactionFilter) => {
    Taxonomy.queue(TaxonomyEvents.PRIVATE_CONTEST.T_CLICK_ON_WITHDRAW_TRANSACTION_DROPDOWN, { value });
    setFilter(value);
  };
  // The check for an error ends the spinner when the very first page fails; without it the list,
  // whose footer offers the retry, would never be rendered.
  const isFirstLoad = !transactions.isLoaded && transactions.error === null;

  // A null balance passes through `&&` as null, which `BalanceLine` takes as no amount. After a
  // failed refresh the account hook keeps the former balance and no failure, so the old amount
  // stays. The footer with the button waits for the first load too, and is disabled and pale
  // unless the user is a host.
  return (
    <View style={styles.screen}>
      <View style={styles.title}>
        <CardText weight="bold" size={16} color={colors.textGrayDarker8}>
          Private Contest Transactions
        </CardText>
      </View>
      <BalanceLine amount={balance && rupeesRounded(commission(balance))} failure={failure} onRetry={retry} />
      <FilterMenu selected={filter} onSelect={select} />
      {isFirstLoad ? (
        <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.area} />
      ) : (
        <>
          <TransactionList filter={filter} transactions={transactions} />
          <View style={styles.footer}>
            <CtaButton
              type="blueBtn"
              size="lg"
              text="Withdraw"
              testID={ids.createButton}
              disabled={!account.isHost}
              onPress={withdraw}
              style={!account.isHost && styles.pale}
            />
          </View>
        </>
      )}
    </View>
  );
}

/**
 * The minimum height keeps the balance box from collapsing, while a long failure text can still
 * make it taller.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.pcMianbg },
  area: { flex: 1 },
  title: {
    padding: 14,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter7,
    backgroundColor: colors.bgWhite,
  },
  balance: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    margin: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.pcShareURLborder,
    backgroundColor: colors.pcShareURLbg,
  },
  balanceText: { flex: 1 },
  footer: {
    alignItems: 'center',
    paddingVertical: 10,
    backgroundColor: colors.bgWhite,
    boxShadow: '0 -1px 4px rgba(16, 32, 56, 0.14)',
  },
  pale: { opacity: 0.4 },
});
