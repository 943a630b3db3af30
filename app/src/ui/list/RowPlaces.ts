/** Where each row of a list begins, by the heights that have been seen and a guess for the others. */
export class RowPlaces {
  keys: readonly string[] = [];
  private heights = new Float64Array();
  /** One more than there are rows: the last is where the list ends. */
  private tops = new Float64Array(1);
  /** The tops up to this row are right. */
  private reckoned = 0;
  private readonly seen = new Map<string, number>();
  /** What the user sees of the rows. */
  inView: RowSpan = { from: 0, to: 0 };

  constructor(
    private readonly guess: number,
    keys: readonly string[] = [],
  ) {
    this.setKeys(keys);
  }

  get count() {
    return this.keys.length;
  }

  setKeys(keys: readonly string[]) {
    this.keys = keys;
    this.heights = new Float64Array(keys.length);
    // A plain loop: this is the longest step when a list of thousands becomes another one.
    for (let row = 0; row < keys.length; row++) {
      this.heights[row] = this.seen.get(keys[row] as string) ?? this.guess;
    }
    this.tops = new Float64Array(keys.length + 1);
    this.reckoned = 0;
  }

  setHeight(row: number, height: number) {
    const key = this.keys[row];
    if (key === undefined || this.heights[row] === height) return;
    this.heights[row] = height;
    this.seen.set(key, height);
    this.reckoned = Math.min(this.reckoned, row);
  }

  topOf(row: number): number {
    const { tops, heights } = this;
    for (; this.reckoned < row; this.reckoned++) {
      tops[this.reckoned + 1] = (tops[this.reckoned] ?? 0) + (heights[this.reckoned] ?? 0);
    }
    return tops[row] ?? 0;
  }

  /** The rows of which a point or more lies between two places. */
  between({ top, bottom }: Stretch): RowSpan {
    return { from: Math.max(0, this.beginningFrom(top + 1) - 1), to: this.beginningFrom(bottom) };
  }

  private beginningFrom(place: number) {
    let low = 0;
    let high = this.count;
    while (low < high) {
      const middle = (low + high) >> 1;
      if (this.topOf(middle) < place) low = middle + 1;
      else high = middle;
    }
    return low;
  }
}

/** A piece of the list, in points from its first row. */
export type Stretch = { top: number; bottom: number };

/** Rows of a list, the last one excluded. */
export type RowSpan = { from: number; to: number };
