import { DialogBoundary, UndrawableDialog } from './DialogBoundary';
import { modalViews } from './modalViews';
import { useModalHost } from './useModalHost';

/** Draws the first dialog of the queue. Mounted once, beside the navigation. */
export function AppModalHost() {
  const { entry, showing, onClose, onSuccess } = useModalHost();
  if (!entry) return null;
  const View = modalViews[entry.modalType] ?? UndrawableDialog;
  return (
    <DialogBoundary key={showing} onClose={onClose}>
      <View {...entry.viewProps} onClose={onClose} onSuccess={onSuccess} modalVisible />
    </DialogBoundary>
  );
}
