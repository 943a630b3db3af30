/*
 * Lays the header's background behind a bar that may hold the logo. The top inset is padding of
 * the outer view, so the background reaches up under the status bar while the bar stays below it.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ProductLogo } from '@/ui/icons/ProductLogo';
import { headerHeight } from '@/ui/theme/headerHeight';
import { HeaderBackground } from './HeaderBackground';

/** Stands for the lobby's header where there is no navigation yet. */
export const LogoHeader = ({ hasLogo = true }: { hasLogo?: boolean }) => (
  <View style={{ paddingTop: use(SafeAreaInsetsContext)?.top }}>
    <HeaderBackground />
    <View style={styles.bar}>{hasLogo ? <ProductLogo /> : null}</View>
  </View>
);

/**
 * The fixed height keeps the room also when there is no logo.
 */
const styles = StyleSheet.create({
  bar: {
    height: headerHeight,
    justifyContent: 'center',
    alignItems: 'flex-start',
    paddingHorizontal: 16,
  },
});
