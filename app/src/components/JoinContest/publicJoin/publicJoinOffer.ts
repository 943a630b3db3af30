import { Contest } from '@/core/constants/Contest';
import { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { coinSplit } from '../coinSplit';
import type { JoinOffer, Means, Payment } from '../openJoin';
import { answerRefusal, type PublicJoin } from '../refusals/answerRefusal';
import { celebrateJoin } from './celebrateJoin';
import { confirmationRequest, type JoinAttempt, milestoneOf } from './joinRequests';
import { contestMeantBy, payForJoin } from './payForJoin';

const { ENTRY_TYPE } = Contest;

function reportPress({ contest }: JoinAttempt, means: Means, { entryType, coins }: Payment) {
  const { entryFee, ticketName = 'NA' } = contest;
  const isTicket = entryType === ENTRY_TYPE.TICKET;
  const paysCoins = !isTicket && coins > 0;
  Taxonomy.queue(TaxonomyEvents.JOIN_FLOW.T_JOIN_NOW_CLICKED, {
    userType: means.usrVip ? 1 : 2,
    selectedField: isTicket ? 'ticket' : paysCoins ? 'cash_coin' : 'cash',
    efeeCash: paysCoins ? coinSplit(contest, { ...means, useCoins: true }).cash : entryFee,
    efeeCoin: paysCoins ? coins : 0,
    efeeTicket: ticketName,
  });
}

/** Asks for the user's word on a public contest, for one of their teams. */
export function publicJoinOffer(join: PublicJoin, teamId: number, means: Means): JoinOffer {
  const { flow, origin, attempt } = join;
  const { matchId, contest } = attempt;
  const { store } = flow;
  // Settled before the first press, and the same for all.
  const meant = contestMeantBy(attempt, teamId);
  const booster = attempt.joinData?.perkToBeApplied ?? 0;
  return {
    ...means,
    origin,
    matchId,
    contest,
    teamId,
    milestone: milestoneOf(attempt),
    // 0 and -1 both stand for none.
    perkId: booster > 0 ? booster : undefined,
    checkout: {
      async pay(payment, mayBePaid) {
        reportPress(attempt, means, payment);
        const { match, contests } = store.getState();
        const request = confirmationRequest(attempt, teamId, payment, {
          isDiscountValid: means.isDiscountValid,
          referrerSource: contests.referrerSource,
          coinMult: getMatchDetailById(matchId, match.list)?.coinMult,
        });
        const outcome = await payForJoin(request, { contest, isMeant: await meant, mayBePaid });
        const { bought } = outcome;
        return bought ? { bought: () => celebrateJoin(store, attempt, bought) } : outcome;
      },
      answer(refusal, payment) {
        // The similar contest is paid as this one was to be.
        const force = () => {
          const forced = { ...attempt, isForce: 1, joinData: undefined } as const;
          flow.payAtOnce(publicJoinOffer({ ...join, attempt: forced }, teamId, means), {
            ...payment,
            isRepeat: true,
          });
          return true;
        };
        answerRefusal(refusal, { ...join, force });
      },
    },
  };
}
