/*
 * Returns a handler that queues the prize dialog at high priority and then records the tap for
 * analytics. The dialog is handed its own way out, which takes it off the queue by the same modal
 * type it was queued with.
 */
import { removeModalFromQueue, showModalWithQueue } from '@/core/actions/modalQueueActions';
import { Contest } from '@/core/constants/Contest';
import { useAppDispatch } from '@/core/store/hooks';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';

const modalType = ModalTypes.BTESuperMegaPrizeStructure;

/** Opens the dialog that explains the prize of a group of matches. */
export function useCrorePrize() {
  const dispatch = useAppDispatch();
  return () => {
    const setModalVisible = (isVisible: boolean) => {
      // A call with true does nothing, since queueing has already asked for the dialog.
      if (!isVisible) dispatch(removeModalFromQueue(modalType));
    };
    dispatch(
      showModalWithQueue({
        modalType,
        priority: ModalPriority.HIGH,
        viewProps: { isFromMatchScreen: true, setModalVisible },
      }),
    );
    Taxonomy.queue(TaxonomyEvents.MATCHCENTER.T_MATCH_CLICK_ONE_CR_ICON, {
      contestFlag: Contest.CONTEST_FLAG_FOR_TAXONOMY.SUPER_MEGA,
    });
  };
}
