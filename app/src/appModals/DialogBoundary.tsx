import { Component, type ReactNode, useEffect } from 'react';

type Close = { onClose: () => void };

/** Nothing on the screen could close it, and it would hold up every later dialog. */
export function UndrawableDialog({ onClose }: Close) {
  useEffect(() => onClose(), []);
  return null;
}

/** Dialogs show what the service pushes: one that fails over it goes by itself, and the client stays. */
export class DialogBoundary extends Component<Close & { children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override render() {
    const { children, onClose } = this.props;
    return this.state.hasFailed ? <UndrawableDialog onClose={onClose} /> : children;
  }
}
