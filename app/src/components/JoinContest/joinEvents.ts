import { type ApiError, isApiError } from '@/core/api/ApiError';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import type { JoinInitPoint } from './joinCall';
import type { JoinAttempt } from './publicJoin/joinRequests';

const { CONTESTS, JOIN_FLOW } = TaxonomyEvents;

const clicks: Record<JoinInitPoint, keyof typeof CONTESTS> = {
  contestCard: 'T_CONTEST_CLICK_ON_JOIN_OR_JOIN_PLUS_ON_CONTEST_TILE',
  bteContestCard: 'T_CONTEST_CLICK_ON_JOIN_OR_JOIN_PLUS_ON_CONTEST_TILE',
  contestDetailCard: 'T_CLICK_ON_JOIN_OR_JOIN_PLUS_ON_CONTEST_DETAILS_SCREEN',
  Leaderboard: 'T_CLICK_ON_JOIN_OR_JOIN_PLUS_ON_CONTEST_DETAILS_SCREEN',
};

type Tapped = Pick<JoinAttempt, 'matchId' | 'contest' | 'joinData'>;

/** The tap on a card's button, told once the service has answered. */
export function reportJoinClick({ matchId, contest, joinData }: Tapped, reply: unknown, more?: object) {
  if (!joinData?.initPoint) return;
  const failure = isApiError(reply) ? (reply as ApiError) : null;
  Taxonomy.queue(CONTESTS[clicks[joinData.initPoint]], {
    matchId,
    contestId: contest.contestId,
    // For one that the match's list doesn't hold, under the names that both pages' events read.
    contest,
    contestData: contest,
    joinedTeamCount: contest.joinedTeamCount,
    sectionData: joinData.sectionData,
    ctaLabel: joinData.joinLabel ?? '',
    clientError: failure?.errorCode ?? '',
    serverError: failure?.errorMessage ?? '',
    ...more,
  });
}

const onBothPages = {
  addressShown: ['T_CONTEST_ADDRESS_SHOW', 'T_CONTEST_DETAIL_ADDRESS_SHOW'],
  addressSent: ['T_CONTEST_ADDRESS_SUBMIT', 'T_CONTEST_DETAIL_ADDRESS_SUBMIT'],
  addCashShown: ['T_CONTEST_ADD_CASH_SHOW', 'T_CONTEST_DETAIL_ADD_CASH_SHOW'],
  addCashChosen: ['T_CONTEST_ADD_CASH_SUBMIT', 'T_CONTEST_DETAIL_ADD_CASH_SUBMIT'],
  refused: ['T_CONTEST_JOIN_ERROR', 'T_CONTEST_DETAIL_JOIN_ERROR'],
} as const;

/** Steps of a join that lists and a contest's own page count apart. */
export function reportJoinStep(step: keyof typeof onBothPages, isFromDetails: 0 | 1, failure?: ApiError) {
  const event = JOIN_FLOW[onBothPages[step][isFromDetails]];
  Taxonomy.queue(event, failure && { errorCode: failure.errorCode, errorMessage: failure.errorMessage });
}
