import { isPlaystoreBuild } from '@/core/constants/flavour';
import { Screen } from '@/core/constants/Screen';
import { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import type { TeamJourney } from '../../CreateTeam/teamJourney';
import type { JoinFlow } from '../JoinFlow';

/** Without a team there is no join: the user builds one, and the join goes on with it. */
export function buildTeam(flow: JoinFlow, journey: TeamJourney) {
  const match = getMatchDetailById(journey.matchId, flow.store.getState().match.list);
  flow.close();
  Taxonomy.queue(TaxonomyEvents.CREATE_TEAM.T_CREATE_NEW_TEAM_JOIN_INITIATOR);
  NavigationService.navigate(Screen.CHOOSE_TEAM_LOADING, {
    ...journey,
    isDYW: isPlaystoreBuild ? undefined : match?.addInfo?.dYWProps?.isDYW,
  });
}
