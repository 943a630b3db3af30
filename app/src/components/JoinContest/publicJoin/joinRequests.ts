/*
 * Describes one public join attempt and turns it into the two requests that the service gets:
 * first the validation, later the confirmation with the team and the payment. The small helpers
 * answer questions about the attempt that both the requests and the callers need, so that each
 * rule is kept in one place. Everything here is computed from the arguments alone, with no state
 * and no calls to the service. Optional values that don't apply go out as undefined.
 */
import { Contest } from '@/core/constants/Contest';
import type { ContestRecord } from '@/core/records/contests';
import type { JoinConfirmRequest, JoinValidationRequest } from '@/core/records/joins';
import type { JoinChoice, JoinContext, Milestone } from '../joinCall';
import type { Payment } from '../openJoin';

const { BEAT_THE_SCORE, BTE, BTE_VARIABLE_ENTRY, NORMAL } = Contest.CONTEST_CATEGORY;
const { BG_TYPE, ENTRY_TYPE, REFERRER_SOURCE } = Contest;

/** One join as its screen asked for it. */
export type JoinAttempt = {
  matchId: number;
  contest: ContestRecord;
  isFromDetails: 0 | 1;
  /**
   * With 1 the payment may lead into another contest of the same template, see contestMeantBy.
   */
  isForce: 0 | 1;
  joinData?: JoinContext;
  choice?: JoinChoice;
  /** What the user had chosen when the join was held up: it goes on with all of it. */
  teamId?: number;
  useCoins?: boolean;
  chosenFee?: number;
};

/**
 * Match 12 and contest 7 give "12 7". Neither the team nor isForce is part of it, so a forced
 * attempt at the same contest shares the key of the first one.
 */
export const keyOf = ({ matchId, contest }: Pick<JoinAttempt, 'matchId' | 'contest'>) =>
  `${matchId} ${contest.contestId}`;

/**
 * Only the presence of the property counts, not its value.
 */
export const isMarquee = ({ choice }: Pick<JoinAttempt, 'choice'>) => !!choice && 'isMarquee' in choice;

/**
 * A choice may be of another kind, so both the category and the multiplier are checked. Otherwise
 * the requests carry no multiplier.
 */
export const milestoneOf = ({ contest, choice }: JoinAttempt): Milestone | undefined =>
  contest.contestCategoryType === BEAT_THE_SCORE && choice && 'multiplier' in choice ? choice : undefined;

/** Without the fee nobody could say what the join costs. */
export const isPriceKnown = ({ entryType, entryFee, entryFeeDetails }: ContestRecord) =>
  entryType === ENTRY_TYPE.FREE ||
  entryType === ENTRY_TYPE.TICKET ||
  Number.isFinite(entryFee) ||
  !!entryFeeDetails;

/** Whether the service is asked to price the join with coins. */
export function asksForCoins({ contest }: JoinAttempt, offersBoosters: boolean): boolean {
  // All the conditions must hold. A contest without efParts counts as a bonus of 0 and is never
  // asked about coins.
  const { displayAttributes, entryType, efParts, contestCategoryType } = contest;
  return (
    offersBoosters &&
    displayAttributes?.bgDesign !== BG_TYPE.ENHANCED_FIRST_PRIZE &&
    entryType === ENTRY_TYPE.CASH &&
    (efParts?.bonus ?? 0) > 0 &&
    (contestCategoryType === NORMAL || contestCategoryType === BTE)
  );
}

type Terms = { isDiscountValid: boolean; coinsAsked: boolean };

/**
 * Here useBonus is the contest's whole share in coins, because the user hasn't chosen yet. The
 * confirmation sends the coins of the actual payment instead.
 */
export function validationRequest(attempt: JoinAttempt, { isDiscountValid, coinsAsked }: Terms) {
  const { matchId, contest, isFromDetails, isForce } = attempt;
  const request: JoinValidationRequest = {
    matchId,
    contestId: contest.contestId,
    isFromDetails,
    isForce,
    userPromoCodeId: isDiscountValid ? contest.userPromoCodeId : undefined,
    multiplier: milestoneOf(attempt)?.multiplier,
    winDiscIds: contest.winDiscInfo?.winDiscIds,
    useBonus: coinsAsked ? contest.efParts?.bonus : undefined,
  };
  return request;
}

type Facts = { referrerSource: number | null; coinMult: number | undefined };

/**
 * The combined key '1,2' is sent as 1, just like '1'.
 */
const entryFeeTypes = { '0': 0, '1': 1, '2': 2, '1,2': 1 } as const;

export function confirmationRequest(attempt: JoinAttempt, teamId: number, payment: Payment, facts: Facts) {
  const { matchId, contest, isFromDetails, isForce, joinData } = attempt;
  const { entryType, chosenFee, perkId, coins, isDiscountValid, isRepeat } = payment;
  const { sectionId, versionId, isSortApplied, isFilterApplied } = joinData?.sectionData ?? {};
  // A section id of 0 or none still counts when the list was sorted or filtered. If nothing names
  // a section, the spread below adds none of the four fields.
  const namesSection = (sectionId ?? 0) > 0 || isSortApplied || isFilterApplied;
  // Such a contest sends the chosen fee, even on a repeat. For the others a contest fee of 49 is
  // sent as 49 the first time and left out on a repeat.
  const hasChosenFee = contest.contestCategoryType === BTE_VARIABLE_ENTRY;
  const request: JoinConfirmRequest = {
    matchId,
    contestId: contest.contestId,
    teamId,
    entryFeeType: entryFeeTypes[entryType],
    isFromDetails,
    isForce,
    // A similar contest may cost another fee; what the user chose still holds.
    entryFee: hasChosenFee ? chosenFee : isRepeat ? undefined : contest.entryFee,
    userPromoCodeId: isDiscountValid && entryType === ENTRY_TYPE.CASH ? contest.userPromoCodeId : undefined,
    multiplier: milestoneOf(attempt)?.multiplier,
    referrerSource: facts.referrerSource === REFERRER_SOURCE.EMAIL ? REFERRER_SOURCE.EMAIL : undefined,
    winDiscIds: contest.winDiscInfo?.winDiscIds,
    coinMult: facts.coinMult || undefined,
    perkIds: perkId === undefined ? undefined : [perkId],
    useBonus: coins > 0 ? coins : undefined,
    ...(namesSection && { sectionId, versionId, isSortApplied, isFilterApplied }),
    screenType: joinData?.screenType,
  };
  return request;
}
