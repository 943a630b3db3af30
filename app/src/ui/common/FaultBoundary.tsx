import { Component, type ReactNode } from 'react';
import { reportCrash } from '@/shell/services/crashReports';

type Props = {
  children: ReactNode;
  /** Drawn in the place of what has failed. */
  instead?: (tryAgain: () => void) => ReactNode;
};

/** When something can't be drawn it is reported, and the rest of the client stays. */
export class FaultBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    reportCrash(error, false);
  }

  override render() {
    const { children, instead } = this.props;
    return this.state.hasFailed ? instead?.(() => this.setState({ hasFailed: false })) : children;
  }
}
