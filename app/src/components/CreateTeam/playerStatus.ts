import { Team } from '@/core/constants/Team';
import type { SquadPlayer } from '@/core/records/teams';

const { PLAYING, NOT_PLAYING, ON_BENCH } = Team.PLAYER_SELECTION_STATUS;

const LINE_UP: Record<number, PlayerStatus> = {
  [PLAYING]: 'playing',
  [NOT_PLAYING]: 'not-playing',
  [ON_BENCH]: 'onbench',
};

export type PlayerStatus = 'playing' | 'not-playing' | 'onbench' | 'lastplayed';

/**
 * What is known of a player's part in the match. Until the line-ups are out, who played last time tells
 * something, where the experiment shows it.
 */
export function playerStatus(
  {
    selectionStatus = 0,
    isLastMatchPlayed,
  }: Pick<SquadPlayer, 'isLastMatchPlayed'> & { selectionStatus?: number },
  showLastMatchPlayed: boolean,
): PlayerStatus | undefined {
  if (selectionStatus > 0) return LINE_UP[selectionStatus];
  return isLastMatchPlayed && showLastMatchPlayed ? 'lastplayed' : undefined;
}
