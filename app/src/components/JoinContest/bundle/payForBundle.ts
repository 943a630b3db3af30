import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { ContestListResponse } from '@/core/records/contests';
import type { BundleSelection } from '@/core/records/joins';
import type { BundleOffer } from '@/core/records/offers';
import { entryOf } from '../findJoined';
import { payOnce } from '../payOnce';

/** Either the joined contests, or an offer that the user has to confirm once more. */
type Answer = { offer: BundleOffer; list?: undefined } | { offer?: undefined; list?: ContestListResponse };

export function payForBundle(selection: BundleSelection & { teamId: number }, mayBePaid: boolean) {
  const { matchId, bundledContests, teamId } = selection;
  return payOnce<Answer>(
    {
      async send() {
        const reply = await ApiWrapper.Api.bundleContestJoinConfirm(selection);
        if (isApiError(reply)) return reply;
        return 'msg' in reply && reply.msg ? { offer: reply } : { list: reply as ContestListResponse };
      },
      async find() {
        const reply = await ApiWrapper.Api.getJoinedContests(matchId);
        if (isApiError(reply)) return reply;
        const joined = reply.contests.filter((contest) => entryOf(contest, teamId));
        return bundledContests.every((id) => joined.some(({ contestId }) => contestId === id)) ? {} : null;
      },
    },
    mayBePaid,
  );
}
