/*
 * Mounts a real stack with a tab navigator inside its first screen, then drives it only through
 * `NavigationService` and reads the outcome from the container's own state. Each test starts from
 * a newly rendered lobby. The cases cover finding routes, merging or replacing parameters,
 * resetting, going back, closing by key and having no navigator.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { NavigationService, setKnownRoutes } from './NavigationService';

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const Nothing = () => null;
const Tabs = () => (
  <Tab.Navigator tabBar={() => null}>
    <Tab.Screen name="MatchCenter" component={Nothing} />
    <Tab.Screen name="More" component={Nothing} />
  </Tab.Navigator>
);

const navigator = createNavigationContainerRef<Record<string, object | undefined>>();
/**
 * Names the routes of the outer stack only; an open tab shows up through the current route
 * instead.
 */
const routes = () => navigator.getRootState()?.routes.map(({ name }) => name);
/**
 * The async `act` lets the navigators apply and render a step before the next one reads their
 * state.
 */
const go = (steps: () => void) => act(async () => steps());

beforeEach(() => {
  // The library reports what no navigator took.
  jest.spyOn(console, 'error').mockImplementation((text) => {
    // Makes an action that no navigator handled an error, so that a silent miss cannot pass; other
    // console errors are swallowed.
    if (/navigat(or|ion)/.test(String(text))) throw new Error(text);
  });
  // Contains the tab names as well as the screens. `Challenger` is left out on purpose, as the
  // unknown name of the first test.
  setKnownRoutes(['MainTabbar', 'BAF', 'PexoContainer', 'VipLanding', 'MatchCenter', 'More']);
  NavigationService.setTopLevelNavigator(navigator);
  render(
    <NavigationContainer ref={navigator}>
      <Stack.Navigator>
        <Stack.Screen name="MainTabbar" component={Tabs} initialParams={{ promotionsText: 'Win' }} />
        <Stack.Screen name="BAF" component={Nothing} />
        <Stack.Screen name="PexoContainer" component={Nothing} />
        <Stack.Screen name="VipLanding" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test('goes to a route, back to an open one with its parameters merged, and nowhere for unknown names', async () => {
  await go(() => NavigationService.navigate('BAF', { channelId: 1 }));
  await go(() => NavigationService.navigate('VipLanding'));
  // `BAF` is already open beneath `VipLanding`, so the stack goes back to it instead of adding a
  // second one, and `initiationPoint` joins the `channelId` it had.
  await go(() => NavigationService.navigate('BAF', { initiationPoint: 'link' }));
  await go(() => NavigationService.navigate('Challenger'));
  await go(() => NavigationService.push('Challenger'));
  expect(routes()).toEqual(['MainTabbar', 'BAF']);
  expect(navigator.getCurrentRoute()?.params).toEqual({ channelId: 1, initiationPoint: 'link' });
});

test('a page of the container knows nothing of the one before it', async () => {
  await go(() => NavigationService.push('PexoContainer', { appUrl: 'pexoAddCash', comingFromAddCash: true }));
  // The container is the exception to merging: `comingFromAddCash` of the first page must be gone,
  // although the route is reused.
  await go(() => NavigationService.navigate('PexoContainer', { appUrl: 'pexoMyAccountWV' }));
  expect(routes()).toEqual(['MainTabbar', 'PexoContainer']);
  expect(navigator.getCurrentRoute()?.params).toEqual({ appUrl: 'pexoMyAccountWV' });
});

test('reaches a tab from a screen above, and gives the stack a new lobby', async () => {
  expect(NavigationService.getCurrentRouteFromNavigator()).toBe('MatchCenter');
  await go(() => NavigationService.push('BAF'));
  // `More` lives inside `MainTabbar`, so reaching it removes the `BAF` above.
  await go(() => NavigationService.navigate('More'));
  expect([routes(), NavigationService.getCurrentRouteFromNavigator()]).toEqual([['MainTabbar'], 'More']);
  await go(() => NavigationService.push('VipLanding'));
  // The tab was `More` before; `MatchCenter` afterwards shows that the lobby is a new one, and it
  // must still get its initial parameters.
  await go(() => NavigationService.resetAndNavigate(0, 'MainTabbar'));
  expect(NavigationService.getCurrentRoute(navigator.getRootState())).toBe('MatchCenter');
  expect(navigator.getRootState()?.routes[0]?.params).toEqual({ promotionsText: 'Win' });
});

test('going back ends at the first route', async () => {
  await go(() => NavigationService.push('BAF'));
  // `push` adds a second `BAF` where `navigate` would return to the open one.
  await go(() => NavigationService.push('BAF'));
  await go(() => NavigationService.push('VipLanding'));
  await go(NavigationService.goBack);
  expect(routes()).toEqual(['MainTabbar', 'BAF', 'BAF']);
  await go(NavigationService.popToTop);
  // Nothing is left to pop here, nor for the `goBack` after it; an unhandled action would be
  // caught by the console check.
  await go(NavigationService.popToTop);
  await go(NavigationService.goBack);
  expect(routes()).toEqual(['MainTabbar']);
});

test('closes a screen with what lies on it, once', async () => {
  await go(() => NavigationService.push('BAF'));
  await go(() => NavigationService.push('VipLanding'));
  // The key belongs to this one `VipLanding`, so closing removes it together with the `BAF` pushed
  // later, but not the `BAF` below.
  const key = navigator.getCurrentRoute()?.key ?? '';
  await go(() => NavigationService.push('BAF'));
  await go(() => NavigationService.close(key));
  expect(routes()).toEqual(['MainTabbar', 'BAF']);
  // The key is no longer in the stack, so a late second close must not take another screen away.
  await go(() => NavigationService.close(key));
  expect(routes()).toEqual(['MainTabbar', 'BAF']);
});

// The service keeps its navigator between calls, so it has to be taken away explicitly; the calls
// then do nothing and the current route reads as an empty name.
test('without a navigator nothing happens', () => {
  NavigationService.setTopLevelNavigator(null);
  NavigationService.navigate('BAF');
  NavigationService.goBack();
  expect(NavigationService.getCurrentRouteFromNavigator()).toBe('');
});
