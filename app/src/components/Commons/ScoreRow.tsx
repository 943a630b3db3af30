/*
 * Lays out a football score in three parts: first team, playing time, second team. The second side
 * mirrors the first, so both scores stand next to the time. All styling comes from the caller, as
 * this component has no style sheet of its own.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import type { FootballScore } from '@/core/helpers/common/matchStatus';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';

type ScoreRowStyles = {
  statusStringContainer?: StyleProp<ViewStyle>;
  team1Container?: StyleProp<ViewStyle>;
  team2Container?: StyleProp<ViewStyle>;
  timeContainer?: StyleProp<ViewStyle>;
  commonTextStyle?: StyleProp<TextStyle>;
  scoreTextStyle?: StyleProp<TextStyle>;
  timeText?: StyleProp<TextStyle>;
};

type ScoreRowProps = {
  score: FootballScore;
  matchId: number;
  styles: ScoreRowStyles;
  showTeamNames?: boolean;
};

/** Both scores with the playing time between them. */
export function ScoreRow({ score, matchId, styles, showTeamNames = true }: ScoreRowProps) {
  const { team1Name, team1Score, time, team2Score, team2Name } = score;
  const common = styles.commonTextStyle;
  // The later style wins, so scoreTextStyle can override what the common style sets.
  const points = [common, styles.scoreTextStyle];
  // Holds the whole score as one phrase, such as "Reds 2, 45:00, 1 Blues". Team names stay in it
  // even when showTeamNames hides them, and keep their own case.
  const spoken = `${team1Name} ${team1Score}, ${time}, ${team2Score} ${team2Name}`;
  return (
    <View {...setTestIdPlatform(`match-status${matchId}`, spoken)} style={styles.statusStringContainer}>
      <View style={styles.team1Container}>
        {showTeamNames ? <CardText style={common}>{team1Name.toUpperCase()}</CardText> : null}
        <CardText style={points}>{team1Score}</CardText>
      </View>
      <View style={styles.timeContainer}>
        <CardText lines={1} style={[common, styles.timeText]}>
          {time}
        </CardText>
      </View>
      <View style={styles.team2Container}>
        <CardText style={points}>{team2Score}</CardText>
        {showTeamNames ? <CardText style={common}>{team2Name.toUpperCase()}</CardText> : null}
      </View>
    </View>
  );
}
