import type { TeamDetail } from '@/core/records/teams';
import type { Millis } from '@/core/records/units';
import type { Lineup } from './crowd';
import type { Fixture } from './fixtures';

type Swap = NonNullable<TeamDetail['subInfo']>[number];
type Playing = Lineup & { swaps: Swap[] };

/**
 * A team as it counts once the match has started: whoever isn't in the starting line-up has changed places with the
 * first substitute of the same role who is.
 */
export function playing({ game, players }: Pick<Fixture, 'game' | 'players'>, lineup: Lineup): Playing {
  const roleOf = (playerId: number) => players.find(({ id }) => id === playerId)?.role;
  const playerIds = [...lineup.playerIds];
  const substituteIds = [...lineup.substituteIds];
  let { captainId, viceCaptainId } = lineup;
  const swaps: Swap[] = [];
  for (const [place, outPlayerId] of lineup.playerIds.entries()) {
    if (game.starters.has(outPlayerId)) continue;
    const seat = substituteIds.findIndex(
      (playerId) => game.starters.has(playerId) && roleOf(playerId) === roleOf(outPlayerId),
    );
    const inPlayerId = substituteIds[seat];
    if (inPlayerId === undefined) continue;
    playerIds[place] = inPlayerId;
    substituteIds[seat] = outPlayerId;
    swaps.push({ outPlayerId, inPlayerId });
    // The vice-captain follows the captain, and the newcomer the vice-captain.
    if (outPlayerId === captainId) captainId = viceCaptainId;
    else if (outPlayerId !== viceCaptainId) continue;
    viceCaptainId = inPlayerId;
  }
  return { playerIds, captainId, viceCaptainId, substituteIds, swaps };
}

/** Until the match starts a team is as it was saved. */
export const lineupNow = (fixture: Fixture, lineup: Lineup, now: Millis): Playing =>
  fixture.phase(now) === 'upcoming' ? { ...lineup, swaps: [] } : playing(fixture, lineup);
