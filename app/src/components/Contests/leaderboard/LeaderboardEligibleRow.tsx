/*
 * Draws a fixed line of text behind a ringed leaderboard icon; it reads no contest, so whoever
 * places it must first decide that the contest counts.
 */
import { StyleSheet, View } from 'react-native';
import { Msg } from '@/core/constants/Msg';
import { Picture } from '@/ui/common/Picture';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/** On a contest's page: it counts for a leaderboard. */
export const LeaderboardEligibleRow = ({ size = 11 }: { size?: number }) => (
  <View style={styles.row}>
    <View style={styles.ring}>
      <Picture source={require('@assets/images/bonanza/lb_icon.svg')} style={styles.icon} />
    </View>
    <CardText size={size} color={colors.textGrayDarker7} style={styles.text}>
      {Msg.CONTESTS.BONANZA}
    </CardText>
  </View>
);

/**
 * A radius of half the width makes the ring a circle, and its border leaves 14 of the 16 points
 * for the icon of 10.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  ring: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: colors.borderGrayLighter5,
    backgroundColor: colors.bgWhite,
  },
  icon: { width: 10, height: 10 },
  text: { flex: 1 },
});
