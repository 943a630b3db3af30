/*
 * Checks performanceOf and tipOf with one contest of three milestones and a team that joined for
 * the middle one, 2x at 500 points. Only the score, the prize paid and the match status vary
 * between the cases.
 */
import type { JoinedTeamEntry } from '@/core/records/contests';
import { sampleContest } from '../../Contests/testing/sampleContest';
import { performanceOf, tipOf } from './performance';

const milestone = (score: number, multiplier: number, prizeValue: number) => ({
  score,
  multiplier,
  prizeValue,
  selected: false,
});
/**
 * In ascending order, as tipOf needs it: it looks for greater rewards after the team's own
 * milestone and for lesser ones before it.
 */
const contest = sampleContest({
  mileStoneDetails: [milestone(400, 1.5, 150), milestone(500, 2, 200), milestone(600, 3, 300)],
});
const team = (score: number, prizeAmount?: number): JoinedTeamEntry => ({
  userTeamId: 1,
  userTeamName: 'Team 1',
  uName: 'asha',
  scoreToBeat: 500,
  multiplier: 2,
  score,
  prizeAmount,
});
/**
 * Plain numbers that must agree with Match.MATCH_STATUS, against which the tested code compares.
 */
const [LIVE, COMPLETED, ABANDONED] = [2, 3, 4];

test.each([
  [480, undefined, LIVE, { target: 'ahead', gap: 20, amount: 200, ratio: 0.96 }],
  [463.7, undefined, LIVE, { target: 'ahead', gap: 36.3 }],
  [500, undefined, LIVE, { target: 'reached', ratio: 1 }],
  [520, 200, COMPLETED, { target: 'won', amount: 200 }],
  [450, 0, COMPLETED, { target: 'missed', amount: undefined }],
  // The milestone promises 200, but nobody has won or lost.
  [520, 0, ABANDONED, { target: 'abandoned', amount: undefined }],
  [0, 0, ABANDONED, { target: 'abandoned' }],
  [520, 200, ABANDONED, { target: 'won', amount: 200 }],
])('%d points of 500, paid %s, in a match of status %d', (score, paid, status, expected) => {
  // Compares only the fields a case lists. The gap of 36.3 has to match exactly, which is why
  // performanceOf rounds it.
  expect(performanceOf(contest, team(score, paid), status)).toMatchObject(expected);
});

// With 550 the 2x is won but 3x needs 600, and 380 is below even the lowest mark of 400, so
// neither gets a tip.
test.each([
  [620, COMPLETED, 3],
  [550, COMPLETED, undefined],
  [450, COMPLETED, 1.5],
  [380, COMPLETED, undefined],
  [620, LIVE, undefined],
  [620, ABANDONED, undefined],
])('%d points in a match of status %d: a tip for %sx', (score, status, multiplier) => {
  expect(tipOf(contest, team(score), status)?.multiplier).toBe(multiplier);
});
