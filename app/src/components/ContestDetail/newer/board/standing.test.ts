/*
 * Checks standingOf case by case: each row of the table names a team, the rules that differ from
 * the usual ones, and the part of the result that matters. The usual rules are a live match with
 * 500 winning ranks and highlights on.
 */
import type { TeamRankState } from '@/components/Leaderboard/leaderboardModel';
import { sampleTeam } from '@/components/Leaderboard/testing/sampleBoard';
import { base } from '@/ui/theme/DesignTokens';
import { type StandingRules, standingOf } from './standing';

const [LIVE, COMPLETED, ABANDONED] = [2, 3, 4];
/**
 * One of the user's own teams unless told otherwise, without a prize and with a change of 1, for
 * which the live case of another user's team expects 'rank-up'.
 */
const team = (rank: number, prizeAmount = 0, teamType: TeamRankState['teamType'] = 'M'): TeamRankState => ({
  data: sampleTeam(5, { rank, prizeAmount }),
  change: 1,
  teamType,
});

// Ranks 500 and 501 test both sides of the limit, which is inclusive. In a finished match rank 3
// with a prize of 50 gets the badge; the trophy is kept for rank 1, and then only if it won
// something or the contest is for practice.
test.each<[string, TeamRankState, Partial<StandingRules>, object]>([
  ['the last rank that wins', team(500), {}, { success: 'wouldWin', colour: base.secondary920 }],
  ['one rank further', team(501), {}, { success: null, colour: base.yellow950 }],
  ["another user's team", team(1, 0, 'O'), {}, { mark: 'rank-up', success: null, colour: undefined }],
  ['without highlights', team(1), { highlights: false }, { success: null, colour: base.yellow950 }],
  ['a win', team(3, 50), { matchStatus: COMPLETED }, { mark: 'badge', success: 'hasWon' }],
  ['the first without a prize', team(1), { matchStatus: COMPLETED }, { mark: null, success: null }],
  ['the first of a practice', team(1), { matchStatus: COMPLETED, isPractice: true }, { mark: 'trophy' }],
  ['a match that was called off', team(1), { matchStatus: ABANDONED }, { mark: null, success: null }],
])('how a row looks: %s', (_, state, rules, standing) => {
  // toMatchObject compares only the keys that a case lists, so a case says nothing about those it
  // leaves out.
  const usual = { matchStatus: LIVE, isPractice: false, lastPrize: 500, highlights: true };
  expect(standingOf(state, { ...usual, ...rules })).toMatchObject(standing);
});
