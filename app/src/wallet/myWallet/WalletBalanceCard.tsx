import { useEffect, useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Config } from '@/core/constants/Config';
import { formatMoney, formatVariableFee } from '@/core/helpers/common/money';
import type { WalletInfo } from '@/core/records/money';
import { useAppSelector } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Buttons } from '@/ui/buttons/Buttons';
import { Tooltip } from '@/ui/common/Tooltip';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { Title } from '@/ui/text/Title';
import { base } from '@/ui/theme/DesignTokens';
import { showTopToast } from '@/ui/toast/showTopToast';
import { ExpiryBox } from './ExpiryBox';
import { openAccountPage } from './openAccountPage';
import { useAddCashFromWallet } from './useAddCashFromWallet';
import { useHint } from './useHint';

type PromoCash = WalletInfo['promoCashBalance'];
type Props = {
  balance: string;
  promocashExpiryChunk?: PromoCash['promoCashExpiry'];
  promocashWallet?: Partial<PromoCash['wallet']>;
};

const ids = TestIds.PromoCashExpiry;
const { PROMOCASH_EXPIRY } = TaxonomyEvents;
const HINT = 'You can use this money to join any contest';
const openTransactions = () => openAccountPage('pexoTransactionsWV');

/** A failure is told once, each time the wallet could not be read; one of an earlier visit is over. */
function useWalletError() {
  const wallet = useAppSelector(({ root }) => root.promocashWallet);
  const error = useAppSelector(({ root }) => root.errorForMyWallet);
  const known = useRef(wallet);
  useEffect(() => {
    if (known.current === wallet) return;
    known.current = wallet;
    if (error) showTopToast({ text: error, icon: 'warning', durationMs: Config.LONG_TOAST_DURATION });
  }, [error, wallet]);
}

export function WalletBalanceCard({ balance, promocashExpiryChunk, promocashWallet }: Props) {
  const { isShown, toggle } = useHint();
  const addCash = useAddCashFromWallet();
  useWalletError();
  const winnings = promocashWallet?.withdrawable;
  // Before the first answer nobody knows that there is nothing to withdraw.
  const isTooLittle = winnings !== undefined && winnings < 1;
  const winningsText = winnings && winnings > 0 ? formatMoney(winnings) : formatVariableFee(0);
  return (
    <TouchableOpacity
      {...setTestIdPlatform(ids.cashBalanceSection)}
      accessible={false}
      activeOpacity={0.9}
      onPress={openTransactions}
      style={styles.card}
    >
      <View style={styles.row}>
        <View>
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
            {...setTestIdPlatform(ids.totalAmount, balance)}
            title={balance}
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
        <View>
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

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 10, backgroundColor: base.light0 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  link: { alignSelf: 'flex-start', paddingHorizontal: 0, height: 24 },
  button: { width: 132 },
  rule: { height: 1, marginVertical: 14, backgroundColor: base.dark900 },
  tooltip: { position: 'absolute', top: 42, left: 16 },
});
