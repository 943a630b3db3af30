/*
 * Renders a leaderboard for tests inside a real store, navigation and contest place, with the
 * service's answer and the analytics queue replaced. It returns once the first page has had time
 * to arrive, together with what a test needs to look at: the store, both mocks and the current
 * route.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import type { ApiError } from '@/core/api/ApiError';
import { playApi } from '@/core/api/testing/playApi';
import type { ContestLeaderboardPage } from '@/core/records/scores';
import { createAppStore } from '@/core/store/appStore';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { NavigationService, setKnownRoutes } from '@/shell/services/navigation/NavigationService';
import { ContestPlaceProvider } from '../../Contests/contestPlace';

/**
 * Made once for the module, so the navigator's component types stay the same from one render to
 * the next.
 */
const Stack = createNativeStackNavigator();

/** A leaderboard of match 5 on a contest's page, with a first page from the service. */
export async function showBoard(
  board: ReactElement,
  matchStatus: 1 | 2 | 3 | 4,
  page: ContestLeaderboardPage | ApiError,
) {
  // The reset clears calls recorded by an earlier test, so each test counts only its own events.
  const queue = jest.spyOn(Taxonomy, 'queue').mockReset();
  // An ApiError is resolved like a page and not thrown, so a test of a failure passes the error as
  // its page. The answer is the same for every call.
  const getLeaderboard = jest.fn(async () => page);
  playApi({ getLeaderboard });
  const store = createAppStore();
  // The names match the two screens below; TeamPreview renders nothing and only gives an opened
  // team somewhere to go.
  setKnownRoutes(['Page', 'TeamPreview']);
  const navigator = createNavigationContainerRef();
  render(
    <Provider store={store}>
      <NavigationContainer
        ref={navigator}
        onReady={() => NavigationService.setTopLevelNavigator(navigator as never)}
      >
        <Stack.Navigator>
          <Stack.Screen name="Page">
            {() => (
              <ContestPlaceProvider
                matchId={5}
                match={{ matchId: 5, matchStatus, myMatch: true, matchStatusStr: '' }}
                isLBOnAllContests={false}
                actions={{}}
              >
                {board}
              </ContestPlaceProvider>
            )}
          </Stack.Screen>
          <Stack.Screen name="TeamPreview">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Lets promises already settled run their handlers inside act, so the updates that follow the
  // first page are applied before the test goes on.
  await act(async () => {});
  return {
    store,
    queue,
    getLeaderboard,
    // A function, so that it tells the route at the time of the call, after any touches the test
    // has made.
    route: () => navigator.getCurrentRoute() as { name: string } | undefined,
  };
}
