/**
 * The badges take turns: the entry at `turn` lies in place, the one after it waits outside and slides over it.
 * `turn` counts on for ever, so that each showing of an entry is a badge of its own.
 */
export type BadgeTurns = { turn: number; isSliding: boolean; count: number };

export const firstTurn = (count: number): BadgeTurns => ({ turn: 0, isSliding: false, count });

const FIRST_WAIT = 1000;
const WAIT = 2000;
export const SLIDE = 1000;
/** How long the new badge lies in place before the one below it makes room for the next. */
const REST = 2000;

export const waitOf = ({ turn, isSliding }: BadgeTurns) => {
  if (isSliding) return SLIDE + REST;
  return turn === 0 ? FIRST_WAIT : WAIT;
};

export const nextStep = (state: BadgeTurns): BadgeTurns =>
  state.isSliding ? { ...state, turn: state.turn + 1, isSliding: false } : { ...state, isSliding: true };

/** Other leaderboards have come: the badge that was to slide in is there at once. */
export const withCount = (state: BadgeTurns, count: number): BadgeTurns =>
  count > 1 ? { turn: state.turn + 1, isSliding: false, count } : firstTurn(count);
