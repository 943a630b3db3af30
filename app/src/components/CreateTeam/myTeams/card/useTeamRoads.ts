/*
 * Builds the tap handlers of one team card, which report the tap to analytics and then navigate
 * with the team's id and the match taken from place. Preview, duplicate and edit first check that
 * this screen is still in front, so a second tap after a road is taken does nothing. Duplicate and
 * edit share one navigation helper, while substitutes passes its own parameters to the same
 * loading screen.
 */
import { useRoute } from '@react-navigation/native';
import { Match } from '@/core/constants/Match';
import { Screen } from '@/core/constants/Screen';
import type { UserTeam } from '@/core/records/teams';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { reachedLimit, refuseNewTeam } from '../teamLimit';
import type { TeamsPlace } from '../teamsPlace';

const { MY_TEAMS, SUBSTITUTE, TEAM_PREVIEW } = TaxonomyEvents;

/** Where a team's card leads. Once one of the roads is taken, the others are closed until the user is back. */
export function useTeamRoads(team: UserTeam, place: TeamsPlace) {
  // The store itself, not a selected value: state is read at the moment of the tap, so the limit
  // and the analytics flag are not those of an earlier render.
  const { getState } = useAppStore();
  const { key } = useRoute();
  const { matchId, isDYW, picture } = place;
  const teamId = team.userTeamId;

  // The two flags are always opposite: build(true) sends duplicate true and edit false,
  // build(false) the reverse.
  const build = (duplicate: boolean) =>
    NavigationService.navigate(Screen.CHOOSE_TEAM_LOADING, {
      matchId,
      teamId,
      duplicate,
      edit: !duplicate,
      isDYW,
    });

  return {
    preview(selectable: boolean) {
      if (!NavigationService.isInFront(key)) return;
      Taxonomy.queue(TEAM_PREVIEW.TEAM_PREVIEW_INITIATOR, { journeyInitiator: 'my_team' });
      if (getState().root.configData.zkData?.appConfigs?.sendCompleteCreateTeamTaxonomy) {
        Taxonomy.queue(TEAM_PREVIEW.T_TEAM_PREVIEW_CLICKED, { matchId, teamDetails: team });
      }
      NavigationService.navigate(Screen.TEAM_PREVIEW, {
        matchStatus: Match.MATCH_STATUS.UPCOMING,
        matchId,
        teamId,
        teamName: team.userTeamName,
        selectable,
        fromMyTeams: true,
      });
    },
    duplicate() {
      if (!NavigationService.isInFront(key)) return;
      Taxonomy.queue(MY_TEAMS.T_TEAM_DUPLICATE_CLICKED, { matchId, team });
      // The click is reported even when the copy is refused. With three teams and a limit of three
      // this is 3, and a toast takes the place of the navigation.
      const limit = reachedLimit(getState(), matchId);
      if (limit) refuseNewTeam(limit);
      else build(true);
    },
    edit() {
      if (!NavigationService.isInFront(key)) return;
      Taxonomy.queue(MY_TEAMS.T_TEAM_EDIT_CLICKED, { matchId, team });
      build(false);
    },
    substitutes(ctaText: 'add' | 'edit') {
      Taxonomy.queue(SUBSTITUTE.CLICK_ADD_EDIT_SUBSTITUTE_FROM_MY_TEAM, { ctaText, matchId });
      NavigationService.navigate(Screen.CHOOSE_TEAM_LOADING, {
        matchId,
        teamId,
        substitute: true,
        edit: true,
        duplicate: false,
        isDYW,
        dywBackGroundImageUrl: picture,
      });
    },
  };
}
