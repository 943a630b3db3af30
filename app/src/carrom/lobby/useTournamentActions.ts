import { useRef } from 'react';
import { getAccountBalance } from '@/core/actions/rootActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { inTime } from '@/core/api/inTime';
import type { CarromTournament } from '@/core/records/carrom';
import { useAppDispatch } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { colors } from '@/ui/theme/LegacyTheme';
import { showTopToast } from '@/ui/toast/showTopToast';
import { reportedStatus } from '../cards/tournamentRules';
import { reportPoor } from '../play/reportPoor';
import type { Tournaments } from './useTournaments';

const { CARROM } = TaxonomyEvents;
const TOO_LATE = 911;

const tell = (text: string) => showTopToast({ text, icon: 'check', iconColor: colors.toastGreen });

/** Taking a place in a tournament, and giving it back. What is under way isn't asked for a second time. */
export function useTournamentActions(tournaments: Tournaments, onFailure: (message: string) => void) {
  const dispatch = useAppDispatch();
  const pending = useRef(new Set<number>());

  const once = (act: (item: CarromTournament) => Promise<void>) => async (item: CarromTournament) => {
    if (pending.current.has(item.id)) return;
    pending.current.add(item.id);
    await act(item);
    pending.current.delete(item.id);
  };

  return {
    join: once(async (item) => {
      const { id, joinCnt, userPromoCodeId } = item;
      const status = reportedStatus(item);
      Taxonomy.queue(CARROM.T_CARROM_TOURNAMENT_JOIN_NOW_CLICKED, { item, seats_filled: joinCnt, status });
      const request = ApiWrapper.CarromApi?.joinTournament(id, userPromoCodeId);
      if (!request) return;
      const reply = await inTime(request);
      if (isApiError(reply)) {
        const { errorCode, ErrorMessage } = reply;
        Taxonomy.queue(CARROM.TOURNAMENT_JOIN_ERROR, {
          tournament_id: id,
          status,
          clickType: 'Join Now',
          errorCode,
          errorMessage: ErrorMessage,
        });
        reportPoor(errorCode, item);
        onFailure(ErrorMessage);
        await tournaments.load();
        return;
      }
      const { trnId, waitlistCnt, userStatus, state, msg } = reply;
      tournaments.change(trnId, {
        joinCnt: reply.joinCnt,
        waitlistCnt,
        userStatus,
        state: state as CarromTournament['state'],
      });
      if (msg) tell(msg);
      void dispatch(getAccountBalance());
    }),

    withdraw: once(async (item) => {
      Taxonomy.queue(CARROM.T_WITHDRAW_CLICKED, {
        item,
        seats_filled: item.joinCnt,
        status: reportedStatus(item),
      });
      const request = ApiWrapper.CarromApi?.withDrawFromTournament(item.id);
      if (!request) return;
      const reply = await inTime(request as Promise<object>);
      if (isApiError(reply)) {
        const text = reply.errorCode === TOO_LATE ? reply.ErrorMessage : 'Withdraw failed';
        showTopToast({ text, icon: 'alert' });
      } else {
        tell('Withdraw succesfull');
        void dispatch(getAccountBalance());
      }
      await tournaments.load();
    }),
  };
}
