import { useEffect, useEffectEvent, useState } from 'react';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import type { ContestRecord } from '@/core/records/contests';

type Invitation = { matchId: number; inviteCode: string; contest?: ContestRecord; onJoined: () => void };

/** The contest as it was handed over, or as its code names it; after a join, as the service answered that. */
export function useInvitedContest({ matchId, inviteCode, contest: given, onJoined }: Invitation) {
  const [contest, setContest] = useState(given);

  useEffect(() => {
    if (given) return;
    let isWanted = true;
    void ApiWrapper.Api.getInviteCodeDetails(inviteCode, matchId).then((reply) => {
      if (isWanted && !isApiError(reply)) setContest((known) => known ?? reply.contest);
    });
    return () => {
      isWanted = false;
    };
  }, []);

  const takeJoined = useEffectEvent((joined: ContestRecord) => {
    // The user may have paid for another one before, and the answer was late.
    if (joined.contestId !== contest?.contestId) return;
    setContest(joined);
    onJoined();
  });
  useEffect(
    () => Events.listen({ [EventNames.JOIN_PRIVATE_CONTEST_SUCCESS]: (joined) => takeJoined(joined) }),
    [],
  );
  return contest;
}
