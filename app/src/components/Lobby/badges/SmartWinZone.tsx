/*
 * Watches the store for a scratch card and brings up a bar at the lobby's foot when its message
 * can be read. The message is parsed into texts, the showing is reported, and the texts are kept
 * in state for the bar. Pressing it opens the scratch card by its zone and id.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Notifier } from '@/core/constants/Notifier';
import { useAppSelector } from '@/core/store/hooks';
import { selectZone } from '@/core/store/selectors/notifier';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { motion } from '@/ui/common/motion';
import { windowSize } from '@/ui/theme/windowSize';
import { SmartWinBarComp } from './SmartWinBarComp';
import { type ScratchCardTexts, scratchCardTexts } from './scratchCardTexts';

const ZONE_TYPE = Notifier.VPX_ZONE_MAP[Notifier.android.smartWinZone] ?? '';
const RISE = {
  duration: 1500,
  easing: Easing.out(Easing.cubic),
  ...motion,
};
/** The list's end may lie this far under the bar. */
const OVERLAP = 8;

type RisingBarProps = { texts: ScratchCardTexts; onPress: () => void };

/** Comes up from below the screen once, and then makes room for itself in the column. */
function RisingBar({ texts, onPress }: RisingBarProps) {
  const [shift] = useState(() => new Animated.Value(windowSize.height));
  const [height, setHeight] = useState(0);
  const [isUp, setUp] = useState(false);
  useEffect(() => {
    const rise = Animated.timing(shift, { toValue: 0, ...RISE });
    // `finished` is false when the cleanup stops the animation, so a bar that is going away
    // doesn't set state.
    rise.start(({ finished }) => finished && setUp(true));
    return () => rise.stop();
  }, [shift]);
  // The bar is positioned absolutely and takes no space, so this empty view holds it. It stays at
  // 0 during the rise, which spares the lists a new layout; then a bar 60 high gets 60 - 8 = 52.
  return (
    <>
      <View style={{ height: isUp ? Math.max(0, height - OVERLAP) : 0 }} />
      <Animated.View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.bar, { transform: [{ translateY: shift }] }]}
      >
        <SmartWinBarComp {...texts} onPress={onPress} />
      </Animated.View>
    </>
  );
}

/** Tells at the lobby's foot that a scratch card is waiting. A later card changes the texts in place. */
export function SmartWinZone() {
  const card = useAppSelector((state) => selectZone(state, 'smartWinZone')?.[0]);
  const [texts, setTexts] = useState<ScratchCardTexts | null>(null);
  const message = card?.message;

  // An unreadable or missing message leaves the former texts in place, so a bar once shown stays
  // until the zone unmounts.
  useEffect(() => {
    const next = scratchCardTexts(message);
    if (!next) return;
    Taxonomy.queue(TaxonomyEvents.SMART_WIN.T_SCRATCH_CARD_LOBBY_BOTTOM_BAR_SHOWN, {
      zoneType: ZONE_TYPE,
      cpto: card?.id,
    });
    setTexts(next);
  }, [message]);

  // The bar first mounts when there are texts. Later texts reach the same instance, so the rise
  // isn't played again.
  if (!texts) return null;
  return (
    <RisingBar texts={texts} onPress={() => DeepLinkManager.navigateToScratchCard(ZONE_TYPE, card?.id)} />
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 5 },
});
