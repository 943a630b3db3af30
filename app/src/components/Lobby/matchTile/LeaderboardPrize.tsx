/*
 * Draws a small badge with the leaderboard icon and a shortened rupee amount, laid absolutely over
 * the card's top left. It doesn't check the amount: the card mounts it only for a prize above 0.
 */
import { StyleSheet, View } from 'react-native';
import { formatPrizeForMatchTile } from '@/core/helpers/money';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors, Resp } from '@/ui/theme/LegacyTheme';

/** In the card's corner: what the leaderboard that counts this match pays. */
export function LeaderboardPrize({ matchId, prize }: { matchId: number; prize: number }) {
  // The label and the drawn text share this string, but only the drawn text gets the rupee sign.
  const amount = formatPrizeForMatchTile(prize, { isRestrictedSpace: true });
  return (
    <View style={styles.badge}>
      <Picture
        {...setTestIdPlatform(`lbIcon-match-${matchId}`, 'Leaderboard')}
        source={require('@assets/images/bonanza/lb_icon.svg')}
        contentFit="contain"
        style={styles.icon}
      />
      <CardText
        {...setTestIdPlatform(TestIds.Bonanza.lobbyMatchFirstPrize(matchId), amount)}
        weight="bold"
        size={11}
        color={colors.textYellowDarker7}
        style={styles.amount}
      >
        {`₹${amount}`}
      </CardText>
    </View>
  );
}

/**
 * Sets the badge, the icon and the text's line height together, which keeps the amount level with
 * the icon at each screen size.
 */
const height = Resp({ sm: 12, md: 13, lg: 14 });

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 3,
    left: 4,
    height,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
  },
  icon: { width: height, height },
  amount: { lineHeight: height },
});
