import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIOS } from '@/core/platformName';
import { colors } from '@/ui/theme/LegacyTheme';

/** Keeps the page clear of the keyboard, and of the phone's status bar where no header does that. */
export function PageFrame({ hasHeader = true, children }: { hasHeader?: boolean; children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.frame}>
      {hasHeader ? null : <View style={{ height: top, backgroundColor: colors.bgRedDarker5 }} />}
      <KeyboardAvoidingView style={styles.page} behavior={isIOS() ? 'padding' : 'height'}>
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: colors.bgWhite },
  page: { flex: 1 },
});
