/** The same keys with every value passed through `change`. */
export function mapRecord<K extends string, V, R>(record: Readonly<Record<K, V>>, change: (value: V) => R) {
  const entries = (Object.keys(record) as K[]).map((key) => [key, change(record[key])] as const);
  return Object.fromEntries(entries) as Record<K, R>;
}
