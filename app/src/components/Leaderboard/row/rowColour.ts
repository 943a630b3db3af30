import { Contest } from '@/core/constants/Contest';
import { Match } from '@/core/constants/Match';
import { colors } from '@/ui/theme/LegacyTheme';
import type { TeamRankState } from '../leaderboardModel';

const { OTHERS_TEAM, EXPERT_TEAM } = Contest.TEAM_TYPE;
const { UPCOMING, COMPLETED } = Match.MATCH_STATUS;

const AHEAD = colors.bgGreenLighther1;
const BEHIND = colors.bgRedLighter1;

type Board = {
  matchStatus?: number;
  /** Everybody against everybody, against an expert, or each against a mark. */
  kind: 'ordinary' | 'expert' | 'score';
  expertRank?: number;
};

/** The user finds his teams by their colour, and sees in it whether they are ahead. The newer page has a rule of its own. */
export function rowColour(team: TeamRankState | undefined, index: number, board: Board): string | undefined {
  if (!team) return undefined;
  const { teamType, data } = team;
  const { kind, matchStatus, expertRank } = board;
  if (kind === 'score' && matchStatus === COMPLETED) return data.prizeAmount ? AHEAD : BEHIND;
  if (teamType === EXPERT_TEAM) return colors.bgBlueLighter1;
  if (teamType === OTHERS_TEAM) return index % 2 ? colors.bgBlueLighter3 : colors.bgRowColor1;
  if (matchStatus === UPCOMING) return BEHIND;
  if (expertRank !== undefined) return data.rank < expertRank ? AHEAD : BEHIND;
  return kind === 'ordinary' ? BEHIND : colors.bgRowColor1;
}
