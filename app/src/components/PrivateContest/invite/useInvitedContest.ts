import { useEffect, useEffectEvent, useState } from 'react';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import type { ContestRecord } from '@/core/records/contests';
import { withOwnTeams } from '@/core/store/contestLists';

type Invitation = { matchId: number; inviteCode: string; contest?: ContestRecord; onJoined: () => void };

/** The contest as it was handed over, or as its code names it; after a join, as the service answered that. */
export function useInvitedContest({ matchId, inviteCode, contest: given, onJoined }: Invitation) {
  const [contest, setContest] = useState(given);

  const load = useEffectEvent(async () => {
    const reply = await ApiWrapper.Api.getInviteCodeDetails(inviteCode, matchId);
    if (!isApiError(reply)) setContest((known) => withOwnTeams(reply.contest, known));
  });
  useEffect(() => {
    if (!given) void load();
  }, []);

  const takeJoined = useEffectEvent((joined: ContestRecord) => {
    // The user may have paid for another one before, and the answer was late.
    if (joined.contestId !== contest?.contestId) return;
    setContest(joined);
    onJoined();
  });
  useEffect(
    () =>
      Events.listen({
        [EventNames.JOIN_PRIVATE_CONTEST_SUCCESS]: (joined) => takeJoined(joined),
        // It may have filled up.
        [EventNames.JOIN_PRIVATE_CONTEST_REFUSED]: () => void load(),
      }),
    [],
  );
  return contest;
}
