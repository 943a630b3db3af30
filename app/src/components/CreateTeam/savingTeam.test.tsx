/*
 * Drives the captain's and the substitutes' screens through a working navigator and store, to
 * check what a press on save sends and where the user ends up. openCaptain sets up the service,
 * the store and a stack with CreateTeam beneath ChooseCaptain, and returns the mocked save
 * together with an answer function. A save stays pending until the test calls answer, which leaves
 * time to tap, go back or let the match begin in between. The outcome is then read from the
 * arguments of save, the route names, the toasts and the store. The navigator and the toast mock
 * are shared by the tests.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { getAllHMSData } from '@/core/actions/hmsActions';
import { getListSuccess } from '@/core/actions/matchListActions';
import { setMatchSquadData, setSelectedTeam } from '@/core/actions/matchSquadActions';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import { HmsManager } from '@/core/featureData/HmsManager';
import type { TeamDetail } from '@/core/records/teams';
import { createAppStore } from '@/core/store/appStore';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { showTopToast } from '@/ui/toast/showTopToast';
import { sampleMatch } from '../Lobby/testing/sampleMatch';
import { ChooseCaptainScreen } from './captain/ChooseCaptainScreen';
import { TeamSaving } from './saving/TeamSaving';
import { ChooseSubstitutesScreen } from './substitutes/ChooseSubstitutesScreen';
import type { CaptainStep } from './teamJourney';
import { selectionOf } from './teamSelection';
import { samplePlayer, sampleSquad } from './testing/sampleSquad';

jest.mock('@/ui/list/List', () => jest.requireActual('@/ui/list/List.web'));
jest.mock('@/ui/toast/showTopToast', () => ({ showTopToast: jest.fn() }));

const Stack = createNativeStackNavigator();
const Nothing = () => null;
const navigator = createNavigationContainerRef<Record<string, object | undefined>>();
const routes = () => navigator.getRootState()?.routes.map(({ name }) => name);
/**
 * The async act lets state updates and promises that the step sets off settle before the test goes
 * on.
 */
const go = (step: () => void) => act(async () => step());
const open = (name: string, params?: object) => go(() => navigator.navigate(name, params));
const tap = (id: string) => act(async () => void fireEvent.press(screen.getByTestId(id)));
const toasts = () => jest.mocked(showTopToast).mock.calls.map(([{ text }]) => text);

/**
 * Players 4 and 5 stay outside the team of three, which leaves them free to be substitutes.
 */
const squad = sampleSquad([1, 2, 3, 4, 5].map((id) => samplePlayer(id)));
const players = squad.players.slice(0, 3);
const saved = { matchId: 5, userTeams: [{ userTeamId: 9 }], teamIdModified: 9 };

