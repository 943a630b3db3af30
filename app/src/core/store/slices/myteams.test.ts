/*
 * Runs sequences of actions through the reducer alone, without a store, and checks what becomes of
 * the offered, switched and full team lists.
 */
import {
  resetSwitchAndSelectTeams,
  updateMyTeams,
  updateSelectTeams,
  updateSwitchTeams,
} from '@/core/actions/myTeamActions';
import type { UserTeam } from '@/core/records/teams';
import { initialMyteamsState, type MyteamsState, myteamsReducer } from './myteams';

const team = (userTeamId: number, captain = 'A'): UserTeam => ({
  userTeamId,
  userTeamName: `Team ${userTeamId}`,
  captainName: [captain],
  viceCaptainName: [],
});
/**
 * Each action gets the state that the one before it returned.
 */
const apply = (state: MyteamsState, ...actions: Parameters<typeof myteamsReducer>[1][]) =>
  actions.reduce(myteamsReducer, state);

test('a team saved while picking joins the offered ones, once', () => {
  const picking = apply(initialMyteamsState, updateSelectTeams(1, [team(1), team(2)], 20, 2));
  const created = apply(picking, updateMyTeams(1, [team(1), team(2), team(3)], 3));
  expect(created.selectTeams).toEqual([team(1), team(2), team(3)]);
  const edited = apply(created, updateMyTeams(1, [team(1, 'B'), team(2), team(3)], 1));
  expect(edited.selectTeams).toEqual([team(1, 'B'), team(2), team(3)]);
  // Id 9 is not among the saved teams, so there is nothing to offer.
  expect(apply(picking, updateMyTeams(1, [team(1)], 9)).selectTeams).toEqual(picking.selectTeams);
  // Nobody is picking teams here: the list stays null instead of starting with the saved team.
  expect(apply(initialMyteamsState, updateMyTeams(1, [team(1)], 1)).selectTeams).toBeNull();
});

test('limits that are not given stay, and an incomplete switch changes nothing', () => {
  const state = apply(
    initialMyteamsState,
    updateSelectTeams(1, [team(1)], 20, 1),
    updateSelectTeams(1, [], 0),
  );
  // The second action gave 0 and no count at all, so the earlier 20 and 1 remain, while its empty
  // list does replace the teams.
  expect(state).toMatchObject({ selectTeams: [], maxTeamsPerUser: 20, currUserTeamCount: 1 });
  expect(apply(state, updateSwitchTeams(1, [team(2)]))).toEqual(state);
  const switching = apply(state, updateSwitchTeams(1, [team(1), team(2)], [team(2)]));
  // `matchId` is still null because neither selecting nor switching sets it.
  expect(apply(switching, resetSwitchAndSelectTeams())).toEqual({
    ...initialMyteamsState,
    allTeams: [team(1), team(2)],
  });
});
