/*
 * Holds the code in the input field and asks the service which match and contest it belongs to. A
 * search, a repeated lookup, a change of the given code and `forget` raise one shared counter, and
 * an answer is used while the counter still has the value its request was given. Once a contest is
 * found, socket messages keep its joined count up to date without a further request.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { showGenericError } from '@/core/actions/errorActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { joinCounts } from '@/core/api/readers/contests';
import { Ws } from '@/core/constants/Ws';
import type { MatchRecord } from '@/core/records/matches';
import type { PrivateContestRecord } from '@/core/records/offers';
import { useAppDispatch } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { useNewSession } from '@/ui/common/appCover';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';

const { INVITE_WITH_CODE, PRIVATE_CONTEST } = TaxonomyEvents;

export const CODE_LENGTH = 10;
export type FoundContest = { match: MatchRecord; contest: PrivateContestRecord };

/**
 * What the code in the field leads to. A search takes the former result away, and only the last one counts: nobody
 * joins one contest under the code of another.
 */
export function useCodeSearch(matchId: number | undefined, givenCode: string) {
  const dispatch = useAppDispatch();
  const [code, setCode] = useState(givenCode);
  const [found, setFound] = useState<FoundContest | null>(null);
  const [isLoading, setLoading] = useState(false);
  const last = useRef(0);

  async function search(typed: string) {
    // With two searches under way, the first holds turn 1 while the counter stands at 2. Its late
    // answer is dropped whole: no result, no error message and no end of the loading state that
    // belongs to the second.
    const turn = ++last.current;
    setCode(typed.toUpperCase());
    setFound(null);
    setLoading(true);
    const reply = await ApiWrapper.Api.getInviteCodeDetails(typed.trim(), matchId);
    if (turn !== last.current) return;
    setLoading(false);
    if (isApiError(reply)) {
      dispatch(showGenericError(reply.errorMessage));
      return;
    }
    const { match, contest } = reply;
    Taxonomy.queue(INVITE_WITH_CODE.T_CLICK_ON_JOIN_CONTEST_WITH_INVITE_CODE_CLICKED, {
      matchId: match.matchId,
      contestId: contest.contestId,
      contest,
      joinedTeamCount: contest.joinedTeamCount,
    });
    setFound({ match, contest });
  }

  /** The contest may have filled up since, or the user has joined it. What can't be looked up stays as it was. */
  async function lookAgain() {
    if (!found) return;
    // Neither the result nor the loading flag is touched before the answer, so the contest stays
    // on view meanwhile.
    const turn = ++last.current;
    const reply = await ApiWrapper.Api.getInviteCodeDetails(found.contest.inviteCode, matchId);
    if (turn === last.current && !isApiError(reply)) setFound(reply);
  }

  // An effect event reads the latest `matchId` without being a dependency, so a new match alone
  // starts no search.
  const takeGiven = useEffectEvent(() => {
    if (givenCode) void search(givenCode);
  });
  useEffect(() => {
    takeGiven();
    return () => {
      // After unmounting, or once another code is given, an answer still on its way no longer
      // matches the counter.
      last.current += 1;
    };
  }, [givenCode]);
  useNewSession(() => {
    // A given code that has already led to a contest isn't searched again.
    if (givenCode && !found) void search(givenCode);
  });

  useSocketMessage(Ws.EVENTS.JOIN_COUNTS, (message) => {
    if (!found || message.matchId !== found.match.matchId) return;
    const entry = joinCounts(message.contests)?.find(
      ({ contestId }) => contestId === found.contest.contestId,
    );
    // Both levels are copied because React compares by reference; of the contest just the joined
    // count changes.
    if (entry) setFound({ ...found, contest: { ...found.contest, joinedTeamCount: entry.joined } });
  });

  // In `type` the signs are removed before the cut, so "AB12-CD34 EF" keeps its ten characters as
  // "AB12CD34EF".
  return {
    code,
    found,
    isLoading,
    /** A code that is pasted may come with blanks and hyphens. */
    type: (text: string) => setCode(text.replace(/[^A-Za-z0-9]/g, '').slice(0, CODE_LENGTH)),
    forget() {
      last.current += 1;
      setFound(null);
    },
    lookAgain: () => void lookAgain(),
    search() {
      Keyboard.dismiss();
      Taxonomy.queue(PRIVATE_CONTEST.T_CLICK_ON_PRIVATE_CONTEST_CODE_SEARCH, {
        privateContestCode: code,
        matchId,
      });
      void search(code);
    },
  };
}
