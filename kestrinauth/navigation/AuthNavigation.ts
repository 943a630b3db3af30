import type { AuthStackScreenProps } from '../AuthStackScreenProps';
import type { FlowContext, RouteParams } from '../flow/Flow';
import { authRoutes, FIRST_ROUTE } from './authRoutes';

type Visit = { key: number; route: string; params: RouteParams; context: FlowContext };
type Toast = { key: number; text: string };
type NavigationState = { visit: Visit; toast: Toast | undefined };

/** Which login screen is shown, and the toasts over it, which outlive their screen. */
export class AuthNavigation {
  private readonly listeners = new Set<() => void>();
  private toasts: Toast[] = [];
  private lastKey = 0;
  private state: NavigationState;

  constructor(private screenProps: AuthStackScreenProps) {
    this.state = { visit: this.visit(FIRST_ROUTE, {}), toast: undefined };
  }

  readonly getState = () => this.state;

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  setScreenProps(screenProps: AuthStackScreenProps) {
    this.screenProps = screenProps;
  }

  readonly toastEnded = () => {
    this.toasts = this.toasts.slice(1);
    this.setState({ toast: this.toasts[0] });
  };

  private setState(change: Partial<NavigationState>) {
    this.state = { ...this.state, ...change };
    for (const listener of this.listeners) listener();
  }

  /** Each showing of a screen gets a context of its own, so that one that was left cannot navigate any more. */
  private visit(route: string, params: RouteParams): Visit {
    const key = ++this.lastKey;
    const context: FlowContext = {
      screenProps: () => this.screenProps,
      navigate: (to, toParams = {}) => {
        if (!authRoutes[to]) return false;
        const { visit } = this.state;
        if (visit.key === key && visit.route !== to) this.setState({ visit: this.visit(to, toParams) });
        return true;
      },
      showToast: (text) => {
        this.toasts = [...this.toasts, { key: ++this.lastKey, text }];
        this.setState({ toast: this.toasts[0] });
      },
    };
    return { key, route, params, context };
  }
}
