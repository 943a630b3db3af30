/*
 * Gathers the contest helpers behind one module and adds a few decisions of its own about what is
 * shown or checked for a contest. Names such as formatMoney and formatPrizeMoney stand for the
 * rounding versions here, while CommonUtils exports other functions under the same names, so
 * moving an import from one to the other changes the function called. What is defined here keeps
 * no state and modifies none of its arguments.
 */
import { Contest } from '@/core/constants/Contest';
import { Match } from '@/core/constants/Match';
import type { ZkData } from '@/core/records/configuration';
import type { SquadPlayer } from '@/core/records/teams';
import type { Millis } from '@/core/records/units';
import type { CardContest } from './contest/CardContest';
import { monthName } from './monthNames';

export {
  contestDescriptionLengthCalculator,
  contestDescriptionLengthCalculatorV2,
} from './contest/descriptionRows';
export {
  getDiscountTimerString,
  getDiscountTimerStringNew,
  getEntryFeeAfterDiscount,
  getSuperMegaDiscountInfo,
  isDiscountPromoCodeValid,
} from './contest/discounts';
export {
  checkConditionsForAnimations,
  getDYWMultiplier,
  getDYWPrizeStructureDetails,
  separateDywContestData,
} from './contest/doubleYourWinnings';
export { getCardType } from './contest/getCardType';
export {
  calculateFirstPrizeForSuperMegaContest,
  getPrizeImageUrl,
  getWCWinStepUrl,
  getWinnerDetailInfo,
} from './contest/prizes';
export { tooltipMessageDecider, tooltipMessageDeciderNew } from './contest/tooltips';
export {
  hasVipExclusiveContest,
  showVipBTESpecialCard,
  showVipSpecialPromotionalCard,
} from './contest/vipCards';
export {
  formatEntryFee,
  formatMoneyInString,
  formatPrizeForMatchTile,
  formatPrizeMoneyInCrores,
  formatWithoutRounding,
  numberRounded as numberWithCommas,
  prizeOfCard as formatPrizeMoney,
  rupeesRounded as formatMoney,
  rupeesRounded as formatVariableFee,
  typedFeeRounded as formatVariableFeeText,
} from './money';

/** In a very large guaranteed contest it tells the user nothing how full it is. */
export function hideProgressBarAndMaxJoinees(
  contest: CardContest,
  configData: { zkData?: Pick<ZkData, 'appConfigs'> } | null | undefined,
): boolean {
  const limit = configData?.zkData?.appConfigs?.contests?.maxJoineesLimit;
  const isGuaranteed = contest.prizePoolType === Contest.PRIZE_POOL_TYPE.ULTIMATE_GUARANTEED;
  // A contest exactly at the limit keeps its bar: with a limit of 1000, 1001 places hide it and
  // 1000 do not. Without a configured limit nothing is hidden, whereas a limit of 0 counts as
  // configured.
  return isGuaranteed && limit != null && (contest.maxJoinees ?? 0) > limit;
}

/** Only where money is at stake must the user be where the game is allowed. */
export function shouldValidateGeoLocation(contest: CardContest | null | undefined): boolean {
  // An unknown contest is treated like one played for money, so the check is made.
  if (!contest) return true;
  const { prizeType, isPrivate, entryFee } = contest;
  // A missing fee, or one sent as text, does not count as free. A private contest therefore skips
  // the check only with a numeric fee of 0 or less.
  const isFree = typeof entryFee === 'number' && entryFee <= 0;
  return prizeType !== Contest.PRIZE_TYPE.PRACTICE && !(isPrivate && isFree);
}

/** The player's picture, or the name of a built-in one. */
export function getPlayerImage(
  player: Partial<Pick<SquadPlayer, 'imgURL' | 'teamId'>> | null | undefined,
  sportsType: number,
  teamIds: readonly number[],
): string | undefined {
  if (!player) return undefined;
  if (player.imgURL) return player.imgURL;
  const { CRICKET, KABADDI, FOOTBALL } = Match.SPORTS_TAB_ID;
  if (sportsType === CRICKET || sportsType === KABADDI) return 'player.png';
  if (sportsType !== FOOTBALL) return undefined;
  // Only the first id is compared, so the order of teamIds decides which side wears which jersey.
  return player.teamId === teamIds[0] ? 'jersey_1.png' : 'jersey_2.png';
}

/** Day and month. A period ends with the last second of a day; the added second shows the day after. */
export function displayNormalTime(time: Millis | null | undefined): string {
  if (!time) return '';
  // A period ending on 31 March at 23:59:59 shows 1 April, while a time in the middle of a day
  // keeps its date. The day is read in the device's time zone.
  const date = new Date(time + 1000);
  return `${date.getDate()} ${monthName(date)}`;
}
