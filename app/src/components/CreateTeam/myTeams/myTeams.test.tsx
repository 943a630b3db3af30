/*
 * Runs MyTeamScreen against a real store and a real navigation stack, with the API, the analytics
 * and the toast replaced. The open helper fills the store, renders the stack and walks to the
 * screen; openSwitch builds on it and stops with team 4 chosen to replace team 3. The tests then
 * press buttons and check the API calls, the store and the current route. Several of them hold a
 * reply back or change it midway to show what happens between a request and its answer.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { getContestsSuccess } from '@/core/actions/contestActions';
import { updateSelectTeams, updateSwitchTeams } from '@/core/actions/myTeamActions';
import { setCheckLoginResponse } from '@/core/actions/rootActions';
import { setMyTeamDetails } from '@/core/actions/teamActions';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import type { UserTeam } from '@/core/records/teams';
import { createAppStore } from '@/core/store/appStore';
import { ModalTypes } from '@/core/store/modalTypes';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { NavigationService, setKnownRoutes } from '@/shell/services/navigation/NavigationService';
import { showTopToast } from '@/ui/toast/showTopToast';
import { MyTeamScreen } from './MyTeamScreen';
import type { MyTeamParams } from './myTeamParams';
import { type TeamSwitch, tapTeam } from './teamSwitch';

// Jest lifts these mocks above the imports, so the screen under test already gets the web list and
// the silent toast when it loads.
jest.mock('@/ui/list/List', () => jest.requireActual('@/ui/list/List.web'));
jest.mock('@/ui/toast/showTopToast', () => ({ showTopToast: jest.fn() }));

const MATCH = 5;
const team = (userTeamId: number, more: Partial<UserTeam> = {}): UserTeam => ({
  userTeamId,
  userTeamName: `Team ${userTeamId}`,
  captainName: [`Captain ${userTeamId}`],
  viceCaptainName: ['V. Captain'],
  ...more,
});
const [three, four, five] = [team(3), team(4), team(5)];

const Stack = createNativeStackNavigator();
const Nothing = () => null;
const navigator = createNavigationContainerRef<Record<string, object | undefined>>();
const route = () => navigator.getCurrentRoute()?.name;
/**
 * The first name is where the stack starts. MyTeam alone gets its real component, the other routes
 * render nothing and serve as places to arrive at.
 */
const routes = ['Contests', 'Leaderboard', 'MyTeam', 'TeamPreview', 'ChooseTeamLoading'];

beforeEach(() => {
  setKnownRoutes(routes);
  NavigationService.setTopLevelNavigator(navigator);
  jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
  // The mock is made once for the whole module, and the test of the limit counts its calls
  // exactly.
  jest.mocked(showTopToast).mockClear();
});

