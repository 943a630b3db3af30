/*
 * Draws the tinted strip with a contest's own message, under a dashed line, with a picture before
 * the text if the contest has one. The content is built once and then put into one of two
 * wrappers: a plain view, or a button when onPress is given. The chevron follows the same
 * condition, so it shows only where a touch does something.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import type { ContestRecord } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';
import { DownChevron } from '../../olderCards/ordinary/DownChevron';

type ContestLineProps = {
  contest: ContestRecord;
  text?: string;
  color?: string;
  /** 0: as many as the text takes. */
  lines?: number;
  onPress?: () => void;
};

/** What a contest says of itself, on a strip below its card. */
export function ContestLine({ contest, text, color = base.primary0, lines = 1, onPress }: ContestLineProps) {
  // Missing and empty text both remove the whole strip, even if there is a picture. Callers can
  // therefore pass an optional field straight in.
  if (!text) return null;
  const picture = contest.displayAttributes?.conLineImgUrl;
  const strip = (
    <>
      <Svg width="100%" height={1} style={styles.divider}>
        <Line x2="100%" y1={0.5} y2={0.5} stroke={colors.backgroungGrayLighter2} strokeDasharray="4" />
      </Svg>
      {picture ? (
        <Picture
          uri={picture}
          contentFit="contain"
          testID={TestIds.ContestsV2.contestLineImg(contest.contestId)}
          style={styles.picture}
        />
      ) : null}
      <CardText
        id={TestIds.ContestsV2.contestLineText(contest.contestId)}
        weight="medium"
        size={11}
        color={color}
        lines={lines}
        style={styles.text}
      >
        {text}
      </CardText>
      {onPress ? <DownChevron color={color} /> : null}
    </>
  );
  if (!onPress) return <View style={styles.strip}>{strip}</View>;
  return (
    <TouchableOpacity role="button" onPress={onPress} style={styles.strip}>
      {strip}
    </TouchableOpacity>
  );
}

/**
 * The divider is positioned absolutely, so it takes no place among the centred items. Its line
 * runs at y = 0.5 in a drawing 1 high, so that a stroke of width 1 fits exactly instead of being
 * cut in half.
 */
const styles = StyleSheet.create({
  strip: {
    minHeight: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingVertical: 6,
    backgroundColor: base.primary960,
  },
  divider: { position: 'absolute', top: 0 },
  picture: { width: 18, height: 18 },
  text: { maxWidth: '75%', textAlign: 'center' },
});
