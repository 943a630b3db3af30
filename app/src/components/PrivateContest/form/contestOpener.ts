import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { Departure } from '@/core/api/Departure';
import type { PrivateContestForm } from '@/core/records/joins';
import type { PrivateContestRecord } from '@/core/records/offers';
import { watchNewContests } from '../../JoinContest/findJoined';
import { payOnce } from '../../JoinContest/payOnce';

/**
 * Opens one contest for each press. When the answer to a press is lost, the contest is looked for before another one
 * is opened: it wasn't there before, and it is what the form says.
 */
export function contestOpener(matchId: number) {
  let before: ReturnType<typeof watchNewContests> | undefined;
  let mayBeOpen = false;

  return async (form: PrivateContestForm, departure: Departure) => {
    const { name, entryFee, contestSize } = form;
    if (!mayBeOpen || !before) before = watchNewContests(matchId);
    const isNew = await before;
    // Without knowing what was there, a lost answer could never be cleared up: nothing is sent.
    if (isApiError(isNew)) return { refusal: isNew, mayBePaid: false };

    const find = async () => {
      const own = await ApiWrapper.Api.getJoinedContests(matchId);
      if (isApiError(own)) return own;
      const opened = own.contests.find(
        (contest) =>
          contest.isPrivate &&
          isNew(contest) &&
          contest.contestName?.trim() === name.trim() &&
          contest.entryFee === entryFee &&
          contest.maxJoinees === Number(contestSize),
      );
      return (opened as PrivateContestRecord | undefined) ?? null;
    };
    const send = () => ApiWrapper.Api.createCustomPrivateContest(form, departure);
    const outcome = await payOnce<PrivateContestRecord>({ send, find, departure }, mayBeOpen);
    mayBeOpen = !!outcome.refusal && outcome.mayBePaid;
    return outcome;
  };
}
