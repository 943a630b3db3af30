/*
 * Sends the team with its chosen substitutes to be saved and reports the tap and the success to
 * analytics. The substitutes go out as ids in order of priority, without gaps. When the change of
 * a saved team is refused, it checks whether the squad has lost one of the team's players and, if
 * so, leads the user back to building the team.
 */
import { CreateTeam } from '@/core/constants/CreateTeam';
import { Screen } from '@/core/constants/Screen';
import type { MatchSquad } from '@/core/records/teams';
import type { StoreAccess } from '@/core/store/storeAccess';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { saveTeam } from '../saving/saveTeam';
import type { TeamSaving } from '../saving/TeamSaving';
import { teamChoice } from '../saving/teamChoice';
import type { SubstitutesStep } from '../teamJourney';
import { chosenPlayers } from '../teamSelection';
import { playersIn, type Slots } from './slots';

type Team = { step: SubstitutesStep; saving: TeamSaving; squad: MatchSquad; slots: Slots; isSkip: boolean };

export function saveSubstitutes(store: StoreAccess, { step, saving, squad, slots, isSkip }: Team) {
  const { matchId } = squad;
  const { players } = step.selectedPlayers;
  const { CLICK_ON_SAVE_TEAM, SAVE_TEAM_SUCCESSFUL } = TaxonomyEvents.SUBSTITUTE;
  const team = teamChoice(squad, {
    ...step.selectedCaptainVC,
    players,
    substituteIds: playersIn(slots, squad).map(({ id }) => id),
  });
  // Spreading false adds nothing, so ctaText is there just for a skip.
  Taxonomy.queue(CLICK_ON_SAVE_TEAM, { matchId, ...(isSkip && { ctaText: 'skip' }) });
  return saveTeam(store, {
    saving,
    journey: step,
    squad,
    team,
    // A change of a saved team doesn't tell them.
    creditsUsed: step.editSubstitutes ? 0 : step.creditsUsed,
    onSaved: [() => Taxonomy.queue(SAVE_TEAM_SUCCESSFUL, { matchId, substitutePlayers: team.substituteIds })],
    // For a team that isn't saved yet, nothing more is done here.
    onRefused() {
      if (!step.editSubstitutes) return;
      const now = saving.takeNewSquad();
      // Without a new squad there is nothing to compare, so the team counts as whole. If it has 11
      // players and the new squad still holds 10 of them, it doesn't.
      const isWhole = !now || chosenPlayers(now, players).length === team.playerIds.length;
      // A user who has moved on to some other screen isn't pulled away from it.
      if (isWhole || !NavigationService.isInFront(saving.firstScreen)) return;
      // A player who has left is replaced where the team is built.
      const { teamId, isDYW } = step;
      const journey = { matchId, teamId, isDYW, edit: true, duplicate: false };
      NavigationService.replace(Screen.CHOOSE_TEAM_LOADING, journey);
    },
    changedText: CreateTeam.TEXTS.SAVE_SUCCESS,
  });
}
