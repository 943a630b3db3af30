/*
 * Draws the leaderboard of one series: a banner above two tabs, prizes and ranks. The hook
 * supplies what the first page tells about the series together with the paged rows, and until
 * those facts are there a spinner stands in for everything else. A tap on a row comes up from the
 * ranks tab through onOpen, which opens the detail screen with values from both the row and the
 * facts. The header title is looked up in the store by the sport that the facts name.
 */
import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { colors } from '@/ui/theme/LegacyTheme';
import { IconTabView } from '../../Commons/IconTabView';
import { PrizeBands } from '../ranks/PrizeBands';
import { SeriesLeaderboardBanner } from './SeriesLeaderboardBanner';
import { SeriesRanksTab } from './SeriesRanksTab';
import { type SeriesFacts, type SeriesLeaderboardEntry, useSeriesLeaderboard } from './useSeriesLeaderboard';

const { BTE_LEADERBOARD } = TaxonomyEvents;

/**
 * Picked from the hook's own return type, so these props follow it when it changes. The facts come
 * apart as data, since they can't be null once the tabs are drawn.
 */
type TabsProps = Pick<ReturnType<typeof useSeriesLeaderboard>, 'ranks' | 'refresh' | 'loadMore'> & {
  data: SeriesFacts;
  onOpen: (entry: SeriesLeaderboardEntry, isOwn: boolean) => void;
};

function Tabs({ data, ranks, refresh, loadMore, onOpen }: TabsProps) {
  const [selected, select] = useState(0);
  // Index 0 is the prizes tab and 1 the ranks, so the order of the tabs below and this choice of
  // event must change together.
  const turn = (index: number) => {
    select(index);
    const { T_BTE_SERIES_LEADERBOARD_TAB_CLICK, T_BTE_SERIES_LEADERBOARD_PRIZES_TAB_CLICK } = BTE_LEADERBOARD;
    Taxonomy.queue(
      index ? T_BTE_SERIES_LEADERBOARD_TAB_CLICK : T_BTE_SERIES_LEADERBOARD_PRIZES_TAB_CLICK,
      {},
    );
  };
  const prizes = (
    <PrizeBands
      key="prizes"
      titles={['RANKS', 'PRIZES']}
      bands={data.seriesPrizeDetail}
      notes={data.seriesPrizeText}
    />
  );
  const ranking = (
    <SeriesRanksTab
      key="leaderboard"
      data={data}
      ranks={ranks}
      onOpen={onOpen}
      onRefresh={refresh}
      onEndReached={loadMore}
    />
  );
  return (
    <IconTabView
      tabs={[
        { title: 'Prizes', icon: 'trophy', titleId: 'series-prizes-tab', page: prizes },
        {
          title: data.tabHeaderTitle || 'Leaderboard',
          icon: 'podium',
          titleId: 'series-ranks-tab',
          page: ranking,
        },
      ]}
      selected={selected}
      onSelect={turn}
      color={colors.fontActiveTabRed}
    />
  );
}

/** A link may ask the screen that is open for another series: it starts anew then. */
export const SeriesLeaderboardScreen = ({ route }: StaticScreenProps<{ seriesId?: number }>) => (
  <SeriesLeaderboard key={route.params.seriesId} seriesId={route.params.seriesId ?? 0} />
);

/** The ranks of everybody who plays a series against the expert. */
function SeriesLeaderboard({ seriesId }: { seriesId: number }) {
  const navigation = useNavigation();
  // The first page is asked for once, on mount, so a new seriesId in a mounted component would
  // load nothing by itself. The key that the parent sets forces the remount.
  const { facts, ...list } = useSeriesLeaderboard(seriesId);
  // Without facts or an entry for the sport this gives an empty string, and the effect below then
  // leaves the title as it is.
  const headerTitle = useAppSelector(
    ({ root }) => (facts && root.seriesLeaderBoards?.[facts.sportsType]?.headerTitle) || '',
  );
  useEffect(() => {
    if (headerTitle) navigation.setOptions({ title: headerTitle });
  }, [navigation, headerTitle]);
  // A refresh sets the facts back to null as well, so Tabs is unmounted and starts again at index
  // 0. The hooks stay above this return because React needs them in the same order on each render.
  if (!facts) {
    return <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.screen} />;
  }

  const { expertSeriesVideoLink, seriesBannerUrl, sportsType } = facts;
  // The detail screen takes the row's totalScore as score and its username as loginid. The event
  // carries the userId only when the row is someone else's.
  const open = ({ userId, rank, totalScore, username }: SeriesLeaderboardEntry, isOwn: boolean) => {
    NavigationService.navigate('SeriesLeaderboardDetail', {
      userId,
      rank,
      score: totalScore,
      loginid: username,
      expertSeriesVideoLink,
      seriesBannerUrl,
      seriesId,
      headerTitle,
      sportsType,
    });
    if (isOwn) Taxonomy.queue(BTE_LEADERBOARD.T_BTE_SERIES_LEADERBOARD_OWN_TEAM__CLICK, {});
    else Taxonomy.queue(BTE_LEADERBOARD.T_BTE_SERIES_LEADERBOARD_OTHER_TEAM__CLICK, { userId });
  };
  return (
    <View style={styles.screen}>
      <SeriesLeaderboardBanner otherData={facts} seriesId={seriesId} sportsType={sportsType} />
      <Tabs data={facts} {...list} onOpen={open} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.bgWhite } });
