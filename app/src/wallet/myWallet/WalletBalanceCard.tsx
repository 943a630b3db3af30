/*
 * Shows the total balance and the winnings, with the ways to transactions, adding cash and
 * withdrawing. The sums come in as props and may be unknown, which reads as a dash and is kept
 * apart from zero. Below them stands the ExpiryBox if any part of the balance ends, and a tooltip
 * that the icon beside the total toggles. The whole card is a button to the transactions, and the
 * buttons inside it take their own presses.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { feeCut, rupeesCut } from '@/core/helpers/money';
import type { WalletInfo } from '@/core/records/money';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Buttons } from '@/ui/buttons/Buttons';
import { Tooltip } from '@/ui/common/Tooltip';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { Title } from '@/ui/text/Title';
import { base } from '@/ui/theme/DesignTokens';
import { ExpiryBox } from './ExpiryBox';
import { openAccountPage } from './openAccountPage';
import { useAddCashFromWallet } from './useAddCashFromWallet';
import { useHint } from './useHint';

type Props = {
  /** Rupees, as far as they are known. */
  balance?: number;
  /**
   * The part that can be withdrawn. Undefined means not known yet, which is treated differently
   * from 0 below.
   */
  winnings?: number;
  /**
   * The screen has already taken out the entries without an amount or an expiry. Missing and empty
   * both mean that no box is drawn.
   */
  promocashExpiryChunk?: WalletInfo['promoCashBalance']['promoCashExpiry'];
};

const ids = TestIds.PromoCashExpiry;
const { PROMOCASH_EXPIRY } = TaxonomyEvents;
const HINT = 'You can use this money to join any contest';
/**
 * Shared by the card and its 'View Transaction' link, so both lead to the same page.
 */
const openTransactions = () => openAccountPage('pexoTransactionsWV');

/** Nobody is told that they have nothing before that is known. */
const sumText = (sum: number | undefined) => {
  // Has to come before the comparison: undefined > 0 is false, and an unknown sum would read as
  // zero.
  if (sum === undefined) return '-';
  // Zero and anything below it read as ₹0, so a negative sum is never shown. 0.5 takes the other
  // way and reads ₹0.5.
  return sum > 0 ? feeCut(sum) : rupeesCut(0);
};

export function WalletBalanceCard({ balance, winnings, promocashExpiryChunk }: Props) {
  // This state belongs to the hint about the total alone. The ExpiryBox calls useHint for itself,
  // so the two tooltips open and close independently.
  const { isShown, toggle } = useHint();
  // Brings its own report and the question for the location, so the button below needs nothing but
  // this handler.
  const addCash = useAddCashFromWallet();
  // Withdrawing starts at one rupee: 0.5 turns the button off, 1 leaves it on. Unknown winnings
  // leave it on too, so a failed load doesn't lock anybody out of the withdrawal page.
  const isTooLittle = winnings !== undefined && winnings < 1;
  // Each text is used twice, on the screen and in the test id props, and made once so that the two
  // can't differ.
  const [balanceText, winningsText] = [sumText(balance), sumText(winnings)];
  return (
    <TouchableOpacity
      {...setTestIdPlatform(ids.cashBalanceSection)}
      accessible={false}
      activeOpacity={0.9}
      onPress={openTransactions}
      style={styles.card}
    >
      <View style={styles.row}>
        <View style={styles.sum}>
          <View style={styles.label}>
            <Title
              {...setTestIdPlatform(ids.totalBalance, 'Total Balance')}
              title="Total Balance"
              textType="title12"
              color={base.dark450}
            />
            <TouchableOpacity accessibilityLabel={HINT} role="button" hitSlop={12} onPress={toggle}>
              <Icon name="information-circle-outline" size={15} color={base.dark450} />
            </TouchableOpacity>
          </View>
          <Title
            {...setTestIdPlatform(ids.totalAmount, balanceText)}
            title={balanceText}
            textType="title24"
            weight="bold"
            color={base.dark200}
          />
          <Buttons
            {...setTestIdPlatform(ids.viewTransaction, 'View Transaction')}
            btnType="link"
            title="View Transaction"
            styleProps={styles.link}
            onPress={() => {
              // Only the link reports. A press on the card around it opens the same page without
              // this event.
              Taxonomy.queue(PROMOCASH_EXPIRY.T_CLICK_ON_VIEW_TRANSACTIONS_MYWALLET);
              openTransactions();
            }}
          />
        </View>
        <Buttons
          {...setTestIdPlatform(ids.addCashButton, 'Add Cash')}
          btnType="secondary"
          btnStyle="rounded"
          btnSize="large"
          fontWeight="bold"
          title="Add Cash"
          styleProps={styles.button}
          onPress={addCash}
        />
      </View>
      <View style={styles.rule} />
      <View style={styles.row}>
        <View style={styles.sum}>
          <Title
            {...setTestIdPlatform(ids.winningBalance, 'Winning Balance')}
            title="Winning Balance"
            textType="title12"
            color={base.dark450}
          />
          <Title
            {...setTestIdPlatform(ids.winningAmount, winningsText)}
            title={winningsText}
            textType="title18"
            weight="bold"
            color={base.dark200}
          />
        </View>
        <Buttons
          {...setTestIdPlatform(ids.withdrawButton, 'Withdraw')}
          btnType={isTooLittle ? 'disabled' : 'borderPrimary'}
          btnStyle="rounded"
          btnSize="large"
          fontWeight="bold"
          title="Withdraw"
          disabled={isTooLittle}
          styleProps={styles.button}
          onPress={() => {
            // Reported before the page is opened, and only for a button that is on: below one
            // rupee the press doesn't get here.
            Taxonomy.queue(PROMOCASH_EXPIRY.T_CLICK_ON_WITHDRAW_MYWALLET);
            openAccountPage('pexoWithdrawWV');
          }}
        />
      </View>
      {promocashExpiryChunk?.length ? <ExpiryBox chunks={promocashExpiryChunk} /> : null}
      {isShown ? (
        <Tooltip
          {...setTestIdPlatform(ids.toolTipTotalBalance, HINT)}
          title={HINT}
          position="topLeft"
          tooltipSize="tooltipLg"
          bgColor={base.dark200}
          textColor={base.light0}
          styleProps={styles.tooltip}
        />
      ) : null}
    </TouchableOpacity>
  );
}

/**
 * The automatic left margin keeps a button at the right edge, also when it has wrapped to a line
 * of its own. The tooltip is positioned absolutely, so it covers the content below the total
 * instead of pushing it down.
 */
const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 10, backgroundColor: base.light0 },
  /** Beside the longest sums a narrow phone has no room for the button. */
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  sum: { gap: 3 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  link: { alignSelf: 'flex-start', paddingHorizontal: 0, height: 24 },
  button: { width: 132, marginLeft: 'auto' },
  rule: { height: 1, marginVertical: 14, backgroundColor: base.dark900 },
  tooltip: { position: 'absolute', top: 42, left: 16 },
});
