/*
 * Turns the current picks into what the next screens need, and goes there. Both handlers combine
 * the picking object of the visit with the selected team in the store, read at the moment of the
 * tap. The captain way also reports the tap, while the preview is left to the hook it shares with
 * other users.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Screen } from '@/core/constants/Screen';
import { useAppStore } from '@/core/store/hooks';
import type { RootStackParams } from '@/shell/navigation/rootStackParams';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import type { TeamJourney } from '../teamJourney';
import { useTeamPreview } from '../useTeamPreview';
import { captainStep, teamSelection } from './captainStep';
import type { startTeamPicking } from './startTeamPicking';

/** The ways on from the picked players: to their captain, or to the field on which they stand. */
export function useNextSteps(journey: TeamJourney, picking: ReturnType<typeof startTeamPicking>) {
  // Takes getState without subscribing, so a change of the selected team doesn't redraw the
  // caller.
  const { getState } = useAppStore();
  const navigation = useNavigation<NativeStackNavigationProp<RootStackParams>>();
  const preview = useTeamPreview('create_team');
  const { matchId, contestId } = journey;
  return {
    chooseCaptain() {
      // One step object serves both the report and the route, so analytics describes the same team
      // that the captain screen receives.
      const step = captainStep(journey, picking, getState().matchSquad.selectedTeam);
      const report = { matchId, contestId, teamDetails: step };
      Taxonomy.queue(TaxonomyEvents.CREATE_TEAM.T_CLICK_NEXT_ON_TEAM, report);
      navigation.navigate(Screen.CHOOSE_CAPTAIN, step);
    },
    showTeam() {
      const data = teamSelection(picking, getState().matchSquad.selectedTeam);
      // The selection goes in twice: within the preview's params and as an argument of its own.
      preview({ matchId, teamIds: picking.teamIds, data }, data);
    },
  };
}
