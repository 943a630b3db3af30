import { type ApiError, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { shouldValidateGeoLocation } from '@/core/helpers/Contest';
import type { ContestRecord } from '@/core/records/contests';
import type { JoinConfirmRequest } from '@/core/records/joins';
import { entryOf, findJoined, watchNewContests } from '../findJoined';
import { payOnce } from '../payOnce';
import type { Joined } from './celebrateJoin';
import type { JoinAttempt } from './joinRequests';

export type MeantContest = (joined: ContestRecord) => boolean;

/** Which contest a payment leads into: for a forced one that may be another of the same kind. */
export async function contestMeantBy(
  { matchId, contest, isForce }: JoinAttempt,
  teamId: number,
): Promise<MeantContest | ApiError> {
  const isSame: MeantContest = ({ contestId }) =>
    contestId === contest.contestId && !entryOf(contest, teamId);
  if (!isForce) return isSame;
  const isNew = await watchNewContests(matchId);
  if (isApiError(isNew)) return isNew;
  return (joined) =>
    isSame(joined) || (joined.contestTemplateId === contest.contestTemplateId && isNew(joined));
}

type Options = { contest: ContestRecord; isMeant: MeantContest | ApiError; mayBePaid: boolean };

export function payForJoin(request: JoinConfirmRequest, { contest, isMeant, mayBePaid }: Options) {
  const { matchId, teamId, perkIds } = request;
  return payOnce<Joined>(
    {
      async send() {
        const list = await ApiWrapper.Api.joinContestConfirm(request, shouldValidateGeoLocation(contest));
        if (isApiError(list)) return list;
        const joined = list.contests.find(({ contestId }) => contestId === contest.contestId);
        return { list, contest: joined, hasBooster: !!perkIds };
      },
      async find() {
        const joined = isApiError(isMeant) ? isMeant : await findJoined(matchId, teamId, isMeant);
        if (!joined || isApiError(joined)) return joined;
        return { contest: joined, hasBooster: !!entryOf(joined, teamId)?.perkIds?.length };
      },
    },
    mayBePaid,
  );
}
