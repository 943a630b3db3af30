import type { OperationTable } from '@/core/api/defineOperation';
import { baseOperations } from '@/core/api/operations/all';
import type { Call } from '../http/operation';
import { misfit } from '../http/shape';
import { operations } from '../operations/all';
import type { User } from '../world/users';
import type { World } from '../world/World';

type ClientOperation = {
  path: string;
  body?: (...values: unknown[]) => object | undefined;
  reply: (value: unknown) => unknown;
};

/** For the client `null` says the same as nothing, but for a carrom offer. */
export const withoutNulls = (record: unknown) =>
  JSON.parse(JSON.stringify(record, (_key, value) => (value === null ? undefined : value)));

/** Asks as the client does, and makes sure that it can read every word of the answer. */
export const clientWith =
  <Table extends OperationTable>(table: Table) =>
  (world: World, user: User) =>
  <Reply>(name: keyof Table, ...values: unknown[]): Reply => {
    const { path, body: write, reply: read } = table[name] as unknown as ClientOperation;
    const operation = operations[`/${path}`.replace('//', '/')];
    if (!operation) throw new Error(`Nobody answers ${path}`);
    const body = JSON.parse(JSON.stringify(write?.(...values) ?? {}));
    expect({ name, misfit: misfit(operation.shape, body) }).toEqual({ name, misfit: null });
    const call = { world, user, body, query: {} } as Call<unknown>;
    const sent = JSON.parse(JSON.stringify(operation.answer(call as Call<never, never>)));
    expect({ name, read: withoutNulls(read(structuredClone(sent))) }).toEqual({
      name,
      read: withoutNulls(sent),
    });
    return sent;
  };

export const client = clientWith(baseOperations);
