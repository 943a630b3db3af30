/*
 * Checks that the store takes in another sport's leaderboards and returns to the lobby's when they
 * are given back.
 */
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { giveLeaderboardsBack, takeLeaderboardsOf } from './leaderboardsOfSport';

test("a look at another sport's leaderboard leaves the lobby its own", async () => {
  // The id tells which sport was asked for: sport 3 yields 300, sport 1 yields 100.
  playApi({ getMatches: async (sport: number) => ({ matches: [], lbDetails: [{ lbId: sport * 100 }] }) });
  const { dispatch, getState } = createAppStore();
  const known = () => getState().root.newLeaderboards?.map(({ lbId }) => lbId);

  await dispatch(takeLeaderboardsOf(3));
  expect(known()).toEqual([300]);
  dispatch(giveLeaderboardsBack());
  // The reload isn't handed back as a promise, so the test waits a tick for it.
  await new Promise(process.nextTick);
  expect(known()).toEqual([100]);
});
