/*
 * Follows the `error` slice of the store and shows it as a toast or a dialog, while rendering
 * nothing itself. An effect runs when the slice changes and keeps the handle of the open dialog in
 * a ref, so that a later run can close it. The toast's end and the OK button both dispatch
 * `closeGenericError`, so the store stays the place that says whether an error is up.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { closeGenericError } from '@/core/actions/errorActions';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { CtaButton } from '@/ui/buttons/CtaButton';
import { colors } from '@/ui/theme/LegacyTheme';
import { showTopToast } from '@/ui/toast/showTopToast';
import { type OpenDialog, openDialog } from './openDialog';
import type { UIModalProps } from './UIModal';
import { WarningMessage } from './WarningMessage';

/**
 * Compared by full equality: a message that differs by one letter gets the general dialog.
 */
const gpsMessage = 'Your GPS seem to be disabled. Please turn on your GPS and try again.';

/**
 * The general message uses the dialog's own footer with Cancel and OK. The GPS message turns that
 * footer off and brings a single OK button within its content.
 */
function errorDialog(message: string | null | undefined, acknowledge: () => void): UIModalProps {
  const frame = { cancelButton: true, closeIcon: true, background: true };
  if (message !== gpsMessage) {
    return {
      ...frame,
      modalData: { header: 'Error Message', confirmText: 'OK', confirmCallback: acknowledge },
      footer: true,
      children: <WarningMessage text={message} />,
    };
  }
  return {
    ...frame,
    modalData: { header: 'Error Message' },
    footer: false,
    children: (
      <View>
        <WarningMessage text={message} />
        <View style={{ flexDirection: 'row', justifyContent: 'flex-end', marginTop: 18 }}>
          <CtaButton type="hollowBlue" text="OK" onPress={acknowledge} />
        </View>
      </View>
    ),
  };
}

/** Shows what the `error` slice holds: as a toast when its type says so, else as a dialog. */
export function GenericError() {
  const error = useAppSelector((state) => state.error);
  const store = useAppStore();
  const dialog = useRef<OpenDialog | null>(null);

  useEffect(() => {
    const { dispatch } = store;
    const shown = dialog.current;
    // Emptied before the branches, so a dialog closed in this run isn't closed again by the next
    // one.
    dialog.current = null;
    if (!error.showGenericError) {
      // Something else has closed the error, for example a link that opens another screen.
      shown?.close();
      return;
    }
    if (error.type === LegacyEnums.ERROR_TYPE.TOAST) {
      showTopToast({
        text: error.errorMsg ?? '',
        icon: 'warning',
        iconColor: colors.textRedLighter1,
        backgroundColor: colors.bgGraydarker2,
        durationMs: LegacyEnums.TOAST_DURATION,
        onClose: () => dispatch(closeGenericError()),
      });
      return;
    }
    // Refers to `opened`, which is assigned further down. That works because this runs on a later
    // tap, not while `openDialog` is being called.
    const acknowledge = () => {
      dispatch(closeGenericError());
      opened?.close();
    };
    const opened = openDialog(store, {
      modalType: ModalTypes.UIModal,
      priority: ModalPriority.HIGH,
      viewProps: errorDialog(error.errorMsg, acknowledge),
    });
    // `openDialog` can drop a dialog and return nothing. If A is up and B is dropped, the handle
    // of A is kept, so clearing the error still closes A.
    dialog.current = opened ?? shown;
  }, [error]);

  return null;
}
