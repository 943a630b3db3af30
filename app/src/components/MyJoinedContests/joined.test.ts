/*
 * Checks the plain functions behind the joined contests: choosing the best team, adding up
 * winnings, the heading and sum for prizes that can double, the offer of another match, rank
 * pushes and the figures for expert contests. They take records and return values, so no store or
 * rendering is needed. The small builders fill in what a case doesn't care about, and each test
 * overrides just the fields that decide its outcome.
 */
import type { JoinedTeamEntry } from '@/core/records/contests';
import type { MatchOfContests } from '../Contests/contestPlace';
import { sampleContest } from '../Contests/testing/sampleContest';
import { firstName, missedAsVip, paidFee } from './expertTeams';
import { bestTeam, winningsOf } from './joinedTeams';
import { doubledWinnings, joinedHeading } from './matchOutcome';
import { isOfferedAnother } from './openedForm';
import { readRankPush, withRank } from './rankPush';

/**
 * Rank, prize and fee are left out on purpose: a bare `team(3)` is one that has no place yet and
 * has won nothing.
 */
const team = (userTeamId: number, more: Partial<JoinedTeamEntry> = {}): JoinedTeamEntry => ({
  userTeamId,
  userTeamName: `Team ${userTeamId}`,
  uName: 'asha',
  ...more,
});

test('the best team has the lowest rank that is one; of equals the first', () => {
  const ranked = (...ranks: number[]) =>
    bestTeam(ranks.map((rank, at) => team(at + 1, { rank })))?.userTeamId;
  // The 0 is passed over as no rank, so 2 beats 4 and the third team is found. If 0 counted as a
  // number, the second team would win.
  expect(ranked(4, 0, 2)).toBe(3);
  expect(ranked(3, 3)).toBe(1);
  expect(ranked(0, 0)).toBeUndefined();
  const teams = [
    team(1, { prizeAmount: 10.01, ticketName: 'Daily', whiteGoods: 'Watch' }),
    team(2, { prizeAmount: 20.04, ticketName: 'Weekly' }),
    team(3),
  ];
  // The third team has no `prizeAmount` and adds 0, so the cash is 10.01 + 20.04, rounded to two
  // decimals. The ticket and the goods are looked up separately from the end: "Weekly" comes from
  // the second team, "Watch" still from the first.
  expect(winningsOf(teams)).toEqual({ cash: 30.05, ticketName: 'Weekly', goods: 'Watch' });
});

test('another match is offered only to who has surely nothing in one that has begun', () => {
  const match: MatchOfContests = { myMatch: false, matchStatusStr: 'Live', matchStatus: 2 };
  const none = { joinedContests: 0, hostedContests: 0 };
  expect(isOfferedAnother(none, match)).toBe(true);
  expect(isOfferedAnother({ ...none, hostedContests: 2 }, match)).toBe(false);
  // `joinedContests` is undefined here, and the strict comparison with 0 fails, so an unknown
  // count makes no offer.
  expect(isOfferedAnother({ hostedContests: 0 }, match)).toBe(false);
  expect(isOfferedAnother(none, { ...match, myMatch: true })).toBe(false);
  expect(isOfferedAnother(none, { ...match, matchStatus: 1 })).toBe(false);
});

