import { StyleSheet } from 'react-native';
import { ScoreRow } from '@/components/Commons/ScoreRow';
import type { FootballScore } from '@/core/helpers/common/matchStatus';
import { CardText } from '@/ui/text/CardText';

type ScoreTextProps = {
  score: FootballScore | string | undefined;
  matchId: number;
  size: number;
  weight?: 'regular' | 'medium' | 'bold';
  color: string;
};

/** How a match stands: in one line of text, or as both sides' points with the time between them. */
export function ScoreText({ score, matchId, size, weight, color }: ScoreTextProps) {
  if (typeof score === 'object') {
    const text = { color, fontSize: size };
    return <ScoreRow score={score} matchId={matchId} styles={{ ...styles, commonTextStyle: text }} />;
  }
  // The innings being played stands last.
  return (
    <CardText size={size} weight={weight} color={color} lines={1} ellipsizeMode="head">
      {score}
    </CardText>
  );
}

const side = { flexDirection: 'row', gap: 6 } as const;
const styles = StyleSheet.create({
  statusStringContainer: { flexDirection: 'row', justifyContent: 'center', gap: 14 },
  team1Container: side,
  team2Container: side,
});
