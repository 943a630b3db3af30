import type { ApiReply } from './ApiError';
import type { Journey } from './journeys';
import type { Reader } from './readReply';

/**
 * An operation of the service: where it goes, what is sent, how the reply is read, and flags.
 * The tables in `operations/` give the client its methods and the service its types.
 */
export type Operation<Path extends string, Args extends unknown[], Body, Reply, Refusal> = {
  /** Some begin with a slash and some don't. Journeys and cache rules compare the exact text. */
  path: Path;
  query?: (...args: Args) => string;
  /** Without it the request has no body. */
  body?: (...args: Args) => Body;
  /** `took`: milliseconds from the request to its answer. */
  reply: (value: unknown, took: number) => Reply | undefined;
  /** What a refusal carries besides its code and text. */
  refusal?: Reader<Refusal>;
  /** Repeated when no answer comes. Only for reading: a repeated join or payment counts twice. */
  retries?: true;
  /** Resolves with status and headers besides the body. */
  wholeReply?: true;
  /** Milliseconds. */
  timeout?: number;
  /** Sent besides the usual ones. */
  headers?: (...args: Args) => Record<string, string>;
  /** The request tells which analytics journey led to it. */
  journey?: Journey;
  /** The origin under which the host checks the user's location first, if it has to. */
  location?: (args: NoInfer<Args>) => number | undefined;
};

export const defineOperation = <
  const Path extends string,
  Args extends unknown[] = [],
  Body = undefined,
  Reply = unknown,
  Refusal = unknown,
>(
  operation: Operation<Path, Args, Body, Reply, Refusal>,
) => operation;

export type AnyOperation = Operation<string, never, unknown, unknown, unknown>;
export type OperationTable = Record<string, AnyOperation>;

export type Methods<Table extends OperationTable> = {
  [Name in keyof Table]: Table[Name] extends Operation<
    string,
    infer Args,
    unknown,
    infer Reply,
    infer Refusal
  >
    ? (...args: Args) => Promise<ApiReply<Reply, Refusal>>
    : never;
};

type Route<Path extends string> = Path extends `/${string}` ? Path : `/${Path}`;

/** From route to what is sent and answered, for whoever plays the service. */
export type RouteTypes<Table extends OperationTable> = {
  [Name in keyof Table as Route<Table[Name]['path']>]: Table[Name] extends Operation<
    string,
    infer _Args,
    infer Body,
    infer Reply,
    unknown
  >
    ? { request: Body; reply: Reply }
    : never;
};
