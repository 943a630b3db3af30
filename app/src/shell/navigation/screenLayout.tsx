import { Component, type ReactNode } from 'react';
import { reportCrash } from '@/shell/services/crashReports';
import { AboveSystemBar } from '@/ui/common/AboveSystemBar';
import { ScreenError } from '@/ui/common/ScreenError';

type Props = { children: ReactNode };

class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    reportCrash(error, false);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <ScreenError errorMessage="Something went wrong" onPress={() => this.setState({ hasFailed: false })} />
    );
  }
}

/** When a screen can't draw what it was given, the rest of the client stays. */
export const edgeToEdge = ({ children }: Props) => <ScreenBoundary>{children}</ScreenBoundary>;

export const screenLayout = ({ children }: Props) => (
  <AboveSystemBar>
    <ScreenBoundary>{children}</ScreenBoundary>
  </AboveSystemBar>
);

/** Over a footer that keeps itself clear of the phone's bar. */
export const layoutOverFooter = ({ children }: Props) => (
  <AboveSystemBar isFooterBelow>
    <ScreenBoundary>{children}</ScreenBoundary>
  </AboveSystemBar>
);
