import { setSelectedTeam } from '@/core/actions/matchSquadActions';
import type { ApiError } from '@/core/api/ApiError';
import type { SavedTeams } from '@/core/api/operations/teams';
import { BaseConstants } from '@/core/constants/BaseConstants';
import { CreateTeam } from '@/core/constants/CreateTeam';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import type { AppStore } from '@/core/store/appStore';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { tellHost } from '@/shell/services/native/hostRequest';
import { isChange, saveTeam } from '../saving/saveTeam';
import { teamChoice } from '../saving/teamChoice';
import type { CaptainStep } from '../teamJourney';
import { chosenPlayers } from '../teamSelection';
import { captainsOf, givePlace, type Place, placeOf } from './captains';

const events = TaxonomyEvents.CREATE_TEAM;

const placeEvents = {
  captain: { taken: events.T_SELECT_PLAYER_AS_CAPTAIN, tappedAgain: events.T_DESELECT_PLAYER_AS_CAPTAIN },
  viceCaptain: {
    taken: events.T_SELECT_PLAYER_AS_VICE_CAPTAIN,
    tappedAgain: events.T_DESELECT_PLAYER_AS_VICE_CAPTAIN,
  },
};

/** Made once for a visit: the chosen players, and what can be done with them. */
export function startCaptains(store: AppStore, step: CaptainStep) {
  const { matchSquad, match: matches } = store.getState();
  const squad = matchSquad.data;
  if (!squad) return null;
  const { matchId, teamRule } = squad;
  const { contestId, creditsUsed, saving } = step;
  const players = chosenPlayers(squad, step.data.players);
  const { addInfo } = getMatchDetailById(matchId, matches.list) ?? {};
  const captains = () => captainsOf(store.getState().matchSquad.selectedTeam, players);

  return {
    matchId,
    teamRule,
    players,
    captains,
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
      if (saving.isSaving()) return;
      const named = captains();
      const isTaken = placeOf(named, playerId) === place;
      Taxonomy.queue(placeEvents[place][isTaken ? 'tappedAgain' : 'taken'], { matchId, contestId, playerId });
      if (isTaken) return;
      const substitutes = store.getState().matchSquad.selectedTeam?.substitutes ?? [];
      const next = givePlace(named, playerId, place, teamRule);
      store.dispatch(setSelectedTeam({ players, ...next, substitutes }));
    },

    save() {
      const substitutes = store.getState().matchSquad.selectedTeam?.substitutes ?? [];
      const team = teamChoice(squad, {
        ...captains(),
        players: step.data.players,
        substituteIds: substitutes.map(({ id }) => id),
      });
      const { captainIds, vcIds, playerIds } = team;
      const teamDetails = { matchId, captainIds, vcIds, playerIds: playerIds.map(Number), creditsUsed };
      Taxonomy.queue(events.T_CLICK_ON_SAVE_TEAM, { matchId, contestId, teamDetails });
      const reportNewTeam = (answer: { response: SavedTeams } | { refusal: ApiError }) => {
        if (isChange(step)) return;
        const isRefused = 'refusal' in answer;
        Taxonomy.queue(events.T_SAVE_TEAM_SUCCESSFUL, {
          matchId,
          contestId,
          teamDetails: isRefused ? teamDetails : { ...teamDetails, ...answer },
          ...(isRefused && {
            error: { server_error: answer.refusal.errorCode, client_error: answer.refusal.ErrorMessage },
          }),
        });
      };
      return saveTeam(store, {
        saving,
        journey: step,
        team,
        creditsUsed,
        onSaved(response) {
          reportNewTeam({ response });
          if (isPlaystoreBuild) tellHost('TEAM_CREATED_AND_GAMEPLAY_STARTED', response);
        },
        onRefused: (refusal) => reportNewTeam({ refusal }),
      });
    },
  };
}
