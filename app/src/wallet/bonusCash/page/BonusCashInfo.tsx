/*
 * Draws the top section of the bonus cash page: a greeting or account title, the balance, a VIP
 * card beside it, a countdown for coins about to expire and the button to the history. The data
 * and both press handlers come from the parent. The one thing that changes by itself is the
 * countdown, which lives in a component of its own so that its tick doesn't redraw the rest.
 */
import { StyleSheet, View } from 'react-native';
import type { CoinInfo, VipClubInfo } from '@/core/records/money';
import { useSecondTick } from '@/ui/hooks/useSecondTick';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { amountSpent, isMember } from '../../vip/club';
import { BonusCashLabel } from '../BonusCashLabel';
import { BtnPrimary } from '../bonusButtons';
import { commonStyles } from '../commonStyles';
import { ExpiryTimerPill } from '../ExpiryTimerPill';
import { SectionTitle } from '../SectionTitle';
import { SplitAmount } from '../SplitAmount';
import { VipAccessCard } from './VipAccessCard';

type Props = {
  loginId: string;
  coinInfo: Partial<CoinInfo>;
  vipInfo?: Partial<VipClubInfo>;
  /**
   * The club whose spending target the VIP card shows. It is passed apart from vipInfo, which
   * supplies the amount spent, the membership and its end date.
   */
  vipClub: Partial<VipClubInfo['currentClub']>;
  hasVip: boolean;
  historyClicked: () => void;
  vipPresssed: () => void;
};

const ids = TestIds.BonusCash;

function ExpiringBatch({ expiryTime, coins }: NonNullable<CoinInfo['coinsExpiringSoon']>) {
  const now = useSecondTick();
  // Once the expiry time is reached the whole block goes away without a new reply from the server.
  // The negated form also hides it when expiryTime is missing, because a comparison with undefined
  // is false.
  if (!(now < expiryTime)) return null;
  return (
    <View style={styles.expiring}>
      <SectionTitle
        id={ids.bonusExpiringLabel}
        subtitleId={ids.bonusExpiringMsg}
        title="Bonus Cash expiring soon"
        subtitle="make best use of your Bonus Cash"
      />
      <ExpiryTimerPill expiryTime={expiryTime} currentTimeStamp={now} />
      <SplitAmount amount={coins} />
      <BonusCashLabel />
    </View>
  );
}

/** The account's balance, what ends next, and the way to the VIP club. */
export function BonusCashInfo({
  loginId,
  coinInfo: { updatedCoins, coinsExpiringSoon },
  vipInfo,
  vipClub,
  hasVip,
  historyClicked,
  vipPresssed,
}: Props) {
  // The greeting is for users who have none, and not for a balance that isn't known yet.
  const hasNone = updatedCoins === 0;
  // With a balance of 0 and the login "sam" the title is "Hey! sam"; with an empty login it stays
  // "Account Summary", though the subtitle still invites the user to earn. The expiring coins are
  // tested by their number of keys because an empty object is truthy and would otherwise start a
  // countdown with no data.
  return (
    <View style={[commonStyles.section, styles.summary]}>
      <View style={styles.columns}>
        <View style={styles.account}>
          <View style={hasNone && styles.greeting}>
            <SectionTitle
              id={ids.accountSummaryLabel}
              title={loginId && hasNone ? `Hey! ${loginId}` : 'Account Summary'}
              subtitle={hasNone ? 'let’s start earning Bonus Cash' : undefined}
            />
          </View>
          <CardText id={ids.myBalanceLabel} size={12} color={colors.textGrayDarker4}>
            my balance
          </CardText>
          <SplitAmount amount={updatedCoins} />
          <BonusCashLabel />
        </View>
        {hasVip ? (
          <VipAccessCard
            amountSpent={amountSpent(vipInfo)}
            cashSpendAmountRequired={vipClub.cashSpendAmountRequired}
            endMembershipDate={vipInfo?.endMembershipDate ?? 0}
            isVip={isMember(vipInfo)}
            vipPresssed={vipPresssed}
          />
        ) : null}
      </View>
      {coinsExpiringSoon && Object.keys(coinsExpiringSoon).length ? (
        <ExpiringBatch {...coinsExpiringSoon} />
      ) : null}
      <View style={commonStyles.buttonArea}>
        <BtnPrimary title="View account details" testId={ids.viewAccountCTA} onPress={historyClicked} />
      </View>
    </View>
  );
}

/**
 * The clipping on summary is what hides the VIP card while it waits outside the right edge and
 * slides in.
 */
const styles = StyleSheet.create({
  summary: { overflow: 'hidden' },
  columns: { flexDirection: 'row' },
  account: { flex: 1 },
  greeting: { marginBottom: 12 },
  expiring: { marginTop: 20 },
});
