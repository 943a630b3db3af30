/*
 * Gathers from the store the match, the contest and the display details that the teams screen and
 * its cards work with. A match or contest that cannot be found is left undefined.
 */
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { getContestById } from '@/core/helpers/getContestById';
import { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import type { AppState } from '@/core/store/appStore';
import type { MyTeamParams } from './myTeamParams';

/** Match and contest that the teams are listed for, as they stood when the screen was opened. */
export type TeamsPlace = ReturnType<typeof teamsPlace>;

export function teamsPlace(
  { contests, joinedcontests, match: matches }: Pick<AppState, 'contests' | 'joinedcontests' | 'match'>,
  { matchId, contestId }: Pick<MyTeamParams, 'matchId' | 'contestId'>,
) {
  const match = getMatchDetailById(matchId, matches.list);
  // The joined contests are searched first, so their record wins when both lists hold the contest.
  const contest =
    contestId === undefined
      ? undefined
      : (getContestById(contestId, joinedcontests.list) ?? getContestById(contestId, contests.list));
  const { isDYW, assets } = match?.addInfo?.dYWProps ?? {};
  // TeamsPlace is derived from this object, so a field changed here changes the type for its
  // users.
  return {
    matchId,
    contestId,
    match,
    contest,
    isDYW: !isPlaystoreBuild && !!isDYW,
    picture: assets?.csBgImg,
  };
}
