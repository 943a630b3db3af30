import { apiError, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Departure } from '@/core/api/Departure';
import type { ContestListResponse, ContestRecord } from '@/core/records/contests';
import type { BundleSelection } from '@/core/records/joins';
import type { BundleOffer } from '@/core/records/offers';
import { entryOf } from '../findJoined';
import { payOnce } from '../payOnce';
import { priceOf } from './bundleAmounts';

/** Either the joined contests, or an offer that the user has to confirm once more. */
export type BundleAnswer = { offer?: BundleOffer; list?: ContestListResponse; joined?: ContestRecord[] };

type Terms = {
  /** The offer with the price that the user has agreed to. */
  read: BundleOffer;
  mayBePaid: boolean;
  hasSessionEnded: () => boolean;
};

export function payForBundle(
  selection: BundleSelection & { teamId: number },
  { read, mayBePaid, hasSessionEnded }: Terms,
) {
  const { matchId, bundledContests, teamId } = selection;
  const departure = new Departure(false);
  return payOnce<BundleAnswer>(
    {
      departure,
      async send() {
        // The window may have been open for long: only what it says is paid.
        const now = await ApiWrapper.Api.bundleContestJoinValidate(selection);
        if (isApiError(now)) return now;
        if (priceOf(now, selection) !== priceOf(read, selection)) return { offer: now };
        // The price may come late, and the next user has agreed to nothing.
        if (hasSessionEnded()) return apiError();
        departure.leave();
        const reply = await ApiWrapper.Api.bundleContestJoinConfirm(selection);
        if (isApiError(reply)) return reply;
        return 'msg' in reply && reply.msg ? { offer: reply } : { list: reply as ContestListResponse };
      },
      async find() {
        const reply = await ApiWrapper.Api.getJoinedContests(matchId);
        if (isApiError(reply)) return reply;
        const joined = reply.contests.filter((contest) => entryOf(contest, teamId));
        const isIn = (id: number) => joined.some(({ contestId }) => contestId === id);
        return bundledContests.every(isIn) ? { joined } : null;
      },
    },
    mayBePaid,
  );
}
