/*
 * Stacks a team above its points. A plain string gets the shared look and the test id here, while
 * any other node is placed untouched.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * The teamId counts only for a string; an element has to bring its own id.
 */
type TeamLinesProps = { team: ReactNode; teamId?: string; points: string; pointsId?: string };

/**
 * Exported so that callers passing an element can give it the same look.
 */
export const teamLook = { weight: 'medium', size: 12, color: colors.textGrayDarker8 } as const;

/** A team's name over its points. */
export const TeamLines = ({ team, teamId, points, pointsId }: TeamLinesProps) => (
  <View style={styles.lines}>
    {typeof team === 'string' ? (
      <CardText id={teamId} {...teamLook} lines={1}>
        {team}
      </CardText>
    ) : (
      team
    )}
    <CardText id={pointsId} size={11} color={colors.textGrayDarker4} lines={1}>
      {points}
    </CardText>
  </View>
);

const styles = StyleSheet.create({ lines: { flex: 1, gap: 4 } });
