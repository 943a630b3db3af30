/*
 * Tests the sports tabs through their props: what a visit to a promoted sport stores, and what a
 * press reports. The store is mocked, so a written count doesn't come back by itself; each
 * rerender passes the next one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { HmsManager } from '@/core/featureData/HmsManager';
import type { SportsTab } from './highlights';
import { SportsTabsNew } from './SportsTabsNew';

const store = jest.spyOn(HmsManager, 'setHMSFeatureData').mockImplementation(() => {});

const tabs: SportsTab[] = [
  { id: 1, label: 'Cricket' },
  { id: 3, label: 'Football', isHighlight: true, highlightCnt: 2 },
];

function tabsAt(sport: 1 | 3, count: number, choose = jest.fn()) {
  return (
    <SportsTabsNew
      sportsType={sport}
      sportsData={tabs}
      handleTabChange={choose}
      allHMSData={{ featureData: { lobby: { lobbySportsTabsHighlight: { count, maxcount: 0 } } } }}
      experimentData={{ lobby_sport_tab_highlight: { data: { showSportsTabHighlight: true } } }}
    />
  );
}

// Arriving with 0 stores 1, and the new count alone stores nothing. The second arrival stores 2,
// which reaches highlightCnt, so the third stores nothing.
test('each arrival at a promoted sport counts once, until it has been opened often enough', () => {
  const { rerender } = render(tabsAt(1, 0));
  rerender(tabsAt(3, 0));
  rerender(tabsAt(3, 1));
  rerender(tabsAt(1, 1));
  rerender(tabsAt(3, 1));
  rerender(tabsAt(1, 2));
  rerender(tabsAt(3, 2));
  expect(store.mock.calls).toEqual([
    ['lobby', 'lobbySportsTabsHighlight', 1],
    ['lobby', 'lobbySportsTabsHighlight', 2],
  ]);
});

test('a press tells whether the tab was promoted, and does nothing on the shown sport', () => {
  const choose = jest.fn();
  const { rerender } = render(tabsAt(1, 0, choose));
  fireEvent.press(screen.getByText('Cricket'));
  fireEvent.press(screen.getByText('Football'));
  // With a count of 2 the promotion is over, so the same press now reports the sport alone.
  rerender(tabsAt(1, 2, choose));
  fireEvent.press(screen.getByText('Football'));
  expect(choose.mock.calls).toEqual([[3, 'yes'], [3]]);
});
