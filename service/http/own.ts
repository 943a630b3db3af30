/** What a table holds under a name from outside: "constructor" and its like are in every record, but no entry. */
export const own = <Value>(table: Record<string, Value>, name: string): Value | undefined =>
  Object.hasOwn(table, name) ? table[name] : undefined;
