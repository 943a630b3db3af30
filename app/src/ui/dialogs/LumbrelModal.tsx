/*
 * Joins an optional header and the caller's content in the shared frame. The content goes straight
 * into the card, without the scrolling body, so tall content must scroll by itself.
 */
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { DialogHeader } from './DialogHeader';
import { OverlayFrame, type OverlayFrameProps } from './OverlayFrame';

export type LumbrelModalProps = Omit<OverlayFrameProps, 'onBack' | 'onClose' | 'closeTestIds'> & {
  /** Prefix of the test ids. */
  name?: string;
  header?: string;
  /**
   * False takes away the control alone; the back key still calls `onClose`.
   */
  showCloseIcon?: boolean;
  /**
   * The close control passes its press event, the back key passes nothing.
   */
  onClose?: (result?: unknown) => void;
};

/** A header and the caller's content, without a footer. */
export function LumbrelModal({
  name = 'lumbrel-modal',
  header,
  showCloseIcon = true,
  onClose,
  testID = 'lumbrel-modal',
  children,
  ...others
}: LumbrelModalProps) {
  return (
    <OverlayFrame
      {...others}
      testID={testID}
      onBack={() => onClose?.()}
      onClose={showCloseIcon ? (event) => onClose?.(event) : undefined}
      closeTestIds={setTestIdPlatform(TestIds.Modal.modalCloseButton(name))}
    >
      {header ? <DialogHeader text={header} testId={TestIds.Modal.modalHeader(name)} /> : null}
      {children}
    </OverlayFrame>
  );
}
