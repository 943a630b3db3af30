/*
 * Turns the captain step into a save: it reads the current names and substitutes from the team
 * object, forms the choice from them, reports the click and hands everything to saveTeam. What
 * saveTeam is to do afterwards goes along as callbacks.
 */
import { isPlaystoreBuild } from '@/core/constants/flavour';
import type { StoreAccess } from '@/core/store/storeAccess';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { tellHost } from '@/shell/services/native/hostRequest';
import { isChange, saveTeam } from '../saving/saveTeam';
import { teamChoice } from '../saving/teamChoice';
import type { CaptainStep } from '../teamJourney';
import type { CaptainsOfTeam } from './startCaptains';

const { T_CLICK_ON_SAVE_TEAM, T_SAVE_TEAM_SUCCESSFUL } = TaxonomyEvents.CREATE_TEAM;

/** Saves the team with the substitutes that it had, as far as they aren't players of it by now. */
export function saveFromCaptain(store: StoreAccess, step: CaptainStep, team: CaptainsOfTeam) {
  const { contestId, creditsUsed, saving } = step;
  // Captains and substitutes are read here, at the press, so the choice holds the names as they
  // stand in the store now.
  const choice = teamChoice(team.squad, {
    ...team.captains(),
    players: step.data.players,
    substituteIds: team.substitutes().map(({ id }) => id),
  });
  const { matchId, captainIds, vcIds } = choice;
  // The reports carry the player ids as numbers, while the save gets the choice as teamChoice made
  // it.
  const teamDetails = { matchId, captainIds, vcIds, playerIds: choice.playerIds.map(Number), creditsUsed };
  // A change to an existing team ends here without a report; the click below is reported for
  // changes too.
  const reportNewTeam = (details: object, more: object = {}) => {
    if (isChange(step)) return;
    Taxonomy.queue(T_SAVE_TEAM_SUCCESSFUL, { matchId, contestId, teamDetails: details, ...more });
  };

  Taxonomy.queue(T_CLICK_ON_SAVE_TEAM, { matchId, contestId, teamDetails });
  return saveTeam(store, {
    saving,
    journey: step,
    squad: team.squad,
    team: choice,
    creditsUsed,
    onSaved: [
      (response) => reportNewTeam({ ...teamDetails, response }),
      (response) => isPlaystoreBuild && tellHost('TEAM_CREATED_AND_GAMEPLAY_STARTED', response),
    ],
    onRefused: ({ errorCode, ErrorMessage }) =>
      reportNewTeam(teamDetails, { error: { server_error: errorCode, client_error: ErrorMessage } }),
  });
}
