/*
 * Holds the rules for who is captain and vice-captain, as pure functions over two lists of player
 * ids. Each list runs from the longest holder to the newest, and givePlace relies on that order
 * when a place is full.
 */
import type { MatchSquad, TeamDetail } from '@/core/records/teams';
import type { Captains } from '../saving/teamChoice';

export type Place = 'captain' | 'viceCaptain';

type Rule = Partial<Pick<MatchSquad['teamRule'], 'captainCount' | 'viceCaptainCount'>>;

const NOBODY: Captains = { captainIds: [], viceCaptainIds: [] };

/** The places that are taken, by players who are still in the team. */
export function captainsOf(
  selectedTeam: Partial<TeamDetail> | undefined,
  players: readonly { id: number }[],
): Captains {
  // The defaults also cover a selected team that lacks one of the lists.
  const { captainIds = [], viceCaptainIds = [] } = selectedTeam ?? NOBODY;
  const isIn = (id: number) => players.some((player) => player.id === id);
  return { captainIds: captainIds.filter(isIn), viceCaptainIds: viceCaptainIds.filter(isIn) };
}

export function placeOf({ captainIds, viceCaptainIds }: Captains, playerId: number): Place | undefined {
  if (captainIds.includes(playerId)) return 'captain';
  return viceCaptainIds.includes(playerId) ? 'viceCaptain' : undefined;
}

/** The player leaves the place he had; where the new one is full, whoever has held it longest goes. */
export function givePlace(captains: Captains, playerId: number, place: Place, rule: Rule): Captains {
  // He is taken out of both lists first, so he can't hold two places or stand twice in one.
  const others = {
    captainIds: captains.captainIds.filter((id) => id !== playerId),
    viceCaptainIds: captains.viceCaptainIds.filter((id) => id !== playerId),
  };
  // With a count of 1 and captain 7, naming 9 gives [7, 9], and slice(-1) keeps [9]. A count of 0
  // or none becomes 1, since slice(-0) would keep the whole list.
  return place === 'captain'
    ? { ...others, captainIds: [...others.captainIds, playerId].slice(-(rule.captainCount || 1)) }
    : {
        ...others,
        viceCaptainIds: [...others.viceCaptainIds, playerId].slice(-(rule.viceCaptainCount || 1)),
      };
}

/**
 * Both places must be filled up to their counts, with the same fallback to 1 as in givePlace.
 */
export const areNamed = ({ captainIds, viceCaptainIds }: Captains, rule: Rule) =>
  captainIds.length >= (rule.captainCount || 1) && viceCaptainIds.length >= (rule.viceCaptainCount || 1);
