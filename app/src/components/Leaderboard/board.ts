import { createContext, useContext, useSyncExternalStore } from 'react';
import type { BoardView, LiveLeaderboard } from './LiveLeaderboard';

const BoardContext = createContext<LiveLeaderboard | null>(null);

export const BoardProvider = BoardContext.Provider;

export function useBoard(): LiveLeaderboard {
  const board = useContext(BoardContext);
  if (!board) throw new Error('A row of a leaderboard stands outside of it');
  return board;
}

/** Redraws when the answer changes: a row asks for its own team, and a push redraws those that it changes. */
export function useStanding<Answer>(ask: (view: BoardView) => Answer): Answer {
  const board = useBoard();
  const answer = () => ask(board.now());
  return useSyncExternalStore(board.subscribe, answer, answer);
}
