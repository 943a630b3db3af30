/*
 * Keeps the carrom lobby shut until the store reports that the game's native library is loaded. A
 * question to the native side on mount feeds that flag. The returned press handler either opens
 * the lobby or notes that the user is waiting, and the second effect completes a waiting press
 * once the flag turns true.
 */
import { useEffect, useState } from 'react';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import { setSOLoaderStatus } from '@/core/actions/rootActions';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { isAndroid } from '@/core/platformName';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { NativeCommunication } from '@/shell/services/native/NativeCommunication';
import { parseEvent } from '@/shell/services/native/parseEvent';

const INITIATOR = 'VPX_Lobby_Carrom_Btn_Clicked';

/** The way into the carrom lobby: it opens at once, or as soon as the phone has fetched the native game. */
export function useCarromGate() {
  const dispatch = useAppDispatch();
  const isReported = useAppSelector(({ root }) => !!root.isUnitySOFileLoaded);
  const carromZkData = useAppSelector(({ root }) => root.configData.carromZkData);
  const [isThere, setThere] = useState(false);
  const [isWaiting, setWaiting] = useState(false);

  const open = () => DeepLinkManager.navigateToCarromLobby(null, INITIATOR);

  useEffect(() => {
    // Outside Android and in the Playstore build nothing is asked, so this hook doesn't set the
    // flag there.
    if (isPlaystoreBuild || !isAndroid()) return;
    NativeCommunication.getUnitySoDownloadStatus((text) => {
      const isUnitySOFileLoaded = !!parseEvent(text)?.DOWNLOAD_STATUS_UNITY_SO;
      dispatch(setSOLoaderStatus({ isUnitySOFileLoaded }));
    });
  }, [dispatch]);

  useEffect(() => {
    if (!isReported) return;
    // Stays true from here on, even if a later status turns the store's flag back to false.
    setThere(true);
    if (!isWaiting) return;
    setWaiting(false);
    dispatch(removeModalFromQueue(ModalTypes.CarromDownloadLoader));
    open();
  }, [isReported]);

  return () => {
    if (isThere) return open();
    setWaiting(true);
    // Another press during the wait queues no second loader; without carromZkData the wait begins
    // with no loader shown.
    if (isWaiting || !carromZkData) return;
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.CarromDownloadLoader,
        priority: ModalPriority.HIGH,
        viewProps: { carromZkData, gameLoader: false },
        // Whoever closes the picture no longer waits for the game.
        onClose: () => setWaiting(false),
      }),
    );
  };
}
