/*
 * Puts a header without navigation above three grey blocks, each of which fades in and out by
 * itself. It takes no properties and loads nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SplitTest } from '@/core/featureData/SplitTest';
import { colors } from '@/ui/theme/LegacyTheme';
import { LogoHeader } from './LogoHeader';
import { Shimmer } from './Shimmer';

/** What a logged-in user sees until the client knows them: the header and the outline of the lobby. */
export function LoadingSkeleton() {
  // Asked once, when the skeleton is created, so the logo can't come or go while it is shown. The
  // logo is left out when perks or coins are to be shown.
  const [hasLogo] = useState(() => !SplitTest.showPerksOrCoinsInfo());
  return (
    <View style={styles.screen}>
      <LogoHeader hasLogo={hasLogo} />
      <Shimmer>
        <View style={[styles.block, { height: 154.9 }]} />
      </Shimmer>
      <Shimmer>
        <View style={[styles.block, styles.tabs]} />
      </Shimmer>
      <Shimmer>
        <View style={[styles.block, styles.card]} />
      </Shimmer>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgWhite },
  block: { backgroundColor: colors.bgGrayLighter6 },
  tabs: { height: 27, width: '80%', borderRadius: 27, alignSelf: 'center', marginVertical: 11 },
  card: { height: 83, marginHorizontal: 10, borderRadius: 10 },
});
