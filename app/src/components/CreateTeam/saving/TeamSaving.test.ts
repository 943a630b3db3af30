/*
 * Plays the saving of a team against a small service in memory that can lose an answer, refuse a
 * repeated team or fail to list the teams. `service` keeps teams by id and installs itself as the
 * api, while `press` saves and moves the fake clock on, so that waiting costs no real time. Most
 * tests compare the reply with the teams held at the end or with the number of calls to create and
 * update. The last one checks `teamChoice` by itself.
 */
import { apiError } from '@/core/api/ApiError';
import type { TeamChoice } from '@/core/api/operations/teams';
import { playApi } from '@/core/api/testing/playApi';
import type { TeamDetail } from '@/core/records/teams';
import { samplePlayer, sampleSquad } from '../testing/sampleSquad';
import { TeamSaving } from './TeamSaving';
import { teamChoice } from './teamChoice';

const team: TeamChoice = {
  matchId: 5,
  captainIds: [1],
  vcIds: [2],
  playerIds: ['1', '2'],
  substituteIds: [],
};
const squad = sampleSquad([1, 2, 3].map((id) => samplePlayer(id)));
/**
 * Same players with captain and vice-captain swapped, so it differs from `team` in the captains
 * alone.
 */
const otherCaptain: TeamChoice = { ...team, captainIds: [2], vcIds: [1] };
const lostLine = apiError(9999, 'Network Error!');
const OLD = 3;
const NEW = 4;

/**
 * A service that holds teams, and whose line breaks as the test says: before a team arrives, or after. Some phones
 * and browsers then send it twice by themselves, and the second is refused for the first.
 */
function service(breaks: ('before' | 'after' | 'twice' | null)[]) {
  // The old team has the same content as the one that the tests save. Content alone can't tell
  // them apart; `knownIds` has to.
  const teams = new Map<number, TeamChoice>([[OLD, team]]);
  let isReachable = true;
  const answer = (userTeamId: number) => ({
    matchId: 5,
    userTeams: [...teams.keys()].map((id) => ({ userTeamId: id })),
    teamIdModified: userTeamId,
  });
  const operations = {
    createTeam: jest.fn(async ({ creditsUsed: _, ...choice }: TeamChoice & { creditsUsed: number }) => {
      // Each call uses up one entry. When the list is empty the line holds, as with null.
      const broken = breaks.shift();
      // Every new team lands under the same id, so a second one would overwrite the first unseen.
      // That is why the tests count the calls.
      if (broken !== 'before') teams.set(NEW, choice);
      // The team is stored by now, so this refusal really means success, and the saving has to
      // find that out.
      if (broken === 'twice') return apiError(303, 'This is the same as your Team 2');
      return broken ? lostLine : answer(NEW);
    }),
    updateTeam: jest.fn(async ({ userTeamId, ...choice }: TeamChoice & { userTeamId: number }) => {
      teams.set(userTeamId, choice);
      return answer(userTeamId);
    }),
    getMatchSquad: async () => squad,
    getMyTeams: jest.fn(async () => (isReachable ? answer(0) : lostLine)),
    getTeamDetail: jest.fn(async (_matchId: number, teamId: number): Promise<Partial<TeamDetail>> => {
      const { playerIds = [], captainIds, vcIds, substituteIds = [] } = teams.get(teamId) ?? {};
      return {
        players: playerIds.map((id) => samplePlayer(Number(id))).reverse(),
        captainIds,
        viceCaptainIds: vcIds,
        substitutes: substituteIds.map((id) => samplePlayer(id)),
      };
    }),
  };
  playApi(operations);
  // A function, since a returned `isReachable` would be a copy that no longer changes the service.
  const reach = (can: boolean) => {
    isReachable = can;
  };
  return { ...operations, teams, reach };
}

/**
 * Without a `teamId`, the first save creates a team.
 */
const newTeam = () => new TeamSaving({ firstScreen: 'key', knownIds: [OLD] });

async function press(saving: TeamSaving, choice = team) {
  const reply = saving.save(choice, 90, squad);
  // The clock has to move before the reply is awaited: fake timers don't run by themselves, and a
  // save that waits on one would never end.
  await jest.advanceTimersByTimeAsync(5000);
  return reply;
}

beforeEach(() => jest.useFakeTimers());

test.each(['after', 'twice'] as const)(
  'a line that breaks (%s) makes one team, and it is found',
  async (at) => {
    const { createTeam } = service([at]);
    const saving = newTeam();
    // `press` runs up to its first wait before the second save is called, so that one finds a save
    // under way and gets null.
    const [first, second] = await Promise.all([press(saving), saving.save(team, 90, squad)]);
    expect([first, second]).toMatchObject([{ teamIdModified: NEW }, null]);
    expect(createTeam).toHaveBeenCalledTimes(1);
    // It stays on after a success, so a further press can't send the team again.
    expect(saving.isSaving()).toBe(true);
  },
);