/** The contests, a leaderboard over them, and the teams over that. */
async function open(params: MyTeamParams, prepare: (store: ReturnType<typeof createAppStore>) => void) {
  const store = createAppStore();
  store.dispatch(setMyTeamDetails(MATCH, [three, four, five]));
  // Runs after the three default teams are stored and before the first render, so a test can
  // replace them and the screen never sees the defaults.
  prepare(store);
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigator}>
        <Stack.Navigator>
          {routes.map((name) => (
            <Stack.Screen
              key={name}
              name={name}
              component={name === 'MyTeam' ? (MyTeamScreen as ComponentType) : Nothing}
            />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Leaderboard has to lie directly under MyTeam: the tests tell that exactly one screen was
  // closed by arriving there and not at Contests.
  await act(async () => NavigationService.navigate('Leaderboard', { matchId: MATCH, contestId: 8 }));
  await act(async () => NavigationService.navigate('MyTeam', params));
  return store;
}

const press = (id: string) => fireEvent.press(screen.getByTestId(id));
/**
 * The async act also lets promises settle that the press has started; a bare press does not wait
 * for them.
 */
const tap = (id: string) => act(async () => void press(id));
const card = (id: number) => `my-team-card-change-team-${id}`;

test.each<[string, TeamSwitch | null, number, { currentTeam?: number }, TeamSwitch | null]>([
  ['a free team takes the place of the first', null, 4, {}, { oldTeamId: 3, newTeamId: 4 }],
  ['or of the one in question', null, 4, { currentTeam: 5 }, { oldTeamId: 5, newTeamId: 4 }],
  ['a joined team never comes in', null, 3, {}, null],
  ['nor does another one', { oldTeamId: 3, newTeamId: 4 }, 5, {}, { oldTeamId: 3, newTeamId: 4 }],
  ['the one that would go stays after all', { oldTeamId: 3, newTeamId: 4 }, 3, {}, null],
])('switching: %s', (_, chosen, tapped, which, next) => {
  // The joined ids are out of order on purpose: with no team in question the smallest gives way,
  // so team 3 goes although 5 is listed first.
  expect(tapTeam(chosen, tapped, { joined: [5, 3], ...which })).toEqual(next);
});

/** Stands before the switch of team 3 for team 4. The service answers as told, and knows who is in the contest. */
async function openSwitch(answer: () => object, joined: () => object) {
  // Calls answer afresh for each request, which lets a test reassign its variable between two
  // confirmations.
  const switchTeam = jest.fn(async (_change: object) => answer());
  playApi({ switchTeam, getMyTeams: async () => joined() } as never);
  // Teams 1 and 3 are in the contest. Without currentTeam the smallest id, 1, would give way, so
  // an oldTeamId of 3 shows that the parameter is followed.
  const store = await open({ matchId: MATCH, toSwitch: true, contestId: 8, currentTeam: 3 }, ({ dispatch }) =>
    dispatch(updateSwitchTeams(MATCH, [three, four, five], [team(1), three])),
  );
  const refreshed = jest.fn();
  Events.addListener(EventNames.REFRESH_LB_TEAMS_IN_UPCOMING_MATCH, refreshed);
  /** `wait`: for a single look. */
  const confirm = (wait = 800) =>
    act(async () => {
      press('my-team-switch-team-button');
      // The dialog is taken from the modal queue and its callbacks are called directly, as this
      // tree renders no dialog of its own.
      const [dialog] = store.getState().appModals.modals;
      if (dialog?.modalType !== ModalTypes.UIModal) throw new Error('nobody asked');
      dialog.viewProps.modalData.confirmCallback?.();
      // This second OK and the cancel after it arrive while the first is still waiting; both must
      // be turned away, or the call counts below would not hold.
      dialog.viewProps.modalData.confirmCallback?.();
      dialog.viewProps.cancelCallback?.();
      // Looks for the result come after a pause.
      await new Promise((resolve) => setTimeout(resolve, wait));
    });
  await tap(card(4));
  return { store, switchTeam, refreshed, confirm };
}

test('of two quick taps one switch is asked for; its refusal is there to be read, and can be tried again', async () => {
  let answer = apiError(303, 'This team is in already') as object;
  const { store, switchTeam, confirm } = await openSwitch(
    () => answer,
    () => ({ userTeams: [three] }),
  );
  await confirm();
  expect(switchTeam.mock.calls).toEqual([[{ matchId: MATCH, contestId: 8, oldTeamId: 3, newTeamId: 4 }]]);
  expect(store.getState()).toMatchObject({
    appModals: { modals: [] },
    error: { errorMsg: 'This team is in already' },
  });

  // Only the answer changes. No card is tapped again, so the choice of 3 for 4 must have outlived
  // the refusal.
  answer = {};
  await confirm();
  expect(route()).toBe('Leaderboard');
  expect(switchTeam).toHaveBeenCalledTimes(2);
});

test('after a switch on another device the team that is in now gives up its place', async () => {
  let answer = apiError(404, 'This team is not in the contest') as object;
  const { switchTeam, confirm } = await openSwitch(
    () => answer,
    () => ({ userTeams: [team(1), five] }),
  );
  // After the refusal the teams are fetched again, and the contest now holds 1 and 5. Team 5 was
  // not in before, so it is taken as the one that replaced team 3.
  await confirm();
  answer = {};
  // The old choice names team 3, which is out by now. The press comes before a new choice is made,
  // and the expected calls leave no room for a second attempt with 3.
  press('my-team-switch-team-button');
  await tap(card(4));
  await confirm();
  expect(switchTeam.mock.calls.map(([change]) => change)).toMatchObject([
    { oldTeamId: 3, newTeamId: 4 },
    { oldTeamId: 5, newTeamId: 4 },
  ]);
});

test('a switch whose answer is lost is looked for; while nobody can tell, it is not called refused', async () => {
  let joined = apiError('ERR_NETWORK', 'No connection') as object;
  const { store, switchTeam, refreshed, confirm } = await openSwitch(
    () => apiError('ERR_NETWORK', 'No connection'),
    () => joined,
  );
  // Longer than the default, since a look that ends in an error is followed by others before the
  // outcome is given up as unclear.
  await confirm(2400);
  expect([route(), store.getState().error.errorMsg, refreshed.mock.calls.length]).toEqual([
    'MyTeam',
    expect.stringContaining('will not happen twice'),
    1,
  ]);
  // The send still fails, but the look now finds team 4 in and team 3 out. That alone makes it a
  // success: back to the leaderboard, with two sends and two refreshes in all.
  joined = { userTeams: [four] };
  await confirm();
  expect([route(), switchTeam.mock.calls.length, refreshed.mock.calls.length]).toEqual(['Leaderboard', 2, 2]);
});

test('whoever has joined with every team is told to make another', async () => {
  await open({ matchId: MATCH, toSwitch: true, contestId: 8 }, ({ dispatch }) => {
    // Both teams the user has are in the contest already, so none is left to bring in.
    dispatch(setMyTeamDetails(MATCH, [three, four]));
    dispatch(updateSwitchTeams(MATCH, [three, four], [three, four]));
  });
  expect(screen.getByTestId('my-team-no-teams-available-message')).toBeOnTheScreen();
});

test('a join goes on once, for the team chosen, and closes one screen; without a team it waits', async () => {
  const joinModal = jest.fn();
  // An empty selection leaves nothing to choose, so the first press on the join button must
  // neither call joinModal nor close the screen.
  const store = await open({ matchId: MATCH, select: true, joinModal }, ({ dispatch }) =>
    dispatch(updateSelectTeams(MATCH, [])),
  );
  await tap('my-team-join-button');
  expect([joinModal.mock.calls, route()]).toEqual([[], 'MyTeam']);

  await act(async () => void store.dispatch(updateSelectTeams(MATCH, [three, five])));
  expect(screen.getByText('Join+')).toBeOnTheScreen();
  await tap(card(5));
  // Both presses fall into one act, before the screen has gone. One call with team 5 and a stop at
  // Leaderboard show that the second neither joins again nor closes another screen.
  await act(async () => {
    press('my-team-join-button');
    press('my-team-join-button');
  });
  expect([joinModal.mock.calls, route()]).toEqual([[[5]], 'Leaderboard']);
  // Leaving the screen empties the selection, so it cannot turn up at the next opening.
  expect(store.getState().myteams.selectTeams).toBeNull();
});

test('the screen that takes the place of another keeps the teams it was opened for', async () => {
  const store = await open({ matchId: MATCH }, () => {});
  // The old screen leaves and the new one arrives in the same act. The clearing done by the first
  // must not wipe the selection meant for the second, which shows a single card, for team 4.
  await act(async () => {
    store.dispatch(updateSelectTeams(MATCH, [four]));
    NavigationService.goBack();
    NavigationService.navigate('MyTeam', { matchId: MATCH, select: true, joinModal: () => {} });
  });
  expect(screen.getAllByTestId(/change-team/)).toHaveLength(1);
});

const joined = (userTeamId: number, more = {}) => ({
  userTeamId,
  userTeamName: `Team ${userTeamId}`,
  uName: '',
  ...more,
});
/**
 * Team 5 already carries a perk, 9, and so cannot take another. The cost of 12.5 given here
 * differs from the 14 that the service returns, which shows which of them is used.
 */
const toBoost = (applyBoosterToSelectedTeam = jest.fn()): MyTeamParams => ({
  matchId: MATCH,
  select: true,
  isComingFromBooster: true,
  contestId: 8,
  joinedTeams: [joined(3), joined(4), joined(5, { perkIds: [9] })],
  perkId: 2,
  perkInfo: { cost: 12.5 },
  applyBoosterToSelectedTeam,
});

test('a booster goes to a joined team without one, at the price that could be read', async () => {
  const getMyTeams = jest.fn();
  playApi({ getMyTeams, getContestDetails: async () => ({ perks: [{ id: 2, cost: 14 }] }) } as never);
  const applyBoosterToSelectedTeam = jest.fn();
  await open(toBoost(applyBoosterToSelectedTeam), () => {});
  expect(screen.getByText('Captain 4')).toBeOnTheScreen();
  // The captains come from the teams already stored for the match, so no request is needed.
  expect(getMyTeams).not.toHaveBeenCalled();
  await tap(card(5));
  await tap('apply');
  await tap('apply');
  expect(applyBoosterToSelectedTeam).not.toHaveBeenCalled();
  // The first two taps on apply come too early to count. Moving the clock 1100 milliseconds ahead
  // lets the third through without a real wait.
  const later = jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 1100);
  await tap('apply');
  // Restored at once, as a clock standing still would also reach the tests that follow.
  later.mockRestore();
  expect(screen.getByTestId('apply')).toHaveTextContent('Apply for14');
  expect(applyBoosterToSelectedTeam).toHaveBeenCalledWith(
    4,
    2,
    expect.objectContaining({ perk: 2, teamId: 4 }),
  );
});

test('where the match was never listed, its captains are asked for, and told to nobody but their user', async () => {
  let answer = (_reply: object) => {};
  // Each request puts its own resolver into answer, so after the second opening answer settles the
  // second request and not the first.
  const getMyTeams = jest.fn(() => new Promise((resolve) => (answer = resolve)));
  playApi({ getMyTeams } as never);
  const openUnlisted = () => open(toBoost(), ({ dispatch }) => dispatch(setMyTeamDetails(MATCH, [])));

  await openUnlisted();
  expect(screen.queryByText('Captain 4')).toBeNull();
  await act(async () => answer({ userTeams: [three, four, five] }));
  expect(screen.getByText('Captain 4')).toBeOnTheScreen();
  // One request, for the match alone: no contest id is passed, so the reply is not narrowed to a
  // contest.
  expect(getMyTeams.mock.calls).toEqual([[MATCH]]);
  screen.unmount();

  const { dispatch, getState } = await openUnlisted();
  // The user changes while the request is under way, and only then does the reply come. It belongs
  // to the former user, so the stored list must stay empty.
  await act(async () => {
    dispatch(setCheckLoginResponse({ userId: 2 }));
    answer({ userTeams: [three, four, five] });
  });
  expect(getState().team.myTeams[MATCH]).toEqual([]);
});

test('at the limit no team is made or copied, but edited; one road at a time is open', async () => {
  // Three teams are stored and three are allowed, so the limit is just reached.
  await open({ matchId: MATCH }, ({ dispatch }) =>
    dispatch(getContestsSuccess({ matchId: MATCH, contests: [], maxTeamsPerUser: 3 } as never)),
  );
  await tap('my-team-create-new-team-button');
  await tap('my-team-card-duplicate-4');
  // One toast for the new team and one for the copy, with the screen still in place.
  expect([route(), jest.mocked(showTopToast).mock.calls.length]).toEqual(['MyTeam', 2]);
  // Both presses come before a new render. The edit goes first and takes the screen out of front,
  // so the preview finds its road closed.
  await act(async () => {
    press('my-team-card-edit-4');
    press('my-team-card-preview-3');
  });
  expect(navigator.getCurrentRoute()).toMatchObject({
    name: 'ChooseTeamLoading',
    params: { teamId: 4, edit: true, duplicate: false },
  });
});
