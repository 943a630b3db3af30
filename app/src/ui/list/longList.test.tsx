/*
 * Tests the long list mostly through its parts: the reckoning of drawn rows and row places runs on
 * plain numbers, the wait for rest on fake timers, and only the tests of single rows render
 * anything. The tests of drawn rows share a `RowPlaces` of 5000 rows, each 100 tall by its guess,
 * under a view of 800. None of them sets a height or a view on it, so their order doesn't matter.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { List } from './List';
import { nextSpan, spanOfOthers } from './nextSpan';
import { RowBoundary } from './RowBoundary';
import { RowPlaces, type RowSpan } from './RowPlaces';
import { stickyFirst } from './stickyFirst';
import { useRest } from './useRest';

// As on a phone, one cell serves one item after the other.
jest.mock('@shopify/flash-list', () => ({
  // Only the first item is drawn, and the cell has no key of its own, so the key that `List` sets
  // is all that parts one item's state from the next one's.
  FlashList: ({ data, renderItem }: { data: string[]; renderItem: (row: object) => unknown }) =>
    renderItem({ item: data[0], index: 0 }),
}));

const VIEW = 800;
const HEIGHT = 100;
const keys = Array.from({ length: 5000 }, (_, row) => `row ${row}`);

describe('the rows that are drawn', () => {
  const places = new RowPlaces(HEIGHT, keys);
  const viewAt = (top: number) => ({ top, bottom: top + VIEW });
  /** Steps until nothing is left to do. */
  const settle = (start: RowSpan, top: number) => {
    let drawn = start;
    for (let step = 0; step < 100; step++) {
      const next = nextSpan(drawn, viewAt(top), places);
      if (next.from === drawn.from && next.to === drawn.to) return drawn;
      expect(next.to - next.from - (drawn.to - drawn.from)).toBeLessThanOrEqual(10);
      drawn = next;
    }
    throw new Error('The list never comes to rest');
  };

  test('come from the view outwards, and reach two screens further', () => {
    // Two screens are 16 rows. At the top the view ends with row 8, and 16 more make 24; at
    // 100,000 it shows 1000 to 1008, which gives 984 to 1024. The expected spans end on the tens
    // outside these.
    expect(settle({ from: 0, to: 5 }, 0)).toEqual({ from: 0, to: 30 });
    expect(settle({ from: 0, to: 30 }, 100_000)).toEqual({ from: 980, to: 1030 });
  });

  test('always fill the view, and never grow beyond what is near, however far the user scrolls', () => {
    let drawn = { from: 0, to: 5 };
    for (let top = 0; top < 400_000; top += 330) {
      // One step for each scroll, without settling: the view must be full after a single call,
      // though it has moved by 330 points.
      drawn = nextSpan(drawn, viewAt(top), places);
      expect(drawn.from * HEIGHT).toBeLessThanOrEqual(top);
      expect(drawn.to * HEIGHT).toBeGreaterThanOrEqual(top + VIEW);
      expect(drawn.to - drawn.from).toBeLessThan(340);
    }
  });

  test('are those in view when the list has become another one, and stay when little has changed', () => {
    const list = new RowPlaces(HEIGHT, keys);
    list.inView = { from: 40, to: 49 };
    const drawn = { from: 20, to: 70 };
    // Three rows in view are gone but the others are the same, so the very same object comes back.
    expect(spanOfOthers(drawn, keys.toSpliced(45, 3), list)).toBe(drawn);
    const others = keys.map((key) => `other ${key}`);
    expect(spanOfOthers(drawn, others, list)).toEqual({ from: 40, to: 49 });
    // Rows 40 to 49 lie past the end of a list of 30, so its last five are drawn instead of none.
    expect(spanOfOthers(drawn, others.slice(0, 30), list)).toEqual({ from: 25, to: 30 });
  });

  test('end with the list', () => {
    const last = settle({ from: 0, to: 5 }, keys.length * HEIGHT - VIEW);
    expect(last.to).toBe(keys.length);
  });
});

