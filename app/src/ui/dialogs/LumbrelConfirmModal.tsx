/*
 * Asks a question in a card, with an optional header, the caller's content in a scrolling body,
 * and one button for each of `footerOptions`. A tap on an answer runs that option's `onPress` and
 * nothing else, so the caller has to hide the dialog.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { DialogBody } from './DialogBody';
import { DialogButton } from './DialogButton';
import { DialogHeader } from './DialogHeader';
import { lumbrelModalStyles as styles } from './lumbrelModalStyles';
import { OverlayFrame } from './OverlayFrame';

/** Without a type an option is plain text. */
export const LumbrelConfirmModalButtonTypes = { PRIMARY: 0, SUCCESS: 1, NONE: undefined } as const;

/**
 * Indexed by the type's number: 0 gives blue, 1 gives green, so the order must follow
 * `LumbrelConfirmModalButtonTypes`. The type is compared with undefined below, because a plain
 * truth test would take PRIMARY, which is 0, for no type.
 */
const fills = [colors.textBlue, colors.textGreen];

/**
 * `text` is also the React key and a part of the test id, so the options of one dialog need
 * different texts.
 */
type FooterOption = { text: string; type?: 0 | 1; onPress?: () => void };

export type LumbrelConfirmModalProps = {
  modalVisible?: boolean;
  /** Prefix of the test ids. */
  name?: string;
  header?: string;
  /**
   * False leaves the answers as the user's way out, since the back key does nothing here.
   */
  showCloseIcon?: boolean;
  onClose?: (result?: unknown) => void;
  showBackground?: boolean;
  children?: ReactNode;
  footerOptions: readonly FooterOption[];
};

/** A question with any number of answers. The system's back key does not close it. */
export function LumbrelConfirmModal({
  modalVisible,
  name = 'lumbrel-modal',
  header,
  showCloseIcon = true,
  onClose,
  showBackground = true,
  children,
  footerOptions,
}: LumbrelConfirmModalProps) {
  return (
    <OverlayFrame
      visible={modalVisible}
      onClose={showCloseIcon ? (event) => onClose?.(event) : undefined}
      closeTestIds={setTestIdPlatform(TestIds.Modal.modalCloseButton(name))}
    >
      {header ? <DialogHeader text={header} testId={TestIds.Modal.modalHeader(name)} /> : null}
      <DialogBody hasPattern={showBackground}>{children}</DialogBody>
      <View style={styles.footer}>
        {footerOptions.map(({ text, type, onPress }) => (
          <View key={text} style={styles.cell}>
            <DialogButton
              text={text}
              testIds={setTestIdPlatform(TestIds.Modal.modalButton(name, text), text)}
              onPress={onPress}
              fill={type === undefined ? undefined : fills[type]}
            />
          </View>
        ))}
      </View>
    </OverlayFrame>
  );
}
