/** Milliseconds that a user needs to read a price that has changed by itself. */
const READING = 1000;

/** For a button that pays: the finger may already have been on its way to what stood there a moment ago. */
export class ReadingTime {
  private end = Number.NEGATIVE_INFINITY;

  begin(time = READING) {
    this.end = performance.now() + time;
  }

  get isOver() {
    return performance.now() >= this.end;
  }
}
