/*
 * Lists the user's passes as cards and loads more when the end is reached. The hook supplies the
 * data and is told whether the screen has focus. An empty list shows a link to the store instead.
 */
import { useIsFocused } from '@react-navigation/native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Screen } from '@/core/constants/Screen';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { Shimmer } from '@/ui/common/Shimmer';
import { List } from '@/ui/list/List';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { NoPassAvailable } from './NoPassAvailable';
import { PassCard } from './PassCard';
import { usePasses } from './usePasses';

function WayToStore() {
  // The link is text nested in text, so it wraps with the sentence. Its blanks are written out
  // because JSX drops those at line ends.
  return (
    <NoPassAvailable title="No Pass Purchased.">
      <CardText size={13} color={colors.textGrayDarker4} grows style={styles.hint}>
        Go to
        <CardText
          role="link"
          onPress={() => NavigationService.navigate(Screen.PROMOTIONS)}
          weight="bold"
          color={colors.fontLinkBlue}
          grows
        >
          {' Ticket Store '}
        </CardText>
        {'under promotions \n to purchase passes.'}
      </CardText>
    </NoPassAvailable>
  );
}

/** The passes that the user has bought. */
export function TicketPassList() {
  const { tickets, isLoading, isRefreshing, loadMore } = usePasses(useIsFocused());
  // Comes before the list, which would claim that no pass was bought while the first ones are
  // still loading.
  if (isLoading) {
    return (
      <Shimmer>
        <View style={styles.placeholder} />
      </Shimmer>
    );
  }
  // Cards are keyed and numbered by position, the number starting at 1.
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
  hint: { lineHeight: 20, textAlign: 'center' },
});
