import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { isIOS } from '@/core/platformName';
import { DialogGround } from '@/ui/dialogs/DialogGround';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { CloseIcon } from '@/ui/icons/CloseIcon';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';

type Props = {
  bonusBody?: ReactNode;
  /** Only tells that the content fills the card. */
  bonusHeader?: string;
  onClose: () => void;
};

export function AddCashModal({ bonusBody, bonusHeader, onClose }: Props) {
  const { closeOverlay } = TestIds.EdsZone;
  return (
    <DialogWindow transparent animationType="fade" onRequestClose={() => onClose()}>
      <DialogGround color={colors.backgroungGrayLighter6}>
        <View style={[styles.card, { height: isIOS() ? '90%' : '98%' }]}>
          <View style={[styles.content, !!bonusHeader && styles.full]}>
            {bonusBody}
            <TouchableOpacity
              {...setTestIdPlatform(closeOverlay, closeOverlay)}
              role="button"
              hitSlop={10}
              onPress={() => onClose()}
              style={styles.close}
            >
              <CloseIcon />
            </TouchableOpacity>
          </View>
        </View>
      </DialogGround>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  card: { width: '90%', paddingTop: 16, borderRadius: 6, backgroundColor: colors.bgWhite },
  content: { backgroundColor: colors.bgWhite },
  full: { height: '100%' },
  close: { position: 'absolute', top: -14, right: -14 },
});
