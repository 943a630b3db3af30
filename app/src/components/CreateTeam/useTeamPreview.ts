/*
 * Gives the steps of team building one way to open the field preview: the hook returns a function
 * that queues the analytics events and then navigates with the team it was handed. That function
 * is a new one at each render, so it should not be relied on as a stable dependency.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Match } from '@/core/constants/Match';
import { Screen } from '@/core/constants/Screen';
import { useAppStore } from '@/core/store/hooks';
import type { RootStackParams } from '@/shell/navigation/rootStackParams';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import type { TeamPreviewParams } from './preview/teamPreviewParams';
import type { TeamSelection } from './teamSelection';

const { TEAM_PREVIEW_INITIATOR, T_TEAM_PREVIEW_CLICKED } = TaxonomyEvents.TEAM_PREVIEW;

type Shown = { matchId: number; teamIds: readonly number[]; data: TeamSelection };

/** From each step of a team to the field on which it stands. */
export function useTeamPreview(journeyInitiator: 'create_team' | 'choose_captain' | 'substitution_screen') {
  const navigation = useNavigation<NativeStackNavigationProp<RootStackParams>>();
  const store = useAppStore();
  return ({ matchId, teamIds, data }: Shown, teamDetails?: object) => {
    // Read from the store at the moment of the call, so the current configuration counts and the
    // calling screen does not render again when it changes.
    const { zkData } = store.getState().root.configData;
    Taxonomy.queue(TEAM_PREVIEW_INITIATOR, { journeyInitiator });
    if (zkData?.appConfigs?.sendCompleteCreateTeamTaxonomy) {
      // Spreading an undefined `teamDetails` adds nothing, so the key is absent from the event
      // rather than empty.
      Taxonomy.queue(T_TEAM_PREVIEW_CLICKED, { matchId, ...(teamDetails && { teamDetails }) });
    }
    const team: TeamPreviewParams = {
      matchId,
      teamIds,
      data,
      matchStatus: Match.MATCH_STATUS.UPCOMING,
      createTeam: true,
    };
    navigation.navigate(Screen.TEAM_PREVIEW, team);
  };
}
