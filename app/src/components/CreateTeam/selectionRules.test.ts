/*
 * Checks the counting of a selection, the verdict on one more player, and the recent form columns.
 * The judge helper builds a squad from a number of picks per role, runs getStats over it and hands
 * the result to isValidSelection with the same active role, as the two must agree on it. The other
 * tests call these functions directly where exact players, costs or sides matter.
 */
import type { MatchSquad, SquadPlayer } from '@/core/records/teams';
import { getLastNMatchData } from './getLastNMatchData';
import { getStats, isValidSelection } from './selectionRules';
import { selectionOf } from './teamSelection';
import { sampleMatchTeams, samplePlayer, sampleSquad } from './testing/sampleSquad';

const [WK, BAT, ALL_R, BOWL] = [3, 1, 4, 2] as const;

/** As many picked players of each role as it says, and the verdict on one more of the active role. */
function judge(
  counts: Partial<Record<number, number>>,
  activeRole: SquadPlayer['role'],
  { credits = 8, teamName = 'QUE', squad: rules = {} as Partial<MatchSquad> } = {},
) {
  // Ids start at a hundred times the role, so they stay unique across roles and never meet the
  // judged player's id 1.
  const picked = Object.entries(counts).flatMap(([role, count]) =>
    Array.from({ length: count ?? 0 }, (_, at) =>
      samplePlayer(Number(role) * 100 + at, {
        role: Number(role) as SquadPlayer['role'],
        // Sides in turn.
        ...(at % 2 ? { teamName: 'QUE', teamId: 20 } : {}),
      }),
    ),
  );
  const squad = { ...sampleSquad(picked), ...rules };
  // The judged player isn't in the stats, which describe the team before he comes in.
  const stats = getStats(sampleMatchTeams, squad, selectionOf(picked, squad), activeRole);
  return isValidSelection(samplePlayer(1, { credits, teamName }), stats, squad.teamRule, activeRole);
}

// The order of the checks decides which message wins. For the missing bowlers 9 are picked, 2
// places remain and 2 of the 3 bowlers are lacking, so another all-rounder is refused. The same
// counts allow a bowler, whose role is itself below its minimum.
test.each([
  [
    'a full team',
    { [WK]: 1, [BAT]: 4, [ALL_R]: 2, [BOWL]: 4 },
    BAT,
    '11 players already selected, proceed Next',
  ],
  ['a full role', { [BAT]: 6 }, BAT, 'Max 6 Batsmen are allowed'],
  [
    'no room for the bowlers',
    { [WK]: 1, [BAT]: 6, [ALL_R]: 1, [BOWL]: 1 },
    ALL_R,
    'Select atleast 3 Bowlers',
  ],
  [
    'two short roles: the later one counts',
    { [BAT]: 3, [ALL_R]: 4, [WK]: 1 },
    WK,
    'Select atleast 3 Bowlers',
  ],
  ['only the keeper is missing', { [BAT]: 4, [ALL_R]: 3, [BOWL]: 3 }, BAT, 'Select 1 Wicket Keeper'],
  ['a role that lacks players itself', { [WK]: 1, [BAT]: 6, [ALL_R]: 1, [BOWL]: 1 }, BOWL, null],
] as const)('%s', (_, counts, activeRole, errorMessage) => {
  expect(judge(counts, activeRole)).toEqual({ status: !errorMessage, errorMessage });
});

test('a side has its limit, and a role of one is named in the singular', () => {
  const { teamRule } = sampleSquad([]);
  // Four batsmen in turn make two per side, so a third for QUE meets the limit of 2.
  const perSide = { teamRule: { ...teamRule, maxPlayersPerTeam: 2 } };
  expect(judge({ [BAT]: 4 }, BAT, { squad: perSide }).errorMessage).toBe(
    'Max 2 players per team are allowed',
  );
  const oneKeeper = {
    teamRule: {
      ...teamRule,
      playerRoleRule: [{ role: WK, minPlayersPerRole: 1, maxPlayersPerRole: 1, roleOrder: 1 }],
    },
  };
  expect(judge({ [WK]: 1 }, WK, { squad: oneKeeper }).errorMessage).toBe('Only 1 Wicket Keeper is allowed');
});

test('credits in tenths add up exactly', () => {
  const credits = [9.4, 9.3, 9.2, 7.7, 9.6, 10.4, 8.8, 7.3, 9.9, 9.5];
  const players = credits.map((each, at) =>
    samplePlayer(at + 1, { credits: each, role: at < 5 ? BAT : BOWL }),
  );
  // The costs add up to 9110 hundredths, which leaves 890 of 10000, or exactly 8.9.
  const squad = sampleSquad(players);
  const stats = getStats(sampleMatchTeams, squad, selectionOf(players, squad), WK);
  expect(stats).toMatchObject({ creditsLeft: 8.9, creditsUsed: 91.1 });
  // All ten players are on one side, so its limit is raised to let the verdict reach the credits.
  const noSides = { ...squad.teamRule, maxPlayersPerTeam: 11 };
  const verdict = (cost: number) =>
    isValidSelection(samplePlayer(99, { credits: cost }), stats, noSides, WK).errorMessage;
  // A player who costs exactly what is left may still come in.
  expect(verdict(8.9)).toBeNull();
  expect(verdict(9)).toBe('You have only 8.9 credits left');
});

test('only true entries of players in the squad count, by the sides of the match or of the squad', () => {
  const players = [
    samplePlayer(1),
    samplePlayer(2),
    samplePlayer(3, { teamName: 'QUE', teamId: 20 }),
    samplePlayer(4, { teamName: 'QUE', teamId: 20 }),
  ];
  const selection = { 1: true, 2: false, 3: true, 4: true, 77: true };
  const counted = { team1Active: 1, team2Active: 2, totalMinCount: 8, roles: { [BAT]: 3, [BOWL]: 0 } };
  expect(getStats(sampleMatchTeams, sampleSquad(players), selection, BAT)).toMatchObject(counted);
  // Without sides in the match, the names come from the squad's players.
  expect(getStats({}, sampleSquad(players), selection, BAT)).toMatchObject({ ...counted, team1Name: 'TAL' });
});

test.each([
  [1, 2, BAT, { num100s: 2, num50s: 5 }, '100/50', '2/5'],
  [3, 4, 11, { penaltiesSaved: 3 }, 'PS', 3],
  [3, 4, 8, { shotsOnTarget: 6 }, 'Target', 6],
  [2, 5, 5, { superRaids: 1 }, 'Super R', 1],
])('recent form of sport %d, column %d, role %d', (sport, column, role, form, name, value) => {
  // The cast lets each row give only the fields that its column reads.
  expect(getLastNMatchData(sport, column, form as never, role)).toEqual({ name, value });
});
