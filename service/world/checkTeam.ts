/*
 * Checks a lineup against the rules of its match and compares two lineups. faultOfTeam goes
 * through the rules in a fixed order and returns the message for the first one broken, so later
 * checks can build on earlier ones. In isSameTeam the order of the players doesn't matter, but
 * that of the substitutes does.
 */
import type { Lineup } from './crowd';
import type { Fixture } from './fixtures';
import { creditsOf, MAX_CREDITS, MAX_SUBSTITUTES, teamRules } from './teamRules';

/** Says what a team breaks the rules of its match with, or gives null. */
export function faultOfTeam(fixture: Fixture, lineup: Lineup): string | null {
  const { sport, squad, home, away, allowsSubstitutes } = fixture;
  const { playerIds, substituteIds, captainId, viceCaptainId } = lineup;
  const { size, perSide, roles } = teamRules[sport];
  const everybody = [...playerIds, ...substituteIds];
  // Ids that aren't in the squad silently drop out here, and a repeated id counts once. The checks
  // for both come before the counts below, which would otherwise be too low. Substitutes aren't in
  // it, so the limits on clubs, roles and credits don't apply to them.
  const members = squad.filter(({ id }) => playerIds.includes(id));
  if (playerIds.length !== size) return `A team has ${size} players`;
  // Covers both lists together, so a player can't be his own substitute either.
  if (new Set(everybody).size < everybody.length) return 'Nobody can be in a team twice';
  if (!everybody.every((playerId) => squad.some(({ id }) => id === playerId))) {
    return 'One of your players has left the squad. Please choose another one';
  }
  for (const { id, short } of [home, away]) {
    const count = members.filter(({ clubId }) => clubId === id).length;
    if (count > perSide) return `You can pick at most ${perSide} players of ${short}`;
  }
  for (const { role, name, least, most } of roles) {
    const count = members.filter((player) => player.role === role).length;
    if (count < least || count > most) {
      return `Pick ${least === most ? least : `${least} to ${most}`} players as ${name}`;
    }
  }
  // Tenths of credits, added as such, would come to a little more than they are.
  const tenths = members.reduce((sum, player) => sum + Math.round(creditsOf(player, sport) * 10), 0);
  // Both sides are in tenths: 8.5 credits count as 85, and a team that costs exactly the maximum
  // passes.
  if (tenths > MAX_CREDITS * 10) return `Your team costs more than ${MAX_CREDITS} credits`;
  if (captainId === viceCaptainId || !playerIds.includes(captainId) || !playerIds.includes(viceCaptainId)) {
    return 'Choose a captain and a vice-captain from your team';
  }
  if (substituteIds.length && !allowsSubstitutes) return 'There are no substitutes in this match';
  return substituteIds.length > MAX_SUBSTITUTES ? `Choose at most ${MAX_SUBSTITUTES} substitutes` : null;
}

/** The same players in the same parts. */
export const isSameTeam = (one: Lineup, other: Lineup) =>
  one.captainId === other.captainId &&
  one.viceCaptainId === other.viceCaptainId &&
  one.playerIds.length === other.playerIds.length &&
  one.playerIds.every((playerId) => other.playerIds.includes(playerId)) &&
  one.substituteIds.join() === other.substituteIds.join();
