/*
 * Draws a yellow box with a crown badge on the left and two sentences on the right, built from the
 * multiplier and amount it is given. It works nothing out: a multiplier of 2 reads "2X", and an
 * amount of 1500 reads "₹1500" without separators, so rounding is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { VipCrown } from '../../Commons/VipCrown';

const ids = TestIds.LoyaltyPoints;

/** What the same team would have been worth to a member of the club. */
export const MissedAsVip = ({ multiplier, amount }: { multiplier: number; amount: number }) => (
  <View style={styles.box}>
    <View style={styles.badge}>
      <VipCrown size={26} />
      <CardText size={10} color={colors.textWhite}>
        Benefit
      </CardText>
    </View>
    <View style={styles.texts}>
      <CardText id={ids.vipPSInfo} size={12} color={colors.textGrayDarker7}>
        {'VIPs enjoyed '}
        <CardText weight="bold" color={colors.textYellowDarker3}>{`${multiplier}X`}</CardText>
        {' return for BTE'}
      </CardText>
      <CardText id={ids.nonVIPPsInfo} size={12} color={colors.textGrayDarker7}>
        {'You could have won '}
        <CardText weight="bold">{`₹${amount}`}</CardText>
        {' with this team'}
      </CardText>
    </View>
  </View>
);

/**
 * The box has a least height and not a fixed one, so longer text can make it grow. Hiding the
 * overflow cuts the dark badge to the rounded corners.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: 70,
    flexDirection: 'row',
    overflow: 'hidden',
    marginHorizontal: 12,
    marginBottom: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.bgYellowLigher10,
    backgroundColor: colors.bgYellowLigher6,
  },
  badge: {
    width: 62,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    backgroundColor: colors.bgGrayDarker5,
  },
  texts: { flex: 1, justifyContent: 'center', gap: 7, padding: 10 },
});
