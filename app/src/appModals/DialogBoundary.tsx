import { type ReactNode, useEffect } from 'react';
import { FaultBoundary } from '@/ui/common/FaultBoundary';

type Close = { onClose: () => void };

/**
 * A kind of dialog without a view closes at once. Nothing else could close it, and it would hold up every
 * later one.
 */
export function UndrawableDialog({ onClose }: Close) {
  useEffect(() => onClose(), []);
  return null;
}

/** Dialogs show what the service pushes. One that can't draw it closes by itself, and the client stays. */
export const DialogBoundary = ({ onClose, children }: Close & { children: ReactNode }) => (
  <FaultBoundary instead={() => <UndrawableDialog onClose={onClose} />}>{children}</FaultBoundary>
);
