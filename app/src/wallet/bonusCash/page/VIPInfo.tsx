/*
 * Draws the VIP section further down the bonus cash page, with a ring for the progress, a message
 * and a button to learn more. It has two forms: a member sees the date on which the membership
 * ends, and others see the amount to spend and what they have spent this month. The amounts come
 * from the shared club helpers and the props, and the press is left to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { getCurrentMonth } from '@/core/helpers/common/countdowns';
import { formatDate } from '@/core/helpers/DateHelpers';
import type { VipClubInfo } from '@/core/records/money';
import { Buttons } from '@/ui/buttons/Buttons';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { amountSpent, ringFill } from '../../vip/club';
import { VipCrownProgress } from '../../vip/VipCrownProgress';
import { VipGround } from '../../vip/VipGround';
import { commonStyles } from '../commonStyles';
import { SectionTitle } from '../SectionTitle';

type Props = {
  vipInfo: Partial<VipClubInfo>;
  /**
   * The club to aim for, chosen by the parent. Its required amount sets the subtitle, the ring and
   * the message.
   */
  vipClub: Partial<VipClubInfo['currentClub']>;
  vipPresssed: () => void;
};

const ids = TestIds.BonusCash;

/** What the VIP club asks of the user, and how far they have come. */
export function VIPInfo({ vipInfo, vipClub, vipPresssed }: Props) {
  const { currentClub, nextClub, endMembershipDate } = vipInfo;
  const spent = amountSpent(vipInfo);
  // The default of 0 satisfies the partial type; the page draws this section only when the amount
  // is there and not zero.
  const { cashSpendAmountRequired: required = 0 } = vipClub;
  // Membership is read from the current club's name, which must match exactly, capitals included.
  // A user with no current club counts as a non-member.
  const isVip = currentClub?.clubName === 'VIP';
  // With 5000 required, a non-member reads "Enjoy VIP benefit by playing for ₹5000 In a month",
  // and the foot sets the month's spending against the amount of nextClub. A member gets the end
  // date in place of the amount. The empty view in the member's foot keeps the button on the
  // right, because space-between would put a single child on the left.
  return (
    <View style={commonStyles.section}>
      <SectionTitle
        id={ids.VIPHeader}
        subtitleId={ids.VIPSubHeader}
        title="VIP Access"
        subtitle={`spend ₹${required} on contests to get VIP benefits`}
      />
      <View style={styles.block}>
        <VipGround />
        <View style={styles.disc}>
          <VipCrownProgress fill={ringFill(spent, required)} isVip={isVip} size={80} imgSize={40} />
        </View>
        <View style={styles.texts}>
          <CardText id={ids.VIPProgressMsg} size={13} color={colors.textWhite} style={styles.message}>
            {isVip ? 'Enjoy the VIP benefits till ' : 'Enjoy VIP benefit by playing for '}
            <CardText weight="bold" color={colors.bgYellow}>
              {isVip ? formatDate(endMembershipDate ?? 0, 'Do MMMM') : `₹${required} `}
            </CardText>
            {isVip ? '' : 'In a month'}
          </CardText>
          <View style={styles.foot}>
            {isVip ? (
              <View />
            ) : (
              <CardText size={12} color={colors.textWhite}>
                <CardText size={10} color={colors.textGrayLighter3}>{`${getCurrentMonth()}:  `}</CardText>
                <CardText weight="bold">{`₹${spent} `}</CardText>
                {`/ ₹${nextClub?.cashSpendAmountRequired ?? 0}`}
              </CardText>
            )}
            <Buttons
              {...setTestIdPlatform(ids.viewMore, 'Know more')}
              btnType="borderPrimary"
              btnSize="small"
              btnStyle="rounded"
              title="Know more"
              styleProps={styles.button}
              onPress={vipPresssed}
            />
          </View>
        </View>
      </View>
    </View>
  );
}

/**
 * The disc's radius of 40 is half the ring's size of 80, which makes it a circle; the two have to
 * change together. The block clips its background to the rounded corners.
 */
const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 14,
    borderRadius: 12,
    overflow: 'hidden',
  },
  disc: { borderRadius: 40, backgroundColor: '#4a3620' },
  texts: { flex: 1, gap: 10 },
  message: { lineHeight: 19 },
  button: { backgroundColor: colors.bgWhite },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    flexWrap: 'wrap',
    gap: 6,
  },
});
