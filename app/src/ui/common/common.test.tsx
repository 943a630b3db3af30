/*
 * Checks where the floating label is sent, and what the share sheet is given on each platform.
 * Both watch calls to React Native through spies, so no movement has to finish and no real sheet
 * opens.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, Platform, Share } from 'react-native';
import { FloatingLabelInput } from './FloatingLabelInput';
import { shareSheet } from './shareSheet';

// Puts back the replaced `Platform.OS` too, so that one case's platform doesn't leak into the
// next.
afterEach(() => jest.restoreAllMocks());

test('a label floats while its field is used or filled; a frozen one never moves', () => {
  const move = jest.spyOn(Animated, 'timing');
  // The place that the latest movement heads for, not where the label is now.
  const target = () => move.mock.lastCall?.[1].toValue;
  // The doubled backslash leaves the escape as six plain characters, which the component has to
  // turn into the sign.
  const field = { label: 'Fee (\\u20b9)', testID: 'field' };
  // The default font size, and the floated offset on iOS.
  const [resting, floated] = [13, 0];

  const { rerender } = render(<FloatingLabelInput {...field} value="" />);
  screen.getByText('Fee (₹)');
  expect(target()).toBe(resting);
  fireEvent(screen.getByTestId('field'), 'focus');
  expect(target()).toBe(floated);
  fireEvent(screen.getByTestId('field'), 'blur');
  expect(target()).toBe(resting);
  rerender(<FloatingLabelInput {...field} value="5" />);
  expect(target()).toBe(floated);

  // Forgets the earlier calls but goes on spying, so any call from here on comes from the frozen
  // label.
  move.mockClear();
  rerender(<FloatingLabelInput {...field} value="" freezeLabel />);
  fireEvent(screen.getByTestId('field'), 'focus');
  expect(move).not.toHaveBeenCalled();
});

test.each([
  ['ios', {}, { message: '\nJoin me' }],
  ['ios', { url: 'https://a.b/c' }, { message: '\nJoin me', url: 'https://a.b/c' }],
  ['android', {}, { message: 'Join me' }],
  ['android', { url: 'https://a.b/c' }, { message: 'Join me https://a.b/c' }],
] as const)('what is shared on %s with %j', async (platform, more, content) => {
  jest.replaceProperty(Platform, 'OS', platform);
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  await shareSheet.open({ message: 'Join me', ...more });
  expect(share.mock.lastCall?.[0]).toEqual(content);
});
