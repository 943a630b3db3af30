/*
 * Picks the buttons under a bundle from the message code and from whether any contest is still
 * available. Without a shortage they are Back and Confirm; with some balance, Add Cash and
 * Proceed; with none, Add Cash alone. When no contest is available, Close takes the place of Back
 * and Confirm, next to Add Cash if money is short.
 */
import { StyleSheet, View } from 'react-native';
import { ApiErrors } from '@/core/constants/ApiErrors';
import type { BundleOffer } from '@/core/records/offers';
import { CtaButton } from '@/ui/buttons/CtaButton';
import { TestIds } from '@/ui/testIds/TestIds';
import { AddCashBtn } from '@/wallet/header/AddCashBtn';

const { NO_BAL_TO_PROCEED, SOME_BAL_TO_PROCEED } = ApiErrors.CONTEST_JOIN;
const { bundleConfirmationAddCashBtn, bundleConfirmationBackBtn } = TestIds.Contests;

/** What the button that leads to the money says: how much is missing, where nothing can be joined without it. */
export function addCashText({ msg, balance = 0 }: BundleOffer, toPay: number): string {
  if (msg?.code !== NO_BAL_TO_PROCEED || toPay <= 0) return 'Add Cash';
  // Rounded up, so the sum added always covers the gap: 45 to pay with a balance of 12.5 lacks
  // 32.5 and reads ₹33. A balance that already covers the price leaves no gap, so the whole price
  // is named.
  return `Add Cash ₹${Math.ceil(toPay > balance ? toPay - balance : toPay)}`;
}

type Props = {
  offer: BundleOffer;
  toPay: number;
  hasAvailable: boolean;
  /**
   * Bars only the confirm button; Back, Close and Add Cash stay usable.
   */
  isDisabled: boolean;
  onConfirm: (text: string) => void;
  onBack: () => void;
  onClose: () => void;
  onAddCash: () => void;
  onCashAdded: () => void;
};

/**
 * The rest gathers the five handlers under one name, so they read as on.onBack and so on.
 */
export function BundleConfirmationButtons({ offer, toPay, hasAvailable, isDisabled, ...on }: Props) {
  const code = offer.msg?.code;
  const needsCash = code === NO_BAL_TO_PROCEED || code === SOME_BAL_TO_PROCEED;
  // The same text goes to onConfirm, so the report names the button as the user saw it.
  const confirmText = code === SOME_BAL_TO_PROCEED ? 'Proceed' : 'Confirm';
  return (
    <View style={styles.row}>
      {needsCash ? (
        <AddCashBtn
          btnTxt={addCashText(offer, toPay)}
          fontSize={15}
          testID={bundleConfirmationAddCashBtn()}
          callback={on.onCashAdded}
          closeAddCashModal={on.onAddCash}
        />
      ) : null}
      {!needsCash && hasAvailable ? (
        <CtaButton
          type="linkTxt"
          text="Back"
          fontSize={15}
          testID={bundleConfirmationBackBtn()}
          onPress={on.onBack}
          style={styles.back}
        />
      ) : null}
      {hasAvailable && code !== NO_BAL_TO_PROCEED ? (
        <CtaButton
          type="blueBtn"
          text={confirmText}
          fontSize={15}
          testID="confirm-button"
          disabled={isDisabled}
          onPress={() => on.onConfirm(confirmText)}
          style={styles.confirm}
        />
      ) : null}
      {hasAvailable ? null : (
        <CtaButton type="blueBtn" text="Close" fontSize={15} testID="close-button" onPress={on.onClose} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 14,
  },
  back: { minWidth: 150, textAlign: 'center' },
  // Narrow phones have less room than both would like.
  confirm: { flexShrink: 1 },
});
