import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { Screen } from '@/core/constants/Screen';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { Shimmer } from '@/ui/common/Shimmer';
import { List } from '@/ui/list/List';
import { colors } from '@/ui/theme/LegacyTheme';
import { NoPassAvailable } from './NoPassAvailable';
import { PassCard } from './PassCard';
import { usePasses } from './usePasses';

function WayToStore() {
  return (
    <NoPassAvailable title="No Pass Purchased.">
      <Text style={styles.hint}>
        Go to
        <Text role="link" onPress={() => NavigationService.navigate(Screen.PROMOTIONS)} style={styles.link}>
          {' Ticket Store '}
        </Text>
        {'under promotions \n to purchase passes.'}
      </Text>
    </NoPassAvailable>
  );
}

/** The passes that the user has bought. */
export function TicketPassList() {
  const { tickets, isLoading, isRefreshing, loadMore } = usePasses();
  if (isLoading) {
    return (
      <Shimmer>
        <View style={styles.placeholder} />
      </Shimmer>
    );
  }
  return (
    <List
      data={tickets}
      keyExtractor={(_pass, index) => `${index}`}
      renderItem={({ item, index }) => <PassCard data={item} id={index + 1} />}
      onEndReached={loadMore}
      ListEmptyComponent={WayToStore}
      ListFooterComponent={
        isRefreshing ? <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} /> : null
      }
      contentContainerStyle={{ paddingBottom: 16 }}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  placeholder: { height: 200, margin: 12, borderRadius: 8, backgroundColor: colors.bgGrayLighter6 },
  list: { flex: 1, backgroundColor: colors.bgGrayLighter7 },
  hint: { fontSize: 13, lineHeight: 20, textAlign: 'center', color: colors.textGrayDarker4 },
  link: { fontWeight: 'bold', color: colors.fontLinkBlue },
});
