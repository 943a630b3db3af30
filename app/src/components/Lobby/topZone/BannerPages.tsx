/*
 * Lays several banners side by side in one row and shifts that row to show one at a time. The
 * pager owns the page and the animated position; the row follows the position, the dots follow the
 * page, and both fingers and dots feed back into the pager. Until the screen has appeared only the
 * first banner is drawn.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { Screen } from '@/core/constants/Screen';
import type { TopZoneItem } from '@/core/notifier/zoneTypes';
import { useAppSelector } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { useHasAppeared } from '@/ui/hooks/useHasAppeared';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { BannerPicture, TopZoneBanner } from './TopZoneBanner';
import { TopZonePagination } from './TopZonePagination';
import { usePager } from './usePager';

type BannerPagesProps = {
  items: TopZoneItem[];
  onPress: (item: TopZoneItem) => void;
};

/**
 * An index without a banner gives undefined, and then nothing is queued.
 */
const reportSwipe = (item: TopZoneItem | undefined) =>
  item && Taxonomy.queue(TaxonomyEvents.TOP_ZONE.T_TOP_ZONE_SWIPE, { ...item });

/** Several banners that take turns. A copy of the last one lies before the first and the other way round. */
export function BannerPages({ items, onPress }: BannerPagesProps) {
  // Before this turns true an empty page stands where the leading copy will be, so the first
  // banner keeps its place when the rest is added.
  const hasAppeared = useHasAppeared();
  const isInFront = useAppSelector(({ root }) => root.nav.currentRoute === Screen.MATCH_CENTER);
  // Being still stops only the timed turns, which wait until the other pages are drawn and the
  // lobby is the current route.
  const { page, position, turnTo, responder } = usePager({
    count: items.length,
    width: windowSize.width,
    onSwipe: (shown) => reportSwipe(items[shown]),
    isStill: !hasAppeared || !isInFront,
  });
  // The row's negative margin already hides the leading copy, so position 0 needs no shift. With a
  // width of 400, position 1 shifts by -400 and position -1 by 400, which brings the copy of the
  // last banner into view.
  const translateX = Animated.multiply(position, -windowSize.width);
  return (
    <View {...responder}>
      <Animated.View style={[styles.row, { transform: [{ translateX }] }]}>
        {hasAppeared ? <BannerPicture uri={items.at(-1)?.imgURL ?? ''} /> : <View style={styles.page} />}
        {(hasAppeared ? items : items.slice(0, 1)).map((item, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two banners may carry the same id
          <TopZoneBanner key={at} item={item} onPress={onPress} />
        ))}
        {hasAppeared ? <BannerPicture uri={items[0]?.imgURL ?? ''} /> : null}
      </Animated.View>
      <TopZonePagination
        data={items}
        paginationIndex={page}
        scrollToIndex={turnTo}
        paginationActiveColor="#e12217"
        paginationDefaultColor={colors.bgWhite}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width: windowSize.width },
  row: { flexDirection: 'row', marginLeft: -windowSize.width },
});
