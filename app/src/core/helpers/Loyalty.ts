/*
 * Decides how loyalty boosters are offered and what they have brought: where a booster goes next,
 * what its button says, which booster of the user's teams stands out and what all of them won
 * together. Boosters and teams are matched by the first of a team's perkIds. Expiry dates and the
 * end of a VIP period are put into words here as well.
 */
import { LoyaltyEnums } from '@/core/constants/LoyaltyEnums';
import { serviceNow } from '@/core/helpers/serviceClock';
import type { ContestPerk, JoinedTeamEntry } from '@/core/records/contests';
import type { Millis } from '@/core/records/units';
import { roundToTwoDecimal } from './money';
import { monthName } from './monthNames';
import { timeLeft } from './timeLeft';

const CASES = LoyaltyEnums.BOOSTER_APPLICABILITY_CASES;
const DAY = 86_400_000;

type Booster = Partial<ContestPerk>;
type Team = Partial<JoinedTeamEntry>;

const hasBooster = ({ perkIds }: Team) => !!perkIds?.length;

/** Whether a booster goes to a new team, or to one that the user picks. */
export function decideApplyBoosterBehaviour(
  booster: Booster,
  teams: readonly Team[] | null | undefined,
  joinedTeamCount: number | null | undefined,
): { action: 'createTeam' | 'selectTeam' } {
  const boosted = (teams ?? []).filter((team) => hasBooster(team) && team.userTeamId).length;
  const joined = joinedTeamCount || 0;
  // Without joined teams both counts are 0, which also leads to a new team. With three joined
  // teams, two of them boosted, and this booster applied once, neither count reaches 3 and the
  // user picks a team.
  const isOnEveryTeam = boosted === joined || (booster.appliedTimes || 0) === joined;
  return { action: isOnEveryTeam ? 'createTeam' : 'selectTeam' };
}

/** What a booster's button says. */
export function getBoosterApplicabilityObject(booster: Booster, joinedTeams: number) {
  const { appliedTimes = 0, coinsDeficient } = booster;
  // Only a deficit of exactly 0 lets an applied booster be used again. An undefined one is not
  // taken for 0 and shows Applied.
  if (joinedTeams && appliedTimes) {
    return coinsDeficient === 0
      ? { type: CASES.CASE_APPLYPLUS, message: appliedTimes }
      : { type: CASES.CASE_APPLIED, message: 'Applied' };
  }
  if (coinsDeficient === 0) {
    return joinedTeams
      ? { type: CASES.CASE_APPLY, message: 'Apply' }
      : { type: CASES.CASE_AVAILABLE, message: 'Available' };
  }
  // A missing or negative deficit fails this test and ends with the empty message.
  if (coinsDeficient && coinsDeficient > 0) {
    return { type: CASES.CASE_COINSDEFICIENT, message: `${roundToTwoDecimal(coinsDeficient)} more` };
  }
  return { type: CASES.TYPE_NONE, message: '' };
}

/** The booster of the team that won most by one; the first team of equals. */
export function getHighestRewardingBooster<Each extends Booster>(
  boosters: readonly Each[] = [],
  teams: readonly Team[] = [],
): Each | undefined {
  let highest = 0;
  let perkId: number | undefined;
  for (const { additionalPerkWinning = 0, perkIds } of teams) {
    // Starting from 0, this passes over teams that won nothing as well as later equals. If no team
    // won anything, highest stays 0 and no booster is looked up.
    if (additionalPerkWinning <= highest) continue;
    highest = additionalPerkWinning;
    perkId = perkIds?.[0];
  }
  return highest ? boosters.find(({ id }) => id === perkId) : undefined;
}

export function getMostExpensiveBooster<Each extends Booster>(
  boosters: readonly Each[] | null | undefined,
  teams: readonly Team[] | null | undefined,
): Each | null {
  let choice: Each | null = null;
  for (const { perkIds } of teams ?? []) {
    const booster = boosters?.find(({ id }) => id === perkIds?.[0]);
    // The strict comparison keeps the first of equally dear boosters. One whose cost is 0 or
    // missing is never chosen, so null can come back although teams have boosters.
    if (booster && (booster.cost ?? 0) > (choice?.cost ?? 0)) choice = booster;
  }
  return choice;
}

/**
 * Number keeps a winning that arrives as text from being appended: 10 + '5' would make '105'
 * instead of 15.
 */
export const getTotalBoosterWinning = (teams: readonly Team[] = []) =>
  roundToTwoDecimal(
    teams.reduce((total, { additionalPerkWinning = 0 }) => total + Number(additionalPerkWinning), 0),
  );

export const isPerkApplied = (teams: readonly Team[] | null | undefined) => !!teams?.some(hasBooster);

export function getExpiryTimeInDate(time: Millis): string {
  const date = new Date(time);
  return `${date.getDate()} ${monthName(date)}, ${date.getFullYear()}`;
}

export function getVIPEndTimerString(end: Millis | undefined, offset = 0, prefix = '', now = serviceNow()) {
  const left = timeLeft(end, offset, now);
  // Once the time is over, the prefix is left out as well.
  if (!left) return '';
  if (left.days) return `${prefix} ${getExpiryTimeInDate(now + left.days * DAY)}`;
  return `${prefix} ${left.hours}h : ${left.minutes}m : ${left.seconds}s`;
}
