/*
 * Checks which parts of the quiz configuration the icon and its bubble each need. Every case
 * renders the icon with a fresh store, plays the layout event that a device would send, lets the
 * waiting time pass and then reads the tooltip from the store, since the bubble itself is not
 * rendered here.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getAllHMSData } from '@/core/actions/hmsActions';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { HEADER_CALM } from '@/ui/toast/bubbles';
import { QuizzerIcon } from './QuizzerIcon';

const tooltip = { title: { text: 'Play the quiz' } };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A user whose next visit is the one that points out the quiz. */
function setUp(quizzer: object | undefined) {
  const store = createAppStore();
  store.dispatch({ type: 'SET_CONFIG_DATA', payload: { zkData: { appConfigs: { quizzer } } } });
  // A count of 0 with a limit of 1 makes this visit number 1, which equals the limit, so the
  // counter never holds the bubble back.
  const configData = { lobby: { goToQuizzerTooltip: { count: 0, maxcount: 1 } } };
  store.dispatch(getAllHMSData({ attributes: {}, configData }));
  render(<QuizzerIcon />, withStore(store));
  const icon = screen.queryByTestId('quiz_icon');
  // The layout event is what hands the icon's view on as the anchor. Without a picture there is no
  // icon, hence no event and no bubble.
  if (icon) fireEvent(icon, 'layout');
  act(() => jest.advanceTimersByTime(HEADER_CALM));
  return { hasIcon: !!icon, bubble: store.getState().headerTooltip.tooltipPayload };
}

test.each([
  ['all it needs', { quizIconUrl: 'a.png', tooltip }, true, true],
  ['no text for the bubble', { quizIconUrl: 'a.png' }, true, false],
  ['no picture', { tooltip }, false, false],
  ['nothing', undefined, false, false],
])('a quiz whose configuration has %s', (_, quizzer, hasIcon, isVisible) => {
  const shown = setUp(quizzer);
  expect(shown.hasIcon).toBe(hasIcon);
  expect(!!shown.bubble.visible).toBe(isVisible);
});
