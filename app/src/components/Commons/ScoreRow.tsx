import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import type { FootballScore } from '@/core/helpers/common/matchStatus';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { cardTextScale } from '@/ui/text/cardTextScale';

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
  const points = [common, styles.scoreTextStyle];
  return (
    <View {...setTestIdPlatform(`match-status${matchId}`)} style={styles.statusStringContainer}>
      <View style={styles.team1Container}>
        {showTeamNames ? (
          <Text maxFontSizeMultiplier={cardTextScale} style={common}>
            {team1Name.toUpperCase()}
          </Text>
        ) : null}
        <Text maxFontSizeMultiplier={cardTextScale} style={points}>
          {team1Score}
        </Text>
      </View>
      <View style={styles.timeContainer}>
        <Text maxFontSizeMultiplier={cardTextScale} numberOfLines={1} style={[common, styles.timeText]}>
          {time}
        </Text>
      </View>
      <View style={styles.team2Container}>
        <Text maxFontSizeMultiplier={cardTextScale} style={points}>
          {team2Score}
        </Text>
        {showTeamNames ? (
          <Text maxFontSizeMultiplier={cardTextScale} style={common}>
            {team2Name.toUpperCase()}
          </Text>
        ) : null}
      </View>
    </View>
  );
}
