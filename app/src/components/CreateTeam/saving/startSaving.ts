import type { StoreAccess } from '@/core/store/storeAccess';
import type { TeamJourney } from '../teamJourney';
import { knownTeamIds } from './findSavedTeam';
import { isChange } from './saveTeam';
import { TeamSaving } from './TeamSaving';
import { savedChoice } from './teamChoice';

/** For the first screen of a journey; those after it are handed the same. */
export function startSaving({ getState }: StoreAccess, journey: TeamJourney, firstScreen: string) {
  const { matchId, teamId } = journey;
  const { selectedTeam } = getState().matchSquad;
  return new TeamSaving({
    firstScreen,
    ...(isChange(journey) && { teamId, before: selectedTeam && savedChoice(matchId, selectedTeam) }),
    knownIds: knownTeamIds(getState(), matchId),
  });
}