/** Stands on the captain's screen, with a team of three; the service answers when the test says so. */
async function openCaptain(step: Partial<CaptainStep> = {}, selectedTeam?: Partial<TeamDetail>) {
  // Resolvers of the pending saves, the oldest first; each call of answer takes one off the front.
  const answers: ((reply: object) => void)[] = [];
  const save = jest.fn((_team: object) => new Promise<object>((resolve) => answers.push(resolve)));
  playApi({
    createTeam: save,
    updateTeam: save,
    // With no teams listed, a look for a team whose save was refused finds nothing, so the refusal
    // stands.
    getMyTeams: async () => ({ userTeams: [] }),
    // The squad comes back unchanged, so nobody counts as having left it.
    getMatchSquad: async () => squad,
    updateHMSData: async () => ({}),
  });
  const store = createAppStore();
  HmsManager.start(store);
  // Only sport 1 gets substitutes here. The default sport 2 saves straight from the captain's
  // screen.
  const match = sampleMatch(5, { addInfo: { substitutionEnabled: step.sportsType === 1 } });
  store.dispatch(getListSuccess({ 1: [match], 2: [], 3: [] }, false));
  store.dispatch(setMatchSquadData(squad));
  store.dispatch(setSelectedTeam(selectedTeam));
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigator}>
        <Stack.Navigator>
          <Stack.Screen name="Contests" component={Nothing} />
          <Stack.Screen name="MatchCenter" component={Nothing} />
          <Stack.Screen name="MyJoinedContestsLoading" component={Nothing} />
          <Stack.Screen name="CreateTeam" component={Nothing} />
          <Stack.Screen name="ChooseCaptain" component={ChooseCaptainScreen as ComponentType} />
          <Stack.Screen name="ChooseSubstitutes" component={ChooseSubstitutesScreen as ComponentType} />
          <Stack.Screen name="TeamPreview" component={Nothing} />
          <Stack.Screen name="Challenger" component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await open('CreateTeam');
  // The key of the CreateTeam route marks where the journey began, and saveTeam closes screens by
  // it. CreateTeam must therefore be the current route at this point, before ChooseCaptain is
  // opened.
  const saving = new TeamSaving({
    firstScreen: navigator.getCurrentRoute()?.key ?? '',
    teamId: step.edit ? step.teamId : undefined,
    knownIds: [],
  });
  // The step is spread last, so a test can override any of these defaults, the sport included.
  await open('ChooseCaptain', {
    matchId: 5,
    sportsType: 2,
    teamIds: [10, 20],
    creditsUsed: 24,
    data: { players: selectionOf(players, squad) },
    saving,
    ...step,
  });
  const answer = (reply: object) =>
    act(async () => {
      answers.shift()?.(reply);
      // A refusal is told after a look for the team.
      await new Promise((resolve) => setTimeout(resolve, 20));
    });
  return { store, save, answer };
}

beforeEach(() => {
  jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
  // The steps hand functions on to each other, of which the library warns.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // toasts() reads every recorded call, so those of an earlier test have to go first.
  jest.mocked(showTopToast).mockClear();
  NavigationService.setTopLevelNavigator(navigator);
});

test('the team is saved as it was at the press; then the join goes on, whatever else fails', async () => {
  const offered = jest.fn();
  Events.addListener(EventNames.BUNDLE_CREATE_TEAM_TRIGGER, offered);
  // The throw stands for a join that fails: takeAll catches it, and the screens must still close
  // and the success toast still appear.
  const joinAfterTeamCreate = jest.fn(() => {
    throw new Error('no such contest');
  });
  const { store, save, answer } = await openCaptain({ joinAfterTeamCreate });
  await tap('cs-1');
  await tap('vc-2');
  // The vice-captain becomes captain, and his old place is free again.
  await tap('cs-2');
  await tap('st');
  // Moving player 2 to captain left no vice-captain, so this press must not send anything.
  expect(save).not.toHaveBeenCalled();
  await tap('vc-3');
  await tap('st');
  // The second press and the new captain come while the save is pending. Neither may count: one
  // call is expected, with captain 2 and vice-captain 3.
  await tap('st');
  await tap('cs-1');
  expect(store.getState().matchSquad.selectedTeam?.captainIds).toEqual([2]);
  expect(save.mock.calls).toEqual([
    [
      {
        matchId: 5,
        captainIds: [2],
        vcIds: [3],
        playerIds: ['1', '2', '3'],
        substituteIds: [],
        creditsUsed: 24,
      },
    ],
  ]);
  await answer(saved);
  // The join is handed 9, the id from the reply. No bundle is offered, because a journey with a
  // join of its own returns early from offerBundle.
  expect([joinAfterTeamCreate.mock.calls, offered.mock.calls]).toEqual([[[9]], []]);
  expect([routes(), toasts()]).toEqual([['Contests'], ['You have successfully created a team']]);
  expect(store.getState().team.myTeams[5]).toEqual(saved.userTeams);
});

