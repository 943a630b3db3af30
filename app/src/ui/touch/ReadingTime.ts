import { BURST, READING } from './times';

/** For a button that pays: the finger may already have been on its way to what stood there a moment ago. */
export class ReadingTime {
  private end = Number.NEGATIVE_INFINITY;

  begin(time = READING) {
    this.end = performance.now() + time;
  }

  /** For what the user has chosen themselves. */
  finish() {
    this.end = Number.NEGATIVE_INFINITY;
  }

  /** Whether a press counts. One that comes too soon doesn't, nor do those that follow it in a burst. */
  takesPress() {
    const now = performance.now();
    if (now >= this.end) return true;
    this.end = Math.max(this.end, now + BURST);
    return false;
  }
}
