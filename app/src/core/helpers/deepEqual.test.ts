/*
 * Checks content equality on pairs that should and shouldn't match, each in both orders.
 */
import { deepEqual } from './deepEqual';

/**
 * Functions are compared by identity, so both records must hold this same one.
 */
const handler = () => {};

test.each([
  [{ a: [1, { b: null }] }, { a: [1, { b: null }] }, true],
  [{ a: 1, b: 2 }, { b: 2, a: 1 }, true],
  [{ handler }, { handler }, true],
  [Number.NaN, Number.NaN, true],
  [[1, 2], [2, 1], false],
  [{ a: undefined }, { b: undefined }, false],
  [{ a: 1 }, { a: 1, b: 2 }, false],
  [[], {}, false],
  [null, {}, false],
  [new Set([1]), new Set([2]), false],
])('%j and %j: %s', (one, other, isEqual) => {
  expect(deepEqual(one, other)).toBe(isEqual);
  expect(deepEqual(other, one)).toBe(isEqual);
});
