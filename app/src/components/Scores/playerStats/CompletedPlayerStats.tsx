/*
 * Shows the table of players with their points, under a top bar and sortable heads. The list, its
 * order and its loading state live in useCompletedPlayers; this screen adds the occasions for
 * fetching again, which are the end of the match and a socket that has reconnected. A spinner
 * takes the whole screen while loading, and a failure replaces the table but leaves the top bar.
 */
import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { MatchHeaderTitle } from '@/components/Commons/matchHeader/MatchHeaderTitle';
import { MatchTopBar } from '@/components/Commons/matchHeader/MatchTopBar';
import { useMatchEnd, useMatchFollowed } from '@/components/Commons/useMatchEnd';
import { useMatchStatus } from '@/components/Commons/useOpenedMatch';
import { sideIds } from '@/components/CreateTeam/matchSides';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { ScreenError } from '@/ui/common/ScreenError';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';
import { List } from '@/ui/list/List';
import { colors } from '@/ui/theme/LegacyTheme';
import { PlayerStatsRow } from './PlayerStatsRow';
import { StatsHeader } from './StatsHeader';
import { useCompletedPlayers } from './useCompletedPlayers';

export type CompletedPlayerStatsParams = { matchId: number; matchStatus?: number };

const testid = ['header', 'match-status'];

/** What each player of a started match earned, and how many teams have him. */
export function CompletedPlayerStats({ route }: StaticScreenProps<CompletedPlayerStatsParams>) {
  const { matchId } = route.params;
  const navigation = useNavigation();
  // load and catchUp ask for the same players, but catchUp passes an extra true to the action. A
  // press on the error uses load.
  const { players, sortBy, isAscending, sort, isLoading, failure, load, catchUp } =
    useCompletedPlayers(matchId);
  const match = useMatchStatus(matchId);
  useMatchFollowed(matchId, match);
  useMatchEnd(match.matchStatus, catchUp);
  useSocketMessage(RECONNECTED, catchUp);
  // Worked out once from the whole list, so that each row gets the same pair to place its player
  // by.
  const teamIds = sideIds(players);
  // A ref, since noting the first scroll must not redraw the list.
  const isScrolled = useRef(false);

  // Runs before the screen is painted, so the header does not first appear with another title.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => <MatchHeaderTitle header="Player Stats" testid={testid} state={route} />,
    });
  }, [navigation, route]);

  // Scroll events come in great numbers; only the first of a visit is reported.
  const reportScroll = () => {
    if (isScrolled.current) return;
    isScrolled.current = true;
    Taxonomy.queue(TaxonomyEvents.CONTESTS.T_PLAYER_STATS_SCROLLED);
  };

  // This return must stay below the hooks, which have to run in the same order on each render.
  if (isLoading) {
    return <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.screen} />;
  }
  // Failure is compared with undefined, so an empty error message still brings up the error view.
  return (
    <View style={styles.screen}>
      <MatchTopBar matchId={matchId} />
      {failure !== undefined ? (
        <ScreenError errorMessage={failure} onPress={load} />
      ) : (
        <>
          <StatsHeader sortBy={sortBy} isAscending={isAscending} onSort={sort} />
          <List
            data={players}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <PlayerStatsRow player={item} teamIds={teamIds} />}
            onScroll={reportScroll}
            style={styles.table}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgWhite },
  table: {
    marginHorizontal: 8,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: colors.borderGrayLighter7,
  },
});
