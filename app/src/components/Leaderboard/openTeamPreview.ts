import { Config } from '@/core/constants/Config';
import { Contest } from '@/core/constants/Contest';
import { Error as ErrorConstants } from '@/core/constants/Error';
import { Match } from '@/core/constants/Match';
import { Screen } from '@/core/constants/Screen';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { colors } from '@/ui/theme/LegacyTheme';
import { showTopToast } from '@/ui/toast/showTopToast';
import { getTeamFlagForTaxonomy } from '../CreateTeam/getTeamFlagForTaxonomy';
import type { TeamRankState } from './leaderboardModel';

const { TEAM_PREVIEW_INITIATOR, T_TEAM_PREVIEW_CLICKED } = TaxonomyEvents.TEAM_PREVIEW;

type Opened = {
  matchId: number;
  contestId: number;
  matchStatus?: number;
  /** Of the screen that is asked: a second tap finds it no longer in front. */
  routeKey: string;
  reportsTeams: boolean;
};

/** Shows a team's players. What others have chosen stays their secret until the match begins. */
export function openTeamPreview({ data, teamType }: TeamRankState, opened: Opened) {
  const { matchId, contestId, matchStatus, routeKey, reportsTeams } = opened;
  if (!NavigationService.isInFront(routeKey)) return;
  const isSecret = teamType !== Contest.TEAM_TYPE.MY_TEAM && matchStatus === Match.MATCH_STATUS.UPCOMING;
  const text = ErrorConstants.TEAM_PREVIEW_NOT_ALLOWED;
  Taxonomy.queue(TEAM_PREVIEW_INITIATOR, { journeyInitiator: 'leaderboard' });
  if (reportsTeams) {
    Taxonomy.queue(T_TEAM_PREVIEW_CLICKED, {
      teamDetails: data,
      matchId,
      teamFlag: getTeamFlagForTaxonomy(teamType),
      ...(isSecret && { error: { errorMessage: text } }),
    });
  }
  if (isSecret) {
    showTopToast({ text, icon: 'warning', iconColor: colors.toastRed, durationMs: Config.TOAST_DURATION });
    return;
  }
  const { teamId, username, loginid, teamName } = data;
  NavigationService.navigate(Screen.TEAM_PREVIEW, {
    matchId,
    teamId,
    contestId,
    matchStatus,
    userName: username || loginid,
    teamName,
    teamType,
  });
}
