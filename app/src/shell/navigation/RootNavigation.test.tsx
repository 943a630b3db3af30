/*
 * Walks the real navigation through tabs, a pushed screen, the back arrow and a reset, and
 * compares the route pair in the shared store after each move. The mock pages also record, as they
 * unmount, which route the store names at that moment; this shows whether a move was noted before
 * the old screen went. The steps build on one another, so their order matters.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { setBundleType } from '@/core/actions/rootActions';
import { appStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { RootNavigation } from './RootNavigation';

const nav = () => appStore.getState().root.nav;
const left = jest.fn();

function MockPage({ route: { name } }: { route: { name: string } }) {
  // The cleanup reads the store at unmount and not at mount, so it sees the route that replaces
  // this page.
  useEffect(() => () => left(name, nav().currentRoute), [name]);
  return <Text>{`page ${name}`}</Text>;
}

jest.mock('@/components/Header/HeaderRight', () => ({ HeaderRight: () => null }));
jest.mock('./tabRoutes', () => {
  // The list is built once, so repeated calls of tabRoutes get the same array.
  const tabs = ['MatchCenter', 'More'].map((name) => ({ name, screen: MockPage }));
  return { tabRoutes: () => tabs };
});
jest.mock('./rootRoutes', () => ({
  rootRoutes: { Contests: { screen: MockPage, header: { title: 'All contests' } } },
}));

/**
 * The async act also waits for updates that follow the move in a microtask.
 */
const go = (move: () => void) => act(async () => move());

test('each move is known before the screen that it leaves has gone', async () => {
  jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
  render(<RootNavigation />, withStore(appStore));
  screen.getByText('page MatchCenter');

  await go(() => fireEvent.press(screen.getByTestId('main-tab-6')));
  screen.getByText('page More');
  expect(nav()).toEqual({ prevRoute: 'MatchCenter', currentRoute: 'More' });

  await go(() => NavigationService.navigate('Contests', { matchId: 1 }));
  screen.getByText('All contests');
  expect(nav()).toEqual({ prevRoute: 'More', currentRoute: 'Contests' });

  await go(() => fireEvent.press(screen.getByTestId('back')));
  // Only the popped screen has unmounted: MatchCenter stayed mounted when the tab changed, and
  // More stayed beneath Contests.
  expect(left.mock.calls).toEqual([['Contests', 'More']]);

  // In the hub no footer leads out of a tab.
  await go(() => void appStore.dispatch(setBundleType({ bundleType: 'HALVORO' })));
  // Nothing lies under the tab bar in the stack, so this arrow comes from the hub rule and leads
  // to the lobby, where it disappears.
  await go(() => fireEvent.press(screen.getByTestId('back')));
  expect(nav()).toEqual({ prevRoute: 'More', currentRoute: 'MatchCenter' });
  expect(screen.queryByTestId('back')).toBeNull();
  await go(() => NavigationService.navigate('More'));

  await go(() => NavigationService.resetAndNavigate(0, 'MainTabbar'));
  expect(nav()).toEqual({ prevRoute: 'More', currentRoute: 'MatchCenter' });
  // The reset builds a new tab bar, so both old tabs unmount, and each already finds the lobby as
  // the current route. The slice skips the earlier call for Contests.
  expect(left.mock.calls.slice(1)).toEqual([
    ['MatchCenter', 'MatchCenter'],
    ['More', 'MatchCenter'],
  ]);
});
