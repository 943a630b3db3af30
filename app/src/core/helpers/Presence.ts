/** Things that are there for a time, and whoever wants to know whether there is any. */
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

  /** Gives the way to say that it has gone. */
  readonly enter = () => {
    const one = {};
    this.there.add(one);
    this.tell();
    return () => {
      if (this.there.delete(one)) this.tell();
    };
  };
}
