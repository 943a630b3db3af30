/**
 * Milliseconds after a reply in which a screen takes no further join: until whatever the reply opens covers
 * the screen. A tap after that is a new wish.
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
