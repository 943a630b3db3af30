/*
 * Keeps at most one offer in state and shows it as a dialog when `useWaitingDialog` finds the
 * moment for it. The host's answer creates the offer; pressing upgrade withdraws it, and the
 * started download puts up a second one as confirmation. The caller learns whether an offer exists
 * and whether the host has answered.
 */
import { useEffect, useRef, useState } from 'react';
import { useWaitingDialog } from '@/appModals/useWaitingDialog';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { useAppStore } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NativeCommunication } from '@/shell/services/native/NativeCommunication';
import { type OpenDialog, openDialog } from '@/ui/dialogs/openDialog';
import { type AppUpdate, readAppUpdate } from './appUpdate';
import { UpgradePrompt } from './UpgradePrompt';

type Offer = { update: AppUpdate; isDownloading: boolean };

/** Asks the host for a newer version of the app and offers it. The store updates its own apps. */
export function useAppUpgrade() {
  const store = useAppStore();
  const [offer, setOffer] = useState<Offer | null>(null);
  const [isAppUpgradeApiCompleted, setCompleted] = useState(false);
  // A ref, because the host's callback keeps the `close` of the first render and must still reach
  // the dialog opened later.
  const dialog = useRef<OpenDialog | null>(null);

  const close = () => {
    setOffer(null);
    dialog.current?.close();
  };

  const download = (update: AppUpdate) => {
    Taxonomy.queue(TaxonomyEvents.GENERIC.CLICK_ON_UPGRADE_NOW);
    close();
    // Taken before the download is requested, so that an answer arriving once `hasLeft` reports
    // true opens no confirmation.
    const hasLeft = watchUser(store.getState);
    NativeCommunication.startDownload?.(() => hasLeft() || setOffer({ update, isDownloading: true }));
  };

  useWaitingDialog(offer, () => {
    if (!offer) return;
    dialog.current = openDialog(store, {
      modalType: ModalTypes.UIModal,
      priority: ModalPriority.HIGH,
      viewProps: {
        modalData: { header: 'Upgrade App' },
        footer: false,
        children: <UpgradePrompt {...offer} onUpgrade={() => download(offer.update)} onClose={close} />,
      },
    });
  });

  useEffect(() => {
    // The host isn't asked here, so both flags stay false.
    if (isPlaystoreBuild) return;
    let isShown = true;
    NativeCommunication.sendAppUpdateData((answer) => {
      if (!isShown) return;
      const update = readAppUpdate(answer);
      setCompleted(true);
      // `null` withdraws an earlier offer, open or waiting; `undefined` leaves it as it is.
      if (update) setOffer({ update, isDownloading: false });
      else if (update === null) close();
    });
    return () => {
      // Answers that come after unmounting are ignored.
      isShown = false;
    };
  }, []);

  return { isAppUpgrade: !!offer, isAppUpgradeApiCompleted };
}
