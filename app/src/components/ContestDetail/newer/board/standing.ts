import type { TeamRankState } from '@/components/Leaderboard/leaderboardModel';
import { hasPrize, type Mark, markOf } from '@/components/Leaderboard/row/markOf';
import { Contest } from '@/core/constants/Contest';
import { Match } from '@/core/constants/Match';
import { base } from '@/ui/theme/DesignTokens';

const { MY_TEAM, EXPERT_TEAM } = Contest.TEAM_TYPE;
const { LIVE, COMPLETED } = Match.MATCH_STATUS;

export type StandingRules = {
  matchStatus?: number;
  /** In a contest for practice the first rank is all that there is to win. */
  isPractice: boolean;
  /** The last rank that wins; 0 where none does. */
  lastPrize: number;
  /** The user's winning teams stand out. An experiment can switch it off. */
  highlights: boolean;
};

export type Standing = {
  mark: Mark | null | undefined;
  /** How a team of the user's does, where that is to be seen at once. */
  success: 'wouldWin' | 'hasWon' | null;
  colour?: string;
};

/** How a row looks: what the team has won, or would win if the match ended now. */
export function standingOf(team: TeamRankState, rules: StandingRules): Standing {
  const { data, teamType } = team;
  const { matchStatus, isPractice, lastPrize, highlights } = rules;
  const isWinner = hasPrize(data) || (isPractice && data.rank === 1);
  const isOver = matchStatus === COMPLETED;
  const isOwn = teamType === MY_TEAM;
  const hasWon = isOver && isWinner;
  const wouldWin = matchStatus === LIVE && data.rank > 0 && data.rank <= lastPrize;
  const success = isOwn && highlights ? (hasWon ? 'hasWon' : wouldWin ? 'wouldWin' : null) : null;
  const ofWinner = data.rank === 1 ? 'trophy' : 'badge';
  return {
    mark: isOver ? (isWinner ? ofWinner : null) : matchStatus === LIVE ? markOf(team, { matchStatus }) : null,
    success,
    colour:
      teamType === EXPERT_TEAM
        ? base.primary960
        : success
          ? base.secondary920
          : isOwn
            ? base.yellow950
            : undefined,
  };
}
