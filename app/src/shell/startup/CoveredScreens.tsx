import { type ReactNode, useEffect } from 'react';
import { BackHandler, Keyboard, StyleSheet, View } from 'react-native';
import { AppIsCovered } from '@/ui/common/appCover';

type Props = { isCovered: boolean; children: ReactNode };

/** While the splash lies over them the screens stay as they are, and can't be reached. */
export function CoveredScreens({ isCovered, children }: Props) {
  useEffect(() => {
    if (!isCovered) return;
    Keyboard.dismiss();
    // The key leaves the app, as on the splash of any start.
    const key = BackHandler.addEventListener('hardwareBackPress', () => {
      BackHandler.exitApp();
      return true;
    });
    return () => key.remove();
  }, [isCovered]);
  return (
    <AppIsCovered value={isCovered}>
      <View aria-hidden={isCovered} style={styles.screens}>
        {children}
      </View>
    </AppIsCovered>
  );
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
