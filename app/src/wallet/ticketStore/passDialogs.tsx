/*
 * Builds the dialogs of a pass purchase and puts them into the app's modal queue: a plain message,
 * the question whether to buy, and the way to add cash. `passDialogs` binds them to one
 * `dispatch`, and all go through the shared `show` and `close`, so they have the same modal type
 * and priority. What the user decides goes back through the caller's callbacks. The dialogs keep
 * nothing of the purchase, just a reading timer and a flag against second presses.
 */
import { StyleSheet, View } from 'react-native';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import type { AppDispatch } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { DialogButton } from '@/ui/dialogs/DialogButton';
import { EndsWithMoney } from '@/ui/dialogs/EndsWithMoney';
import type { UIModalProps } from '@/ui/dialogs/UIModal';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { ReadingTime } from '@/ui/touch/ReadingTime';
import { asksAgain } from '@/ui/touch/unreadSpot';
import { AddCashBtn } from '../header/AddCashBtn';
import type { OfferedPass } from './offeredPass';

const Message = ({ text }: { text: string }) => (
  <CardText size={14} color={colors.textGrayDarker7} grows style={styles.message}>
    {text}
  </CardText>
);

/**
 * An undefined value drops the whole row, while a 0 still gets one.
 */
const Fact = ({ label, value }: { label: string; value?: string | number }) =>
  value === undefined ? null : (
    <View style={styles.fact}>
      <CardText size={13} color={colors.textGrayDarker4} style={styles.label}>
        {label}
      </CardText>
      <CardText size={13} color={colors.textGrayDarker4}>
        {' : '}
      </CardText>
      <CardText weight="bold" size={13} color={colors.textGrayDarker9} style={styles.value}>
        {value}
      </CardText>
    </View>
  );

/** Calls back at the first press only: a second one may come before the dialog is gone. */
function once(act: () => void) {
  // Each call of `once` has its own flag, so a new dialog can be answered afresh.
  let isDone = false;
  return () => {
    if (isDone) return;
    // Set before `act` runs, so that a press during `act`, or after it has thrown, does nothing.
    isDone = true;
    act();
  };
}

const CHANGED = 'This offer has changed. Please read it again.';

type Question = { hasChanged: boolean; onConfirm: () => void; onCancel: () => void };

export type PassDialogs = ReturnType<typeof passDialogs>;

/** What the ticket store asks and tells. Each dialog has left the queue before the next one enters it. */
export function passDialogs(dispatch: AppDispatch) {
  // Removal goes by the modal type, which these dialogs share. A call made after the next dialog
  // was shown could hit that one.
  const close = () => dispatch(removeModalFromQueue(ModalTypes.UIModal));
  const show = (viewProps: Omit<UIModalProps, 'modalVisible' | 'onClose'>, onClose?: () => void) =>
    dispatch(
      showModalWithQueue({
        modalType: ModalTypes.UIModal,
        priority: ModalPriority.HIGH,
        viewProps: { closeIcon: true, ...viewProps },
        onClose,
      }),
    );

  return {
    /** `isLate`: nobody waits for it any more, and "OK" lies where a pass has its button. */
    tell(header: string, text: string, isLate: boolean) {
      const reading = new ReadingTime();
      // Without `begin` the first press counts, so a message that the user is waiting for can be
      // dismissed at once.
      if (isLate) reading.begin();
      show({
        modalData: { header, confirmText: 'OK', confirmCallback: () => reading.takesPress() && close() },
        cancelButton: false,
        footerStyle: styles.single,
        children: <Message text={text} />,
      });
    },

    /** `hasChanged`: the offer isn't what the user has read until now. */
    confirm(pass: OfferedPass, { hasChanged, onConfirm, onCancel }: Question) {
      const reading = new ReadingTime();
      // At the first question CONFIRM works from the start; a repeated one has to stand for a
      // while before a press counts.
      if (hasChanged) {
        reading.begin();
        asksAgain();
      }
      // Closing comes first because `onConfirm` may lead to another dialog of the same type, which
      // a later `close` would take away.
      const pay = once(() => {
        close();
        onConfirm();
      });
      // Shows the exact price, such as ₹84.15, where the card's button says ₹85 for the same pass.
      show(
        {
          modalData: {
            header: pass.name ? `BUY  “ ${pass.name} ”` : 'BUY',
            confirmText: 'CONFIRM',
            // The timer is asked before `pay`, so a press that comes too early doesn't use up the
            // single one that `once` lets through.
            confirmCallback: () => reading.takesPress() && pay(),
          },
          cancelBtnTxt: 'LATER',
          children: (
            <View style={styles.facts}>
              <Fact label="Ticket Name" value={pass.name} />
              <Fact label="Number of Tickets" value={pass.noOfTickets} />
              <Fact label="Purchase Price" value={`₹${pass.discountedPrice}`} />
              {hasChanged ? <Fact label="Entry in" value={pass.contestName} /> : null}
              {hasChanged ? (
                <CardText role="alert" size={12} color={colors.textRedDarker3} style={styles.notice}>
                  {CHANGED}
                </CardText>
              ) : null}
            </View>
          ),
        },
        onCancel,
      );
    },

    offerAddCash(text: string, { onCancel, onCashAdded }: { onCancel: () => void; onCashAdded: () => void }) {
      const cancel = once(() => {
        close();
        onCancel();
      });
      // The standard footer is off because the body brings its own row of two equal cells.
      show(
        {
          modalData: { header: 'Insufficient Funds' },
          footer: false,
          children: (
            <View style={styles.shortage}>
              <EndsWithMoney close={close} />
              <Message text={text} />
              <View style={styles.footer}>
                <View style={styles.cell}>
                  <DialogButton
                    text=" Cancel "
                    testIds={setTestIdPlatform(TestIds.Modal.modalCancel, 'Cancel')}
                    onPress={cancel}
                  />
                </View>
                <View style={styles.cell}>
                  <AddCashBtn callback={onCashAdded} closeAddCashModal={close} />
                </View>
              </View>
            </View>
          ),
        },
        onCancel,
      );
    },
  };
}

/**
 * Label and value share the row's width equally, which puts the colons of all facts in one column.
 */
const styles = StyleSheet.create({
  message: { textAlign: 'center', lineHeight: 20 },
  facts: { gap: 8, alignSelf: 'stretch' },
  fact: { flexDirection: 'row' },
  label: { flex: 1, textAlign: 'right' },
  value: { flex: 1 },
  notice: { marginTop: 4, textAlign: 'center' },
  single: { justifyContent: 'center' },
  shortage: { gap: 18, alignSelf: 'stretch' },
  footer: { flexDirection: 'row', alignItems: 'center' },
  cell: { flex: 1, alignItems: 'center' },
});
