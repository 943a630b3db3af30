import type { TeamChoice } from '@/core/api/operations/teams';
import { deepEqual } from '@/core/helpers/deepEqual';

type Versions = {
  /** As the user wants it here. */
  wanted: TeamChoice;
  /** As it was when they began. */
  before: TeamChoice;
  /** As it is by now: they may have changed it on another device. */
  now: TeamChoice;
};

/**
 * What the user hasn't changed here is taken as it is now. `isContested`: what they have changed here was
 * changed on another device as well.
 */
function merge<Part>(teams: Versions, partOf: (team: TeamChoice) => Part) {
  const [wanted, before, now] = [partOf(teams.wanted), partOf(teams.before), partOf(teams.now)];
  const isTouched = !deepEqual(wanted, before);
  return {
    latest: isTouched ? wanted : now,
    isContested: isTouched && !deepEqual(now, before) && !deepEqual(now, wanted),
  };
}

/** The players with their captains are one part of a team, the substitutes the other. */
export function mergeTeam(teams: Versions) {
  const lineup = merge(teams, ({ playerIds, captainIds, vcIds }) => ({ playerIds, captainIds, vcIds }));
  const { playerIds } = lineup.latest;
  const bench = merge(teams, ({ substituteIds }) =>
    substituteIds.filter((id) => !playerIds.includes(String(id))),
  );
  const contested = lineup.isContested ? 'lineup' : bench.isContested ? 'bench' : null;
  return {
    merged: { matchId: teams.wanted.matchId, ...lineup.latest, substituteIds: bench.latest },
    contested,
  } as const;
}
