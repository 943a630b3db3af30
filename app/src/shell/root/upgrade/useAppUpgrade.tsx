import { useEffect, useState } from 'react';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { useAppStore } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NativeCommunication } from '@/shell/services/native/NativeCommunication';
import { type AppUpdate, readAppUpdate } from './appUpdate';
import { UpgradePrompt } from './UpgradePrompt';

/** Asks the host for a newer version of the app and offers it. The store updates its own apps. */
export function useAppUpgrade() {
  const { dispatch, getState } = useAppStore();
  const [isAppUpgrade, setAppUpgrade] = useState(false);
  const [isAppUpgradeApiCompleted, setCompleted] = useState(false);

  const close = () => {
    setAppUpgrade(false);
    dispatch(removeModalFromQueue(ModalTypes.UIModal));
  };

  const download = (update: AppUpdate) => {
    Taxonomy.queue(TaxonomyEvents.GENERIC.CLICK_ON_UPGRADE_NOW);
    close();
    const hasLeft = watchUser(getState);
    NativeCommunication.startDownload?.(() => hasLeft() || offer(update, true));
  };

  const offer = (update: AppUpdate, isDownloading: boolean) => {
    setAppUpgrade(true);
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.UIModal,
        priority: ModalPriority.HIGH,
        viewProps: {
          modalData: { header: 'Upgrade App' },
          footer: false,
          children: (
            <UpgradePrompt
              update={update}
              isDownloading={isDownloading}
              onUpgrade={() => download(update)}
              onClose={close}
            />
          ),
        },
      }),
    );
  };

  useEffect(() => {
    if (isPlaystoreBuild) return;
    let isShown = true;
    NativeCommunication.sendAppUpdateData((answer) => {
      if (!isShown) return;
      const update = readAppUpdate(answer);
      setCompleted(true);
      if (update) offer(update, false);
      else if (update === null) close();
    });
    return () => {
      isShown = false;
    };
  }, []);

  return { isAppUpgrade, isAppUpgradeApiCompleted };
}