test('a row keeps the height that was seen when it moves', () => {
  const places = new RowPlaces(HEIGHT, ['a', 'b', 'c']);
  places.setHeight(0, 250);
  expect([places.topOf(1), places.topOf(3)]).toEqual([250, 450]);
  places.setKeys(['b', 'a', 'c', 'd']);
  // `b` was never measured and takes the guess of 100, while `a` brings its 250 along: 100, 350,
  // then two guesses up to 550.
  expect([1, 2, 4].map((row) => places.topOf(row))).toEqual([100, 350, 550]);
  // Row 0 ends at 100 and row 2 begins at 350; touching the edge doesn't count.
  expect(places.between({ top: 100, bottom: 350 })).toEqual({ from: 1, to: 2 });
});

test('scrolling rests once, where it ended, however slowly it went', () => {
  jest.useFakeTimers();
  const rests: object[] = [];
  const { result, unmount } = renderHook(() => useRest((place) => rests.push(place)));
  const scrollTo = (y: number) =>
    result.current({ nativeEvent: { contentOffset: { y }, layoutMeasurement: { height: VIEW } } } as never);
  // 180 ms pass in all, but only 60 after each event, so nothing may be reported until 120 have
  // gone by since the last one.
  for (const y of [10, 20, 30]) {
    scrollTo(y);
    jest.advanceTimersByTime(60);
  }
  expect(rests).toEqual([]);
  jest.advanceTimersByTime(60);
  expect(rests).toEqual([{ offset: 30, height: VIEW }]);
  scrollTo(40);
  unmount();
  jest.advanceTimersByTime(1000);
  expect(rests).toHaveLength(1);
  jest.useRealTimers();
});

function Choice({ name }: { name: string }) {
  const [isChosen, setChosen] = useState(false);
  return <Text onPress={() => setChosen(true)}>{`${name} ${isChosen}`}</Text>;
}

test('what was chosen on one row does not pass to the next that takes its cell', () => {
  const list = (name: string) => (
    <List data={[name]} keyExtractor={String} renderItem={({ item }) => <Choice name={item} />} />
  );
  render(list('a'));
  act(() => fireEvent.press(screen.getByText('a false')));
  expect(screen.getByText('a true')).toBeOnTheScreen();
  screen.rerender(list('b'));
  expect(screen.getByText('b false')).toBeOnTheScreen();
});

test('a record that cannot be drawn leaves its row out until another comes; the other rows stay', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const renderItem = ({ item }: { item: { prize: number | null } }) => <Text>{item.prize?.toFixed(2)}</Text>;
  // The object gets past `?.` but has no `toFixed`, so drawing it throws.
  const broken = { prize: { amount: 5 } as never };
  const rows = (...items: { prize: number | null }[]) => (
    <>
      {items.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a row stays in its place
        <RowBoundary key={index} item={item} index={index} renderItem={renderItem} />
      ))}
    </>
  );
  render(rows(broken, { prize: 2 }));
  expect(screen.getAllByText(/\d/)).toHaveLength(1);
  // Key 0 stays, so the same boundary has to notice that its item is no longer the one that
  // failed.
  screen.rerender(rows({ prize: 1 }, { prize: 2 }));
  expect(screen.getAllByText(/\d/)).toHaveLength(2);
});

test('on a phone the piece that stays at the top is a row, and the others keep their places', () => {
  const piece = <Text>Tabs</Text>;
  const renderItem = jest.fn(() => null);
  const rows = { renderItem, keyExtractor: (item: string, at: number) => `${item}${at}` };
  const { data, renderItem: draw, keyExtractor } = stickyFirst({ ...rows, data: ['a', 'b'] }, piece);
  const items = data ?? [];
  expect(items.map((item, index) => draw({ item, index }))).toEqual([piece, null, null]);
  // The list's places 1 and 2 reach the caller as 0 and 1.
  expect(renderItem.mock.calls).toEqual([[{ item: 'a', index: 0 }], [{ item: 'b', index: 1 }]]);
  expect(items.map(keyExtractor)).toEqual(['sticky', 'a0', 'b1']);
  // The piece is itself a row, so the list isn't empty even without data; the text for that case
  // has to come in the footer.
  render(
    stickyFirst({ ...rows, data: [], ListEmptyComponent: <Text>None</Text> }, piece)
      .ListFooterComponent as never,
  );
  screen.getByText('None');
});
