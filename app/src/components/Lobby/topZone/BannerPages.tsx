import { Animated, StyleSheet, View } from 'react-native';
import type { TopZoneItem } from '@/core/notifier/zoneTypes';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { BannerPicture, TopZoneBanner } from './TopZoneBanner';
import { TopZonePagination } from './TopZonePagination';
import { usePager } from './usePager';

type BannerPagesProps = {
  items: TopZoneItem[];
  onPress: (item: TopZoneItem) => void;
};

const reportSwipe = (item: TopZoneItem | undefined) =>
  item && Taxonomy.queue(TaxonomyEvents.TOP_ZONE.T_TOP_ZONE_SWIPE, { ...item });

/** Several banners that take turns. A copy of the last one lies before the first and the other way round. */
export function BannerPages({ items, onPress }: BannerPagesProps) {
  const { page, position, turnTo, responder } = usePager({
    count: items.length,
    width: windowSize.width,
    onSwipe: (shown) => reportSwipe(items[shown]),
  });
  const translateX = Animated.multiply(position, -windowSize.width);
  return (
    <View {...responder}>
      <Animated.View style={[styles.row, { transform: [{ translateX }] }]}>
        <BannerPicture uri={items.at(-1)?.imgURL ?? ''} />
        {items.map((item) => (
          <TopZoneBanner key={item.id} item={item} onPress={onPress} />
        ))}
        <BannerPicture uri={items[0]?.imgURL ?? ''} />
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
  row: { flexDirection: 'row', marginLeft: -windowSize.width },
});
