/*
 * Advertises the discount that bonus cash gives on contest entry, on a gradient box with a large
 * percentage, a slogan and a button to play. Whether the user is a VIP decides both the percentage
 * and the footnote. An availability message from the parent may follow below the box.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import type { ClubDetails } from '@/core/api/operations/money';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { BtnSecondary } from '../bonusButtons';
import { commonStyles } from '../commonStyles';

type Props = {
  /**
   * The fields may be missing, and a missing percentage is shown as 0. The parent leaves the
   * section out when the record is empty.
   */
  bonusCashInfo: Partial<ClubDetails['bonusCashInfo']>;
  isVip: boolean;
  featureAvailabilityMsg?: string;
  navigateToMatchLobby: () => void;
};

/**
 * The dashes are 1 long with gaps of 6, and the round caps add 1 at both ends, so they look like
 * dots. The radius of 56 and half the stroke make 57, which fits within the 60 from the centre to
 * the edge of the view box.
 */
const DottedCircle = () => (
  <Svg width={120} height={120} viewBox="0 0 120 120" style={styles.circle}>
    <Circle
      cx={60}
      cy={60}
      r={56}
      fill="none"
      stroke={colors.borderGrayLighter5}
      strokeWidth={2}
      strokeDasharray="1 6"
      strokeLinecap="round"
    />
  </Svg>
);

/** The part of an entry fee that bonus cash pays. */
export function SaveYourMoney({
  bonusCashInfo: { bonusCashDisPercentage = 0, vipBonusCashDisPercentage = 0 },
  isVip,
  featureAvailabilityMsg = '',
  navigateToMatchLobby,
}: Props) {
  // With 5 for regular users and 10 for VIPs, a regular user sees 5 % and a note that VIPs get 10%
  // off, while a VIP sees 10 % and a note about the benefits. The message is trimmed for the test,
  // so one made of spaces leaves no empty line behind.
  return (
    <View style={commonStyles.section}>
      <LinearGradient
        colors={['#3e6376', '#443457']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.box}
      >
        <View style={styles.row}>
          <View style={styles.plate}>
            <DottedCircle />
            <CardText
              id={TestIds.BonusCash.xPercDiscount}
              weight="bold"
              size={40}
              color={colors.textGrayDarker9}
            >
              {isVip ? vipBonusCashDisPercentage : bonusCashDisPercentage}
              <CardText size={20}> %</CardText>
            </CardText>
            <CardText weight="bold" size={12} color={colors.textGrayDarker9}>
              Discount*
            </CardText>
            <CardText size={11} color={colors.textGrayDarker5}>
              on contest Joins
            </CardText>
          </View>
          <View style={styles.slogan}>
            <CardText weight="bold" size={17} color={colors.textWhite}>
              Save Your Money
            </CardText>
            <CardText size={13} color={colors.bgYellow}>
              by using Bonus Cash
            </CardText>
          </View>
        </View>
        <View style={[styles.row, styles.foot]}>
          <CardText size={10} color={colors.textWhite} style={styles.note}>
            {isVip ? (
              '*Enjoy benefits of being a VIP user'
            ) : (
              <>
                {'*VIP users get '}
                <CardText weight="bold">{vipBonusCashDisPercentage}</CardText>
                {'% off on contest joins'}
              </>
            )}
          </CardText>
          <BtnSecondary onPress={navigateToMatchLobby} />
        </View>
      </LinearGradient>
      {featureAvailabilityMsg.trim() ? (
        <CardText size={10} color={colors.textGrayDarker1} style={styles.message}>
          {`${featureAvailabilityMsg} `}
        </CardText>
      ) : null}
    </View>
  );
}

/**
 * The circle is 120 wide in a plate of 150, so a left offset of 15 centres it. It is absolute and
 * drawn before the texts, so it lies behind them without moving them, and the plate clips the part
 * that its negative top pushes out. The box has no horizontal padding, which lets the plate touch
 * the left edge; the foot brings its own.
 */
const styles = StyleSheet.create({
  box: { borderRadius: 12, overflow: 'hidden', paddingVertical: 14 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  plate: {
    width: 150,
    paddingVertical: 10,
    alignItems: 'center',
    overflow: 'hidden',
    borderTopRightRadius: 50,
    borderBottomRightRadius: 50,
    backgroundColor: colors.bgWhite,
  },
  circle: { position: 'absolute', top: -8, left: 15 },
  slogan: { flex: 1, alignItems: 'flex-end', paddingRight: 14, gap: 2 },
  foot: { marginTop: 14, paddingHorizontal: 14, gap: 10 },
  note: { flex: 1 },
  message: { marginTop: 8 },
});
