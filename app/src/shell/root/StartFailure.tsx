import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderBackground } from '@/ui/common/HeaderBackground';
import { ScreenError } from '@/ui/common/ScreenError';
import { ProductLogo } from '@/ui/icons/ProductLogo';

/** Stands in for the whole client: why it could not start, and the way to try again. */
export function StartFailure({ reason, onRetry }: { reason: string; onRetry: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <View style={{ paddingTop: top }}>
        <HeaderBackground />
        <View style={styles.header}>
          <ProductLogo />
        </View>
      </View>
      <ScreenError errorMessage={reason} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { height: 56, justifyContent: 'center', paddingHorizontal: 16 },
});
