/*
 * Watches the request for prizes in the store and puts the matching dialog into the modal queue,
 * while drawing nothing itself. The entry gets a hide callback that dispatches hidePrizeModal.
 */
import { useEffect } from 'react';
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import { hidePrizeModal } from '@/core/actions/prizeModalActions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { prizeDialog } from './prizeDialog';

/** Turns a contest card's request for its prizes into a dialog. It asks again while the request waits. */
export function PrizeModalHost() {
  const dispatch = useAppDispatch();
  const request = useAppSelector(({ prizeModal }) => prizeModal);
  // Without a request the selectors below return null, so changes to the lists do not render this
  // component again.
  const isAsked = request.currentContestId > 0;
  const contests = useAppSelector((state) => (isAsked ? state.contests.list : null));
  const joined = useAppSelector((state) => (isAsked ? state.joinedcontests.list : null));
  const matches = useAppSelector(({ match }) => (isAsked ? match.list : null));
  useEffect(() => {
    // No entry means that nothing is queued; the effect runs again when the request or one of the
    // lists changes.
    const entry = prizeDialog({ request, contests, joined, matches, hide: () => dispatch(hidePrizeModal()) });
    if (entry) dispatch(showModalWithQueue(entry));
  }, [request, contests, joined, matches, dispatch]);
  return null;
}
