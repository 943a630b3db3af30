/*
 * Renders the preview screen on a real store and navigator, with the service's operations stubbed
 * where a test needs a reply, and checks what each kind of params shows. `show` is the common way
 * in: it silences analytics, lets the test fill the store, renders, and waits for what is pending.
 * The last test calls `fieldTeam` directly, without a screen.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { setMatchSquadData, setSelectedTeam } from '@/core/actions/matchSquadActions';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { samplePlayer, sampleSquad } from '../testing/sampleSquad';
import { fieldTeam } from './fieldTeam';
import { TeamPreviewScreen } from './TeamPreviewScreen';
import type { TeamPreviewParams } from './teamPreviewParams';

/**
 * The side of players 2 and 3. The tenths in the credits make the sum prove its rounding.
 */
const rival = { teamName: 'QUE', teamId: 20, credits: 9.4 };
const players = [samplePlayer(1), samplePlayer(2, rival), samplePlayer(3, rival), samplePlayer(4)];
const Stack = createNativeStackNavigator();

async function show(params: TeamPreviewParams, prepare = (_store: ReturnType<typeof createAppStore>) => {}) {
  jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
  const store = createAppStore();
  // Has to come before the render: the screen's hook reads the squad and the picks from the store
  // once, on mounting.
  prepare(store);
  render(
    <Provider store={store}>
      <NavigationContainer ref={createNavigationContainerRef()}>
        <Stack.Navigator>
          <Stack.Screen
            name="TeamPreview"
            component={TeamPreviewScreen as ComponentType}
            initialParams={params}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Lets the replies to the request sent on mounting arrive, and the renders they cause finish.
  await act(async () => {});
}

/**
 * Captain 2 in the data is there to be ignored: the captains of the store's selected team count.
 */
const inTheMaking = (picked: Record<string, boolean>): TeamPreviewParams => ({
  matchId: 5,
  matchStatus: 1,
  createTeam: true,
  data: { players: picked, captainIds: [2] },
});

test('a team in the making stands under the captains of the store, with what is left to spend', async () => {
  await show(inTheMaking({ 1: true, 2: true, 3: true, 4: false }), ({ dispatch }) => {
    dispatch(setMatchSquadData(sampleSquad(players)));
    // Captain 4 isn't picked and loses his mark. Player 1 is in both lists, yet one C and one VC
    // are expected.
    dispatch(setSelectedTeam({ captainIds: [1, 4], viceCaptainIds: [1, 3] }));
  });
  expect(screen.getAllByTestId(/^team-preview-\d/)).toHaveLength(3);
  expect(screen.getAllByText(/^V?C$/).map(({ props }) => props.children)).toEqual(['C', 'VC']);
  // Players 2 and 3 cost 18.8 together and player 1 costs 8, so 26.8 of 100 are spent.
  expect(screen.getByText('73.2/100')).toBeOnTheScreen();
});

test('nobody is picked yet: an empty field that names both sides', async () => {
  // Without players, the names of the sides can come from the squad alone, which is used because
  // its match is the one in the params.
  await show(inTheMaking({}), ({ dispatch }) => dispatch(setMatchSquadData(sampleSquad(players))));
  expect(screen.getByTestId('legend-team-a')).toHaveTextContent('TAL');
  expect(screen.getByTestId('legend-team-b')).toHaveTextContent('QUE');
  expect(screen.getByText('0/11')).toBeOnTheScreen();
});

test('a one-sided team of a leaderboard shows once the service gives it', async () => {
  const team = {
    userTeamId: 7,
    players: [players[1]],
    captainIds: [],
    viceCaptainIds: [],
    totalPoints: 81.5,
  };
  // The first request gets an error as its reply, not a rejection; those after it get the team.
  const getTeamDetail = jest
    .fn(async (): Promise<object> => team)
    .mockResolvedValueOnce(apiError(4, 'No such team'));
  playApi({ getTeamDetail } as never);
  await show({ matchId: 5, teamId: '7', contestId: 8, matchStatus: 2, userName: 'Ravi', teamName: 'Team 1' });
  expect(screen.getByText('No such team')).toBeOnTheScreen();
  await act(async () => void fireEvent.press(screen.getByText('Try Again')));
  expect(screen.getByText('Ravi (Team 1) 81.50 Points')).toBeOnTheScreen();
  expect(screen.getByText('0 Ps')).toBeOnTheScreen();
  // The id came as the string "7" and must reach the service as a number, with the contest beside
  // it.
  expect(getTeamDetail).toHaveBeenLastCalledWith(5, 7, 8);
});

test('points that have changed while the line was cut are made up for, in silence', async () => {
  const team = (totalPoints: number) => ({ players, captainIds: [], viceCaptainIds: [], totalPoints });
  const getTeamDetail = jest.fn(async (): Promise<object> => apiError(4, 'Not now'));
  // Opening the screen gets 81.5 and the first reconnection 99. The second falls through to the
  // default, a failure.
  getTeamDetail.mockResolvedValueOnce(team(81.5)).mockResolvedValueOnce(team(99));
  playApi({ getTeamDetail } as never);
  await show({ matchId: 5, teamId: 7, matchStatus: 2, userName: 'Ravi', teamName: 'Team 1' });
  const points = () => screen.getByTestId('player-team-points').props.children;
  expect(points()).toContain('81.50');
  // The names only tell the rounds apart. In the second, the failed request must leave the 99.00
  // of the first standing.
  for (const _ of ['newer points', 'a failure']) {
    await act(async () => WebSocketEventWrapper.emit(RECONNECTED, {}));
    expect(points()).toContain('99.00');
  }
});

test('who came on wears the number of the substitute, who gives his own up', () => {
  const substitutes = [samplePlayer(11), samplePlayer(12), samplePlayer(13)];
  const subInfo = [
    { outPlayerId: 12, inPlayerId: 3 },
    { outPlayerId: 99, inPlayerId: 4 },
  ];
  // Substitute 12 is second on the bench, so player 3 wears 2. Nobody on the bench has the id 99,
  // so player 4 gets no number.
  const { playerInMap, swapped } = fieldTeam({ players, substitutes, subInfo });
  expect([[...playerInMap], [...swapped]]).toEqual([[[3, 2]], [12]]);
});
