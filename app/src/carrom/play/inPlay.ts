import type { selectUserId } from '@/core/store/selectors/user';
import type { Refusal } from './locationCheck';

/** What a user has asked for and not yet got: a game, or the reason why not. */
type Press = {
  /** Whether the user has left since: then the next one need not wait for the answer. */
  hasLeft: () => boolean;
  /** Since when the host looks where the user is. */
  checkingSince?: number;
  /** The first answer to that, also when an earlier press has asked. */
  check?: Promise<Refusal | null>;
};

/**
 * One way into a game at a time, and one game. Kept beside the lobbies, since two can be open, and one can close while
 * its join is still under way.
 */
export const inPlay: {
  press: Press | null;
  /** The lobby that has handed a game over. Until its exit code the service may call that game unfinished. */
  lobby: object | null;
  /** From the hand-over until the loader has gone. */
  isStarting: boolean;
  /** How many games have given the lobby back. */
  ended: number;
  /** Who has left the tutorial: it would begin again with every new lobby. */
  leftTutorial: ReturnType<typeof selectUserId> | null;
} = { press: null, lobby: null, isStarting: false, ended: 0, leftTutorial: null };
