import type { OperationTypes } from '@/core/api/operations/all';
import type { User } from '../world/users';
import type { World } from '../world/World';
import type { BodyOf, Fields } from './shape';

/** A business failure: the client reads both spellings of code and text. */
export class Refusal extends Error {
  constructor(
    readonly code: number | string,
    text: string,
    readonly more: { status?: number; body?: object } = {},
  ) {
    super(text);
  }

  get body() {
    const { code, message } = this;
    return {
      errorCode: code,
      errorMessage: message,
      ErrorCode: code,
      ErrorMessage: message,
      ...this.more.body,
    };
  }
}

const DOES_NOT_FIT = 400;

export const unfit = (reason: string) =>
  new Refusal(DOES_NOT_FIT, `The request doesn't fit the contract: ${reason}`);

export type Call<Body, Who = User> = {
  world: World;
  user: Who;
  body: Body;
  query: Record<string, string | undefined>;
  /** What the session's cookie says, whether it's good or not. */
  ssid: string;
  /** Starts a session and sends its cookie. */
  logIn(user: User, isPending?: boolean): void;
  /** Sends the cookie of the running session again. */
  keepSession(): void;
  logOut(): void;
};

export type Operation<Body, Reply> = {
  shape: Fields;
  /** Answered without a session too. */
  isOpen: boolean;
  answer: (call: Call<Body, User & null>) => Reply;
};
export type AnyOperation = Operation<never, unknown>;

/** An operation for users who are logged in. */
export const operation = <Shape extends Fields, Reply>(
  shape: Shape,
  answer: (call: Call<BodyOf<Shape>>) => Reply,
): Operation<BodyOf<Shape>, Reply> => ({ shape, isOpen: false, answer });

export const openOperation = <Shape extends Fields, Reply>(
  shape: Shape,
  answer: (call: Call<BodyOf<Shape>, User | null>) => Reply,
): Operation<BodyOf<Shape>, Reply> => ({ shape, isOpen: true, answer });

type Sent<Body> = [Body] extends [undefined] ? Record<never, never> : Body;

/** Answers to the client's operations: what it sends must fit the shape, and the reply what it reads. */
export type Answers = {
  [Path in keyof OperationTypes]?: Operation<
    Sent<OperationTypes[Path]['request']>,
    OperationTypes[Path]['reply']
  >;
};
