import { isRecord } from '@/core/helpers/parseRecord';

/**
 * A reader checks a part of a parsed reply, and returns it in a usable form, or `undefined`. It never throws:
 * a value of the wrong kind is dropped, and a missing list, record or text becomes an empty one. `null`
 * counts as missing, except where `orNull` gives it a meaning.
 */
export type Reader<Value> = (value: unknown) => Value | undefined;

type Plain = string | number | boolean | null | undefined;

type NestedKeys<Value> = { [Key in keyof Value]-?: Value[Key] extends Plain ? never : Key }[keyof Value];
type OptionalKeys<Value> = {
  [Key in keyof Value]-?: Value[Key] extends NonNullable<Value[Key]> ? never : Key;
}[keyof Value];
type TextKeys<Value> = {
  [Key in keyof Value]-?: string extends Value[Key] ? Key : never;
}[keyof Value];
type Readers<Value, Keys extends keyof Value> = { [Key in Keys]: Reader<NonNullable<Value[Key]>> };
type Texts<Value> = Partial<Readers<Value, TextKeys<Value>>>;
type PlainKeys<Value> = {
  [Key in keyof Value]-?: null extends Value[Key] ? (Value[Key] extends Plain ? Key : never) : never;
}[keyof Value];
type WithNulls<Value> = { [Key in PlainKeys<Value>]?: Reader<Value[Key]> };

/** Every field that holds a record or a list has its reader, so that nothing nested passes unread. */
type AlwaysThere<Value> = Readers<Value, Exclude<NestedKeys<Value>, OptionalKeys<Value>>> & Texts<Value>;
type SometimesThere<Value> = Readers<Value, NestedKeys<Value> & OptionalKeys<Value>> &
  Texts<Value> &
  WithNulls<Value>;

/** For what is only kept or passed on. */
export const anything: Reader<never> = (value) => (value ?? undefined) as never;

/** For replies of which only the error code is read. */
export const unread: Reader<unknown> = (value) => value;

export const plain = <Value extends Plain>(): Reader<Value> =>
  ((value) => (typeof value === 'object' ? undefined : value)) as Reader<Value>;

const scalar = plain();

/** For a field in which `null` means something else than a missing one. */
export const orNull =
  <Value>(read: Reader<Value>): Reader<Value | null> =>
  (value) =>
    value === null ? null : read(value);

/**
 * For text that the client cuts or changes before showing it. A number becomes text, so that this can't
 * throw.
 */
export const text: Reader<string> = (value) => (typeof value === 'object' ? undefined : String(value));

/** The same for many fields of a record. */
export const texts = <Key extends string>(...keys: Key[]) =>
  Object.fromEntries(keys.map((key) => [key, text])) as { [Name in Key]: Reader<string> };

/** `needed` names the fields without which the record is of no use to anybody. */
export function record<Value>(
  always: AlwaysThere<Value>,
  sometimes: SometimesThere<Value>,
  needed: readonly (keyof Value)[] = [],
): Reader<Value> {
  const required = Object.entries<Reader<unknown>>(always);
  const readers = new Map([...required, ...Object.entries<Reader<unknown>>(sometimes)]);
  return (value) => {
    if (!isRecord(value)) return undefined;
    for (const [key, field] of Object.entries(value)) {
      const read = readers.get(key) ?? scalar;
      const usable = read(field);
      if (usable === undefined) delete value[key];
      else value[key] = usable;
    }
    if (needed.some((key) => value[key as string] == null)) return undefined;
    for (const [key, read] of required) value[key] ??= read([]) ?? read({}) ?? read('');
    return value as Value;
  };
}

export const list =
  <Item>(item: Reader<Item>): Reader<Item[]> =>
  (value) =>
    Array.isArray(value)
      ? value.map((entry) => item(entry)).filter((entry) => entry !== undefined)
      : undefined;

/** A record whose keys are data: ids, names, numbers. */
export const mapOf =
  <Item>(item: Reader<Item>): Reader<{ [key: string]: Item }> =>
  (value) => {
    if (!isRecord(value)) return undefined;
    const entries = Object.entries(value).map(([key, entry]) => [key, item(entry)] as const);
    return Object.fromEntries(entries.filter((entry): entry is [string, Item] => entry[1] !== undefined));
  };
