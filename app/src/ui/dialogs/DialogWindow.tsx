import { Modal, type ModalProps } from 'react-native';
import { TopToastHost } from '@/ui/toast/TopToastHost';

/** On a phone a dialog is a window of its own, over everything else: a toast has to be drawn inside it. */
export function DialogWindow({ children, ...window }: ModalProps) {
  return (
    <Modal transparent {...window}>
      {children}
      <TopToastHost />
    </Modal>
  );
}
