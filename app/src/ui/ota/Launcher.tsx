/*
 * Starts one sync when it mounts, then watches the status in the store and queues a restart dialog
 * once an update is installed; it draws nothing itself. The first effect runs a single time, the
 * second each time `isDue` changes. They share no variable: what the sync achieved is read from
 * `syncStatus`.
 */
import { useEffect, useState } from 'react';
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import { isAndroid } from '@/core/platformName';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { getCodePushConfigs, getOtaSyncStatus } from './otaSelectors';
import { enabledUpdater, restartIntoUpdate, startSync } from './startSync';
import { SYNC_STATUS } from './UpdateService';

const { OTA } = TaxonomyEvents;
const UPDATE_PAGE = 'UpdatePage';

type Props = {
  /** The host offers a newer package of the whole app. */
  isAppUpgrade: boolean;
  /** The host has answered whether there is one. */
  isAppUpgradeApiCompleted: boolean;
};

/** Looks for an update once after the login, and offers a restart when one was installed. */
export function Launcher({ isAppUpgrade, isAppUpgradeApiCompleted }: Props) {
  const dispatch = useAppDispatch();
  const config = useAppSelector(getCodePushConfigs);
  const syncStatus = useAppSelector(getOtaSyncStatus);
  // Selects a boolean, not the route, so that moving between other pages causes no new render
  // here.
  const isOnUpdatePage = useAppSelector(({ root }) => root.nav.currentRoute === UPDATE_PAGE);
  const [isOtaUpdateModalShown, setIsOtaUpdateModalShown] = useState(false);

  useEffect(() => {
    // The empty dependency list makes this the config of the first render.
    const updater = enabledUpdater(config);
    if (!updater) {
      Taxonomy.queue(OTA.T_OTA_CHECK_OVERRULED);
      return;
    }
    if (!startSync(config, 'Launcher', dispatch)) return;
    Taxonomy.queue(OTA.T_OTA_JOURNEY_INITIATOR);
    updater.getUpdateMetadata().then(
      (metadata) => Taxonomy.queue(OTA.T_OTA_LOG_UPDATED_META_DATA, metadata),
      (error) => Taxonomy.queue(OTA.T_OTA_LOG_UPDATED_META_DATA_FAILED, error),
    );
  }, []);

  // A new package of the app makes the update pointless.
  const isUpgradeClear = !isAndroid() || (isAppUpgradeApiCompleted && !isAppUpgrade);
  // On Android this waits for the host's answer: with `isAppUpgradeApiCompleted` false it stays
  // false even at UPDATE_INSTALLED, and turns true when the answer is no upgrade. A config without
  // `isSilentUpdate` still gets the dialog.
  const isDue =
    !!config &&
    config.isSilentUpdate !== true &&
    isUpgradeClear &&
    !isOnUpdatePage &&
    !isOtaUpdateModalShown &&
    syncStatus === SYNC_STATUS.UPDATE_INSTALLED;

  useEffect(() => {
    if (!isDue) return;
    // Never set back, so one mount offers one dialog even if the status leaves UPDATE_INSTALLED
    // and returns. It also turns `isDue` false, and the effect's next run ends at its first line.
    setIsOtaUpdateModalShown(true);
    Taxonomy.queue(OTA.T_OTA_RESTART_DIALOG_SHOWN);
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.OtaUpdateModal,
        priority: ModalPriority.HIGH,
        viewProps: { updateModal: config?.messages?.updateModal },
        onClose: () => Taxonomy.queue(OTA.T_OTA_RESTART_TURNED_DOWN),
        // The event is queued first, because the restart ends the script that would queue it.
        onSuccess() {
          Taxonomy.queue(OTA.T_OTA_RESTART_ACCEPTED);
          restartIntoUpdate();
        },
      }),
    );
  }, [isDue]);

  return null;
}
