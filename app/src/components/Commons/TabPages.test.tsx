/*
 * Checks how TabPages reports a swipe, by handing scroll events straight to its ScrollView.
 */
import { act, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { windowSize } from '@/ui/theme/windowSize';
import { TabPages } from './TabPages';

// Page 1 is selected, so offset 0 would mean a turn to page 0. Width 0 stands for hidden pages and
// must report nothing; the same offset at full width must report index 0 exactly once.
test('a finger turns the page; pages that are hidden by then stay where they are', async () => {
  const onTurn = jest.fn();
  const pages = ['prizes', 'ranks'].map((name) => <Text key={name}>{name}</Text>);
  render(<TabPages pages={pages} selected={1} onTurn={onTurn} />);
  const scrollTo = (x: number, width: number) =>
    act(async () =>
      screen.UNSAFE_getByType(ScrollView).props.onScroll({
        nativeEvent: { contentOffset: { x }, layoutMeasurement: { width } },
      }),
    );
  await scrollTo(0, 0);
  expect(onTurn).not.toHaveBeenCalled();
  await scrollTo(0, windowSize.width);
  expect(onTurn.mock.calls).toEqual([[0]]);
});
