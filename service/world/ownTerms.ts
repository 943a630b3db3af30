/*
 * Works out what a contest offers to one particular user. `ownTerms` returns only the fields that
 * differ for that user, to be laid over the shared contest record, which it leaves unchanged;
 * `winDiscount` supplies the part earned by earlier wins.
 */
import type { ContestRecord, WinDiscount } from '@/core/records/contests';
import { boosters, winStreak } from './contestCatalogue';
import { detailsOf, withoutOffer } from './contests';
import { BEAT_THE_SCORE } from './rivals';
import type { User } from './users';
import type { World } from './World';

const MOST_WINS = 5;

/** What a user has won against the expert: each win takes something off a contest over all matches, once. */
export function winDiscount(world: World, { id: userId }: User): WinDiscount {
  const own = world.joinings.filter((joining) => joining.userId === userId);
  const won = own.filter(({ contestId, result }) => {
    const contest = world.contest(contestId);
    // A win counts only in a contest whose prize details have a multiplier.
    return contest && result && result.prize > 0 && !!detailsOf(contest, 0).prizeDetails?.multiplier;
  });
  const used = new Set(own.flatMap(({ winDiscIds = [] }) => winDiscIds));
  // The limit applies before used wins are taken out, so a used one still fills a place. With wins
  // paid by 1 to 7 and 6 already used, 3, 4, 5 and 7 remain and `totalWonCnt` is 5.
  const latest = won.slice(-MOST_WINS).map(({ payment }) => payment.id);
  return { ...winStreak, winDiscIds: latest.filter((id) => !used.has(id)), totalWonCnt: latest.length };
}

/** The parts of a contest that are another user's otherwise: discounts, coins, boosters. */
export function ownTerms(world: World, user: User, contest: ContestRecord): Partial<ContestRecord> {
  const { contestId, matchId, contestCategoryType, efParts, perks, winDiscInfo, userPromoCodeId } = contest;
  const joinings = world.joiningsOf(user, matchId);
  const { coins } = world.ledger.balance(user.id);
  const terms: Partial<ContestRecord> = { usrVip: user.isVip };
  if (efParts && user.isVip) terms.efParts = { ...efParts, cash: efParts.vcash, bonus: efParts.vbonus };
  if (winDiscInfo) terms.winDiscInfo = winDiscount(world, user);
  // Against a score the lower fee is everybody's, for every team.
  const isForOneTeam = !!userPromoCodeId && contestCategoryType !== BEAT_THE_SCORE;
  // One joining in this match with the same code is enough to use up the offer.
  if (isForOneTeam && joinings.some(({ promoCodeId }) => promoCodeId === userPromoCodeId)) {
    Object.assign(terms, withoutOffer);
  }
  if (perks) {
    // Counts over all of the user's teams in this contest, so a booster on two teams has
    // `appliedTimes` 2. With a cost of 50 and 30.5 coins, 19.5 are missing; with 80 coins, none.
    const carried = joinings
      .filter((joining) => joining.contestId === contestId)
      .flatMap(({ perkIds = [] }) => perkIds);
    terms.perks = perks.map((perk) => ({
      ...perk,
      appliedTimes: carried.filter((perkId) => perkId === perk.id).length,
      coinsDeficient: Math.max(0, Math.round((perk.cost - coins) * 100) / 100),
    }));
  }
  return terms;
}

export const boosterOf = (perkId: number) => boosters.find(({ id }) => id === perkId);
