/**
 * How long after a reply a screen takes no further join: until what the reply has led to covers the screen. Whoever
 * has closed that again means the next tap.
 */
const REST = 600;

/** One join at a time from each screen: a second tap while the first is asked for does nothing. */
export class JoinGate {
  isOpen = true;
  private timer: ReturnType<typeof setTimeout> | undefined;

  /** True for the tap that may go on. */
  enter(): boolean {
    if (!this.isOpen) return false;
    this.isOpen = false;
    return true;
  }

  openLater() {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.open(), REST);
  }

  open() {
    clearTimeout(this.timer);
    this.isOpen = true;
  }
}
