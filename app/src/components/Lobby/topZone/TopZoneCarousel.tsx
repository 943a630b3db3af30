/*
 * Shows the top zone's banners from the store and reports them to analytics. A single banner is
 * drawn by itself, without timer or dots, while two or more go to the pager; both share the same
 * tap handler. Once a new list has been reported it is marked in the store, which keeps later runs
 * of the effect silent.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { handleAction } from '@/components/Commons/zoneTemplates/handleAction';
import { markNotifierTrackingEventSent } from '@/core/actions/notifierActions';
import { Notifier } from '@/core/constants/Notifier';
import type { TopZoneItem } from '@/core/notifier/zoneTypes';
import { platformName } from '@/core/platformName';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectZone } from '@/core/store/selectors/notifier';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { BannerPages } from './BannerPages';
import { BANNER_HEIGHT, TopZoneBanner } from './TopZoneBanner';

const zoneId = () => Notifier[platformName()].topZone;

/**
 * Every tap queues the initiator event, but a banner without an action stops there. Otherwise the
 * click is queued twice, for the top zone and as a general event with the zone id, before the
 * action is carried out.
 */
function openBanner(item: TopZoneItem) {
  const zone = zoneId();
  Taxonomy.queue(TaxonomyEvents.TOP_ZONE.T_TOP_ZONE_CLICK_INITIATOR);
  const { clickAction, landingPageURL } = item;
  if (!clickAction) return;
  Taxonomy.queue(TaxonomyEvents.TOP_ZONE.T_TOP_ZONE_CLICK, { ...item });
  Taxonomy.queue(TaxonomyEvents.GENERIC.EDS_CLICK, { ...item, zoneId: zone });
  handleAction(clickAction, item, landingPageURL, Notifier.VPX_ZONE_MAP[zone]);
}

/** The promotional banners above the match lists. */
export function TopZoneCarousel() {
  const items = useAppSelector((state) => selectZone(state, 'topZone'));
  const dispatch = useAppDispatch();

  useEffect(() => {
    // The first banner's flag speaks for the whole list. Only an explicit false starts a report; a
    // missing flag counts as nothing to do.
    if (items?.[0]?.shownEvent !== false) return;
    const zone = zoneId();
    for (const item of items) Taxonomy.queue(TaxonomyEvents.GENERIC.EDS_SHOWN, { ...item, zoneId: zone });
    dispatch(markNotifierTrackingEventSent(zone, platformName()));
  }, [items, dispatch]);

  const [first, second] = items ?? [];
  // Without a list, or with an empty one, no room is taken above the matches.
  if (!items || !first) return null;
  return (
    <View style={styles.zone}>
      {second ? (
        <BannerPages items={items} onPress={openBanner} />
      ) : (
        <TopZoneBanner item={first} onPress={openBanner} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  zone: {
    width: windowSize.width,
    height: BANNER_HEIGHT,
    overflow: 'hidden',
    backgroundColor: colors.bgWhite,
  },
});
