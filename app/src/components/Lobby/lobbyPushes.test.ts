/*
 * Checks how raw push messages are narrowed to what the lobby can use. A push for another match or
 * sport must come to null, and damaged parts must be dropped without an exception.
 */
import { joinCountsOf, liveScoreOf } from './lobbyPushes';

test('join counts are for the match that is open', () => {
  const contests = [{ contestTemplateId: 1, contestId: 2, joined: 3 }];
  expect(joinCountsOf({ matchId: 5, contests: [null, ...contests, { joined: 3 }] }, 5)).toEqual(contests);
  expect(joinCountsOf({ matchId: 5, contests }, 6)).toBeNull();
  // Both ids are undefined here and so equal; the null comes from the check that a match is open
  // at all.
  expect(joinCountsOf({ contests }, undefined)).toBeNull();
  expect(joinCountsOf({ matchId: 5, contests: {} }, 5)).toBeNull();
});

test('a live score is for the shown sport, by innings where there are any', () => {
  const message = { matchPlayerStats: { matchId: 5 }, inningsScores: 'ARV 1/0', score: 'ARV 0-0 HIM' };
  const scoreFor = (sportsType: number, fields = {}) =>
    liveScoreOf({ ...message, sportsType, ...fields }, sportsType)?.score;
  expect(scoreFor(1)).toBe('ARV 1/0');
  expect(scoreFor(1, { inningsScores: undefined })).toBe('ARV 0-0 HIM');
  // Sport 3 keeps to `score`, although the message carries innings.
  expect(scoreFor(3)).toBe('ARV 0-0 HIM');
  expect(liveScoreOf({ ...message, sportsType: 1 }, 3)).toBeNull();
  expect(liveScoreOf({ sportsType: 1, matchPlayerStats: null }, 1)).toBeNull();
  const damaged = liveScoreOf({ ...message, sportsType: 1, miniScore: { batsmen: 'none' } }, 1);
  expect(damaged?.miniScore).toEqual({});
});
