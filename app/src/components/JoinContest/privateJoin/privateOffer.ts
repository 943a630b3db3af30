import { type ApiError, isApiError } from '@/core/api/ApiError';
import type { Departure } from '@/core/api/Departure';
import type { CardContest } from '@/core/helpers/contest/CardContest';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import type { JoinFlow } from '../JoinFlow';
import type { JoinOffer, JoinOrigin, JoinRefusal } from '../openJoin';
import { payOnce } from '../payOnce';
import { answerPrivateRefusal } from './answerPrivateRefusal';

type Reply = ContestRecord | ApiError;

/** What joining by an invite code and opening a contest of one's own have in common. */
export type PrivateJoin = {
  key: string;
  flow: JoinFlow;
  origin: JoinOrigin;
  matchId: number;
  contest: CardContest;
  send: (teamId: number, departure: Departure) => Promise<Reply>;
  /** For a payment whose answer is lost. */
  find: (teamId: number) => Promise<Reply | null>;
  celebrate: (joined: ContestRecord, teamId: number) => void;
  onRefusal?: (refusal: JoinRefusal) => void;
};

/** Friends pay in cash: no coins, no boosters, no discount. */
const cashOnly = {
  isDiscountValid: false,
  coinsAsked: false,
  userCoins: 0,
  userCash: 0,
  usrVip: false,
  perks: [],
};

/** Asks for the user's word on a private contest, for one of their teams. */
export function privateOffer(join: PrivateJoin, teamId: number): JoinOffer {
  const { flow, origin, matchId, contest } = join;
  const offer: JoinOffer = {
    ...cashOnly,
    key: join.key,
    origin,
    matchId,
    contest,
    teamId,
    checkout: {
      async pay(_payment, departure) {
        Taxonomy.queue(TaxonomyEvents.JOIN_FLOW.T_PRIVATE_CONTEST_JOIN_NOW_CLICKED);
        const send = () => join.send(teamId, departure);
        const find = () => join.find(teamId);
        const outcome = await payOnce<ContestRecord>({ send, find, departure });
        const { bought } = outcome;
        return bought ? { bought: () => join.celebrate(bought, teamId) } : outcome;
      },
      async find() {
        const joined = await join.find(teamId);
        return joined && !isApiError(joined) ? () => join.celebrate(joined, teamId) : joined;
      },
      answer(refusal) {
        join.onRefusal?.(refusal);
        // Money may come while another join waits for the user's word.
        const again = () => {
          if (!flow.current()) flow.offer(offer);
        };
        // The user is asked again: nothing is paid for behind their back.
        answerPrivateRefusal(refusal, { join, again, offerTeam: offerTo(join) });
      },
    },
  };
  return offer;
}

export const offerTo = (join: PrivateJoin) => (teamId: number) => join.flow.offer(privateOffer(join, teamId));
