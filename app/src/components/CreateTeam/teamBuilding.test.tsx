/*
 * Walks through the building of a team, from loading through picking to the captain, with the real
 * screens, store and navigation. The service's answers are given by each test, and toasts,
 * analytics and part of a player's row are replaced so that they can be watched. A test calls
 * open, which prepares the answers and the store, draws the app and navigates to the loading
 * screen. It then taps by test id and looks at the route, the store, the toasts or the queued
 * events.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { ActionTypes } from '@/core/actions/ActionTypes';
import { setMyTeamDetails } from '@/core/actions/teamActions';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import type { MatchSquad, SquadPlayer, UserTeam } from '@/core/records/teams';
import { createAppStore } from '@/core/store/appStore';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { NavigationService, setKnownRoutes } from '@/shell/services/navigation/NavigationService';
import { showTopToast } from '@/ui/toast/showTopToast';
import { ChooseCaptainScreen } from './captain/ChooseCaptainScreen';
import { type ChooseTeamLoadingParams, ChooseTeamLoadingScreen } from './loading/ChooseTeamLoadingScreen';
import { CreateTeamScreen } from './picking/CreateTeamScreen';
import { samplePlayer, sampleSquad } from './testing/sampleSquad';

/**
 * Collects the id of a player each time his row's facts are drawn. Jest lifts its mock calls above
 * the other code and lets a factory refer to such an outside variable because its name starts with
 * "mock".
 */
const mockDrawn: number[] = [];
jest.mock('@/ui/list/List', () => jest.requireActual('@/ui/list/List.web'));
jest.mock('@/ui/toast/showTopToast', () => ({ showTopToast: jest.fn() }));
jest.mock('@/ui/web/VideoPlayer', () => ({ LAUNCH_POINTS: {} }));
jest.mock('./playerRow/PlayerFacts', () => ({
  PlayerFacts: ({ player }: { player: SquadPlayer }) => {
    mockDrawn.push(player.id);
    return null;
  },
}));

const Stack = createNativeStackNavigator();
/**
 * Fills the routes whose arrival is checked but whose content isn't.
 */
const Nothing = () => null;
const navigator = createNavigationContainerRef<Record<string, object | undefined>>();
const route = () => navigator.getCurrentRoute();

const [KEEPER, BATSMAN] = [3, 1] as const;
const keepers = [1, 2, 3].map((id) => samplePlayer(id, { role: KEEPER }));
/**
 * The batsmen play for another team than the keepers and cost 9.4 each, which shows later in the
 * team ids and the credits used.
 */
const batsmen = [11, 12].map((id) => samplePlayer(id, { teamName: 'QUE', teamId: 20, credits: 9.4 }));
const usual = sampleSquad([...keepers, ...batsmen]);
const roleRule = { minPlayersPerRole: 1, maxPlayersPerRole: 2 };
/** A small game: three players, one keeper and one batsman at least. The rules come in any order. */
const squad: MatchSquad = {
  ...usual,
  teamRule: {
    ...usual.teamRule,
    maxPlayerAllowed: 3,
    playerRoleRule: [
      { ...roleRule, role: BATSMAN, roleOrder: 2 },
      { ...roleRule, role: KEEPER, roleOrder: 1 },
    ],
  },
};
/**
 * Player 99 isn't in the squad above, so this saved team has lost one of its three.
 */
const team = {
  userTeamId: 7,
  players: [samplePlayer(1), samplePlayer(11), samplePlayer(99)],
  captainIds: [1],
  viceCaptainIds: [11],
  substitutes: [],
};

const queued = () => jest.mocked(Taxonomy.queue).mock.calls.map(([event]) => event.label);
/**
 * The params are those of the loading screen. The operations are the service's answers, and they
 * come last in the spread, so a test can replace the default one as well.
 */
async function open(
  params: ChooseTeamLoadingParams,
  operations: object,
  { appConfigs = {}, teams = [] }: { appConfigs?: object; teams?: UserTeam[] } = {},
) {
  playApi({ getAllHMSData: async () => ({ success: false }), ...operations });
  const store = createAppStore();
  // Settings and the user's teams for match 5 are in the store before anything is drawn, so the
  // screens find them at their first look.
  store.dispatch({ type: ActionTypes.SET_CONFIG_DATA, payload: { zkData: { appConfigs } } });
  store.dispatch(setMyTeamDetails(5, teams));
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigator}>
        <Stack.Navigator>
          <Stack.Screen name="Contests" component={Nothing} />
          <Stack.Screen name="ChooseTeamLoading" component={ChooseTeamLoadingScreen as ComponentType} />
          <Stack.Screen name="CreateTeam" component={CreateTeamScreen as ComponentType} />
          <Stack.Screen name="ChooseCaptain" component={ChooseCaptainScreen as ComponentType} />
          <Stack.Screen name="ChooseSubstitutes" component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Navigation has to wait until the container is drawn, since the ref has nothing to steer before
  // that. The async act also lets answers that are already there arrive before the test goes on.
  await act(async () => NavigationService.navigate('ChooseTeamLoading', params));
  return store;
}

