import { type ApiError, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { ContestRecord } from '@/core/records/contests';

type Test = (contest: ContestRecord) => boolean;

export const entryOf = ({ userJoinedTeams }: ContestRecord, teamId: number) =>
  userJoinedTeams.find(({ userTeamId }) => userTeamId === teamId);

/** The contest that a team has got into, as the service knows it now. */
export async function findJoined(
  matchId: number,
  teamId: number,
  isMeant: Test,
): Promise<ContestRecord | ApiError | null> {
  const reply = await ApiWrapper.Api.getJoinedContests(matchId);
  if (isApiError(reply)) return reply;
  return reply.contests.find((contest) => !!entryOf(contest, teamId) && isMeant(contest)) ?? null;
}

/** Asks at once, and again for whoever needs to know after a failure. */
export function untilKnown<Known>(ask: () => Promise<Known | ApiError>) {
  let asked = ask();
  return async () => {
    if (isApiError(await asked)) asked = ask();
    return asked;
  };
}

/**
 * Some joins lead into a contest whose id nobody knows beforehand. Asked before the payment, this tells such a
 * contest from those that the user is in already.
 */
export async function watchNewContests(matchId: number): Promise<Test | ApiError> {
  const reply = await ApiWrapper.Api.getJoinedContests(matchId);
  if (isApiError(reply)) return reply;
  const known = new Set(reply.contests.map(({ contestId }) => contestId));
  return ({ contestId }) => !known.has(contestId);
}