describe('a match whose result can double the prizes', () => {
  // The cast lets the fixture carry just the fields that the outcome functions read. Status 3
  // stands for a finished match and 4 for an abandoned one, as the headings below show.
  const match = (dYWProps: object, matchResult?: object, matchStatus: 3 | 4 = 3) =>
    ({
      matchStatus,
      team1: { id: 1, dName: 'IND' },
      team2: { id: 2, dName: 'AUS' },
      addInfo: { dYWProps: { isDYW: true, ...dYWProps }, matchResult },
    }) as MatchOfContests;
  // The amount shown is the prize plus the additional winning, 100 + 100 = 200. The multiplier
  // appears in the text but isn't used to compute the sum.
  const won = [team(1, { prizeAmount: 100, additionalDYWWinning: 100 })];

  // The fourth row guards the case where both ids are undefined: they are equal, yet no side has
  // won. In the last row there is no `matchResult` at all, and the prize stays unmultiplied.
  test.each<[string, MatchOfContests, string, string]>([
    ['the side wins', match({ wngTid: 2, wngMult: 2 }, { winnerTid: 2 }), 'AUS won the match!', 'x 2 = ₹200'],
    ['the side loses', match({ wngTid: 2, wngMult: 2 }, { winnerTid: 1 }), '', '₹100'],
    ['a draw', match({ drawMult: 2 }, { isDraw: true }), 'Match declared as Draw!', 'x 2 = ₹200'],
    ['no side named, no winner yet', match({ drawMult: 2 }, {}), '', '₹100'],
    ['no result', match({ wngTid: 2, wngMult: 2 }), '', '₹100'],
  ])('%s', (_, outcome, heading, sum) => {
    expect(joinedHeading(outcome, { isEmpty: false, hasDoubled: true })).toBe(heading);
    const { text, amount } = doubledWinnings(outcome, won) ?? {};
    // The table shortens its sums: one that starts with "x" gets "₹100 " put before it, giving
    // "You won ₹100 x 2 = ₹200".
    expect(`${text}${amount}`).toBe(`You won ${sum.startsWith('x') ? `₹100 ${sum}` : sum}`);
  });

  test('without such contests the heading says what there is', () => {
    const heading = (isEmpty: boolean, matchStatus: 3 | 4) =>
      joinedHeading(match({}, {}, matchStatus), { isEmpty, hasDoubled: false });
    expect(heading(false, 3)).toBe('JOINED CONTESTS');
    expect(heading(true, 3)).toMatch(/^You have not joined/);
    expect(heading(true, 4)).toMatch(/^This match was abandoned/);
    expect(doubledWinnings(match({ wngTid: 2 }), [team(1)])).toBeNull();
  });
});

test('a push moves the team that it names; one that says nothing yet is passed over', () => {
  const push = { matchId: 5, contestId: 7, teamId: 2, rank: 3, totalScore: 120 };
  const contest = sampleContest({ userJoinedTeams: [team(1, { rank: 9 }), team(2, { rank: 8, score: 90 })] });
  const read = readRankPush({ ...push, expertTeamDetails: { rank: 5, totalScore: 300 } });
  expect(read?.expert).toEqual({ rank: 5, totalScore: 300 });
  expect(withRank(contest, push).userJoinedTeams).toEqual([
    contest.userJoinedTeams[0],
    { ...contest.userJoinedTeams[1], rank: 3, score: 120 },
  ]);
  // `toBe` asks for the very same object, not an equal one: a push for a team that isn't the
  // user's must leave the record's identity alone.
  expect(withRank(contest, { ...push, teamId: 4 })).toBe(contest);
  for (const field of ['rank', 'totalScore', 'teamId']) {
    // Zero and a missing value end alike, because the reader turns whatever isn't a number into 0
    // first.
    expect(readRankPush({ ...push, [field]: 0 })).toBeNull();
    expect(readRankPush({ ...push, [field]: undefined })).toBeNull();
  }
});

test('against an expert: his first name, the fee that was paid, and what a VIP would have won', () => {
  expect([firstName('Ziva'), firstName('Ziva Mae Korran'), firstName(undefined)]).toEqual([
    'Ziva',
    'Ziva',
    '',
  ]);
  const prizeDetails = { multiplier: 1.5, vipMultiplier: 2, entryPerPlayer: 30, winningPerPlayer: 45 };
  const contest = (prizeAmount: number) =>
    sampleContest({
      contestCategoryType: 3,
      entryFee: 10,
      prizeDetails,
      userJoinedTeams: [team(1, { entryFee: 99 }), team(2, { rank: 4, entryFee: 25, prizeAmount })],
    });
  // Type 3 is the category with a fee of the user's choice. Team 2 is the only ranked one, so its
  // 25 counts, not the 99 of the first team. Another category falls back to the contest's own 10,
  // and without ranks the first team's 99 is taken.
  expect(paidFee(contest(0))).toBe(25);
  expect(paidFee({ ...contest(0), contestCategoryType: 2 })).toBe(10);
  expect(paidFee({ ...contest(0), userJoinedTeams: [team(1, { rank: 0, entryFee: 99 })] })).toBe(99);
  expect(missedAsVip(contest(40))).toEqual({ multiplier: 2, amount: 60 });
  // Winning exactly the VIP amount of 60 means nothing was missed, and a user who won 0 isn't told
  // of it either.
  expect([missedAsVip(contest(60)), missedAsVip(contest(0))]).toEqual([null, null]);
});
