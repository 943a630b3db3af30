/*
 * Draws a box of the given size, filled by the expert's picture, with the video button and a name
 * strip laid over it. Picture, button and name each drop out when the contest lacks them, but the
 * box keeps its size, so its neighbours stay in place.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { ExpertVideo } from './ExpertVideo';

type ExpertPortraitProps = {
  contest: ContestRecord;
  width: number;
  height: number;
  nameWidth?: number;
  nameColor?: string;
  videoSize?: number;
};

/**
 * One blue at full, 80 % (cc is 204 of 255) and zero opacity: the strip fades to the right without
 * changing hue.
 */
const NAVY = ['#0f193e', '#0f193ecc', '#0f193e00'] as const;
const across = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

/** Who has to be beaten, with name and video, at the lower left of a card. */
export function ExpertPortrait({
  contest,
  width,
  height,
  nameWidth = 120,
  nameColor = colors.textWhite,
  videoSize = 33.5,
}: ExpertPortraitProps) {
  const { contestId, expertName, expertImgUrl } = contest;
  return (
    <View style={[styles.place, { width, height }]}>
      {expertImgUrl ? <Picture uri={expertImgUrl} testID="expert-image" style={styles.picture} /> : null}
      <ExpertVideo
        id={TestIds.BTExpert.bteContestCardVideoClick(contestId)}
        contest={contest}
        size={videoSize}
        style={styles.video}
      />
      {expertName ? (
        <LinearGradient colors={NAVY} {...across} style={[styles.strip, { width: nameWidth }]}>
          <CardText id="expert-name" weight="bold" size={10} color={nameColor} lines={1}>
            {`${expertName.toUpperCase()} \u00a0`}
          </CardText>
        </LinearGradient>
      ) : null}
    </View>
  );
}

/**
 * Heights are measured from the bottom edge: the strip covers 6 to 24 (6 + 18), so the video
 * button at 28 stays clear of it by 4.
 */
const styles = StyleSheet.create({
  place: { alignSelf: 'flex-end' },
  picture: { width: '100%', height: '100%', borderBottomLeftRadius: 8 },
  video: { position: 'absolute', left: 4, bottom: 28 },
  strip: {
    position: 'absolute',
    left: 0,
    bottom: 6,
    justifyContent: 'center',
    height: 18,
    paddingLeft: 6,
  },
});
