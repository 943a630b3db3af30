/*
 * Renders the profile page in a real navigator with a real store and a played API answer, and
 * checks what a reader sees and what the error state holds. Both tests go through one helper that
 * first leaves another player's failure in the store. That makes them cover the page's rule of
 * ignoring stored data until its own request has been answered.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { getPlayerProfileSuccess } from '@/core/actions/playerProfileActions';
import { apiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { samplePlayer } from '../testing/sampleSquad';
import { PlayerProfile, type PlayerProfileParams } from './PlayerProfile';

const Stack = createNativeStackNavigator();
const params: PlayerProfileParams = {
  matchId: 5,
  playerId: 2,
  player: samplePlayer(2),
  teamIds: [10, 20],
  selected: true,
  addPlayer: () => {},
};

/**
 * The answer has to be in place before rendering, because the page sends its request from an
 * effect on mount.
 */
async function open(getPlayerProfile: () => Promise<object>) {
  playApi({ getPlayerProfile });
  const store = createAppStore();
  // What the opening before this one has left.
  store.dispatch(getPlayerProfileSuccess(apiError(4, 'No profile of player 1')));
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          name="PlayerProfile"
          component={PlayerProfile as ComponentType}
          initialParams={params}
        />
      </Stack.Navigator>
    </NavigationContainer>,
    withStore(store),
  );
  // Lets the pending promise settle inside act, so that the assertions find the answered page and
  // not the spinner.
  await act(async () => {});
  return store;
}

test('each format and match has its line; the failure of the player before is not told again', async () => {
  // The first line has no series name and must get its label from its game type; the second is a
  // series and must show its own name.
  const batting = [
    { gameType: 100, runs: 40, num100s: 1, num50s: 2 },
    { gameType: 6, seriesName: 'Coast Cup', runs: 41 },
  ];
  const matchwiseStatistics = [
    {
      matchName: 'TAL vs QUE',
      runs: 45,
      ballsFaced: 30,
      wicketsTaken: 2,
      runsGiven: 35,
      selectedPercentage: 61,
    },
  ];
  // Traced through the tables: 1 hundred and 2 fifties give '1/2', 45 runs off 30 balls '45 (30)',
  // 2 wickets for 35 runs '2/35'.
  const store = await open(async () => ({
    playerName: 'Udaro',
    careerStatistics: { batting },
    matchwiseStatistics,
  }));
  for (const text of [
    'Udaro',
    'Black & White',
    '1/2',
    'Coast Cup',
    '45 (30)',
    '2/35',
    '61%',
    'Remove from Team',
  ]) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  // The stored failure of player 1 would turn this true if the page read the profile before its
  // own answer.
  expect(store.getState().error.showGenericError).toBe(false);
});

test('a failure of its own is told', async () => {
  // The failure comes as a resolved value, not as a rejection, so the page has to find it in the
  // stored profile.
  const store = await open(async () => apiError(4, 'No profile of player 2'));
  expect(store.getState().error).toMatchObject({
    showGenericError: true,
    errorMsg: 'No profile of player 2',
  });
});
