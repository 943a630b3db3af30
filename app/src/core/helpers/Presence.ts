/**
 * Knows whether any of the things that come and go is there, and tells its listeners when one comes or goes.
 */
export class Presence {
  private readonly there = new Set<object>();
  private readonly listeners = new Set<() => void>();

  readonly isAny = () => this.there.size > 0;

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  private tell() {
    for (const listener of [...this.listeners]) listener();
  }

  /** Returns the function that says that it has gone. */
  readonly enter = () => {
    const one = {};
    this.there.add(one);
    this.tell();
    return () => {
      if (this.there.delete(one)) this.tell();
    };
  };
}
