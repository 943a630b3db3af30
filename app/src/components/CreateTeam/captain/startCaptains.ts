/*
 * Builds the object that the captain step works with, or null where the store has no squad. Squad,
 * players and sections are fixed when it is made, while captains and substitutes are functions
 * that read the store on each call. Naming a player works out the new places with givePlace and
 * dispatches them, so the next call of captains returns them.
 */
import { setSelectedTeam } from '@/core/actions/matchSquadActions';
import { BaseConstants } from '@/core/constants/BaseConstants';
import { CreateTeam } from '@/core/constants/CreateTeam';
import { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import type { AppStore } from '@/core/store/appStore';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import type { CaptainStep } from '../teamJourney';
import { chosenPlayers } from '../teamSelection';
import { captainsOf, givePlace, type Place, placeOf } from './captains';

const events = TaxonomyEvents.CREATE_TEAM;

/**
 * Looked up first by the place that was tapped, then by whether the player already holds it.
 */
const placeEvents = {
  captain: { taken: events.T_SELECT_PLAYER_AS_CAPTAIN, tappedAgain: events.T_DESELECT_PLAYER_AS_CAPTAIN },
  viceCaptain: {
    taken: events.T_SELECT_PLAYER_AS_VICE_CAPTAIN,
    tappedAgain: events.T_DESELECT_PLAYER_AS_VICE_CAPTAIN,
  },
};

export type CaptainsOfTeam = NonNullable<ReturnType<typeof startCaptains>>;

/** Made once for a visit: the team's players, and who of them leads it. The store holds the names. */
export function startCaptains(store: AppStore, step: CaptainStep) {
  const { matchSquad, match: matches } = store.getState();
  const squad = matchSquad.data;
  if (!squad) return null;
  const { teamRule, matchId } = squad;
  const { contestId, saving } = step;
  const players = chosenPlayers(squad, step.data.players);
  const { addInfo } = getMatchDetailById(matchId, matches.list) ?? {};
  const selectedTeam = () => store.getState().matchSquad.selectedTeam;
  // Names of players who are no longer in this team drop out on each read, so an old selection in
  // the store does no harm to the counts.
  const captains = () => captainsOf(selectedTeam(), players);

  return {
    squad,
    players,
    captains,
    // A selection without substitutes gives an empty list, so callers can map over it at once.
    substitutes: () => selectedTeam()?.substitutes ?? [],
    sections: teamRule.playerRoleRule.map(({ role }) => ({
      role,
      title: CreateTeam.PLAYER_ROLES_STRING[role] ?? '',
      players: players.filter((player) => player.role === role),
    })),
    allowsSubstitutes:
      step.sportsType === BaseConstants.SPORTS_TYPE.CRICKET && !!addInfo?.substitutionEnabled,
    picture: addInfo?.dYWProps?.assets?.csBgImg,

    /** A place is taken from its holder by naming another, never by a second tap. */
    name(playerId: number, place: Place) {
      // While a save is running a tap is dropped, without a report, so the names can't change
      // under it.
      if (saving.isSaving()) return;
      // A vice-captain tapped as captain isn't "his" here: he counts as taken and moves over.
      const isHis = placeOf(captains(), playerId) === place;
      const event = placeEvents[place][isHis ? 'tappedAgain' : 'taken'];
      Taxonomy.queue(event, { matchId, contestId, playerId });
      if (isHis) return;
      // The dispatched selection names the substitutes as well, so they are read first and passed
      // on along with the new names. If 4 is captain and 6 becomes captain with a count of 1, the
      // store gets captainIds [6] and the same substitutes as before.
      const { substitutes = [] } = selectedTeam() ?? {};
      const named = givePlace(captains(), playerId, place, teamRule);
      store.dispatch(setSelectedTeam({ players, ...named, substitutes }));
    },
  };
}
