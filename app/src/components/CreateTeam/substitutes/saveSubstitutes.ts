import { CreateTeam } from '@/core/constants/CreateTeam';
import type { MatchSquad } from '@/core/records/teams';
import type { StoreAccess } from '@/core/store/storeAccess';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { saveTeam } from '../saving/saveTeam';
import type { TeamSaving } from '../saving/TeamSaving';
import { teamChoice } from '../saving/teamChoice';
import type { SubstitutesStep } from '../teamJourney';
import { playersIn, type Slots } from './slots';

type Team = { step: SubstitutesStep; saving: TeamSaving; squad: MatchSquad; slots: Slots; isSkip: boolean };

export function saveSubstitutes(store: StoreAccess, { step, saving, squad, slots, isSkip }: Team) {
  const { matchId } = squad;
  const { CLICK_ON_SAVE_TEAM, SAVE_TEAM_SUCCESSFUL } = TaxonomyEvents.SUBSTITUTE;
  const team = teamChoice(squad, {
    ...step.selectedCaptainVC,
    players: step.selectedPlayers.players,
    substituteIds: playersIn(slots, squad).map(({ id }) => id),
  });
  Taxonomy.queue(CLICK_ON_SAVE_TEAM, { matchId, ...(isSkip && { ctaText: 'skip' }) });
  return saveTeam(store, {
    saving,
    journey: step,
    squad,
    team,
    // A change of a saved team doesn't tell them.
    creditsUsed: step.editSubstitutes ? 0 : step.creditsUsed,
    onSaved: [() => Taxonomy.queue(SAVE_TEAM_SUCCESSFUL, { matchId, substitutePlayers: team.substituteIds })],
    changedText: CreateTeam.TEXTS.SAVE_SUCCESS,
  });
}
