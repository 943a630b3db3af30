/*
 * Pays for a public join and works out which contest the payment led into. A predicate made by
 * contestMeantBy decides that, both for the contests in a normal reply and for the search after a
 * lost one. It has to be ready before the payment is sent, and so it is passed in.
 */
import { type ApiError, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { Departure } from '@/core/api/Departure';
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
  // The contest as it was before the payment must not have this team in it yet; otherwise an older
  // entry would pass for the new one.
  const isSame: MeantContest = ({ contestId }) =>
    contestId === contest.contestId && !entryOf(contest, teamId);
  if (!isForce) return isSame;
  // A forced join can only be recognised as new against what was there before, so this has to be
  // awaited before paying.
  const isNew = await watchNewContests(matchId);
  if (isApiError(isNew)) return isNew;
  return (joined) =>
    isSame(joined) || (joined.contestTemplateId === contest.contestTemplateId && isNew(joined));
}

/** What a payment has brought whose answer was lost. */
export async function findPaid(
  matchId: number,
  teamId: number,
  isMeant: MeantContest,
): Promise<Joined | ApiError | null> {
  const joined = await findJoined(matchId, teamId, isMeant);
  // Null means that no join was found, an error that nobody could look. Callers need the
  // difference.
  if (!joined || isApiError(joined)) return joined;
  return { contest: joined, hasBooster: !!entryOf(joined, teamId)?.perkIds?.length };
}

export function payForJoin(request: JoinConfirmRequest, isMeant: MeantContest, departure: Departure) {
  const { matchId, teamId, perkIds } = request;
  return payOnce<Joined>({
    async send() {
      const list = await ApiWrapper.Api.joinContestConfirm(request, departure);
      if (isApiError(list)) return list;
      // This may find nothing. The result then still holds the list and counts as a success, only
      // without a contest.
      const joined = list.contests.find((each) => !!entryOf(each, teamId) && isMeant(each));
      return { list, contest: joined, hasBooster: !!perkIds };
    },
    find: () => findPaid(matchId, teamId, isMeant),
    departure,
  });
}
