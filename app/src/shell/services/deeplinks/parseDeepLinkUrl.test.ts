/*
 * Pins down which target each link yields, with {} for a link that fits no pattern. The table
 * covers the order of the patterns, the reading of ids and broken escapes; the second test covers
 * length.
 */
import { parseDeepLinkUrl } from './parseDeepLinkUrl';

// Number would read the code 12E4 as 120000 and 0x1F as 31, so these rows make sure that such
// codes stay text.
test.each([
  ['lobby/contests/123', { screen: 'Contests', id: 123 }],
  ['lobby/contests/12a', {}],
  ['lobby/private-contest/4', { screen: 'PrivateContest', id: 4 }],
  ['lobby/contests/invite/AB12C', { screen: 'InviteCode', id: 'AB12C' }],
  ['lobby/contests/invite/555', { screen: 'InviteCode', id: 555 }],
  ['lobby/contests/invite/12E4', { screen: 'InviteCode', id: '12E4' }],
  ['lobby/contests/invite/0071', { screen: 'InviteCode', id: '0071' }],
  ['lobby/contests/invite/0x1F', { screen: 'InviteCode', id: '0x1F' }],
  ['lobby/contests/invite/NaN', { screen: 'InviteCode', id: 'NaN' }],
  ['lobby/contests/invite/555/extra', { screen: 'InviteCode', id: 555 }],
  ['lobby/create-team/9', { screen: 'ChooseTeam', id: 9 }],
  ['lobby/', { screen: 'MatchCenter' }],
  ['lobby/addcash', { screen: 'AddCash' }],
  ['lobby/AddCash', {}],
  ['lobby/addcash?x=1', {}],
  ['lobby/quizzer?x=1', { screen: 'QUIZZER' }],
  ['lobby/bonuscashhistory', { screen: 'BonusCashPage' }],
  ['lobby/smartWin/5', { screen: 'SCRATCH_CARD' }],
  ['lobby/sport/football', { screen: 'MatchCenterSportTab', id: 'football' }],
  ['lobby/carrom', { screen: 'CarromLobby', gameId: 'carrom' }],
  ['lobby/carrom/5/bw', { screen: 'CarromLobby', gameId: 'bw' }],
  ['lobby/carrom/tournament', { screen: 'CarromLobby', gameId: 'tournament' }],
  ['lobby/carrom/tournament/', { screen: 'CarromLobby', id: 0, tab: 1 }],
  ['lobby/carrom/tournament/T-1_a', { screen: 'CarromLobby', id: 'T-1_a', tab: 1 }],
  ['lobby/contests/1?from=tavrelo', { id: 'tavrelo' }],
  ['lobby/vipLanding%E0%A4%A', { screen: 'VipLanding' }],
  ['lobby%20/vipLanding', {}],
  ['', {}],
])('%s', (path, target) => {
  // The && passes the empty path on as it is, without the host in front.
  expect(parseDeepLinkUrl(path && `https://www.zorvani.example/${path}`)).toEqual(target);
});

test('an endless link is dropped before anybody looks into it', () => {
  const start = Date.now();
  expect(parseDeepLinkUrl(`lobby/contests/invite/${'A'.repeat(40_000)}\n`)).toEqual({});
  // The 16 characters before the digits make 2016 in all, just above the limit of 2000; with ?x=1
  // the same link opens the quizzer.
  expect(parseDeepLinkUrl(`lobby/quizzer?x=${'1'.repeat(2000)}`)).toEqual({});
  expect(Date.now() - start).toBeLessThan(500);
});
