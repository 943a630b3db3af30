/**
 * Turns a list of keys into a repeatable stream of numbers: the keys are hashed to a starting
 * state, and every roll moves that state on. All the helpers draw from the same state, so the
 * order and number of calls decide what each later call gives.
 */
export type Dice = {
  /** From 0 up to, not including, 1. */
  roll(): number;
  int(least: number, most: number): number;
  chance(probability: number): boolean;
  pick<Item>(items: readonly Item[]): Item;
  shuffled<Item>(items: readonly Item[]): Item[];
};

function hash(text: string) {
  let value = 2166136261;
  for (let i = 0; i < text.length; i++) value = Math.imul(value ^ text.charCodeAt(i), 16777619);
  return value >>> 0;
}

/** The same keys always roll the same numbers: the world needs no memory of what it made up. */
export function dice(...keys: (string | number)[]): Dice {
  let state = hash(keys.join(':'));
  const roll = () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let value = Math.imul(state ^ (state >>> 15), state | 1);
    value ^= value + Math.imul(value ^ (value >>> 7), value | 61);
    return ((value ^ (value >>> 14)) >>> 0) / 4294967296;
  };
  const int = (least: number, most: number) => least + Math.floor(roll() * (most - least + 1));
  return {
    roll,
    int,
    chance: (probability) => roll() < probability,
    pick: (items) => items[int(0, items.length - 1)] as (typeof items)[number],
    shuffled(items) {
      // Draws one key per item before sorting, so a list of n items takes n rolls and the given
      // list keeps its order.
      const order = items.map((item) => ({ item, key: roll() }));
      return order.sort((a, b) => a.key - b.key).map(({ item }) => item);
    },
  };
}
