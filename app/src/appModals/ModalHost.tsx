import type { ComponentType } from 'react';
import { DialogBoundary, UndrawableDialog } from './DialogBoundary';
import type { ModalHostProps } from './ModalProps';
import { modalViews } from './modalViews';
import { useModalHost } from './useModalHost';

/** Draws the first dialog of the queue. Mounted once, beside the navigation. */
export function AppModalHost() {
  const { entry, showing, onClose, onSuccess } = useModalHost();
  if (!entry) return null;
  // The entry's type binds its kind to its properties; the compiler can't follow that through the table.
  const View = (modalViews[entry.modalType] ?? UndrawableDialog) as ComponentType<ModalHostProps>;
  return (
    <DialogBoundary key={showing} onClose={onClose}>
      <View {...entry.viewProps} onClose={onClose} onSuccess={onSuccess} modalVisible />
    </DialogBoundary>
  );
}
