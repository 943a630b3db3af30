/*
 * Maps the status of a tournament to what its card shows: a button, a pill, a seat count and a
 * footer line. The card functions take the status ready-made, while reportedStatus works it out
 * itself through getTrnCardStatus. No state is kept here, and the current time comes in as an
 * argument where a countdown needs it. Where a card has nothing to say, the result is null.
 */
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { getTrnCardStatus } from '@/core/helpers/CarromHelper';
import { formatDate } from '@/core/helpers/DateHelpers';
import type { CarromTournament } from '@/core/records/carrom';
import type { Millis } from '@/core/records/units';
import { timeLeftText } from '../look/Timer';

const { TRN_CARD_STATUS_ENUM: CARD } = LegacyEnums.CARROM;
export type CardStatus = ReturnType<typeof getTrnCardStatus>;

const NOT_JOINED = 1;
const ABANDONED_WITHOUT_USER = 13;

/** What analytics calls the state of a tournament. */
export const reportedStatus = (tournament: CarromTournament) => {
  const status = getTrnCardStatus(tournament);
  // An abandoned tournament is split in two for the report: with userStatus 1 it goes out as 13,
  // otherwise under its own status.
  const isOthers = status === CARD.abandoned && tournament.userStatus === NOT_JOINED;
  return isOthers ? ABANDONED_WITHOUT_USER : status;
};

type CardButton = {
  label: string;
  /** Without one the button is faint. */
  act?: 'join' | 'joinWaitlist' | 'withdraw' | 'play' | 'showLeaderboard';
};

const WAITLIST = 'JOIN WAITLIST';
const JOIN = 'JOIN NOW';
const PLAY = 'PLAY NOW';

export function buttonOf(
  status: CardStatus,
  { joinCnt = 0, maxPlayers }: Pick<CarromTournament, 'joinCnt' | 'maxPlayers'>,
): CardButton | null {
  // Statuses that share a label can differ in `act`: preRegister and regOpen both read JOIN NOW,
  // but a press does something just for regOpen.
  switch (status) {
    case CARD.registered:
    case CARD.waitlisted:
      return { label: 'WITHDRAW', act: 'withdraw' };
    case CARD.preRegister:
      return { label: JOIN };
    case CARD.regOpen:
      return { label: JOIN, act: 'join' };
    case CARD.waitlistOpen:
      return { label: WAITLIST, act: 'joinWaitlist' };
    case CARD.waitlistFull:
      return { label: joinCnt === maxPlayers ? WAITLIST : JOIN };
    case CARD.regClosedNotRegistered:
      // With 10 places, 10 or 12 joined players give JOIN WAITLIST and 9 give JOIN NOW. A missing
      // or zero maxPlayers also gives JOIN NOW.
      return { label: maxPlayers && maxPlayers <= joinCnt ? WAITLIST : JOIN };
    case CARD.regClosedRegistered:
    case CARD.abandoned:
      return { label: PLAY };
    case CARD.liveRegistered:
      return { label: PLAY, act: 'play' };
    case CARD.completedRegistered:
      return { label: 'Leaderboard', act: 'showLeaderboard' };
    default:
      return null;
  }
}

export function pillOf(status: CardStatus, { startTs }: Pick<CarromTournament, 'startTs'>) {
  switch (status) {
    case CARD.abandoned:
      return 'Abandoned';
    case CARD.completedRegistered:
    case CARD.completedNotRegistered:
      return 'Completed';
    case CARD.liveRegistered:
    case CARD.liveNotRegistered:
      return 'LIVE';
    default:
      // A missing or zero start time leaves the card without a pill.
      return startTs ? `Starts at ${formatDate(startTs, 'MMM Do, h:mm a')}` : null;
  }
}

/** Shown until the tournament is played. */
export const seatsOf = (
  status: CardStatus,
  { joinCnt = 0, maxPlayers }: Pick<CarromTournament, 'joinCnt' | 'maxPlayers'>,
) =>
  status === undefined || status > CARD.regClosedNotRegistered
    ? null
    : `Seats: ${maxPlayers ? `${joinCnt}/${maxPlayers}` : joinCnt}`;

const HOUR = 3_600_000;
const DAY_FORMAT = 'Do MMM , h:mm a';

/** The nearer the time, the more exact the words; nothing once it has passed. */
function wordsAhead(time: Millis | undefined, now: Millis, event: string, countdown: string) {
  const left = (time ?? 0) - now;
  if (!time || left <= 0) return null;
  // Both limits are exclusive: 30 hours ahead gives a date, exactly 24 hours or 5 hours give a
  // time of day, and exactly 2 hours or 90 minutes give a countdown.
  if (left > 24 * HOUR) return `${event} on ${formatDate(time, DAY_FORMAT)}`;
  if (left > 2 * HOUR) return `${event} at ${formatDate(time, 'h:mm a')}`;
  return `${countdown} in ${timeLeftText(time, now)}`;
}

export function footerOf(status: CardStatus, tournament: CarromTournament, now: Millis): string | null {
  const { regStart, regEnd, startTs, waitlistNo } = tournament;
  switch (status) {
    case CARD.preRegister:
      return regStart ? `Reg open on ${formatDate(regStart, DAY_FORMAT)}` : null;
    case CARD.regOpen:
    case CARD.waitlistOpen:
    case CARD.waitlistFull:
      // The same words serve both forms here, whereas the start of a tournament has a shorter text
      // for its countdown.
      return wordsAhead(regEnd, now, 'Reg closes', 'Reg closes');
    case CARD.waitlisted:
      // The test is for undefined alone, so a waitlist number of 0 is still shown.
      return waitlistNo === undefined ? null : `Waitlist number: ${waitlistNo}`;
    case CARD.regClosedRegistered:
    case CARD.regClosedNotRegistered:
      return wordsAhead(startTs, now, 'Tournament starts', 'Starts');
    case CARD.abandoned:
      return 'Entry fee will be refunded';
    default:
      return null;
  }
}
