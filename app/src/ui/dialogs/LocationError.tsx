/*
 * Opens a dialog when the `error` slice asks for access to the location, and closes it when the
 * slice no longer does. The component renders nothing; an effect follows the slice and keeps the
 * dialog's handle in a ref. The two buttons dispatch thunks that clear the request in the store,
 * and the effect then closes the dialog. A dialog closed in another way clears the store through
 * `onClose`, so store and screen agree.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { closeLocationError } from '@/core/actions/errorActions';
import type { AppThunk } from '@/core/store/appStore';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NativeCommunication } from '@/shell/services/native/NativeCommunication';
import { CtaButton } from '@/ui/buttons/CtaButton';
import { type OpenDialog, openDialog } from './openDialog';
import { WarningMessage } from './WarningMessage';

/** Closing clears the error code, which the host and the event still need. */
const close = (): AppThunk => (dispatch, getState) => {
  const { errorCode } = getState().error;
  dispatch(closeLocationError());
  Taxonomy.queue(TaxonomyEvents.LOCATION_ERROR.T_CLICK_ON_CLOSE_CTA_LOCATION_ACCESS_POPUP, { errorCode });
};

/**
 * Reads the code before the store is cleared, as `close` does. Without a code the host gets 0,
 * while the event carries the empty value as it is.
 */
const goToSettings = (): AppThunk => (dispatch, getState) => {
  const { errorCode } = getState().error;
  dispatch(closeLocationError());
  NativeCommunication.openSettings(errorCode ?? 0);
  Taxonomy.queue(TaxonomyEvents.LOCATION_ERROR.T_CLICK_ON_OPEN_SETTING_CTA_LOCATION_ACCESS, { errorCode });
};

/**
 * The buttons don't close the dialog themselves: they change the store, and the effect in
 * `LocationError` does the rest.
 */
function LocationMessage({ text }: { text?: string | null }) {
  const dispatch = useAppDispatch();
  return (
    <View style={{ gap: 20 }}>
      <WarningMessage text={text} />
      <View style={{ flexDirection: 'row', justifyContent: 'space-evenly' }}>
        <CtaButton
          type="hollowBlue"
          text="Close"
          style={{ height: 35, minWidth: '40%' }}
          onPress={() => dispatch(close())}
        />
        <CtaButton
          type="greenBtn"
          text="Go To Settings"
          style={{ minWidth: '40%' }}
          onPress={() => dispatch(goToSettings())}
        />
      </View>
    </View>
  );
}

/** Asks an iPhone's user to let the client know where they are. */
export function LocationError() {
  const error = useAppSelector((state) => state.error);
  const store = useAppStore();
  const dialog = useRef<OpenDialog | null>(null);

  useEffect(() => {
    if (!error.showLocationError) {
      // Also runs at the first mount, when the ref is still null and there is nothing to close.
      dialog.current?.close();
      return;
    }
    // The ref keeps its handle after a dialog has gone, so `isUp` decides, not the handle's
    // presence. While the dialog is up, a change of the slice neither opens a second one nor
    // changes the text.
    if (dialog.current?.isUp()) return;
    const forget = () => void store.dispatch(closeLocationError());
    dialog.current = openDialog(store, {
      modalType: ModalTypes.UIModal,
      priority: ModalPriority.HIGH,
      viewProps: {
        modalData: { header: 'Provide Location Access' },
        cancelButton: false,
        closeIcon: true,
        background: true,
        children: <LocationMessage text={error.errorMsg} />,
      },
      onClose: forget,
    });
    // The dialog was dropped. If the store still asked for it, the next error would open it, with that
    // error's text.
    if (!dialog.current) forget();
  }, [error]);

  return null;
}
