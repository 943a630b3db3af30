/*
 * Shows a bottom sheet about the state of the poker game, with a body chosen by data.status.
 * Retrying closes the alert and opens poker again with the balance from the store; the other ways
 * out just clear the poker modals. The sheet has no state of its own, so it goes when the store's
 * data does.
 */
import { Pressable, StyleSheet } from 'react-native';
import { clearPokerModals } from '@/core/actions/rootActions';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import type { PokerModalsData } from '@/core/store/rootTypes';
import { ACCOUNT_STATUS, openPoker } from '@/shell/services/vendor/vendorApp';
import { BottomInset } from '@/ui/common/BottomInset';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { colors } from '@/ui/theme/LegacyTheme';
import {
  PokerBlockedBody,
  PokerCrashBody,
  PokerOsIncompatibleBody,
  PokerServerDownBody,
} from './PokerBodies';

/** Digits count as a number, an empty text does not. */
function readBalance(value: unknown): number | undefined {
  // Number('') is 0, so a blank text would pass for a balance of nought. "12.50" gives 12.5, while
  // " " and "abc" give undefined.
  const isNumeric = typeof value === 'number' || (typeof value === 'string' && value.trim() !== '');
  return isNumeric && !Number.isNaN(Number(value)) ? Number(value) : undefined;
}

/** Tells why the poker game did not open, or that it crashed, and offers the next step. */
export function PokerAlertModal({ data }: { data: PokerModalsData }) {
  const store = useAppStore();
  const balance = useAppSelector(({ root }) => readBalance(root.accountBalance?.cashBalance));
  const close = () => void store.dispatch(clearPokerModals());
  // Clears the old alert before the launch begins, so that clearing can't wipe one that the new
  // launch raises.
  const launchAgain = () => {
    close();
    void openPoker(store, { balance });
  };

  // A missing showAlert counts as visible; just false hides it. The inner Pressable has no handler
  // but takes the taps on the sheet, which would otherwise reach the ground and close it.
  return (
    <DialogWindow
      visible={data.showAlert !== false}
      statusBarTranslucent
      animationType="none"
      onRequestClose={close}
    >
      <Pressable accessible={false} style={styles.ground} onPress={close}>
        <Pressable accessible={false} style={styles.sheet}>
          {data.status === ACCOUNT_STATUS.BLOCKED ? <PokerBlockedBody /> : null}
          {data.status === ACCOUNT_STATUS.VENDOR_CRASH_ALERT ? (
            <PokerCrashBody onPress={launchAgain} />
          ) : null}
          {data.status === ACCOUNT_STATUS.ANDROID_OS_INCOMPATIBLE ? (
            <PokerOsIncompatibleBody onPress={close} />
          ) : null}
          {data.status === ACCOUNT_STATUS.FAILURE ? <PokerServerDownBody onPress={launchAgain} /> : null}
          <BottomInset />
        </Pressable>
      </Pressable>
    </DialogWindow>
  );
}

/**
 * minHeight keeps a strip of sheet visible even when no body matches the status.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.backgroungGrayLighter1 },
  sheet: {
    minHeight: 40,
    paddingVertical: 24,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: colors.bgWhite,
    cursor: 'auto',
  },
});
