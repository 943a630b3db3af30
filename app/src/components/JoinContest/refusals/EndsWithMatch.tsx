import { useEffect } from 'react';
import { removeModalFromQueue } from '@/core/actions/modalQueueActions';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import { useAppDispatch } from '@/core/store/hooks';
import { ModalTypes } from '@/core/store/modalTypes';
import { tellTooLate } from '../../Commons/tellTooLate';

/** In a dialog that offers a way on after a refusal: it goes once nobody can join the match any more. */
export function EndsWithMatch({ matchId }: { matchId: number }) {
  const dispatch = useAppDispatch();
  useEffect(
    () =>
      Events.listen({
        [EventNames.JOINING_HAS_ENDED](match) {
          if (match.matchId !== matchId) return;
          dispatch(removeModalFromQueue(ModalTypes.UIModal));
          tellTooLate();
        },
      }),
    [matchId, dispatch],
  );
  return null;
}
