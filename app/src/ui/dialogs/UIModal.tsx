/*
 * Builds a dialog from an optional header, a scrolling body and a footer with up to two buttons.
 * The cancel button goes to `cancelCallback` or else to `onClose`, the confirm button to
 * `confirmCallback` alone. None of them hides the dialog here: that is left to the handlers.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { DialogBody } from './DialogBody';
import { DialogButton } from './DialogButton';
import { DialogHeader } from './DialogHeader';
import { lumbrelModalStyles as shared } from './lumbrelModalStyles';
import { OverlayFrame } from './OverlayFrame';

export type UIModalProps = {
  modalVisible?: boolean;
  /**
   * Without `confirmText` there is no confirm button, and `confirmCallback` is not called.
   */
  modalData: { header?: string; confirmText?: string; confirmCallback?: () => void };
  closeIcon?: boolean;
  /**
   * Gets `true` from the cancel button and the press event from the close control. Both are
   * truthy, so a plain truth test can't tell them apart.
   */
  onClose?: (result?: unknown) => void;
  background?: boolean;
  bodyStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /**
   * When the footer is on but has neither button, as in `LocationError`, its view stays and drops
   * the shared style, so that style takes no room; `footerStyle` still applies.
   */
  footer?: boolean;
  footerStyle?: StyleProp<ViewStyle>;
  /**
   * Shown unless this is false, so a dialog with just a confirm button has to say so.
   */
  cancelButton?: boolean;
  cancelBtnTxt?: string;
  /** Takes the place of `onClose` for the cancel button. */
  cancelCallback?: () => void;
  /** Buttons that do nothing for now. */
  disabled?: { cancel?: boolean; confirm?: boolean };
  /**
   * Changes the fill from green to blue, nothing else.
   */
  blueConfirmButton?: boolean;
};

/** The general dialog. It stays open on the system's back key. */
export function UIModal({
  modalVisible,
  modalData: { header, confirmText, confirmCallback },
  closeIcon,
  onClose,
  background = true,
  bodyStyle,
  children,
  footer = true,
  footerStyle,
  cancelButton = true,
  cancelBtnTxt = 'Cancel',
  cancelCallback,
  disabled,
  blueConfirmButton,
}: UIModalProps) {
  return (
    <OverlayFrame
      visible={modalVisible}
      onClose={closeIcon ? (event) => onClose?.(event) : undefined}
      closeTestIds={setTestIdPlatform(TestIds.Modal.modalCloseIcon)}
    >
      {header ? <DialogHeader text={header} testId="modal-header" /> : null}
      <DialogBody hasPattern={background} style={bodyStyle}>
        {children}
      </DialogBody>
      {footer ? (
        <View style={[(cancelButton || !!confirmText) && shared.footer, footerStyle]}>
          {cancelButton ? (
            <View style={styles.cell}>
              <DialogButton
                text={cancelBtnTxt}
                testIds={setTestIdPlatform(TestIds.Modal.modalCancel, cancelBtnTxt)}
                onPress={cancelCallback ?? (() => onClose?.(true))}
                disabled={disabled?.cancel}
              />
            </View>
          ) : null}
          {confirmText ? (
            <View style={styles.cell}>
              <DialogButton
                text={confirmText}
                testIds={setTestIdPlatform(TestIds.Modal.modalConfirm, confirmText)}
                onPress={confirmCallback}
                disabled={disabled?.confirm}
                fill={blueConfirmButton ? colors.bgBlueDarker1 : colors.bgGreenDaker1}
              />
            </View>
          ) : null}
        </View>
      ) : null}
    </OverlayFrame>
  );
}

/**
 * A lone button keeps to half of the width too, instead of growing over the whole row.
 */
const styles = StyleSheet.create({ cell: { width: '50%', paddingHorizontal: 10 } });
