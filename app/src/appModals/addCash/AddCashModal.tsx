/*
 * Draws a white card with whatever body the opener passes and a close control at its corner. The
 * control and the window's own close request both end in `onClose`, called without arguments so
 * that no press event passes for a result.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isIOS } from '@/core/platformName';
import { CloseControl } from '@/ui/dialogs/CloseControl';
import { DialogGround } from '@/ui/dialogs/DialogGround';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';

export type AddCashModalProps = {
  /**
   * Optional: without it the card shows just the close control.
   */
  bonusBody?: ReactNode;
  /** Never shown: where there is one, the content fills the card. */
  bonusHeader?: string;
  onClose: () => void;
};

/** Asked for by its kind; nothing in the client queues it. */
export function AddCashModal({ bonusBody, bonusHeader, onClose }: AddCashModalProps) {
  const { closeOverlay } = TestIds.EdsZone;
  return (
    <DialogWindow animationType="fade" onRequestClose={() => onClose()}>
      <DialogGround color={colors.backgroungGrayLighter6}>
        <View style={[styles.card, { height: isIOS() ? '90%' : '98%' }]}>
          <View style={[styles.content, !!bonusHeader && styles.full]}>
            {bonusBody}
            <CloseControl
              {...setTestIdPlatform(closeOverlay, closeOverlay)}
              onPress={() => onClose()}
              style={styles.close}
            />
          </View>
        </View>
      </DialogGround>
    </DialogWindow>
  );
}

/**
 * The close control hangs over the content's corner. The content starts 16 below the card's top,
 * so `top: -14` puts the control 2 inside it; with no side padding, `right: -14` puts it 14 beyond
 * the card's edge.
 */
const styles = StyleSheet.create({
  card: { width: '90%', paddingVertical: 16, borderRadius: 6, backgroundColor: colors.bgWhite },
  content: { flexShrink: 1 },
  full: { flexGrow: 1 },
  close: { position: 'absolute', top: -14, right: -14 },
});
