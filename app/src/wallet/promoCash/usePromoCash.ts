import { useEffect, useRef } from 'react';
import { ActionTypes } from '@/core/actions/ActionTypes';
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import { getAccountBalance } from '@/core/actions/rootActions';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { selectZone } from '@/core/store/selectors/notifier';
import { promoCashMessage } from './promoCashMessage';

const SHOW_PCE_OVERLAY = 1;
const UPDATE_PCE_BALANCE = 2;

/** Promo cash has come: a dialog says so, or the balance alone is asked again. */
export function usePromoCash() {
  const dispatch = useAppDispatch();
  const flag = useAppSelector(({ root }) => root.promoCashEventFlag);
  const entry = useAppSelector((state) => selectZone(state, 'receivePromoCashZone'));
  const userName = useAppSelector(({ root }) => root.checkLoginResp.loginId);
  const lastId = useRef<number | string>(undefined);

  useEffect(() => {
    if (isPlaystoreBuild || !flag) return;
    // The host and the client's own socket may both bring the same message.
    const isRepeated = entry?.id !== undefined && entry.id === lastId.current;
    const message = isRepeated ? undefined : promoCashMessage(entry);
    lastId.current = entry?.id;
    const turnBack = () => dispatch({ type: ActionTypes.SET_PROMO_CASH_EVENT_FLAG });
    const isShown = message?.txnType === SHOW_PCE_OVERLAY;
    if (isShown || message?.txnType === UPDATE_PCE_BALANCE) void dispatch(getAccountBalance());
    if (!isShown) {
      turnBack();
      return;
    }
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.PromoCash,
        priority: ModalPriority.VERY_HIGH,
        viewProps: { configData: message, userName },
        onClose: turnBack,
      }),
    );
  }, [flag]);
}
