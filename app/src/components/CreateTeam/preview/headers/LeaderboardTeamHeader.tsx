/*
 * Writes one line into the shared bar: the user, the team's name in brackets, and the points
 * unless the match is still upcoming.
 */
import { Match } from '@/core/constants/Match';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { HeaderBar } from './HeaderBar';

type LeaderboardTeamHeaderProps = {
  matchStatus?: number;
  userName: string;
  teamName: string;
  totalPoints: number | string;
  close: () => void;
};

/** Whose team it is, and what it has brought once the match has begun. */
export function LeaderboardTeamHeader(props: LeaderboardTeamHeaderProps) {
  const { matchStatus, userName, teamName, totalPoints, close } = props;
  // A missing status counts as begun, so the points show. "Ravi", "Team 1" and "81.50" give "Ravi
  // (Team 1) 81.50 Points".
  const points = matchStatus === Match.MATCH_STATUS.UPCOMING ? '' : ` ${totalPoints} Points`;
  return (
    <HeaderBar close={close}>
      <CardText id="player-team-points" size={14} weight="bold" lines={1} color={colors.textWhite}>
        {`${userName} (${teamName})${points}`}
      </CardText>
    </HeaderBar>
  );
}
