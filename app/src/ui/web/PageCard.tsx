import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { isIOS } from '@/core/platformName';
import { CloseControl } from '@/ui/dialogs/CloseControl';
import { DialogGround } from '@/ui/dialogs/DialogGround';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import type { TestIdProps } from '@/ui/testIds/TestIdHelper';
import { colors } from '@/ui/theme/LegacyTheme';

type Props = {
  visible?: boolean;
  /** The system's back key and, unless `hasClose` is false, the control at the corner. */
  onClose: () => void;
  hasClose?: boolean;
  closeTestIds?: TestIdProps;
  /** In place of a height of 98 %, in the middle of the screen. */
  styleOnIOS?: ViewStyle;
  children?: ReactNode;
};

/** A page in a white card that leaves a rim of the screen. */
export function PageCard({
  visible = true,
  onClose,
  hasClose = true,
  closeTestIds,
  styleOnIOS,
  children,
}: Props) {
  return (
    <DialogWindow holdsPage visible={visible} animationType="fade" onRequestClose={() => onClose()}>
      <DialogGround color={colors.backgroungGrayLighter6}>
        <View style={[styles.card, isIOS() && styleOnIOS]}>
          <View style={styles.content}>{children}</View>
          {hasClose ? (
            <CloseControl {...closeTestIds} onPress={() => onClose()} style={styles.close} size={36} />
          ) : null}
        </View>
      </DialogGround>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  card: { width: '90%', height: '98%', paddingTop: 18 },
  content: { flex: 1, backgroundColor: colors.bgWhite, borderRadius: 6, overflow: 'hidden' },
  close: { position: 'absolute', top: 0, right: -5 },
});
