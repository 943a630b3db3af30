import { createContext, useContext, useState, useSyncExternalStore } from 'react';
import type { MatchSquad, SquadPlayer } from '@/core/records/teams';
import type { TeamSaving } from '../saving/TeamSaving';
import type { TeamJourney } from '../teamJourney';
import type { Picks } from './startPicks';

/** What the pieces of the screen share. It stays the same while the screen is open. */
export type TeamPicking = Pick<TeamJourney, 'matchId' | 'contestId'> & {
  picks: Picks;
  /** The lower id first. */
  teamIds: readonly number[];
  saving: TeamSaving;
  /** Picks or drops a player, or says why he can't come in. */
  togglePlayer: (player: SquadPlayer) => void;
};

const PickingContext = createContext<TeamPicking | null>(null);

export const TeamPickingProvider = PickingContext.Provider;

export function useTeamPicking(): TeamPicking {
  const picking = useContext(PickingContext);
  if (!picking) throw new Error('Players are picked on the create-team screen only');
  return picking;
}

/**
 * Redraws when the answer changes, which has to be a plain value or the squad. Parts that stand among the
 * players of one role name that role.
 */
export function usePicks<Answer extends string | number | boolean | MatchSquad>(
  ask: (picks: Picks) => Answer,
  role?: number,
): Answer {
  const { picks } = useTeamPicking();
  const [subscribe] = useState(() => (listener: () => void) => picks.subscribe(listener, role));
  const answer = () => ask(picks);
  return useSyncExternalStore(subscribe, answer, answer);
}
