/*
 * Opens and removes the dialog that introduces the coins, following coinsModalVisible in the
 * store. When the flag turns true, the dialog is queued with its data and handlers; when it turns
 * false, the dialog is taken out of the queue. The handlers that leave it also dispatch
 * hideCoinsModal, and closing the video dispatches showCoinsModal, which brings the introduction
 * back.
 */
import { useEffect } from 'react';
import { hideCoinsModal, showCoinsModal } from '@/core/actions/coinsModalActions';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import { Screen } from '@/core/constants/Screen';
import type { AppStore } from '@/core/store/appStore';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';

function introduceCoins({ dispatch, getState }: AppStore) {
  // Functions, so a handler reads the config and the route when it runs, not when the dialog was
  // queued.
  const appConfigs = () => getState().root.configData.zkData?.appConfigs;
  const initPoint = () => getState().root.nav.currentRoute;
  const close = () => {
    dispatch(hideCoinsModal());
    dispatch(removeModalFromQueue(ModalTypes.CoinsIntroOverlay));
  };

  const playVideo = () => {
    // The introduction is taken out before the video is queued, so the two don't stand in line
    // together.
    close();
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.Video,
        priority: ModalPriority.HIGH,
        viewProps: { videoWebviewUrl: appConfigs()?.coinsIntroVideoWebviewUrl || '' },
        onClose: () => {
          dispatch(showCoinsModal());
          Taxonomy.queue(TaxonomyEvents.BONUSCASH.T_CLICK_ON_CANCEL_VIDEO, { initPoint: initPoint() });
        },
      }),
    );
  };

  const viewBonusCash = () => {
    close();
    Taxonomy.queue(TaxonomyEvents.BONUSCASH.T_ON_BONUS_CASH_CTA_IN_VIDEO_OVERLAY);
    NavigationService.navigate(Screen.BONUSCASH);
  };

  // Taken once: the balance and infoBtnClicked in the dialog's props don't follow later changes in
  // the store.
  const { root, coinsModal } = getState();
  dispatch(
    showModalWithQueue({
      modalType: ModalTypes.CoinsIntroOverlay,
      priority: ModalPriority.HIGH,
      viewProps: {
        balance: root.coinInfo.updatedCoins,
        initPoint: initPoint(),
        infoBtnClicked: coinsModal.infoBtnClicked,
        thumbnailImg: appConfigs()?.coinsIntroOverlayThumbImg || '',
        onPlayClick: playVideo,
        onViewBonusCashClick: viewBonusCash,
      },
      onClose: () => dispatch(hideCoinsModal()),
    }),
  );
}

/** Other screens ask for the introduction through the store; the header turns that into the dialog. */
export function useCoinsIntro() {
  const store = useAppStore();
  const isWanted = useAppSelector(({ coinsModal }) => coinsModal.coinsModalVisible);
  useEffect(() => {
    // Names only the introduction, so a video that has taken its place stays open when the flag
    // goes down.
    if (isWanted) introduceCoins(store);
    else store.dispatch(removeModalFromQueue(ModalTypes.CoinsIntroOverlay));
  }, [isWanted, store]);
}
