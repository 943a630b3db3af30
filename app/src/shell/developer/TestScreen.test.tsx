/*
 * Runs TestScreen in a real stack navigator with a store of its own, because the screen hides its
 * page on focus and needs a second screen to go to and return from. The web view is replaced by a
 * plain text whose presence tells whether the page is shown.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { setConfigData } from '@/core/actions/rootActions';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { TestScreen } from './TestScreen';

jest.mock('@/ui/web/AppWebView', () => {
  // Jest lifts the mock above the imports, so the factory has to fetch Text itself.
  const { Text } = jest.requireActual('react-native');
  return { AppWebView: () => <Text>the page</Text> };
});

const Nothing = () => null;
const Stack = createNativeStackNavigator();
const navigator = createNavigationContainerRef<Record<string, undefined>>();

test('stores the session and nothing else, and shows the page until the screen is left', () => {
  const store = createAppStore();
  store.dispatch(setConfigData({ ssid: 'old', useragent: 'phone', userParams: { userId: 5 } }));
  render(
    <NavigationContainer ref={navigator}>
      <Stack.Navigator>
        <Stack.Screen name="Test" component={TestScreen} />
        <Stack.Screen name="Other" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
    withStore(store),
  );
  const press = () => fireEvent.press(screen.getByText('SET SSID'));
  const isPageShown = () => screen.queryByText('the page') !== null;

  // Finding the field by "old" also proves that it was filled from the store.
  fireEvent.changeText(screen.getByDisplayValue('old'), '');
  press();
  // An emptied field is stored as an empty string, while the user agent and userParams stay as
  // they were.
  expect(store.getState().root.configData).toMatchObject({
    ssid: '',
    userAgent: 'phone',
    userParams: { userId: 5 },
  });
  expect(isPageShown()).toBe(true);
  press();
  expect(isPageShown()).toBe(false);

  // This third press shows the page again, so its absence after the return comes from the focus
  // effect and not from the button.
  press();
  act(() => navigator.navigate('Other'));
  act(() => navigator.goBack());
  expect(isPageShown()).toBe(false);
});
