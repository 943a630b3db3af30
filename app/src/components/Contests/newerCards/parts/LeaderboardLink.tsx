/*
 * Draws a touchable badge for a leaderboard and reports that leaderboard's id when it is pressed.
 * A leaderboard with an icon of its own shows just that picture. Otherwise a coloured pill names
 * the total prize, followed by a chevron unless the badge has to be narrow.
 */
import { Image } from 'expo-image';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { formatPrizeForMatchTile } from '@/core/helpers/money';
import type { LbDetails } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * The one defType that turns the pill blue; with every other value it stays red.
 */
const BLUE = 1;

type LeaderboardLinkProps = {
  contestId: number;
  lbDetails: LbDetails;
  /**
   * Saves width in the pill: padding falls from 18 to 12, the chevron goes with its gap (5 + 5),
   * and the gap that is left falls from 5 to 4, so 17 in all. It changes nothing where lbIcon is
   * shown.
   */
  isNarrow?: boolean;
  onPress: (lbId: number) => void;
};

/** The leaderboard that the contest counts for, at the card's right edge. */
export function LeaderboardLink({ contestId, lbDetails, isNarrow, onPress }: LeaderboardLinkProps) {
  const { lbId, lbIcon, defType, totalPrize } = lbDetails;
  return (
    <TouchableOpacity
      {...setTestIdPlatform(TestIds.Bonanza.contestLBBadge(contestId), 'Leaderboard')}
      role="button"
      hitSlop={8}
      onPress={() => onPress(lbId)}
    >
      {lbIcon ? (
        <Picture uri={lbIcon} contentFit="contain" style={styles.picture} />
      ) : (
        <View style={[styles.pill, defType === BLUE && styles.blue, isNarrow && styles.narrow]}>
          <Image
            source={require('@assets/images/bonanza/lb_icon.svg')}
            tintColor={colors.textWhite}
            style={styles.icon}
          />
          <CardText weight="medium" size={10} color={colors.textWhite} lines={1}>
            {`Win  ₹${formatPrizeForMatchTile(totalPrize, { isRestrictedSpace: true })}`}
          </CardText>
          {isNarrow ? null : (
            <Svg width={5} height={8} viewBox="0 0 5 8">
              <Path d="m1 1 3 3-3 3" fill="none" stroke={colors.textWhite} strokeWidth={1.3} />
            </Svg>
          )}
        </View>
      )}
    </TouchableOpacity>
  );
}

/**
 * Only the left corners are rounded, because the pill is meant to end flush with the edge at its
 * right. In the style array, blue and narrow come after pill and so override its colour and
 * spacing.
 */
const styles = StyleSheet.create({
  picture: { width: 88, height: 20 },
  pill: {
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingLeft: 8,
    paddingRight: 10,
    borderTopLeftRadius: 10,
    borderBottomLeftRadius: 10,
    backgroundColor: colors.bgRedDarker5,
  },
  blue: { backgroundColor: colors.bgBlueDarker1 },
  narrow: { paddingLeft: 6, paddingRight: 6, gap: 4 },
  icon: { width: 12, height: 12 },
});
