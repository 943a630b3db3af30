/*
 * Puts a bold name and the points behind it into the shared bar, whatever the status of the match.
 * The two exported headers differ in where the name comes from.
 */
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { HeaderBar } from './HeaderBar';

type PointsHeaderProps = { name?: string; totalPoints: number | string; handleScreenClose: () => void };

function PointsHeader({ name, totalPoints, handleScreenClose }: PointsHeaderProps) {
  return (
    <HeaderBar close={handleScreenClose}>
      <CardText size={14} lines={1} color={colors.textWhite}>
        <CardText weight="bold">{name}</CardText>
        {` ${totalPoints} Points`}
      </CardText>
    </HeaderBar>
  );
}

/** The best team that the match has allowed. */
export const UltimateTeamHeader = (props: Omit<PointsHeaderProps, 'name'>) => (
  <PointsHeader name="Ultimate Team" {...props} />
);

/**
 * `name` is left out because the props are spread after it: one passed along would replace the
 * side's name.
 */
type LiveMatchTeamHeaderProps = Omit<PointsHeaderProps, 'name'> & { team1Name: string };

/** One side of a live match. */
export const LiveMatchTeamHeader = ({ team1Name, ...props }: LiveMatchTeamHeaderProps) => (
  <PointsHeader name={team1Name} {...props} />
);
