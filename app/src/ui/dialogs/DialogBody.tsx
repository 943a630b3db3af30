import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { DialogPattern } from './DialogPattern';
import { lumbrelModalStyles as styles } from './lumbrelModalStyles';

type DialogBodyProps = { hasPattern: boolean; style?: StyleProp<ViewStyle>; children?: ReactNode };

/** Scrolls where the screen is too low for it, so that the buttons below stay in reach. */
export function DialogBody({ hasPattern, style, children }: DialogBodyProps) {
  return (
    <ScrollView keyboardShouldPersistTaps="handled" alwaysBounceVertical={false} style={styles.scroll}>
      <View style={[styles.body, style]}>
        {hasPattern ? <DialogPattern /> : null}
        {children}
      </View>
    </ScrollView>
  );
}
