/*
 * Offers a place in an equal contest once the chosen one is full. Confirming runs the caller's
 * accept, which for a refused public join is its force step; closing starts nothing. The dialog
 * also goes by itself when joining the match ends.
 */
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import type { AppStore } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { CardText } from '@/ui/text/CardText';
import { EndsWithMatch } from './EndsWithMatch';

const { T_FORCE_JOIN_CLICKED, T_FORCE_JOIN_MODAL_CLOSED } = TaxonomyEvents.JOIN_FLOW;

/** A contest has filled up before the user was in. */
export function offerSimilarContest({ dispatch }: AppStore, matchId: number, accept: () => void) {
  // The join is started before the dialog is removed, so accept() must not count on the dialog
  // being gone already.
  const confirmCallback = () => {
    Taxonomy.queue(T_FORCE_JOIN_CLICKED);
    accept();
    dispatch(removeModalFromQueue(ModalTypes.UIModal));
  };
  dispatch(
    showModalWithQueue({
      modalType: ModalTypes.UIModal,
      priority: ModalPriority.HIGH,
      viewProps: {
        modalData: { header: 'Confirmation', confirmText: 'Join', confirmCallback },
        closeIcon: true,
        children: (
          <>
            <EndsWithMatch matchId={matchId} />
            <CardText size={14} style={{ textAlign: 'center', lineHeight: 20 }}>
              {'Uh Oh! That contest filled up\n\nJoin an exactly similar contest'}
            </CardText>
          </>
        ),
      },
      // Closing is merely recorded: no join has to be undone.
      onClose: () => Taxonomy.queue(T_FORCE_JOIN_MODAL_CLOSED),
    }),
  );
}
