/*
 * Draws the banner of a series: a picture as its ground, with a video button on the left and the
 * ways to the rules and to play on the right. Which of these appear depends on the series data,
 * and each is decided by itself. The one piece of state is whether the video plays; the player is
 * mounted while it does and switches it off through its close callback.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Screen } from '@/core/constants/Screen';
import type { SeriesLeaderboardPage } from '@/core/records/leaderboards';
import type { Sport } from '@/core/records/matches';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { fill } from '@/ui/common/fill';
import { Picture } from '@/ui/common/Picture';
import { Icon } from '@/ui/icons/Icon';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { LAUNCH_POINTS, VideoPlayer } from '@/ui/web/VideoPlayer';
import { PlayNowButton } from './PlayNowButton';

const { BTE_LEADERBOARD } = TaxonomyEvents;

type SeriesLeaderboardBannerProps = {
  /**
   * Just these four fields are needed, so a caller without a whole SeriesLeaderboardPage can use
   * the banner too.
   */
  otherData: Pick<
    SeriesLeaderboardPage,
    'seriesBannerUrl' | 'expertSeriesVideoLink' | 'seriesPhasedOut' | 'seriesCompleted'
  >;
  seriesId: number;
  sportsType: Sport;
};

export function SeriesLeaderboardBanner({ otherData, seriesId, sportsType }: SeriesLeaderboardBannerProps) {
  // The two flags act apart: a phased out series loses HOW TO PLAY, a completed one loses PLAY
  // NOW. A missing flag counts as false and leaves its button in place.
  const { expertSeriesVideoLink: video, seriesPhasedOut, seriesCompleted } = otherData;
  // A URL of nothing but spaces becomes empty here and draws no picture, just like a missing one;
  // the dark ground of the banner then shows.
  const picture = otherData.seriesBannerUrl?.trim();
  const [isPlaying, setPlaying] = useState(false);
  return (
    <View style={styles.banner}>
      {picture ? <Picture uri={picture} contentFit="contain" style={styles.ground} /> : null}
      {video ? (
        <TouchableOpacity
          role="button"
          aria-label="Play the video"
          hitSlop={8}
          onPress={() => {
            Taxonomy.queue(BTE_LEADERBOARD.T_BTE_SERIES_LEADERBOARD_VIDEO_ICON_CLICK, { videoId: video });
            // This mounts the player below. It needs video as well, so it goes away if the link
            // does, even while isPlaying is still true.
            setPlaying(true);
          }}
        >
          <Icon name="play-circle" size={34} color={colors.textWhite} />
        </TouchableOpacity>
      ) : null}
      <View style={styles.space} />
      {seriesPhasedOut ? null : (
        <TouchableOpacity
          role="button"
          onPress={() => {
            Taxonomy.queue(BTE_LEADERBOARD.T_BTE_SERIES_LEADERBOARD_HOWTOPLAY__CLICK, {});
            NavigationService.navigate(Screen.SERIES_LB_HOW_TO_PLAY, { seriesId });
          }}
          style={styles.howTo}
        >
          <CardText weight="medium" size={12} color={colors.textWhite}>
            HOW TO PLAY
          </CardText>
        </TouchableOpacity>
      )}
      {seriesCompleted ? null : <PlayNowButton sportsType={sportsType} />}
      {video && isPlaying ? (
        <VideoPlayer
          videoCode={video}
          launchPoint={LAUNCH_POINTS.BTE_SERIES_LEADERBOARD}
          close={() => setPlaying(false)}
        />
      ) : null}
    </View>
  );
}

/**
 * The height follows from the width: 360 wide gives 150 high. space grows between the video button
 * and the others, which keeps those at the right edge even without a video.
 */
const styles = StyleSheet.create({
  ground: fill,
  banner: {
    width: '100%',
    aspectRatio: 2.4,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 8,
    padding: 10,
    backgroundColor: colors.bgBlueDarker2,
  },
  space: { flex: 1 },
  howTo: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: colors.bgYellow,
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
});
