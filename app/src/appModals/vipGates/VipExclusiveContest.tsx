/*
 * Tells a user who was refused at a VIP contest how much they have played for this month and how
 * much is missing. The refusal record feeds the crown, the two sums and the line below them. The
 * user leaves by closing, or goes on to the VIP benefits where the app has a screen for them.
 */
import { StyleSheet, View } from 'react-native';
import { missingToVip } from '@/core/helpers/UserDataHelpers';
import type { VipRefusal } from '@/core/records/money';
import { knows } from '@/shell/services/navigation/NavigationService';
import { CtaButton } from '@/ui/buttons/CtaButton';
import { OverlayFrame } from '@/ui/dialogs/OverlayFrame';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { VipCrownProgress } from '@/wallet/vip/VipCrownProgress';

export type VipExclusiveContestProps = {
  vipInfo: VipRefusal;
  modalVisible?: boolean;
  onClose: () => void;
  /**
   * Called by the VIP Benefits button, which is drawn only if navigation knows VipLanding;
   * otherwise Close is the only button.
   */
  onSuccess: () => void;
};

const ids = TestIds.LoyaltyPoints;

/** Stops a user at a contest that is open for VIPs only. */
export function VipExclusiveContest({ vipInfo, onClose, onSuccess }: VipExclusiveContestProps) {
  // A sum left out of the refusal counts as 0, so the texts show ₹0 instead of undefined. The
  // crown also asks for a spend above zero, because 0 of 0 would otherwise pass as having reached
  // the goal.
  const { spentThisMonth = 0, totalSpendRequired = 0 } = vipInfo;
  // In percent and held at 100: 300 of 1000 gives 30, and 1500 of 1000 gives 100 instead of 150. A
  // required sum of 0 gives 0, which avoids a division by zero.
  const fill = totalSpendRequired > 0 ? Math.min(spentThisMonth / totalSpendRequired, 1) * 100 : 0;
  return (
    <OverlayFrame backdropColor={colors.backgroungGrayLighter9}>
      <CardText id={ids.vipOverlayTitle} weight="bold" size={15} style={styles.header}>
        VIP Exclusive Contest
      </CardText>
      <CardText id={ids.vipOverlayHeader} weight="bold" size={13} style={styles.line}>
        {'This contest is open only for VIP users '}
      </CardText>
      <View style={styles.box}>
        <VipCrownProgress fill={fill} isVip={!!spentThisMonth && spentThisMonth >= totalSpendRequired} />
        <View style={styles.facts}>
          <CardText id={ids.vipProgressInPopup} size={13} color={colors.textWhite}>
            Played games
            <CardText weight="bold" color={colors.textYellowDarker1v1}>{` ₹${spentThisMonth}`}</CardText>
            {`/  ₹${totalSpendRequired}`}
          </CardText>
          <CardText id={ids.vipInfoInPopup} size={12} color={colors.textWhite}>
            {`Play for ₹${missingToVip(totalSpendRequired, spentThisMonth)} more to unlock VIP benefits`}
          </CardText>
        </View>
      </View>
      <View style={styles.footer}>
        <CtaButton
          type="hollowBlue"
          text="Close"
          testID={ids.closeVip}
          onPress={onClose}
          style={styles.button}
        />
        {knows('VipLanding') ? (
          <CtaButton
            type="greenBtn"
            text="VIP Benefits"
            testID={ids.vipBenefitCTA}
            onPress={onSuccess}
            style={styles.button}
          />
        ) : null}
      </View>
    </OverlayFrame>
  );
}

const styles = StyleSheet.create({
  header: { padding: 12, textAlign: 'center', backgroundColor: colors.bgModalHeader },
  line: { padding: 14, textAlign: 'center' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginHorizontal: 14,
    padding: 14,
    borderRadius: 8,
    backgroundColor: colors.bgGraydarker4v1,
  },
  facts: { flex: 1, gap: 6 },
  footer: { flexDirection: 'row', justifyContent: 'space-evenly', padding: 14 },
  button: { minWidth: '40%', height: 35 },
});
