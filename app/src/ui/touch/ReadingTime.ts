import { BURST, READING } from './times';

/**
 * For a button that pays: the finger may already have been on its way to what stood there a moment ago. The button must
 * not be disabled meanwhile: the presses that come too soon would be missed here, and the end of their burst would pay.
 */
export class ReadingTime {
  private end = Number.NEGATIVE_INFINITY;
  private latest = Number.NEGATIVE_INFINITY;

  /** `longest`: by how much the presses of a burst can make it longer. */
  begin(time = READING, longest = BURST) {
    const before = this.left() ? this.latest : 0;
    this.end = performance.now() + time;
    this.latest = Math.max(before, this.end + longest);
  }

  /** For what the user has chosen themselves. */
  finish() {
    this.end = Number.NEGATIVE_INFINITY;
  }

  /** Milliseconds until a press counts. */
  left() {
    return Math.max(0, this.end - performance.now());
  }

  /**
   * Whether a press counts. One that comes too soon doesn't, nor do those that follow it in a burst; but whoever gets no
   * answer and goes on pressing means it.
   */
  takesPress() {
    const now = performance.now();
    if (now >= this.end) return true;
    this.end = Math.min(Math.max(this.end, now + BURST), this.latest);
    return false;
  }
}
