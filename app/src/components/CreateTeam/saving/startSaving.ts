import type { StoreAccess } from '@/core/store/storeAccess';
import type { TeamJourney } from '../teamJourney';
import { knownTeamIds } from './findSavedTeam';
import { isChange } from './saveTeam';
import { TeamSaving } from './TeamSaving';

/** For the first screen of a journey; those after it are handed the same. */
export const startSaving = ({ getState }: StoreAccess, journey: TeamJourney, firstScreen: string) =>
  new TeamSaving({
    firstScreen,
    teamId: isChange(journey) ? journey.teamId : undefined,
    knownIds: knownTeamIds(getState(), journey.matchId),
  });
