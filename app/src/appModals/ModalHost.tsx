import { Suspense, useEffect } from 'react';
import { modalViews } from './modalViews';
import { useModalHost } from './useModalHost';

/** Draws the first dialog of the queue. Mounted once, beside the navigation. */
export function AppModalHost() {
  const { entry, showing, onClose, onSuccess } = useModalHost();
  const View = entry && modalViews[entry.modalType];
  const isStuck = !!entry && !View;

  // Nothing on the screen could close it, and it would hold up every later dialog.
  useEffect(() => {
    if (isStuck) onClose();
  }, [isStuck, showing]);

  if (!View) return null;
  return (
    <Suspense fallback={null}>
      <View key={showing} {...entry.viewProps} onClose={onClose} onSuccess={onSuccess} modalVisible />
    </Suspense>
  );
}
