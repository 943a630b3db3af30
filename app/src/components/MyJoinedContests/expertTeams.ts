import { Contest } from '@/core/constants/Contest';
import type { ContestRecord } from '@/core/records/contests';
import { vipWinning } from '../Contests/contestFacts';
import { shownTeam, winningsOf } from './joinedTeams';

/** "Rahul" of "Rahul Dev Sharma". */
export const firstName = (name = '') => name.split(' ')[0] ?? '';

/** Where users choose their fee, what the best team has paid; before there are ranks, the first one. */
export const paidFee = ({ contestCategoryType, entryFee, userJoinedTeams }: ContestRecord) =>
  contestCategoryType === Contest.CONTEST_CATEGORY.BTE_VARIABLE_ENTRY
    ? (shownTeam(userJoinedTeams)?.entryFee ?? 0)
    : entryFee;

/** What a member of the VIP club would have won, where that is more than the user has. */
export function missedAsVip(contest: ContestRecord) {
  const amount = vipWinning(contest);
  const { cash } = winningsOf(contest.userJoinedTeams);
  return cash > 0 && cash < amount ? { multiplier: contest.prizeDetails?.vipMultiplier ?? 0, amount } : null;
}
