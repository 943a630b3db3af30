import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { ContestRecord } from '@/core/records/contests';
import { useAppStore } from '@/core/store/hooks';
import { useContestPlace } from '../Contests/contestPlace';
import { startTeamSwitch } from './startTeamSwitch';

/** The way from one of the user's teams in a contest to the choice of another one for its place. */
export function useTeamSwitch(contest: ContestRecord) {
  const store = useAppStore();
  const { matchId } = useContestPlace();
  const { key } = useRoute();
  const [gate] = useState(() => ({ isBusy: false, currentTeam: undefined as number | undefined }));
  return async (currentTeam?: number) => {
    gate.currentTeam = currentTeam;
    if (gate.isBusy) return;
    gate.isBusy = true;
    await startTeamSwitch(store, { matchId, contest, currentTeam: () => gate.currentTeam, routeKey: key });
    gate.isBusy = false;
  };
}
