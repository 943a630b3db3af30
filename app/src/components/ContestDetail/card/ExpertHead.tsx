/*
 * Shows the expert of a contest: a name tag and a badge on the top row, then the picture, the name
 * and a short text. A play button lies over the picture when the contest has a video link.
 * Pressing it sets a flag kept in ExpertHead, which mounts the player, and the player's close
 * callback clears the flag again.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { LAUNCH_POINTS, VideoPlayer } from '@/ui/web/VideoPlayer';
import { ExpertFigure } from '../../Commons/ExpertFigure';
import { useContestPlace } from '../../Contests/contestPlace';
import { ContestLBBadge } from '../../Contests/leaderboard/ContestLBBadge';
import { SlantedRibbon } from '../../Contests/olderCards/expert/SlantedRibbon';
import { FoldedTag } from '../../Contests/olderCards/FoldedTag';

const ids = TestIds.BTExpert;

/** A contest that pays VIPs more has a ribbon of its own. */
function NameTag({ contest: { contestId, contestDisplayName, prizeDetails } }: { contest: ContestRecord }) {
  // Without a name there is no tag, but the top row keeps its minimum height of 30.
  if (!contestDisplayName) return null;
  const id = ids.bteContestName(contestId);
  // A vipMultiplier that is missing or 0 leads to the slanted ribbon. Both forms carry the same
  // id.
  return prizeDetails?.vipMultiplier ? (
    <FoldedTag id={id} text={contestDisplayName} tone="pink" />
  ) : (
    <SlantedRibbon id={id} text={contestDisplayName} maxWidth="100%" />
  );
}

/** Who has to be beaten, in a picture, a few words and a video. */
export function ExpertHead({ contest }: { contest: ContestRecord }) {
  // The contest's own lbDetails are used only where the place has none defined. They decide both
  // whether the badge appears and what it is given.
  const { matchId, lbDetails = contest.lbDetails } = useContestPlace();
  // The player exists only while this is true, so each opening mounts a new one.
  const [isVideoOpen, setVideoOpen] = useState(false);
  // The empty default for expertName matters because toUpperCase is called on it below and would
  // throw on undefined.
  const { contestId, expertName = '', expertImgUrl, expertVideoLink, contestDetailsOnTile } = contest;
  // The link is checked again beside the flag, so the player also goes away if the contest loses
  // its link while the video is open.
  return (
    <View>
      <View style={styles.top}>
        <NameTag contest={contest} />
        {contest.contestCardIcon || lbDetails ? (
          <View style={styles.badge}>
            <ContestLBBadge contest={contest} lbDetails={lbDetails} />
          </View>
        ) : null}
      </View>
      <View style={styles.expert}>
        <ExpertFigure uri={expertImgUrl} width={60} height={85} shownHeight={85} testID="expert-image" />
        {expertVideoLink ? (
          <TouchableOpacity
            {...setTestIdPlatform(ids.bteContestDetailCardVideoClick(contestId), 'Play the video')}
            role="button"
            hitSlop={6}
            onPress={() => setVideoOpen(true)}
            style={styles.video}
          >
            <Icon name="play-circle" size={33.5} color={colors.bgRed} />
          </TouchableOpacity>
        ) : null}
        <View style={styles.texts}>
          <CardText id="expert-name" weight="bold" size={15} color={colors.textGrayDarker9} lines={1}>
            {expertName.toUpperCase()}
          </CardText>
          <CardText
            id="expert-details-tile"
            size={12}
            color={colors.textGrayDarker4}
            style={styles.challenge}
          >
            {contestDetailsOnTile}
          </CardText>
        </View>
      </View>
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
 * The margins of -12 cancel the 12 of side padding that BTEContestDetailCard gives its card, so
 * the tag and the picture reach the left edge; a change there has to be repeated here. The
 * automatic margin pushes the badge to the right even when no tag stands before it. The play
 * button is placed absolutely and takes no room in the row, so the texts begin 14 after the
 * picture.
 */
const styles = StyleSheet.create({
  top: { minHeight: 30, flexDirection: 'row', alignItems: 'center', gap: 10, marginLeft: -12 },
  badge: { marginLeft: 'auto' },
  expert: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    marginLeft: -12,
    marginTop: 4,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter7,
  },
  video: {
    position: 'absolute',
    left: 2,
    bottom: 2,
    borderRadius: 17,
    backgroundColor: colors.bgWhite,
  },
  texts: { flex: 1, alignSelf: 'center', gap: 5, marginLeft: 14 },
  challenge: { lineHeight: 17 },
});
