import { Children, Component, type ReactNode } from 'react';
import { reportCrash } from '@/shell/services/crashReports';

type Props = { children: ReactNode };

class Boundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    reportCrash(error, false);
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

/** A child that can't be drawn is left out, instead of taking the whole client with it. */
export const EachApart = ({ children }: Props) =>
  Children.map(children, (child) => <Boundary>{child}</Boundary>);
