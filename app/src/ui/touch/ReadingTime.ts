/** Nobody has read sooner a price that has changed by itself. */
const READING = 1000;

/** Keeps a button that pays from a finger that was on its way when something else came to stand there. */
export class ReadingTime {
  private end = Number.NEGATIVE_INFINITY;

  begin(time = READING) {
    this.end = performance.now() + time;
  }

  get isOver() {
    return performance.now() >= this.end;
  }
}
