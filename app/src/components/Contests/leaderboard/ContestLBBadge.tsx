import { Image } from 'expo-image';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { formatPrizeForMatchTile } from '@/core/helpers/contest/money';
import type { ContestRecord, LbDetails } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { leaderboardOf } from '../contestFacts';
import { useContestPlace } from '../contestPlace';

/** The leaderboard that a contest counts for; it opens when it is touched. */
export function ContestLBBadge({ contest, lbDetails }: { contest?: ContestRecord; lbDetails?: LbDetails }) {
  const { seriesLeaderBoards, actions } = useContestPlace();
  const badge = leaderboardOf(contest, lbDetails, seriesLeaderBoards);
  if (!badge) return null;
  return (
    <TouchableOpacity
      {...setTestIdPlatform(TestIds.Bonanza.contestLBBadge(contest?.contestId ?? 0))}
      role="button"
      onPress={() => actions.openLeaderboard?.(badge)}
    >
      {badge.image ? (
        <Picture uri={badge.image} contentFit="contain" style={styles.picture} />
      ) : (
        <View
          style={[
            styles.pill,
            { backgroundColor: badge.isBlue ? colors.bgBlueDarker1 : colors.bgRedDarker5 },
          ]}
        >
          <CardText weight="bold" size={10} color={colors.textWhite}>
            WIN ₹{formatPrizeForMatchTile(badge.totalPrize, { isRestrictedSpace: true })}
          </CardText>
          <View style={styles.iconBox}>
            <Image source={require('@assets/images/bonanza/lb_icon.svg')} style={styles.icon} />
          </View>
        </View>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  picture: { width: windowSize.width * 0.24208, height: windowSize.width * 0.0555 },
  pill: { height: 18, flexDirection: 'row', alignItems: 'center', gap: 5, paddingLeft: 7, borderRadius: 3 },
  iconBox: {
    height: 18,
    width: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: 3,
    borderBottomRightRadius: 3,
    backgroundColor: colors.bgWhite,
  },
  icon: { width: 12, height: 12 },
});
