import { Match } from '@/core/constants/Match';
import type { ContestList } from '@/core/store/contestLists';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import type { MatchOfContests } from '../Contests/contestPlace';

const { MATCHCENTER } = TaxonomyEvents;
const { UPCOMING, LIVE, COMPLETED, ABANDONED } = Match.MATCH_STATUS;

/** Who has nothing in a match that has begun is offered a contest of another one. A missing count is not 0. */
export const isOfferedAnother = (
  { joinedContests, hostedContests }: ContestList,
  { matchStatus, myMatch }: MatchOfContests,
) => joinedContests === 0 && hostedContests === 0 && matchStatus !== UPCOMING && !myMatch;

function cardEvent({ matchStatus, myMatch }: MatchOfContests) {
  switch (matchStatus) {
    case LIVE:
      return myMatch ? MATCHCENTER.T_LIVE_MY_MATCH_CARD_CLICKED : MATCHCENTER.T_LIVE_MATCH_CARD_CLICKED;
    case COMPLETED:
    case ABANDONED:
      return myMatch
        ? MATCHCENTER.T_COMPLETED_MY_MATCH_CARD_CLICKED
        : MATCHCENTER.T_COMPLETED_MATCH_CARD_CLICKED;
  }
}

/** The tap on a started match's tile, told with what came of it. */
export function reportMatchCard(matchId: number, match: MatchOfContests, res: object) {
  const event = cardEvent(match);
  if (!event) return;
  Taxonomy.queue(event, { matchId, res, ...(match.myMatch && { joinedContest: match.joinedContests }) });
}
