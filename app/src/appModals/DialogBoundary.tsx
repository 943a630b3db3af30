import { Component, type ReactNode, useEffect } from 'react';
import { reportCrash } from '@/shell/services/crashReports';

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
export class DialogBoundary extends Component<Close & { children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    reportCrash(error, false);
  }

  override render() {
    const { children, onClose } = this.props;
    return this.state.hasFailed ? <UndrawableDialog onClose={onClose} /> : children;
  }
}
