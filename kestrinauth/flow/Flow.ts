import type { AuthStackScreenProps } from '../AuthStackScreenProps';
import type { LoginEventDefinition, LoginEventParams } from '../analytics/LoginEventDefinition';
import { sendTaxonomyEvent } from '../utils/sendTaxonomyEvent';

export type RouteParams = Record<string, unknown>;

/** What a screen's flow reaches outside itself. */
export type FlowContext = {
  /** The host's values and callbacks as they are now. */
  screenProps(): AuthStackScreenProps;
  /** Shows another route. False, without a change, when there is no such route. */
  navigate(route: string, params?: RouteParams): boolean;
  showToast(text: string): void;
};

/** The state and the steps behind one screen. The screen draws the state and calls the steps. */
export abstract class Flow<State extends object> {
  private readonly listeners = new Set<() => void>();
  private isShown = false;

  constructor(
    protected readonly context: FlowContext,
    protected state: State,
  ) {}

  readonly getState = () => this.state;

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  mount() {
    this.isShown = true;
  }

  unmount() {
    this.isShown = false;
  }

  protected get host() {
    return this.context.screenProps();
  }

  protected setState(change: Partial<State>) {
    if (!this.isShown) return;
    this.state = { ...this.state, ...change };
    for (const listener of this.listeners) listener();
    this.stateChanged();
  }

  protected stateChanged() {}

  /** An answer that comes after the screen has been left is never delivered. */
  protected whileShown<T>(answer: Promise<T>): Promise<T> {
    return new Promise((resolve, reject) => {
      answer.then(
        (value) => this.isShown && resolve(value),
        (failure) => this.isShown && reject(failure),
      );
    });
  }

  protected track(event: LoginEventDefinition, params?: LoginEventParams) {
    sendTaxonomyEvent({ screenProps: this.host }, event, params);
  }
}
