import { StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

type TeamLinesProps = { team: string; teamId?: string; points: string; pointsId?: string };

/** A team's name over its points. */
export const TeamLines = ({ team, teamId, points, pointsId }: TeamLinesProps) => (
  <View style={styles.lines}>
    <CardText id={teamId} weight="medium" size={12} color={colors.textGrayDarker8} lines={1}>
      {team}
    </CardText>
    <CardText id={pointsId} size={11} color={colors.textGrayDarker4} lines={1}>
      {points}
    </CardText>
  </View>
);

const styles = StyleSheet.create({ lines: { flex: 1, gap: 4 } });
