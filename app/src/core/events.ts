// biome-ignore lint/suspicious/noExplicitAny: a payload's form is fixed by the feature that emits it
type Handler = (payload?: any) => void;

/** The app-wide event bus. Handlers run inside `emit`, in the order they were added. */
export class EventBus {
  private readonly handlers = new Map<string, Handler[]>();

  addListener(name: string, handler: Handler) {
    this.handlers.set(name, [...(this.handlers.get(name) ?? []), handler]);
  }

  removeListener(name: string, handler: Handler) {
    const left = (this.handlers.get(name) ?? []).filter((each) => each !== handler);
    this.handlers.set(name, left);
  }

  once(name: string, handler: Handler) {
    const single: Handler = (payload) => {
      this.removeListener(name, single);
      handler(payload);
    };
    this.addListener(name, single);
  }

  hasListener(name: string) {
    return !!this.handlers.get(name)?.length;
  }

  emit(name: string, payload?: unknown) {
    for (const handler of this.handlers.get(name) ?? []) handler(payload);
  }
}

export const Events = new EventBus();
