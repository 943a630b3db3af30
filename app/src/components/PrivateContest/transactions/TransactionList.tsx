/*
 * Shows the loaded transactions that pass the filter and asks for further pages as needed. Pages
 * hold every kind, so a full page may add no visible row; an effect therefore goes on loading
 * while the kept rows don't fill the measured height. Once they do, scrolling towards the end
 * takes over.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { filterPrivateContestTransactions } from '@/core/helpers/PrivateContest';
import { List } from '@/ui/list/List';
import { PageAgain } from '@/ui/list/PageAgain';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { TransactionFilter } from './FilterMenu';
import { ROW_HEIGHT, TransactionRow } from './TransactionRow';
import type { useTransactions } from './useTransactions';

type TransactionListProps = { filter: TransactionFilter; transactions: ReturnType<typeof useTransactions> };

export function TransactionList({ filter, transactions }: TransactionListProps) {
  const { rows, isComplete, pending, error, loadMore } = transactions;
  // Until layout has reported a height, 0 < 0 is false and the effect asks for nothing.
  const [height, setHeight] = useState(0);
  const kept = filterPrivateContestTransactions(rows, filter);
  // In a height of 500, four rows take 480 and leave room; five take 600 and don't.
  const hasRoom = kept.length * ROW_HEIGHT < height;

  // A list that got no row doesn't tell again that its end is in sight.
  useEffect(() => {
    // `loadMore` is a new function on each render, so this effect runs after each one, and the
    // conditions alone hold it back. Without the check for an error, a failing page would be
    // requested over and over.
    if (hasRoom && !isComplete && !pending && error === null) loadMore();
  }, [hasRoom, isComplete, pending, error, loadMore]);

  // The order matters: a retry under way shows the spinner, and a failure is never passed off as
  // an empty list.
  const footer = () => {
    if (pending) return <ActivityIndicator color={colors.ActivityIndicatorcolor} style={styles.foot} />;
    if (error !== null) return <PageAgain onPress={loadMore} />;
    if (kept.length) return null;
    return (
      <CardText size={13} color={colors.textGray} grows style={[styles.foot, styles.text]}>
        No transactions yet
      </CardText>
    );
  };
  return (
    <View
      testID="pc-transactions"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={styles.area}
    >
      <List
        // Another kind starts with its latest transaction.
        key={filter}
        data={kept}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <TransactionRow transaction={item} />}
        ListFooterComponent={footer()}
        onEndReached={() => error === null && loadMore()}
        onEndReachedThreshold={0.5}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { paddingHorizontal: 12, paddingBottom: 6 },
  foot: { paddingVertical: 18 },
  text: { textAlign: 'center' },
});
