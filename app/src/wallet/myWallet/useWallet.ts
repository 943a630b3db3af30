import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { getPromoCashWalletInfo } from '@/core/actions/rootActions';
import { Config } from '@/core/constants/Config';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';
import { showTopToast } from '@/ui/toast/showTopToast';

/**
 * The user's pockets. They may have withdrawn or added money on a page that lay over the wallet: whenever they look
 * at it the sums are asked anew, and until then, or when that fails, the known ones stand.
 */
export function useWallet() {
  const { dispatch, getState } = useAppStore();
  const isFocused = useIsFocused();
  const [hasFailed, setFailed] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const isInFront = useRef(false);

  const load = async () => {
    setAsking(true);
    await dispatch(getPromoCashWalletInfo());
    const { errorForMyWallet: error } = getState().root;
    setAsking(false);
    setFailed(!!error);
    if (!error || !isInFront.current) return;
    showTopToast({ text: error, icon: 'warning', durationMs: Config.LONG_TOAST_DURATION });
  };
  const wallet = useAppSelector(({ root }) => root.promocashWallet);
  const coins = useAppSelector(({ root }) => root.coinInfo.updatedCoins);
  const account = useAppSelector(({ root }) => root.accountBalance);
  const total = account?.cashBalance;
  // Money may come and go while the user looks: the other pockets must not stay behind.
  useEffect(() => {
    if (isInFront.current && total !== getState().root.promocashbalance) void load();
  }, [total]);
  useEffect(() => {
    isInFront.current = isFocused;
    if (isFocused) void load();
    return () => {
      isInFront.current = false;
    };
  }, [isFocused]);
  // The phone may have slept on this screen.
  useSocketMessage(RECONNECTED, () => {
    if (isFocused) void load();
  });

  return {
    hasFailed,
    isAsking,
    load,
    // The header's sums are just as new. But a 0 there may mean that nothing is known, so it needs the wallet
    // to confirm it.
    total,
    winnings: account?.withdrawableBalance || (wallet && 0),
    coins: coins || (wallet && 0),
  };
}
