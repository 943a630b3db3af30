/*
 * Draws the expert's picture with a play button and a name strip laid over it, each only if the
 * contest has the data for it. A touch on the button queues an analytics event and sets local
 * state, which mounts the video player; closing the player clears the state and unmounts it. The
 * match id for the player's analytics comes from the surrounding contest place.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Picture } from '@/ui/common/Picture';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { LAUNCH_POINTS, VideoPlayer } from '@/ui/web/VideoPlayer';
import { useContestPlace } from '../../contestPlace';

type ExpertPortraitProps = {
  contest: ContestRecord;
  width: number;
  height: number;
  nameWidth?: number;
  nameColor?: string;
  videoSize?: number;
};

/**
 * One navy in three strengths: opaque, then alpha `cc` (204 of 255, so 80%), then fully clear. The
 * strip behind the name thus fades out into the picture.
 */
const NAVY = ['#0f193e', '#0f193ecc', '#0f193e00'] as const;
/**
 * Equal `y` values make the gradient run straight from left to right.
 */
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
  const { matchId } = useContestPlace();
  const [isVideoOpen, setVideoOpen] = useState(false);
  const { contestId, expertName, expertImgUrl, expertVideoLink } = contest;
  // The event is queued for each touch on the button, before the player mounts.
  const openVideo = () => {
    Taxonomy.queue(TaxonomyEvents.BTE_CONTEST.T_BTE_VIDEO_LINK_CLICK);
    setVideoOpen(true);
  };
  // The outer view has a fixed size, so the card's layout holds even without a picture. Button and
  // strip are positioned absolutely and come after the picture, which puts them on top of it. The
  // button's radius is half its icon size, 16.75 for the default 33.5, so that its white
  // background is round. The player also needs the link itself: if that goes away while the state
  // is still open, the player goes too.
  return (
    <View style={[styles.place, { width, height }]}>
      {expertImgUrl ? <Picture uri={expertImgUrl} testID="expert-image" style={styles.picture} /> : null}
      {expertVideoLink ? (
        <TouchableOpacity
          {...setTestIdPlatform(TestIds.BTExpert.bteContestCardVideoClick(contestId), 'Video')}
          role="button"
          hitSlop={6}
          onPress={openVideo}
          style={[styles.video, { borderRadius: videoSize / 2 }]}
        >
          <Icon name="play-circle" size={videoSize} color={colors.bgRed} />
        </TouchableOpacity>
      ) : null}
      {expertName ? (
        <LinearGradient colors={NAVY} {...across} style={[styles.strip, { width: nameWidth }]}>
          <CardText id="expert-name" weight="bold" size={10} color={nameColor} lines={1}>
            {`${expertName.toUpperCase()} \u00a0`}
          </CardText>
        </LinearGradient>
      ) : null}
      {isVideoOpen && expertVideoLink ? (
        <VideoPlayer
          videoCode={expertVideoLink}
          launchPoint={LAUNCH_POINTS.BTE_CONTEST_TILE}
          taxonomyParams={{ contestId, matchId }}
          close={() => setVideoOpen(false)}
        />
      ) : null}
    </View>
  );
}

/**
 * `picture` rounds only its lower left corner, the one that lies in the corner of the card.
 */
const styles = StyleSheet.create({
  place: { alignSelf: 'flex-end' },
  picture: { width: '100%', height: '100%', borderBottomLeftRadius: 8 },
  video: { position: 'absolute', left: 4, bottom: 28, backgroundColor: colors.bgWhite },
  strip: {
    position: 'absolute',
    left: 0,
    bottom: 6,
    justifyContent: 'center',
    height: 18,
    paddingLeft: 6,
  },
});
