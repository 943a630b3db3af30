/*
 * Checks how matches are shown and arranged: score texts per screen, football scores taken apart,
 * groups folded into one entry, lookup by id, and players sorted into rows by role. The match
 * records hold just the fields that a case needs, which the cast in the factory allows.
 */
import type { MatchRecord } from '@/core/records/matches';
import { getMatchStatusString, getPlayersData } from './CommonUtils';
import { getMatchDetailById } from './getMatchDetailById';
import * as MatchCenter from './MatchCenter';

const match = (matchId: number, more: Partial<MatchRecord> = {}) => ({ matchId, ...more }) as MatchRecord;
const LIVE = 2;
const COMPLETED = 3;
const innings = 'IND 120/3 (14.2) : AUS 99';

// During play the lobby shows the innings after the colon alone, while the contests screen shows
// both. An empty text is replaced by words for the status, and other text passes through.
test.each([
  [innings, LIVE, ' AUS 99', 'IND 120/3 (14.2)  |  AUS 99'],
  [innings, COMPLETED, 'IND 120/3 (14.2)  |  AUS 99', 'IND 120/3 (14.2)  |  AUS 99'],
  ['', LIVE, 'Live', 'Match is yet to start'],
  ['', COMPLETED, 'Completed', 'Match is Completed'],
  ['Rain', LIVE, 'Rain', 'Rain'],
  [innings, 4, 'Abandoned', 'Abandoned'],
])('the score "%s" in status %d', (text, status, inLobby, onContests) => {
  expect(getMatchStatusString(text, status, 'MatchCenter')).toBe(inLobby);
  expect(getMatchStatusString(text, status, 'Contests')).toBe(onContests);
  expect(getMatchStatusString(text, status, 'Leaderboard')).toBe(status === 4 ? 'Abandoned' : undefined);
});

test('a football score is taken apart, with or without goals', () => {
  expect(MatchCenter.getMatchStatusString('REAL MUM 2,67 min,1 GOA', LIVE, 'sm')).toEqual({
    team1Name: 'REAL MUM',
    team1Score: '2',
    time: '67 min',
    team2Score: '1',
    team2Name: 'GOA',
  });
  // A team without goals has no number after its name, so the whole part is the name.
  expect(MatchCenter.getMatchStatusStringForFootball('MUM,67 min,1')).toMatchObject({ team1Name: 'MUM' });
  // Two parts instead of three can't be taken apart, so the text comes back as it was.
  expect(MatchCenter.getMatchStatusStringForFootball('MUM 2,67 min')).toBe('MUM 2,67 min');
  expect(MatchCenter.getMatchStatusString('x', 4, 'sm')).toBe('');
  expect(MatchCenter.getMatchStatusString('', 1, 'lg')).toBe('');
});

test('a group stands where its main match stood', () => {
  const parent = match(9, { isParent: true, groupId: 9 });
  const [a, b, c] = [1, 2, 3].map((id) => match(id, { groupId: 9 }));
  const alone = match(5);
  const lost = match(8, { isParent: true });
  const list = [alone, parent, a, b, c, lost] as MatchRecord[];
  // The main match takes the first of the two initial places, leaving one for match 1. Match 77
  // isn't in the list and stays as undefined. Group 8 doesn't list its own main match, so its
  // details are dropped and a bare entry remains.
  const groups = [
    { groupId: 9, groupName: 'Final', matchIdList: [9, 1, 2, 3, 77] },
    { groupId: 8, groupName: 'No main match', matchIdList: [1] },
  ];
  expect(MatchCenter.getFinalMatchData(list, groups)).toEqual([
    alone,
    {
      isGroup: true,
      groupId: 9,
      groupName: 'Final',
      megaCardData: [parent],
      initialMatchData: [a],
      moreMatchData: [b, c, undefined],
    },
    { isGroup: true, groupId: 8 },
  ]);
  // Without groups the very same list comes back, not a copy.
  expect(MatchCenter.getFinalMatchData(list, [])).toBe(list);
});

test('of two lists that hold a match the later status counts', () => {
  const matches = { 2: [match(1)], 3: [match(1, { isJoined: true })] };
  expect(getMatchDetailById(1, { matches })).toEqual({
    matchId: 1,
    isJoined: true,
    myMatch: true,
    matchStatusStr: 'completed',
  });
  // No such match in the lists gives an empty detail; no lists at all give null.
  expect(getMatchDetailById(4, { matches })).toEqual({ myMatch: false, matchStatusStr: '' });
  expect(getMatchDetailById(4, {})).toBeNull();
});

test('players fall into rows by role, and none is lost', () => {
  const keeper = { roleName: 'WICKET_KEEPER' };
  const bowler = { roleName: 'BOWLER' };
  // Order 2 puts this role in the second place. The third stays empty, as nobody here fills it,
  // and a role with no known place goes to the end.
  const raider = { roleName: 'Raider', roleOrder: 2 };
  const unknown = { roleName: 'Coach' };
  expect(getPlayersData([bowler, keeper, raider, unknown, keeper])).toEqual({
    players: { BOWLER: [bowler], WICKET_KEEPER: [keeper, keeper], Raider: [raider], Coach: [unknown] },
    roles: ['WICKET_KEEPER', 'Raider', undefined, 'BOWLER', 'Coach'],
  });
  expect(getPlayersData(null)).toEqual({ players: {}, roles: [] });
});
