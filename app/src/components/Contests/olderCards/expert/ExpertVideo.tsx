/*
 * Shows a play button for a contest with a video link, and mounts the player only while isOpen is
 * true. A touch queues an event and opens it; the player's close callback unmounts it again.
 */
import { useState } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { colors } from '@/ui/theme/LegacyTheme';
import { LAUNCH_POINTS, VideoPlayer } from '@/ui/web/VideoPlayer';
import { useContestPlace } from '../../contestPlace';

type ExpertVideoProps = { id: string; contest: ContestRecord; size: number; style?: StyleProp<ViewStyle> };

/** Plays what the expert has to say, where there is a video. */
export function ExpertVideo({ id, contest, size, style }: ExpertVideoProps) {
  const { matchId } = useContestPlace();
  const [isOpen, setOpen] = useState(false);
  const { contestId, expertVideoLink } = contest;
  // Must stay below the hooks: React needs the same hooks on each render, even if the link comes
  // or goes.
  if (!expertVideoLink) return null;
  const play = () => {
    Taxonomy.queue(TaxonomyEvents.BTE_CONTEST.T_BTE_VIDEO_LINK_CLICK);
    setOpen(true);
  };
  // Half the size as radius makes a circle, 14.25 for a size of 28.5. The caller's style comes
  // last and can override it.
  return (
    <>
      <TouchableOpacity
        {...setTestIdPlatform(id, 'Video')}
        role="button"
        hitSlop={6}
        onPress={play}
        style={[{ borderRadius: size / 2, backgroundColor: colors.bgWhite }, style]}
      >
        <Icon name="play-circle" size={size} color={colors.bgRed} />
      </TouchableOpacity>
      {isOpen ? (
        <VideoPlayer
          videoCode={expertVideoLink}
          launchPoint={LAUNCH_POINTS.BTE_CONTEST_TILE}
          taxonomyParams={{ contestId, matchId }}
          close={() => setOpen(false)}
        />
      ) : null}
    </>
  );
}