test('a change whose answer is lost is found, and one that never arrived is not called saved', async () => {
  const { updateTeam, teams } = service([]);
  const saving = new TeamSaving({ firstScreen: 'key', teamId: OLD, knownIds: [OLD] });
  // Loses the change without storing it, so looking for it must find nothing and the error must
  // stand.
  updateTeam.mockImplementationOnce(async () => lostLine as never);
  expect(await press(saving, otherCaptain)).toMatchObject({ errorMessage: 'Network Error!' });
  updateTeam.mockImplementationOnce(async ({ userTeamId, ...choice }) => {
    teams.set(userTeamId, choice);
    return lostLine as never;
  });
  expect(await press(saving, otherCaptain)).toMatchObject({ teamIdModified: OLD });
  expect(updateTeam).toHaveBeenCalledTimes(2);
});

// The columns are what this device changes, what the other one has changed, and what the result
// has beyond both. In the last row player 3 joins the team, so the bench of 3 and 4 keeps only 4.
test.each<[string, Partial<TeamChoice>, Partial<TeamChoice>, Partial<TeamChoice>]>([
  ['substitutes', { substituteIds: [3] }, { captainIds: [2], vcIds: [1] }, {}],
  ['captains', { captainIds: [2], vcIds: [1] }, { substituteIds: [3] }, {}],
  ['players', { playerIds: ['1', '2', '3'] }, { substituteIds: [3, 4] }, { substituteIds: [4] }],
])('who chooses other %s keeps what another device has changed besides', async (_, here, there, left) => {
  const { teams } = service([]);
  const saving = new TeamSaving({ firstScreen: 'key', teamId: OLD, before: team, knownIds: [OLD] });
  // Set after the journey has begun with `before`, as a change from elsewhere would be.
  teams.set(OLD, { ...team, ...there });
  await press(saving, { ...team, ...here });
  expect(teams.get(OLD)).toEqual({ ...team, ...there, ...here, ...left });
});

test('who has changed the same on another device is told before it is replaced', async () => {
  const { teams, updateTeam } = service([]);
  const saving = new TeamSaving({ firstScreen: 'key', teamId: OLD, before: team, knownIds: [OLD] });
  teams.set(OLD, { ...team, playerIds: ['1', '2', '3'] });
  expect(await press(saving, otherCaptain)).toMatchObject({
    errorMessage: expect.stringContaining('changed'),
  });
  expect(updateTeam).not.toHaveBeenCalled();
  // The warning made the saving remember the version it found. The service still holds that one,
  // so this press may replace it.
  await press(saving, otherCaptain);
  expect(teams.get(OLD)).toEqual(otherCaptain);
});

test('a change whose answer is lost is not taken for one from another device', async () => {
  const { teams, updateTeam, reach } = service([]);
  const saving = new TeamSaving({ firstScreen: 'key', teamId: OLD, before: team, knownIds: [OLD] });
  updateTeam.mockImplementationOnce(async ({ userTeamId, ...choice }) => {
    // Arrives after 4 seconds, within the 5 that `press` lets pass, so the next press finds it on
    // the service.
    setTimeout(() => teams.set(userTeamId, choice), 4000);
    return lostLine as never;
  });
  reach(false);
  expect(await press(saving, otherCaptain)).toHaveProperty('errorMessage');
  reach(true);
  // The service now differs from `before`, which would call for a warning, but the saving
  // remembers that it sent this version itself.
  expect(await press(saving, { ...team, captainIds: [3] })).toMatchObject({ teamIdModified: OLD });
});

test('a team that never arrived is sent again at the next press; an old one like it is not taken for it', async () => {
  const { createTeam } = service(['before', null]);
  const saving = newTeam();
  // A failure turns the saving off again, which is what allows the next press.
  expect([await press(saving), saving.isSaving()]).toMatchObject([{ errorMessage: 'Network Error!' }, false]);
  expect(await press(saving)).toMatchObject({ teamIdModified: NEW });
  expect(createTeam).toHaveBeenCalledTimes(2);
});

test('while nobody can tell, nothing is sent; what has changed meanwhile changes the team that is there', async () => {
  const { createTeam, updateTeam, teams, reach } = service(['after']);
  const saving = newTeam();
  reach(false);
  // The first press sends the team and can't look for it. The second looks before it sends
  // anything, fails at that, and stops.
  for (let presses = 0; presses < 2; presses += 1) {
    expect(await press(saving)).toMatchObject({
      errorMessage: expect.stringContaining('not be saved twice'),
    });
  }
  reach(true);
  // The lost team is found at last. The choice has changed since, so it is updated under its new
  // id and not created again.
  expect(await press(saving, otherCaptain)).toMatchObject({ teamIdModified: NEW });
  expect([createTeam.mock.calls.length, updateTeam.mock.calls.length]).toEqual([1, 1]);
  expect(teams.get(NEW)).toEqual(otherCaptain);
});

test('whoever has left the squad, or joined the team, is sent in no other place', () => {
  const squad = sampleSquad([10, 9, 2, 7].map((id) => samplePlayer(id)));
  // 99 and 98 aren't in the squad and drop out, even as vice-captain or substitute. 9 is picked,
  // so he leaves the bench, where 7 remains. Players are sorted as numbers: as text, "10" would
  // come before "2".
  const players = { 10: true, 9: true, 2: true, 7: false, 99: true };
  const saved = { players, captainIds: [10], viceCaptainIds: [99], substituteIds: [98, 7, 9] };
  expect(teamChoice(squad, saved)).toEqual({
    matchId: 5,
    captainIds: [10],
    vcIds: [],
    playerIds: ['2', '9', '10'],
    substituteIds: [7],
  });
});
