/*
 * Joins and withdraws from tournaments, at most one action at a time for each tournament. Both
 * actions run through the same guard, send their request by sendOnce with a way to look the result
 * up in the list, and then branch on a refusal or a success. A join writes its answer into the
 * shared list and reloads only after a refusal, while a withdrawal reloads either way. Joins with
 * an unclear outcome are remembered until the next press on the same tournament.
 */
import { useRef, useState } from 'react';
import { getAccountBalance } from '@/core/actions/rootActions';
import { type ApiError, apiError, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { sendOnce } from '@/core/api/sendOnce';
import type { CarromTournament } from '@/core/records/carrom';
import { useAppStore } from '@/core/store/hooks';
import { watchPayer, watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { colors } from '@/ui/theme/LegacyTheme';
import { showTopToast } from '@/ui/toast/showTopToast';
import { reportedStatus } from '../cards/tournamentRules';
import { reportPoor } from '../play/reportPoor';
import { isSame } from './tournamentList';
import type { Tournaments } from './useTournaments';

const { CARROM } = TaxonomyEvents;
const TOO_LATE = 911;
const NOT_JOINED = 1;
const UNCLEAR = 'Your connection broke off. Please look whether you have a place before you try again.';

/** A place taken: as the service answers, or as its list says when the answer is lost. */
type Place = Pick<CarromTournament, 'joinCnt' | 'waitlistCnt' | 'userStatus' | 'state'> & {
  trnId?: number;
  msg?: string;
};

const tell = (text: string) => showTopToast({ text, icon: 'check', iconColor: colors.toastGreen });

/** The tournament as the service has it by now, if the user's place in it is what they have asked for. */
async function findPlace(id: number, isWanted: (hasPlace: boolean) => boolean) {
  // There are three results: the error if the list can't be had, the tournament if its place is as
  // wanted, and null otherwise. A tournament that is no longer listed gives null as well, so its
  // absence doesn't count as a withdrawal that worked.
  const reply = await ApiWrapper.CarromApi?.getTrnList();
  if (!reply || isApiError(reply)) return reply ?? null;
  const item = reply.tournaments.find((tournament) => isSame(tournament.id, id));
  return item && isWanted(item.userStatus !== NOT_JOINED) ? item : null;
}

/** Taking a place in a tournament, and giving it back. What is under way isn't asked for a second time. */
export function useTournamentActions(tournaments: Tournaments, onFailure: (refusal: ApiError) => void) {
  const { dispatch, getState } = useAppStore();
  // A ref beside the state, because a second press can come before busyIds has been rendered; the
  // ref refuses it at once.
  const pending = useRef(new Set<number>());
  const [busyIds, setBusyIds] = useState<readonly number[]>([]);
  /** Joins of which nobody could say whether they have been paid: the next press looks first. */
  const unclear = useRef(new Set<number>());

  const once =
    (act: (item: CarromTournament, hasLeft: () => boolean) => Promise<void>) =>
    async (item: CarromTournament) => {
      const { id } = item;
      if (pending.current.has(id)) return;
      pending.current.add(id);
      setBusyIds((ids) => [...ids, id]);
      // Awaiting the whole action keeps the tournament busy through the list reload that ends a
      // refused join or a withdrawal.
      await act(item, watchUser(getState));
      setBusyIds((ids) => ids.filter((busy) => busy !== id));
      pending.current.delete(id);
    };

  return {
    busyIds,

    join: once(async (item, hasLeft) => {
      const { id, joinCnt, userPromoCodeId } = item;
      const status = reportedStatus(item);
      Taxonomy.queue(CARROM.T_CARROM_TOURNAMENT_JOIN_NOW_CLICKED, { item, seats_filled: joinCnt, status });
      const api = ApiWrapper.CarromApi;
      if (!api) return;
      const hasSessionEnded = watchPayer(getState);
      const join: Parameters<typeof sendOnce<Place>>[0] = {
        // The look for an earlier press may outlast the session: the next user doesn't pay.
        send: async () =>
          hasSessionEnded()
            ? apiError()
            : ((await api.joinTournament(id, userPromoCodeId)) as Place | ApiError),
        find: () => findPlace(id, (hasPlace) => hasPlace),
        unclear: UNCLEAR,
      };
      // delete gives true only if the last join of this tournament was left unclear, and forgets
      // it in the same step. Another unclear outcome puts the id back below.
      const outcome = await sendOnce(join, unclear.current.delete(id));
      // From here on everything touches the screen, the list or the balance, so it stops if the
      // user has left meanwhile.
      if (hasLeft()) return;
      if (outcome.refusal) {
        if (outcome.mayBeDone) unclear.current.add(id);
        const { errorCode, ErrorMessage } = outcome.refusal;
        Taxonomy.queue(CARROM.TOURNAMENT_JOIN_ERROR, {
          tournament_id: id,
          status,
          clickType: 'Join Now',
          errorCode,
          errorMessage: ErrorMessage,
        });
        reportPoor(errorCode, item);
        onFailure(outcome.refusal);
        return tournaments.load();
      }
      // An answer without a trnId is taken to be about the tournament that was pressed.
      const { trnId = id, waitlistCnt, userStatus, state, msg } = outcome.done;
      tournaments.change(trnId, { joinCnt: outcome.done.joinCnt, waitlistCnt, userStatus, state });
      if (msg) tell(msg);
      void dispatch(getAccountBalance());
    }),

    withdraw: once(async (item, hasLeft) => {
      Taxonomy.queue(CARROM.T_WITHDRAW_CLICKED, {
        item,
        seats_filled: item.joinCnt,
        status: reportedStatus(item),
      });
      const api = ApiWrapper.CarromApi;
      if (!api) return;
      const outcome = await sendOnce<object>({
        send: () => api.withDrawFromTournament(item.id) as Promise<object>,
        // The test is turned round: here having no place is the success.
        find: () => findPlace(item.id, (hasPlace) => !hasPlace),
        unclear: UNCLEAR,
      });
      if (hasLeft()) return;
      if (outcome.refusal) {
        const { errorCode, ErrorMessage } = outcome.refusal;
        // The refusal's own message is shown for code 911 or when the withdrawal may have gone
        // through; any other refusal gets the general text.
        const tellsWhy = errorCode === TOO_LATE || outcome.mayBeDone;
        showTopToast({ text: tellsWhy ? ErrorMessage : 'Withdraw failed', icon: 'alert' });
      } else {
        tell('Withdraw succesfull');
        void dispatch(getAccountBalance());
      }
      // Unlike a join, a withdrawal changes nothing in the list by itself, so the new counts and
      // status come from this reload.
      await tournaments.load();
    }),
  };
}
