import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { markNotifierTrackingEventSent } from '@/core/actions/notifierActions';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { Notifier } from '@/core/constants/Notifier';
import { platformName } from '@/core/platformName';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { selectZone } from '@/core/store/selectors/notifier';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { handleAction } from '../Commons/zoneTemplates/handleAction';

const { EDS_SHOWN, EDS_CLICK } = TaxonomyEvents.GENERIC;
const zoneId = () => Notifier[platformName()].playWithChampionsZone;

/** A banner that the service gives to chosen matches. It counts as delivered on any of them. */
export function EdsZoneBanner({ matchId }: { matchId: number }) {
  const banner = useAppSelector((state) => selectZone(state, 'playWithChampionsZone'));
  const { dispatch, getState } = useAppStore();
  useEffect(() => {
    // Two lists draw it at once: the store knows whether the other one has been quicker.
    if (!banner || selectZone(getState(), 'playWithChampionsZone')?.shownEvent) return;
    const zone = zoneId();
    Taxonomy.queue(EDS_SHOWN, { ...banner, zoneId: zone });
    dispatch(markNotifierTrackingEventSent(zone, platformName()));
  }, [banner]);

  if (!banner?.matchOfDisplay?.includes(matchId)) return null;
  const { imgURL, clickAction, landingPageURL } = banner;
  const open = () => {
    Taxonomy.queue(EDS_CLICK, { ...banner });
    if (clickAction) handleAction(clickAction, banner, landingPageURL, Notifier.VPX_ZONE_MAP[zoneId()]);
  };
  return (
    <TouchableOpacity
      {...setTestIdPlatform('play-with-champions', 'Offer')}
      role="button"
      activeOpacity={isPlaystoreBuild || !clickAction ? 1 : 0.8}
      onPress={open}
      style={styles.banner}
    >
      {/* On a narrow phone its right end is cut off: its text begins at the left. */}
      <Picture uri={imgURL} contentPosition="left" style={styles.picture} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  banner: { height: 100, marginTop: 10, borderRadius: 8, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
