/*
 * Listens for promo cash messages in the store and turns each into a new request for the balance,
 * a dialog, or both. The store's flag starts the work, an effect reads the message behind it, and
 * gifts to be announced wait in a local queue. useWaitingDialog takes them from its front.
 */
import { useEffect, useRef, useState } from 'react';
import { useWaitingDialog } from '@/appModals/useWaitingDialog';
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

type Gift = NonNullable<ReturnType<typeof promoCashMessage>>;

/** Promo cash has come: a dialog says so, one after the other, or the balance alone is asked again. */
export function usePromoCash() {
  const dispatch = useAppDispatch();
  const flag = useAppSelector(({ root }) => root.promoCashEventFlag);
  const entry = useAppSelector((state) => selectZone(state, 'receivePromoCashZone'));
  const userName = useAppSelector(({ root }) => root.checkLoginResp.loginId);
  // Ids of the messages already handled. A ref, because a change needs no render, and it lasts as
  // long as the component that uses the hook.
  const known = useRef(new Set<number | string>());
  const [gifts, setGifts] = useState<readonly Gift[]>([]);
  // Undefined when the queue is empty, so there is nothing to announce.
  const [gift] = gifts;

  useEffect(() => {
    if (isPlaystoreBuild || !flag) return;
    dispatch({ type: ActionTypes.SET_PROMO_CASH_EVENT_FLAG });
    // The host and the client's own socket may both bring the same message.
    if (entry?.id !== undefined && known.current.has(entry.id)) return;
    // A message without an id can't be recognised later, so it is handled each time it comes.
    if (entry?.id !== undefined) known.current.add(entry.id);
    const message = promoCashMessage(entry);
    const isShown = message?.txnType === SHOW_PCE_OVERLAY;
    if (isShown || message?.txnType === UPDATE_PCE_BALANCE) void dispatch(getAccountBalance());
    if (isShown) setGifts((waiting) => [...waiting, message]);
  }, [flag]);

  useWaitingDialog(gift, () => {
    // Takes out the gift now being shown, which makes the next one the first. The dialog still
    // gets the right one, since `gift` was fixed at render.
    setGifts((waiting) => waiting.slice(1));
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.PromoCash,
        priority: ModalPriority.VERY_HIGH,
        viewProps: { configData: gift, userName },
      }),
    );
  });
}
