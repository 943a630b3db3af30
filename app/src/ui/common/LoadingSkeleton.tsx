import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { SplitTest } from '@/core/featureData/SplitTest';
import { isIOS } from '@/core/platformName';
import { ProductLogo } from '@/ui/icons/ProductLogo';
import { colors } from '@/ui/theme/LegacyTheme';
import { HeaderBackground } from './HeaderBackground';
import { Shimmer } from './Shimmer';

/** What a logged-in user sees until the client knows them: the header and the outline of the lobby. */
export function LoadingSkeleton() {
  const insets = useContext(SafeAreaInsetsContext);
  const [hasLogo] = useState(() => !SplitTest.showPerksOrCoinsInfo());
  return (
    <View style={styles.screen}>
      <View style={{ paddingTop: insets?.top }}>
        <HeaderBackground />
        <View style={styles.header}>{hasLogo ? <ProductLogo /> : null}</View>
      </View>
      <Shimmer>
        <View style={[styles.block, { height: 154.9 }]} />
      </Shimmer>
      <Shimmer>
        <View style={[styles.block, styles.tabs]} />
      </Shimmer>
      <Shimmer>
        <View style={[styles.block, { height: 83 }]} />
      </Shimmer>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgWhite },
  header: {
    height: isIOS() ? 44 : 56,
    justifyContent: 'center',
    alignItems: isIOS() ? 'center' : 'flex-start',
    paddingHorizontal: 16,
  },
  block: { backgroundColor: colors.bgGrayLighter6 },
  tabs: { height: 27, width: '80%', borderRadius: 27, alignSelf: 'center', marginVertical: 11 },
});
