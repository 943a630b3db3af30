/*
 * Shows the month and the crown ring and, beside them, either how much play is still missing or a
 * congratulation. The figures come from the helpers in club, where missing fields count as 0. The
 * two texts exclude each other, and both stay away while the required amount is 0.
 */
import { StyleSheet, View } from 'react-native';
import { roundToTwoDecimal } from '@/core/helpers/money';
import type { VipClubInfo } from '@/core/records/money';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { amountSpent, requiredAmount, ringFill } from './club';
import { VipCrownProgress } from './VipCrownProgress';
import { VipGround } from './VipGround';

const ids = TestIds.LoyaltyPoints;

/**
 * Drawn only while spent is below required, so the difference is above zero. It is rounded because
 * doubles leave a tail: 1000 - 899.9 gives 100.10000000000002.
 */
const Progress = ({ spent, required }: { spent: number; required: number }) => (
  <View style={styles.texts}>
    <CardText id={ids.vipTotalAmtSpent} size={13} color={colors.textWhite}>
      {'Played games '}
      <CardText weight="bold" size={22} color={colors.bgYellow}>{`₹${spent}`}</CardText>
      {` / ₹${required}`}
    </CardText>
    <CardText id={ids.vipInfo} size={12} color={colors.textGrayLighter3} style={styles.missing}>
      {'Play for ₹'}
      <CardText weight="bold" color={colors.textWhite}>
        {roundToTwoDecimal(required - spent)}
      </CardText>
      {' more to unlock VIP benefits'}
    </CardText>
  </View>
);

/** This month's play against what the club asks for. */
export function VipStatus({ info, month }: { info: Partial<VipClubInfo>; month: string }) {
  const spent = amountSpent(info);
  // A user in the non-VIP club is measured against the next club's amount, anyone else against
  // that of their current club.
  const required = requiredAmount(info);
  // Without this check, missing info would give 0 >= 0 and congratulate a user of whom nothing is
  // known.
  const isKnown = required > 0;
  return (
    <View style={styles.band}>
      <VipGround />
      <View style={styles.month}>
        <CardText id={ids.month} weight="medium" size={12} color={colors.bgYellow}>
          {month}
        </CardText>
        <View {...setTestIdPlatform(ids.vipProgress)}>
          <VipCrownProgress
            fill={ringFill(spent, required)}
            isVip={isKnown && spent >= required}
            size={64}
            imgSize={32}
          />
        </View>
      </View>
      {isKnown && spent < required ? <Progress spent={spent} required={required} /> : null}
      {isKnown && spent >= required ? (
        <CardText id={ids.congrats} weight="bold" size={18} color={colors.textWhite} style={styles.texts}>
          CONGRATULATIONS!
        </CardText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 18,
    paddingHorizontal: 18,
    paddingTop: 16,
    paddingBottom: 28,
    backgroundColor: colors.bgGray1,
  },
  month: { alignItems: 'center', gap: 8 },
  texts: { flex: 1 },
  missing: { marginTop: 4, lineHeight: 17 },
});
