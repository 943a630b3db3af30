/*
 * Swaps the join dialog for one that says how much money is missing, and keeps the join ready to
 * go on. The flow is closed first, then the dialog is queued with high priority. It goes when the
 * user closes it, when the cash balance rises or when the match takes no more joins. Only the
 * add-cash button's callback hands the waiting join on to be resumed.
 */
import { StyleSheet, View } from 'react-native';
import { startJoinFlow } from '@/core/actions/joinFlowActions';
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { EndsWithMoney } from '@/ui/dialogs/EndsWithMoney';
import { CardText } from '@/ui/text/CardText';
import { AddCashBtn } from '@/wallet/header/AddCashBtn';
import type { JoinFlow } from '../JoinFlow';
import { reportJoinStep } from '../joinEvents';
import { EndsWithMatch } from './EndsWithMatch';

type Shortage = {
  matchId: number;
  message: string;
  isFromDetails: 0 | 1;
  /** The join that waits for the money. */
  goOn: () => void;
};

export function offerAddCash(flow: JoinFlow, { matchId, message, isFromDetails, goOn }: Shortage) {
  const { dispatch } = flow.store;
  reportJoinStep('addCashShown', isFromDetails);
  flow.close();
  // Shared by the close icon, the balance watcher and the button. EndsWithMatch removes the dialog
  // itself and doesn't call this.
  const close = () => {
    Taxonomy.queue(TaxonomyEvents.JOIN_FLOW.T_ADD_CASH_MODAL_CLOSED);
    dispatch(removeModalFromQueue(ModalTypes.UIModal));
  };
  // Begun after the flow has closed, but asked only when the join is about to go on.
  const isWanted = flow.questions.watch();
  const whenAdded = () => {
    // The money may come late, when the user has begun something else.
    dispatch(startJoinFlow(() => isWanted() && goOn()));
    // Reported before close(), which queues the closed event on this path too.
    reportJoinStep('addCashChosen', isFromDetails);
    close();
  };
  dispatch(
    showModalWithQueue({
      modalType: ModalTypes.UIModal,
      priority: ModalPriority.HIGH,
      viewProps: {
        modalData: { header: 'Insufficient Funds' },
        cancelButton: false,
        closeIcon: true,
        footer: false,
        children: (
          <View style={styles.body}>
            <EndsWithMatch matchId={matchId} />
            <EndsWithMoney close={close} />
            <CardText size={14} style={styles.message}>
              {message}
            </CardText>
            <AddCashBtn callback={whenAdded} closeAddCashModal={close} />
          </View>
        ),
      },
      onClose: close,
    }),
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 16, paddingVertical: 8 },
  message: { textAlign: 'center', lineHeight: 20 },
});
