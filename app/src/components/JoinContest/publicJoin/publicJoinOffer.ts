import { type ApiError, isApiError } from '@/core/api/ApiError';
import { Contest } from '@/core/constants/Contest';
import { isDiscountPromoCodeValid } from '@/core/helpers/contest/discounts';
import { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import type { ContestRecord } from '@/core/records/contests';
import type { BoosterPerk } from '@/core/records/money';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { coinSplit } from '../coinSplit';
import { untilKnown } from '../findJoined';
import type { JoinOffer, Means, Payment } from '../openJoin';
import { answerRefusal, type PublicJoin } from '../refusals/answerRefusal';
import { celebrateJoin } from './celebrateJoin';
import { confirmationRequest, type JoinAttempt, keyOf, milestoneOf } from './joinRequests';
import { contestMeantBy, findPaid, payForJoin } from './payForJoin';
import { isPriceChanged, reloadContest } from './reloadContest';

const { ENTRY_TYPE } = Contest;

function reportPress({ contest }: JoinAttempt, means: Means, payment: Payment) {
  const { entryType, coins, isDiscountValid } = payment;
  const { entryFee, ticketName = 'NA' } = contest;
  const isTicket = entryType === ENTRY_TYPE.TICKET;
  const paysCoins = !isTicket && coins > 0;
  Taxonomy.queue(TaxonomyEvents.JOIN_FLOW.T_JOIN_NOW_CLICKED, {
    userType: means.usrVip ? 1 : 2,
    selectedField: isTicket ? 'ticket' : paysCoins ? 'cash_coin' : 'cash',
    efeeCash: paysCoins ? coinSplit(contest, { ...means, isDiscountValid, useCoins: true }).cash : entryFee,
    efeeCoin: paysCoins ? coins : 0,
    efeeTicket: ticketName,
  });
}

/**
 * The booster that was chosen in advance. One that neither list knows can't be shown, so it isn't paid for.
 */
function boosterOf({ contest, joinData }: JoinAttempt, perks: Means['perks']): BoosterPerk | undefined {
  const isMeant = ({ id }: BoosterPerk) => id === joinData?.perkToBeApplied;
  return perks.find(isMeant) ?? contest.perks?.find(isMeant);
}

/** Asks for the user's word on a public contest, for one of their teams. */
export function publicJoinOffer(join: PublicJoin, teamId: number, means: Means): JoinOffer {
  const { flow, origin, attempt } = join;
  const { matchId, contest, joinData } = attempt;
  const { store } = flow;
  // Asked before the first press, and valid for all of them.
  const meant = untilKnown(() => contestMeantBy(attempt, teamId));
  const booster = boosterOf(attempt, means.perks);
  const isListed = !booster || means.perks.includes(booster);

  /** The same join at its new price. A promo code that was refused counts no more, whatever the contest says. */
  async function offerAnew(refusal: ApiError): Promise<JoinOffer | undefined> {
    const fresh = isPriceChanged(refusal) && (await reloadContest(store, attempt));
    if (!fresh) return undefined;
    const termsOf = ({ userPromoCodeId, discountEndTime, entryFee, winDiscInfo }: ContestRecord) =>
      JSON.stringify([userPromoCodeId, discountEndTime, entryFee, winDiscInfo?.winDiscIds]);
    // If nothing else has changed, the code was refused.
    const isRefused = termsOf(fresh) === termsOf(contest);
    const isDiscountValid = !isRefused && isDiscountPromoCodeValid(fresh);
    const again = { ...join, attempt: { ...attempt, contest: fresh } };
    return publicJoinOffer(again, teamId, { ...means, isDiscountValid });
  }

  return {
    ...means,
    // The user may have taken their time to choose a team.
    isDiscountValid: means.isDiscountValid && isDiscountPromoCodeValid(contest),
    perks: isListed ? means.perks : [...means.perks, booster],
    key: keyOf(attempt),
    origin,
    matchId,
    contest,
    teamId,
    milestone: milestoneOf(attempt),
    perkId: booster?.id,
    useCoins: attempt.useCoins,
    chosenFee: attempt.chosenFee,
    checkout: {
      async pay(payment, departure) {
        reportPress(attempt, means, payment);
        const { match, contests } = store.getState();
        const request = confirmationRequest(attempt, teamId, payment, {
          referrerSource: contests.referrerSource,
          coinMult: getMatchDetailById(matchId, match.list)?.coinMult,
        });
        const isMeant = await meant();
        if (isApiError(isMeant)) return { refusal: isMeant, mayBePaid: false };
        const outcome = await payForJoin(request, isMeant, departure);
        const { bought, refusal } = outcome;
        if (bought) return { bought: () => celebrateJoin(store, attempt, bought) };
        return { ...outcome, offer: await offerAnew(refusal) };
      },
      async find() {
        const isMeant = await meant();
        const joined = isApiError(isMeant) ? isMeant : await findPaid(matchId, teamId, isMeant);
        return joined && !isApiError(joined) ? () => celebrateJoin(store, attempt, joined) : joined;
      },
      answer(refusal, payment) {
        // The similar contest is paid for in the way that was chosen for this one.
        const force = () => {
          // The question may have outlived its screen: there nobody would know what is paid for.
          if (!NavigationService.isInFront(origin.routeKey)) return;
          const booster = { perkToBeApplied: joinData?.perkToBeApplied };
          const forced = { ...attempt, isForce: 1, joinData: booster } as const;
          flow.payAtOnce(publicJoinOffer({ ...join, attempt: forced }, teamId, means), {
            ...payment,
            isRepeat: true,
          });
        };
        const { chosenFee, coins, perkId } = payment;
        const chosen = {
          teamId,
          chosenFee,
          useCoins: coins > 0,
          joinData: { ...joinData, perkToBeApplied: perkId },
        };
        answerRefusal(refusal, { ...join, attempt: { ...attempt, ...chosen }, force });
      },
    },
  };
}
