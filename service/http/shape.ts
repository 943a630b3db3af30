/** What a field of a request body has to be; `expects` completes "must be …". */
export type Field<Value> = { expects: string; accepts: (value: unknown) => value is Value };
export type Fields = Record<string, Field<unknown>>;
type ValueOf<Each> = Each extends Field<infer Value> ? Value : never;
/**
 * Each key maps to itself if undefined fits its value and to never if not; indexing with keyof
 * Shape then leaves a union of the keys that may be absent. `anything` counts among them, since
 * undefined fits unknown.
 */
type MayLack<Shape extends Fields> = {
  [Key in keyof Shape]: undefined extends ValueOf<Shape[Key]> ? Key : never;
}[keyof Shape];
export type BodyOf<Shape extends Fields> = {
  [Key in Exclude<keyof Shape, MayLack<Shape>>]: ValueOf<Shape[Key]>;
} & { [Key in MayLack<Shape>]?: ValueOf<Shape[Key]> };

/**
 * The cast turns a plain boolean check into a type guard, so the compiler no longer compares Value
 * with what is tested. Whoever changes one must change the other.
 */
const field = <Value>(expects: string, accepts: (value: unknown) => boolean): Field<Value> => ({
  expects,
  accepts: accepts as Field<Value>['accepts'],
});

/**
 * Nothing is converted: "5", NaN and Infinity are all refused.
 */
export const number = field<number>('a number', Number.isFinite);
export const text = field<string>('text', (value) => typeof value === 'string');
export const flag = field<boolean>('true or false', (value) => typeof value === 'boolean');
export const record = field<Record<string, unknown>>(
  'a record',
  (value) => typeof value === 'object' && value !== null && !Array.isArray(value),
);
export const anything = field<unknown>('anything', () => true);

/**
 * The const parameter keeps literals, so oneOf(1, 2) is a Field<1 | 2> and not a Field<number>.
 */
export const oneOf = <const Value>(...values: Value[]) =>
  field<Value>(`one of ${values.join(', ')}`, (value) => values.includes(value as Value));

export const listOf = <Value>(item: Field<Value>) =>
  field<readonly Value[]>(
    `a list, each ${item.expects}`,
    (value) => Array.isArray(value) && value.every(item.accepts),
  );

/** A record with any names. */
export const recordOf = <Value>(item: Field<Value>) =>
  field<Record<string, Value>>(
    `a record, each ${item.expects}`,
    (value) => record.accepts(value) && Object.values(value).every(item.accepts),
  );

/** A record within the body. */
export const shaped = <Shape extends Fields>(shape: Shape) =>
  field<BodyOf<Shape>>(
    `a record of ${Object.keys(shape).join(', ')}`,
    (value) => misfit(shape, value) === null,
  );

/**
 * The loose comparison lets null pass as well as undefined, hence both in the type.
 */
export const optional = <Value>(inner: Field<Value>) =>
  field<Value | null | undefined>(
    `${inner.expects} or absent`,
    (value) => value == null || inner.accepts(value),
  );

/** Says why a body doesn't fit, or gives null. */
export function misfit(shape: Fields, body: unknown): string | null {
  if (!record.accepts(body)) return 'the body must be a record';
  for (const [key, { expects, accepts }] of Object.entries(shape)) {
    // JSON.stringify gives undefined for a missing member, which then reads "absent", while null
    // reads "null". The first misfit ends the search.
    if (!accepts(body[key]))
      return `"${key}" must be ${expects}, not ${JSON.stringify(body[key]) ?? 'absent'}`;
  }
  return null;
}

/** Members that nobody asked for: harmless, but often a misspelling. */
export const strangers = (shape: Fields, body: object) =>
  Object.keys(body).filter((key) => !Object.hasOwn(shape, key));
