/**
 * Compares two values by walking lists and plain records together and stopping at the first
 * difference. Class instances, sets and dates match only by identity. Nothing tracks visited
 * objects, so cyclic data must not be passed.
 */
const isPlain = (value: object) => {
  const prototype = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
};

/** Equal by content for lists and plain records; anything else must be the same value. */
export function deepEqual(one: unknown, other: unknown): boolean {
  // `Object.is` makes NaN equal itself; `===` makes 0 equal -0.
  if (Object.is(one, other) || one === other) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  if (Array.isArray(one)) {
    return (
      Array.isArray(other) &&
      one.length === other.length &&
      one.every((value, index) => deepEqual(value, other[index]))
    );
  }
  if (!isPlain(one) || !isPlain(other)) return false;
  const keys = Object.keys(one);
  return (
    keys.length === Object.keys(other).length &&
    keys.every(
      (key) =>
        Object.hasOwn(other, key) &&
        deepEqual((one as Record<string, unknown>)[key], (other as Record<string, unknown>)[key]),
    )
  );
}
