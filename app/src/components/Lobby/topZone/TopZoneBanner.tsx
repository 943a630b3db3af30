import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import type { TopZoneItem } from '@/core/notifier/zoneTypes';
import { fill } from '@/ui/common/fill';
import { Picture } from '@/ui/common/Picture';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';

export const BANNER_HEIGHT = 104;

/** On a narrow phone the picture loses some of its right side: the words begin at the left. */
export function BannerPicture({ uri }: { uri: string }) {
  return (
    <View style={styles.banner}>
      <Picture uri={uri} contentPosition="left" style={styles.picture} />
    </View>
  );
}

type TopZoneBannerProps = { item: TopZoneItem; onPress: (item: TopZoneItem) => void };

export function TopZoneBanner({ item, onPress }: TopZoneBannerProps) {
  const id = TestIds.EdsZone.topZones(item.id);
  const leadsOn = !isPlaystoreBuild && !!item.clickAction;
  return (
    <TouchableOpacity
      testID={id}
      accessibilityLabel={id}
      role="button"
      activeOpacity={leadsOn ? 0.8 : 1}
      onPress={() => onPress(item)}
    >
      <BannerPicture uri={item.imgURL} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  // A picture that takes the pointer would be dragged out of the page instead of turning the carousel.
  banner: {
    width: windowSize.width,
    height: BANNER_HEIGHT,
    backgroundColor: colors.bgGrayLighter6,
    pointerEvents: 'none',
  },
  picture: fill,
});
