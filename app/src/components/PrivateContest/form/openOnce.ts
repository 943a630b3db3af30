import { apiError, isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import type { Departure } from '@/core/api/Departure';
import type { ContestRecord } from '@/core/records/contests';
import type { PrivateContestForm } from '@/core/records/joins';
import type { PrivateContestRecord } from '@/core/records/offers';
import { watchNewContests } from '../../JoinContest/findJoined';
import { type Outcome, payOnce, unclearPayment } from '../../JoinContest/payOnce';

type Opening = { form: PrivateContestForm; isNew: (contest: ContestRecord) => boolean };

const STILL_OPENING = 'Your last contest is still being opened. Please wait a moment.';
const openedAfterAll = ({ name }: PrivateContestForm) =>
  `Your contest “${name}” was opened after all. You find it in My Contests; press again to open another one.`;

/**
 * Contests that may have been opened, since the answer was lost. Their host's next press looks first, also when the
 * form was left meanwhile.
 */
const unclear = new Map<string, Opening>();
/** Whoever leaves the form and comes back can't open a second contest meanwhile. */
const underWay = new Set<string>();

const looksOf = (name = '', fee: number, size: number | string) => `${fee} ${Number(size)} ${name.trim()}`;
const wanted = ({ name, entryFee, contestSize }: PrivateContestForm) => looksOf(name, entryFee, contestSize);

/** The contest wasn't there before, and is what the form says. */
async function findOpened({ form, isNew }: Opening) {
  const own = await ApiWrapper.Api.getJoinedContests(form.matchId);
  if (isApiError(own)) return own;
  const opened = own.contests.find((contest) => {
    const { isPrivate, contestName, entryFee, maxJoinees } = contest;
    return isPrivate && isNew(contest) && looksOf(contestName, entryFee, maxJoinees) === wanted(form);
  });
  return (opened as PrivateContestRecord | undefined) ?? null;
}

async function open(
  key: string,
  form: PrivateContestForm,
  departure: Departure,
): Promise<Outcome<PrivateContestRecord>> {
  const last = unclear.get(key);
  const isAgain = !!last && wanted(last.form) === wanted(form);
  if (last && !isAgain) {
    const found = await findOpened(last);
    if (isApiError(found)) return { refusal: unclearPayment(), mayBePaid: true };
    unclear.delete(key);
    if (found) return { refusal: apiError(undefined, openedAfterAll(last.form)), mayBePaid: false };
  }
  const isNew = isAgain ? last.isNew : await watchNewContests(form.matchId);
  // Without knowing what was there, a lost answer could never be cleared up: nothing is sent.
  if (isApiError(isNew)) return { refusal: isNew, mayBePaid: false };

  const opening = { form, isNew };
  const send = () => ApiWrapper.Api.createCustomPrivateContest(form, departure);
  const find = () => findOpened(opening);
  const outcome = await payOnce<PrivateContestRecord>({ send, find, departure }, isAgain);
  if (outcome.refusal && outcome.mayBePaid) unclear.set(key, opening);
  else unclear.delete(key);
  return outcome;
}

/** Opens one contest for each press of a host, and looks for it when the answer is lost. */
export async function openOnce(
  hostId: number | string | undefined,
  form: PrivateContestForm,
  departure: Departure,
): Promise<Outcome<PrivateContestRecord>> {
  const key = `${hostId} ${form.matchId}`;
  if (underWay.has(key)) return { refusal: apiError(undefined, STILL_OPENING), mayBePaid: false };
  underWay.add(key);
  try {
    return await open(key, form, departure);
  } finally {
    underWay.delete(key);
  }
}