const tap = (testId: string) => act(async () => void fireEvent.press(screen.getByTestId(testId)));
/**
 * The same button adds a player and takes him out again, so a second pick of one id is a removal.
 */
const pick = (id: number) => tap(`player-playerId-${id}-add-btn`);

beforeEach(() => {
  setKnownRoutes(['Contests', 'ChooseTeamLoading', 'CreateTeam', 'ChooseCaptain', 'ChooseSubstitutes']);
  NavigationService.setTopLevelNavigator(navigator);
  // Keeps events from being sent and records them for queued to read.
  jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
  // The steps hand functions on to each other, of which the library warns.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

test('a pick redraws its own row; a refusal is explained; a whole team goes on to the captain', async () => {
  await open({ matchId: 5, contestId: 8 }, { getMatchSquad: async () => squad });
  // Forgets the drawing done while the screen opened, so that what follows comes from the pick
  // alone.
  mockDrawn.length = 0;
  await pick(1);
  expect(mockDrawn).toEqual([1]);
  await pick(2);
  // Keepers 1 and 2 fill the role's maximum of two, so the third is refused. With two of three
  // players picked, "next" then stays on the same screen.
  await pick(3);
  expect(showTopToast).toHaveBeenCalledWith({ text: 'Max 2 Wicket Keeper are allowed', icon: 'warning' });
  await tap('next');
  expect(route()?.name).toBe('CreateTeam');

  // This takes keeper 2 out again, and the two batsmen complete the team of three. In the result
  // he is kept as false and not dropped from the map. The credits are 9.4 twice and 8 for keeper
  // 1, which makes 26.8.
  await pick(2);
  await pick(11);
  await pick(12);
  await tap('next');
  expect(route()).toMatchObject({
    name: 'ChooseCaptain',
    params: {
      matchId: 5,
      contestId: 8,
      sportsType: 1,
      teamIds: [10, 20],
      creditsUsed: 26.8,
      data: { players: { 1: true, 2: false, 11: true, 12: true } },
    },
  });
});

test('unless all are wanted, one pick, one removal and two tabs are reported; otherwise each', async () => {
  // Runs the same taps under either setting. The earlier events are cleared first, and the app is
  // unmounted at the end so that a second one can be opened within the same test.
  const report = async (sendCompleteCreateTeamTaxonomy: boolean) => {
    jest.mocked(Taxonomy.queue).mockClear();
    await open(
      { matchId: 5 },
      { getMatchSquad: async () => squad },
      { appConfigs: { sendCompleteCreateTeamTaxonomy } },
    );
    // Two picks, two removals and three tabs are tapped.
    for (const id of [1, 2, 1, 2]) await pick(id);
    for (const tab of ['BAT', 'WK', 'BAT']) await tap(`tab-${tab}`);
    screen.unmount();
    return queued().filter((label) => /select_a_player|types_tab/.test(label));
  };
  // The first tab event comes before any pick, so opening the screen already reports one. Of the
  // taps, one pick, one removal and one more tab follow.
  expect(await report(false)).toEqual([
    'click_of_player_types_tab_ipl_wc_2021',
    'select_a_player_ipl_wc_2021',
    'deselect_a_player_ipl_wc_2021',
    'click_of_player_types_tab_ipl_wc_2021',
  ]);
  // The 7 taps and the tab reported on opening make 8.
  expect(await report(true)).toHaveLength(8);
});

test('an edited team names the player who has left the squad, and does without him; leaving it asks first', async () => {
  const store = await open(
    { matchId: 5, teamId: 7, edit: true, duplicate: false },
    { getMatchSquad: async () => squad, getTeamDetail: async () => team },
  );
  // The number in this test id is how many players are picked, not whose id it is: 1 and 11 are
  // left of the saved three.
  expect(screen.getByTestId('player-selected-2')).toBeOnTheScreen();
  const text = 'Player 99 has left the squad. Please choose another player';
  expect(showTopToast).toHaveBeenCalledWith({ text, icon: 'warning' });
  await tap('back');
  expect([route()?.name, store.getState().appModals.modals[0]?.viewProps]).toMatchObject([
    'CreateTeam',
    { header: 'Edit Discard confirmation' },
  ]);
  // Both remaining players are taken out. With nobody picked, going back asks nothing, returns to
  // the contests and empties the match's squad in the store.
  await pick(1);
  await pick(11);
  await tap('back');
  expect([route()?.name, store.getState().matchSquad]).toEqual(['Contests', {}]);
});

test('whoever leaves the squad before the save is named and dropped; all else stays as it was', async () => {
  const without = (...ids: number[]) => ({
    ...squad,
    players: squad.players.filter(({ id }) => !ids.includes(id)),
  });
  // The answers are used up in order. The first squad is for opening the screen, the error for the
  // look-up after the first refused save, and the squad without player 2 for whatever comes later.
  const getMatchSquad = jest
    .fn(async () => without(2))
    .mockResolvedValueOnce(squad)
    // When the squad can't be looked up, the service's own message is shown.
    .mockResolvedValueOnce(apiError(1, 'No squad') as never);
  // Refuses every save, so the test turns on what the look-up of the squad finds.
  const createTeam = jest.fn(async (_team: object) =>
    apiError(301, 'One of your players has left the squad'),
  );
  const getMyTeams = async () => ({ userTeams: [] });
  const store = await open({ matchId: 5 }, { getMatchSquad, createTeam, getMyTeams });
  for (const id of [1, 2, 11]) await pick(id);
  await tap('next');
  await tap('cs-1');
  await tap('vc-11');
  // The first save is refused and the look-up fails as well, so the user stays with the captain
  // and reads the service's message.
  await tap('st');
  expect([route()?.name, store.getState().error.errorMsg]).toEqual([
    'ChooseCaptain',
    'One of your players has left the squad',
  ]);
  // The second look-up succeeds and shows that player 2 is gone, which leads back to the picking.
  await tap('st');
  expect([route()?.name, store.getState().error.errorMsg]).toEqual([
    'CreateTeam',
    'Player 2 has left the squad. Please choose another player',
  ]);
  expect(screen.getByTestId('player-selected-2')).toBeOnTheScreen();
  expect(screen.queryByTestId('player-playerId-2-add-btn')).toBeNull();
  // Player 3 takes the free place. The captain and vice-captain aren't tapped again, yet they are
  // sent as chosen before.
  await pick(3);
  await tap('next');
  await tap('st');
  expect(createTeam).toHaveBeenLastCalledWith(
    expect.objectContaining({ playerIds: ['1', '3', '11'], captainIds: [1], vcIds: [11] }),
  );
});

test('a failed load can be tried again, and goes straight to the substitutes of a saved team', async () => {
  // The saved team without player 99, so that nobody has to be replaced.
  const whole = { ...team, players: team.players.slice(0, 2) };
  // The first request fails and the later ones succeed, which lets "Try Again" work.
  const getTeamDetail = jest
    .fn(async () => whole as object)
    .mockResolvedValueOnce(apiError(4, 'No such team'));
  await open(
    { matchId: 5, teamId: 7, edit: true, substitute: true },
    { getMatchSquad: async () => squad, getTeamDetail },
  );
  expect(screen.getByText('No such team')).toBeOnTheScreen();
  await act(async () => void fireEvent.press(screen.getByText('Try Again')));
  expect(route()).toMatchObject({
    name: 'ChooseSubstitutes',
    params: { teamId: 7, editSubstitutes: true, selectedPlayers: { players: { 1: true, 11: true } } },
  });
});

test('a squad that nobody waits for any more stays out of the store', async () => {
  let answer = (_: MatchSquad) => {};
  const late = new Promise<MatchSquad>((resolve) => {
    answer = resolve;
  });
  const store = await open({ matchId: 5 }, { getMatchSquad: () => late });
  // The user leaves while the squad is still on its way, and it arrives afterwards.
  await act(async () => NavigationService.goBack());
  await act(async () => answer(squad));
  expect([route()?.name, store.getState().matchSquad]).toEqual(['Contests', {}]);
});

test("another match's team, opened over this one, leaves this one as it was", async () => {
  // Answers with the match it was asked for, so the store shows whose squad it holds.
  const getMatchSquad = async (matchId: number) => ({ ...squad, matchId });
  const store = await open({ matchId: 5 }, { getMatchSquad });
  await pick(1);
  await act(async () => NavigationService.navigate('ChooseTeamLoading', { matchId: 6 }));
  expect(store.getState().matchSquad.data?.matchId).toBe(6);
  // Going back must bring match 5's squad into the store again, with the one picked player still
  // counted.
  await act(async () => NavigationService.goBack());
  expect([route()?.name, store.getState().matchSquad.data?.matchId]).toEqual(['CreateTeam', 5]);
  expect(screen.getByTestId('player-selected-1')).toBeOnTheScreen();
});

// A case gives the end of its title, the number of the user's teams and the expected toast calls.
// Both cases end on the picking screen; they differ in whether a toast explains why.
test.each([
  [
    'whose teams have all joined',
    1,
    [[expect.objectContaining({ text: expect.stringContaining('All your teams') })]],
  ],
  ['without a team', 0, []],
])('a join leads a user %s to a new team', async (_, count, toasts) => {
  // Clears the calls of earlier tests, because the whole list of calls is compared.
  jest.mocked(showTopToast).mockClear();
  const own = { userTeamId: 7, userTeamName: 'Team 1', captainName: [], viceCaptainName: [] };
  const join = { matchId: 5, joinAfterTeamCreate: () => {} };
  // A count of 0 makes an empty array, which stands for a user without teams.
  await open(join, { getMatchSquad: async () => squad }, { teams: Array(count).fill(own) });
  expect([route()?.name, jest.mocked(showTopToast).mock.calls]).toEqual(['CreateTeam', toasts]);
});
