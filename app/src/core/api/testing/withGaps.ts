/*
 * Makes replies with gaps for tests, by taking out fields that the declared types call optional.
 * The source files are parsed for their type literals, a record is matched by its field names to
 * the closest ones, and the declarations found decide which fields may go. Nested records and
 * arrays go through the same steps.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { parse } from '@babel/parser';
import { isRecord } from '@/core/helpers/parseRecord';

/** A record's fields, as its type declares them: true for those that may be missing. */
type Fields = ReadonlyMap<string, boolean>;
type Node = { type: string; [part: string]: unknown };

const folders = ['records', 'challenges', 'api/operations', 'api/readers'].map((name) =>
  path.join(__dirname, '../..', name),
);

function* nodesBelow(node: unknown): Generator<Node> {
  // Walks the whole tree, so a type literal inside another one is found as well.
  if (Array.isArray(node)) for (const each of node) yield* nodesBelow(each);
  else if (isRecord(node)) {
    if (typeof node.type === 'string') yield node as Node;
    for (const part of Object.values(node)) if (typeof part === 'object') yield* nodesBelow(part);
  }
}

function fieldsOf({ members }: Node): Fields {
  const fields = (members as { key?: { name?: string; value?: unknown }; optional?: boolean }[]).map(
    ({ key, optional }) => [String(key?.name ?? key?.value), !!optional] as const,
  );
  return new Map(fields);
}

function declaredRecords(): Fields[] {
  const files = folders.flatMap((folder) => readdirSync(folder).map((name) => path.join(folder, name)));
  return files
    .filter((file) => !file.includes('.test.'))
    .flatMap((file) => [
      ...nodesBelow(
        parse(readFileSync(file, 'utf8'), { sourceType: 'module', plugins: ['typescript'] }).program,
      ),
    ])
    .filter(({ type }) => type === 'TSTypeLiteral')
    .map(fieldsOf);
}

/**
 * Filled on first need and then kept, as parsing all the files is slow.
 */
let declared: Fields[] | undefined;

const known = new Map<string, Fields[]>();

/** The declarations that share most fields with a record: several, where types look alike or extend each other. */
function declarationsOf(record: object): Fields[] {
  const names = Object.keys(record);
  // The same names in another order make a second entry with an equal result.
  const key = names.join();
  const found = known.get(key) ?? closestTo(names);
  known.set(key, found);
  return found;
}

function closestTo(names: string[]): Fields[] {
  declared ??= declaredRecords();
  const shared = (fields: Fields) => names.filter((name) => fields.has(name)).length;
  const most = Math.max(...declared.map(shared));
  // When no declaration shares a name with the record, nothing counts as optional and all its
  // fields stay. For names id and status, a type with both scores 2 and beats one with only id.
  return most ? declared.filter((fields) => shared(fields) === most) : [];
}

/** A reply without those of its optional fields that `isMissing` names. */
export function withGaps<Value>(value: Value, isMissing: (field: unknown) => boolean): Value {
  if (Array.isArray(value)) return value.map((each) => withGaps(each, isMissing)) as Value;
  if (!isRecord(value)) return value;
  const declarations = declarationsOf(value);
  const isOptional = (name: string) => {
    const those = declarations.filter((fields) => fields.has(name));
    // `every` is true for an empty list, so without the length check an undeclared field would
    // count as optional. Where declarations disagree, the field stays.
    return those.length > 0 && those.every((fields) => fields.get(name));
  };
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name, field]) => !(isOptional(name) && isMissing(field)))
      .map(([name, field]) => [name, withGaps(field, isMissing)]),
  ) as Value;
}
