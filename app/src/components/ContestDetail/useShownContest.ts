import { startTransition, useEffect, useEffectEvent, useRef, useState } from 'react';
import { updateContestDetailInList } from '@/core/actions/contestActions';
import { showGenericError } from '@/core/actions/errorActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { joinCounts } from '@/core/api/readers/contests';
import { Contest } from '@/core/constants/Contest';
import { Events as EventNames } from '@/core/constants/Events';
import { Ws } from '@/core/constants/Ws';
import { Events } from '@/core/events';
import type { ContestRecord } from '@/core/records/contests';
import type { AppState } from '@/core/store/appStore';
import { type JoinCountEntry, layOver, withOwnTeams } from '@/core/store/contestLists';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { joinedContests, openContests } from '@/core/store/selectors/contests';
import { watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';
import { readRankPush, withRank } from '../MyJoinedContests/rankPush';
import type { ContestPageParams } from './contestPageParams';

const { JOIN_PRIVATE_CONTEST_SUCCESS, REFRESH_LB_TEAMS_IN_UPCOMING_MATCH } = EventNames;

type Asked = ContestPageParams & { isUpcoming: boolean };

/** The template's next contest opens when this one is full: the page stays with its own. */
function withCount(contest: ContestRecord, counts: readonly JoinCountEntry[]): ContestRecord {
  const { contestId, contestTemplateId, joinedTeamCount, maxJoinees } = contest;
  const entry = counts.find((each) => each.contestTemplateId === contestTemplateId);
  if (!entry) return contest;
  const joined = entry.contestId === contestId ? entry.joined : maxJoinees || joinedTeamCount;
  return joined === joinedTeamCount ? contest : { ...contest, joinedTeamCount: joined };
}

/**
 * The contest of a page: as the service has it when the page opens, and then with every change that the lists,
 * an applied booster, a switched team or a push tell of.
 */
export function useShownContest(asked: Asked) {
  const { matchId, contestId, boosterAppliedResponse: boosted, isUpcoming, sectionData } = asked;
  const { dispatch, getState } = useAppStore();
  const { joinedContest } = asked;
  const [contest, setContest] = useState(joinedContest?.contestId === contestId ? joinedContest : null);
  const [failure, setFailure] = useState<string | null>(null);
  const lastRequest = useRef(0);
  /** The newest request that was answered with a contest. */
  const lastAnswered = useRef(0);

  const listed = (state: AppState) =>
    openContests.contest(state, contestId) ?? joinedContests.contest(state, contestId);

  const load = async (why: 'opened' | 'switched' | 'behind') => {
    const isFirst = why === 'opened';
    lastRequest.current += 1;
    const request = lastRequest.current;
    const hasLeft = watchUser(getState);
    const reply = await ApiWrapper.Api.getContestDetails(matchId, contestId);
    const error = isApiError(reply) ? reply : null;
    if (isFirst) {
      const outcome = error
        ? { error: { client_error: error.errorMessage, server_error: error.errorCode } }
        : { contest: reply };
      const event = TaxonomyEvents.CONTESTS.T_CONTEST_DETAILS_SCREEN_LOADED;
      Taxonomy.queue(event, { matchId, contestId, ...outcome, ...(sectionData && { sectionData }) });
    }
    if (request < lastAnswered.current || hasLeft()) return;
    if (isApiError(reply)) {
      if (request !== lastRequest.current) return;
      setFailure(reply.errorMessage);
      if (why === 'switched') dispatch(showGenericError(reply.errorMessage));
      return;
    }
    lastAnswered.current = request;
    const known = listed(getState());
    setContest((shown) => withOwnTeams(withOwnTeams(reply, known), shown));
    if (isUpcoming) dispatch(updateContestDetailInList(reply));
  };

  const refresh = useEffectEvent(() => void load('switched'));
  /** A friend's code leads here past the lists: nothing else may tell of the user's team. */
  const takeJoined = useEffectEvent((joined: ContestRecord) => {
    if (joined.contestId === contestId) setContest((shown) => layOver(shown, joined));
  });
  useEffect(() => {
    void load('opened');
    const stop = Events.listen({
      [REFRESH_LB_TEAMS_IN_UPCOMING_MATCH]: () => refresh(),
      [JOIN_PRIVATE_CONTEST_SUCCESS]: (joined) => takeJoined(joined),
    });
    return () => {
      lastAnswered.current = Number.POSITIVE_INFINITY;
      stop();
    };
  }, []);

  /** Pushes come in crowds: a change may wait until several are drawn together. */
  const follow = (change: (shown: ContestRecord) => ContestRecord) =>
    startTransition(() => setContest((shown) => shown && change(shown)));

  const stored = useAppSelector(listed);
  useEffect(() => {
    if (stored) {
      follow((shown) => (shown === stored ? shown : withOwnTeams(layOver(shown, stored), shown)));
    }
  }, [stored]);

  // Taken once only. The route keeps this record, which would later hide the teams that have joined since.
  useEffect(() => {
    if (!boosted?.perks || boosted.contestId !== contestId) return;
    setContest(boosted);
    dispatch(updateContestDetailInList(boosted));
  }, [boosted]);

  useSocketMessage(Ws.EVENTS.LEADER_BOARD, (message) => {
    if (contest?.contestCategoryType !== Contest.CONTEST_CATEGORY.BEAT_THE_SCORE) return;
    const push = readRankPush(message);
    if (push?.matchId === matchId && push.contestId === contestId) follow((shown) => withRank(shown, push));
  });

  useSocketMessage(Ws.EVENTS.JOIN_COUNTS, (message) => {
    const counts = message.matchId === matchId ? joinCounts(message.contests) : undefined;
    if (counts) follow((shown) => withCount(shown, counts));
  });

  /** What is shown may be behind; if this fails, it still stands. */
  const catchUp = () => {
    if (contest) void load('behind');
  };
  useSocketMessage(RECONNECTED, catchUp);

  const retry = () => {
    setFailure(null);
    void load('opened');
  };
  return { contest, failure, retry, catchUp };
}
