/*
 * Shows which leaderboard a contest counts for, as the leaderboard's own picture or else as a
 * small pill with its total prize. The contest, the details passed in and the series leaderboards
 * of the surrounding contest place go through leaderboardOf, and its answer decides whether
 * anything is drawn. That same answer is handed to the place's openLeaderboard on a touch, unless
 * the caller gives its own onPress.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { formatPrizeForMatchTile } from '@/core/helpers/money';
import type { ContestRecord, LbDetails } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { leaderboardOf } from '../contestFacts';
import { useContestPlace } from '../contestPlace';

type ContestLBBadgeProps = {
  /** Without one the badge stands for all contests of a match. */
  contest?: ContestRecord;
  lbDetails?: LbDetails;
  /** Takes the place of what the screen does at a touch. */
  onPress?: () => void;
};

/** The leaderboard that a contest counts for; it opens when it is touched. */
export function ContestLBBadge({ contest, lbDetails, onPress }: ContestLBBadgeProps) {
  const { seriesLeaderBoards, actions } = useContestPlace();
  const badge = leaderboardOf(contest, lbDetails, seriesLeaderBoards);
  // Many contests may have no leaderboard, so callers can put the badge in a row without checking
  // first.
  if (!badge) return null;
  // Serves as both fill and border of the pill, so its edge shows no seam; a badge with a picture
  // leaves it unused.
  const ground = badge.isBlue ? colors.bgBlueDarker1 : colors.bgRedDarker5;
  return (
    <TouchableOpacity
      {...setTestIdPlatform(TestIds.Bonanza.contestLBBadge(contest?.contestId ?? 0), 'Leaderboard')}
      role="button"
      hitSlop={HIT_SLOP}
      onPress={onPress ?? (() => actions.openLeaderboard?.(badge))}
    >
      {badge.image ? (
        <Picture uri={badge.image} contentFit="contain" style={styles.picture} />
      ) : (
        <View style={[styles.pill, { backgroundColor: ground, borderColor: ground }]}>
          <CardText weight="bold" size={10} color={colors.textWhite} style={styles.text}>
            {`WIN ₹${formatPrizeForMatchTile(badge.totalPrize, { isRestrictedSpace: true })}`}
          </CardText>
          <View style={styles.iconBox}>
            <Picture source={require('@assets/images/bonanza/lb_icon.svg')} style={styles.icon} />
          </View>
        </View>
      )}
    </TouchableOpacity>
  );
}

/**
 * The pill is only 18 high; 8 more above and below make a touch area of 34.
 */
const HIT_SLOP = { top: 8, bottom: 8, left: 8, right: 8 };

/**
 * The picture's size follows the window's width: at 360 it is about 87 by 20. It is worked out
 * once, when the module loads, so a later change of width does not reach it.
 */
const styles = StyleSheet.create({
  picture: { width: windowSize.width * 0.24208, height: windowSize.width * 0.0555 },
  pill: { height: 18, flexDirection: 'row', overflow: 'hidden', borderWidth: 1, borderRadius: 4 },
  text: { alignSelf: 'center', paddingHorizontal: 6 },
  iconBox: { width: 19, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.bgWhite },
  icon: { width: 12, height: 12 },
});
