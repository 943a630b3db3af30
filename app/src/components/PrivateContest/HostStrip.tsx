/*
 * Shows a strip above the private contest pages with the host's commission and a Withdraw button.
 * The balance alone decides, through isHost, between the amount and a line that invites the user
 * to host. The strip keeps no state and makes no checks of its own: presses go straight to the two
 * callbacks, and the caller deals with what must come before a withdrawal.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { HostBalance } from '@/core/api/operations/privateContests';
import { rupeesRounded } from '@/core/helpers/money';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { PrivateBadge } from '../Contests/privateContest/PrivateBadge';
import { commission, isHost } from './hostAccount';

const ids = TestIds.PrivateContest;

const Info = ({ text }: { text: string }) => (
  <CardText
    id="commission-info-header"
    size={13}
    color={colors.pcCommissionTxt}
    lines={2}
    style={styles.info}
  >
    {text}
  </CardText>
);

type HostStripProps = {
  balance: HostBalance;
  /**
   * Decides on the warning icon and nothing else. Withdraw stays pressable for a host without it,
   * so onWithdraw has to handle that case.
   */
  hasPan: boolean;
  onOpen: () => void;
  onWithdraw: () => void;
};

/** What hosting has brought, and the way to get it. Who has never hosted reads that it earns money. */
export function HostStrip({ balance, hasPan, onOpen, onWithdraw }: HostStripProps) {
  const hosts = isHost(balance);
  // Formatted once, so that the visible amount and the text given to the test id helper can't
  // differ.
  const amount = rupeesRounded(commission(balance));
  // For a host the amount is itself a button that calls onOpen. For others there is no amount and
  // no such button, just one centred line.
  const texts: ReactNode = hosts ? (
    <View style={styles.texts}>
      <Info text="Your Commission Balance:" />
      <TouchableOpacity
        {...setTestIdPlatform(ids.privateContestBalance, amount)}
        role="button"
        hitSlop={10}
        onPress={onOpen}
        style={styles.amount}
      >
        <CardText weight="bold" size={16} color={colors.pcCommissionAmt} lines={1}>
          {amount}
        </CardText>
        <Icon name="chevron-forward" size={13} color={colors.pcCommissionAmt} />
      </TouchableOpacity>
    </View>
  ) : (
    <View style={[styles.texts, styles.centred]}>
      <Info text="Create Contest & Earn" />
    </View>
  );
  // Withdraw is drawn for everyone, but disabled and pale until the balance counts as a host's.
  // The warning icon needs both conditions: a host, and no PAN.
  return (
    <View style={styles.strip}>
      <PrivateBadge />
      {texts}
      <TouchableOpacity
        {...setTestIdPlatform(ids.withdrawButton, 'Withdraw')}
        role="button"
        disabled={!hosts}
        onPress={onWithdraw}
        style={[styles.withdraw, !hosts && styles.pale]}
      >
        <CardText weight="bold" size={13} color={colors.pcWithdrawbtnTxt}>
          Withdraw
        </CardText>
      </TouchableOpacity>
      {hosts && !hasPan ? <Icon name="alert-circle" size={18} color={colors.bgOrange} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    minHeight: 58,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    margin: 10,
    marginBottom: 0,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 10,
    backgroundColor: colors.pcCommissioninfobg,
    boxShadow: '0 1px 3px rgba(16, 32, 56, 0.14)',
  },
  texts: { flex: 1, gap: 2 },
  centred: { alignItems: 'center' },
  info: { flexShrink: 1 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 4, alignSelf: 'flex-start' },
  withdraw: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.pcWithdrawbtnBorder,
  },
  pale: { opacity: 0.4 },
});
