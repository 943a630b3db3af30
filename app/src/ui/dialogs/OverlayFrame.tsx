import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  type ModalProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { AboveKeyboard } from '@/ui/common/AboveKeyboard';
import { CloseControl } from '@/ui/dialogs/CloseControl';
import type { TestIdProps } from '@/ui/testIds/TestIdHelper';
import { colors } from '@/ui/theme/LegacyTheme';
import { DialogGround } from './DialogGround';
import { DialogWindow } from './DialogWindow';

export type OverlayFrameProps = Omit<ModalProps, 'style' | 'children' | 'onRequestClose' | 'transparent'> & {
  /** The system's back key. Without a handler the key does nothing while the overlay is up. */
  onBack?: () => void;
  /** With a handler the round close control sits at the card's corner. */
  onClose?: (event: GestureResponderEvent) => void;
  closeTestIds?: TestIdProps;
  backdropColor?: string;
  /** Laid over the white card in the middle. */
  cardStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Dimmed ground, card, close control and back key: what every dialog in the middle of the screen shares. */
export function OverlayFrame({
  visible = true,
  animationType = 'fade',
  onBack,
  onClose,
  closeTestIds,
  backdropColor = colors.backgroungGrayLighter1,
  cardStyle,
  children,
  ...others
}: OverlayFrameProps) {
  return (
    <DialogWindow
      {...others}
      visible={visible}
      animationType={animationType}
      statusBarTranslucent
      onRequestClose={() => onBack?.()}
    >
      <DialogGround color={backdropColor}>
        <AboveKeyboard style={styles.middle}>
          <View style={styles.place}>
            <View style={[styles.card, cardStyle]}>{children}</View>
            {onClose ? <CloseControl {...closeTestIds} onPress={onClose} style={styles.close} /> : null}
          </View>
        </AboveKeyboard>
      </DialogGround>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  place: { width: '97%', maxHeight: '92%' },
  card: {
    flexShrink: 1,
    backgroundColor: colors.bgWhite,
    borderRadius: 6,
    borderTopWidth: 2,
    borderTopColor: colors.borderGrayLighter8,
    overflow: 'hidden',
  },
  close: { position: 'absolute', top: -15, right: -1 },
});
