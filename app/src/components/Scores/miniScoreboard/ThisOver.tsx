/*
 * Draws the last few balls as round chips in a strip that scrolls sideways. Each ball's text
 * decides its colours, and the strip jumps to its end whenever its content changes width, so the
 * newest ball is in view.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * Of ten balls the first two are dropped, and the third gets position 1.
 */
const SHOWN = 8;

/**
 * Looks for characters inside the text, so a mark with more than the figure counts too. Case
 * matters: "wd" is no wicket. If a text holds both a W and a 4 or 6, the boundary's fill wins but
 * the letters stay white.
 */
function chipOf(ball: string) {
  const isWicket = ball.includes('W');
  const isBoundary = ball.includes('6') || ball.includes('4');
  return {
    fill: isBoundary ? colors.bgOrange : isWicket ? colors.bgWicket : colors.bgWhite,
    color: isWicket ? colors.textWhite : colors.textGrayDarker9,
  };
}

/**
 * Position counts from 1 among the balls shown, not among all that were sent.
 */
function Ball({ ball, position }: { ball: string; position: number }) {
  const { fill, color } = chipOf(ball);
  return (
    <View style={[styles.ball, { backgroundColor: fill }]}>
      <CardText id={TestIds.ScoreBoard.ballInfo(position)} size={11} weight="bold" color={color} lines={1}>
        {ball}
      </CardText>
    </View>
  );
}

/** The latest balls, the newest last. */
export function ThisOver({ balls }: { balls: readonly string[] }) {
  const strip = useRef<ScrollView>(null);
  return (
    <View style={styles.strip}>
      <CardText size={12} color={colors.textGrayLighter3}>
        This Over
      </CardText>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={() => strip.current?.scrollToEnd({ animated: false })}
        contentContainerStyle={styles.balls}
      >
        {balls.slice(-SHOWN).map((ball, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a ball is its place in the over
          <Ball key={index} ball={String(ball)} position={index + 1} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  balls: { gap: 6 },
  ball: { width: 26, height: 26, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
});
