import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import type { ContestRecord } from '@/core/records/contests';
import { motion } from '@/ui/common/motion';
import { Picture } from '@/ui/common/Picture';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';

type PrizeIncreasedLineProps = {
  contest: ContestRecord;
  fromContestDetailPage?: boolean;
  /** The first prize has counted up: now the line may tell of it. */
  prizeAnimationDone: boolean;
  /** Without the dashed line that parts it from a newer card. */
  oldCard?: boolean;
};

const { ContestsV2 } = TestIds;
const TIMES = 3;
const { width } = windowSize;
const BAND = width * 0.0888;
/** Out of the band, also on a tablet. */
const AWAY = Math.max(50, BAND);

/** Moves the news into the place of the contest's own line, and back again, three times. */
function useTurns(isRunning: boolean) {
  const [position] = useState(() => new Animated.Value(0));
  const [isHidden] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isRunning) return;
    const to = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, ...motion });
    const turn = Animated.sequence([
      to(position, 0.33, 1000),
      // The line goes from below to above the band while nobody sees it.
      to(isHidden, 1, 10),
      to(position, 0.66, 2000),
      to(isHidden, 0, 10),
      to(position, 1, 1000),
      to(position, 1, 2000),
      to(position, 0, 10),
    ]);
    const turns = Animated.loop(turn, { iterations: TIMES });
    turns.start();
    return () => {
      turns.reset();
    };
  }, [isRunning, position, isHidden]);

  const travel = (outputRange: number[]) => [
    { translateY: position.interpolate({ inputRange: [0, 0.33, 0.66, 1], outputRange }) },
  ];
  return {
    news: { transform: travel([-AWAY, 0, 0, AWAY]) },
    own: {
      transform: travel([0, AWAY, -AWAY, 0]),
      opacity: isHidden.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }),
    },
  };
}

/** The contest's own line. After its first prize was raised, the line takes turns with that news. */
export function PrizeIncreasedLine(props: PrizeIncreasedLineProps) {
  const { contest, fromContestDetailPage, prizeAnimationDone, oldCard } = props;
  const { contestId, displayAttributes } = contest;
  const { conLine, conLineImgUrl, prizeEditedRealTime } = displayAttributes ?? {};
  const turns = useTurns(!!conLine && !!prizeEditedRealTime && prizeAnimationDone && !fromContestDetailPage);
  if (!conLine) return null;
  const lines = [
    {
      id: ContestsV2.enhancedContestPrizeIncreaseText(contestId),
      text: '1st Prize has now Increased',
      style: turns.news,
    },
    { id: ContestsV2.contestLineText(contestId), text: conLine, style: turns.own },
  ];
  return (
    <View style={[styles.strip, oldCard && !fromContestDetailPage && styles.hanging]}>
      {oldCard ? null : (
        <Svg width="100%" height={1} style={styles.divider}>
          <Line x2="100%" y1={0.5} y2={0.5} stroke="rgba(0,0,0,0.1)" strokeDasharray="4" />
        </Svg>
      )}
      <View style={styles.band}>
        {lines.map(({ id, text, style }) => (
          <Animated.View key={id} style={[styles.line, style]}>
            {conLineImgUrl ? (
              <Picture
                uri={conLineImgUrl}
                contentFit="contain"
                testID={ContestsV2.contestLineImg(contestId)}
                style={styles.picture}
              />
            ) : null}
            <CardText id={id} weight="bold" size={12} color={colors.textBlue} lines={1} style={styles.text}>
              {text}
            </CardText>
          </Animated.View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { overflow: 'hidden', backgroundColor: '#d9f1fe' },
  /** From under the rounded corners of its card. */
  hanging: { marginTop: -8, paddingTop: 8, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  band: { height: BAND, overflow: 'hidden' },
  divider: { position: 'absolute', top: 0 },
  line: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  picture: { width: width * 0.0555, height: width * 0.0555 },
  text: { flexShrink: 1, maxWidth: width * 0.75 },
});
