import type { AxiosRequestConfig } from 'axios';
import { isApiError, unreadableReply } from './ApiError';
import { Departure } from './Departure';
import type { Methods, Operation, OperationTable } from './defineOperation';

export type Call = {
  path: string;
  body?: unknown;
  retries: boolean;
  dataOnly: boolean;
  requestConfig: AxiosRequestConfig;
  /** Set when the user's location has to be checked first. */
  originId?: number;
  /** Set when the caller may call the request off until it leaves. */
  departure?: Departure;
};

export type Transport = (call: Call) => Promise<unknown>;

async function send(
  operation: Operation<string, unknown[], unknown, unknown, unknown>,
  args: unknown[],
  transport: Transport,
) {
  const { path, query, body, retries, wholeReply, timeout, headers, location } = operation;
  const began = performance.now();
  const reply = await transport({
    path: path + (query?.(...args) ?? ''),
    body: body?.(...args),
    retries: !!retries,
    dataOnly: !wholeReply,
    requestConfig: { timeout, headers: headers?.(...args) },
    originId: location?.(args),
    departure: args.find((arg) => arg instanceof Departure),
  });
  if (wholeReply) return reply;
  if (isApiError(reply)) return operation.refusal?.(reply) ?? reply;
  return operation.reply(reply, performance.now() - began) ?? unreadableReply();
}

/** One method for each operation of a table. None of them rejects. */
export function operationMethods<Table extends OperationTable>(table: Table, transport: Transport) {
  const methods = Object.entries(table).map(([name, operation]) => [
    name,
    (...args: unknown[]) => send(operation as never, args, transport),
  ]);
  return Object.fromEntries(methods) as Methods<Table>;
}