// The number is how often the user goes back before opening the next screen. After one step
// CreateTeam is still in the stack, so it closes along with the preview above it. After two it is
// gone already, and the preview stays. With none, CreateTeam and ChooseCaptain close from beneath
// Challenger, which is exempt.
test.each([
  ['a step back', 1, 'TeamPreview', ['Contests']],
  ['the screen that opened it', 2, 'TeamPreview', ['Contests', 'TeamPreview']],
  ['the challenges', 0, 'Challenger', ['Contests', 'Challenger']],
])('whoever has gone to %s meanwhile loses no other screen', async (_, steps, next, left) => {
  const { answer } = await openCaptain();
  await tap('cs-1');
  await tap('vc-2');
  await tap('st');
  for (let step = 0; step < steps; step += 1) await go(() => navigator.goBack());
  await open(next);
  await answer(saved);
  expect(routes()).toEqual(left);
});

test('a refused team stays, is explained, and can be saved again', async () => {
  const { store, save, answer } = await openCaptain();
  await tap('cs-1');
  await tap('vc-2');
  await tap('st');
  await answer(apiError(303, 'This is the same as your Team 1'));
  expect(store.getState().error.errorMsg).toBe('This is the same as your Team 1');
  // The second save must reach the service, which shows that a refusal ends the pending state and
  // leaves the screen usable.
  await tap('vc-3');
  await tap('st');
  expect([save.mock.calls.length, routes()?.at(-1)]).toEqual([2, 'ChooseCaptain']);
  await answer(saved);
  expect(routes()).toEqual(['Contests']);
});

test('substitutes are introduced once a visit, and change a saved team', async () => {
  const team = {
    userTeamId: 7,
    captainIds: [1],
    viceCaptainIds: [2],
    // The first has joined the team since, the second has left the squad.
    substitutes: [samplePlayer(3), samplePlayer(77), samplePlayer(5)],
  };
  // Only edit true with duplicate false counts as a change of a saved team; it makes the save
  // carry userTeamId 7 and ends with the update toast instead of the creation one.
  const edit = { sportsType: 1, edit: true, duplicate: false, teamId: 7 } as const;
  const { store, save, answer } = await openCaptain(edit, team);
  // The configuration can only be dispatched now, since openCaptain creates the store and starts
  // HmsManager with it.
  store.dispatch(
    getAllHMSData({ configData: { contests: { substitutesIntroModal: { count: 0, maxcount: 2 } } } }),
  );
  // The first press shows the introduction in place of saving, hence no call yet.
  await tap('st');
  expect([save.mock.calls.length, screen.getByText('Introducing Substitutes')]).toEqual([
    0,
    expect.anything(),
  ]);
  await act(async () => void fireEvent.press(screen.getByText('OK, GOT IT')));

  await tap('add-subs-btn');
  // Of the saved substitutes only 5 remains, and it keeps its third place although the two before
  // it were dropped.
  expect(screen.getByTestId('subs-count-5')).toHaveTextContent('3');
  await tap('subs1-btn-4');
  await tap('subs2-btn-4');
  await tap('st');
  // This tap follows the press on save, so it must not alter what was sent: still 4 before 5.
  await tap('subs1-btn-5');
  await tap('teamPreviewBtn');
  await answer(saved);
  expect(save.mock.calls).toEqual([
    [expect.objectContaining({ userTeamId: 7, captainIds: [1], vcIds: [2], substituteIds: [4, 5] })],
  ]);
  expect([routes(), toasts()]).toEqual([['Contests'], ['You team has been updated successfully']]);
});

test('once the match has begun a team in the making gives way to what has joined, but not before a save has ended', async () => {
  const { store, answer } = await openCaptain();
  await tap('cs-1');
  await tap('vc-2');
  await tap('st');
  const begun = sampleMatch(5, { matchStatus: 2 });
  // The match moves from the first list to the second while the save is pending. The screen must
  // wait, because the reply could still be a success.
  await act(async () => void store.dispatch(getListSuccess({ 1: [], 2: [begun], 3: [] }, false)));
  expect(routes()?.at(-1)).toBe('ChooseCaptain');
  await answer(apiError(304, 'The deadline of this match has passed'));
  // Once the refusal is in, the user is taken to the joined contests and told of the deadline.
  expect([routes()?.at(-1), toasts()]).toEqual([
    'MyJoinedContestsLoading',
    ['Deadline for this match is passed to create any team.'],
  ]);
});
