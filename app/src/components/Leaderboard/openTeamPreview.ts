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
  /** The user's own team can't be edited from there. */
  selectable?: boolean;
  /** What the page calls an expert's team. */
  expertType?: string;
};

/** What others have chosen stays their secret until the match begins. */
export const isSecret = ({ teamType }: TeamRankState, matchStatus: number | undefined) =>
  teamType !== Contest.TEAM_TYPE.MY_TEAM && matchStatus === Match.MATCH_STATUS.UPCOMING;

export const refusal = ErrorConstants.TEAM_PREVIEW_NOT_ALLOWED;
export const refuseTeam = () =>
  showTopToast({
    text: refusal,
    icon: 'warning',
    iconColor: colors.toastRed,
    durationMs: Config.TOAST_DURATION,
  });

/** Shows a team's players, if they may be seen. */
export function openTeamPreview(team: TeamRankState, opened: Opened) {
  const { data, teamType } = team;
  const { matchId, contestId, matchStatus, routeKey, reportsTeams, selectable, expertType } = opened;
  if (!NavigationService.isInFront(routeKey)) return;
  const isRefused = isSecret(team, matchStatus);
  Taxonomy.queue(TEAM_PREVIEW_INITIATOR, { journeyInitiator: 'leaderboard' });
  if (reportsTeams) {
    Taxonomy.queue(T_TEAM_PREVIEW_CLICKED, {
      teamDetails: data,
      matchId,
      teamFlag: getTeamFlagForTaxonomy(teamType),
      ...(isRefused && { error: { errorMessage: refusal } }),
    });
  }
  if (isRefused) {
    refuseTeam();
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
    teamType: teamType === Contest.TEAM_TYPE.EXPERT_TEAM ? (expertType ?? teamType) : teamType,
    selectable,
  });
}
