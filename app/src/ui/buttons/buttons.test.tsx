/*
 * Checks what the user gets from `Title`, `Buttons` and `CtaButton`: the styles that win, the
 * badge, presses, and what a screen reader finds. The style tests read the merged result, so they
 * notice when the order of a style array changes.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';
import { Title } from '@/ui/text/Title';
import { base, typography } from '@/ui/theme/DesignTokens';
import { Buttons } from './Buttons';
import { CtaButton } from './CtaButton';

/**
 * `flatten` merges nested arrays with later entries winning, as happens on the screen. `getByText`
 * throws unless exactly one element matches.
 */
const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);
const { fontSize } = typography;

test('styleProps has the last word on a title', () => {
  render(<Title title="sum" color="red" textType="title14" styleProps={[{ color: 'blue' }]} />);
  expect(styleOf('sum')).toMatchObject({ color: 'blue', fontSize: fontSize.fs14 });
});

// The first row guards the default: without a size, `btnMdText` must bring the base text from 16
// down to 12.
test.each([
  [undefined, fontSize.fs12],
  ['small', fontSize.fs12],
  ['medium', fontSize.fs12],
  ['large', fontSize.fs14],
] as const)('the text of a %s button', (btnSize, expected) => {
  render(<Buttons title="Join" btnSize={btnSize} />);
  expect(styleOf('Join')).toMatchObject({ fontSize: expected, color: base.dark0 });
});

test('a button shows its count unless it is a gradient or there is none', () => {
  const badge = { title: 'Filters', badgeTestID: 'badge' };
  const { rerender } = render(<Buttons {...badge} btnType="primary" value="3" />);
  expect(styleOf('3')).toMatchObject({ color: base.primary0 });
  // An empty string counts as no badge, even though a value was passed.
  rerender(<Buttons {...badge} btnType="primary" value="" />);
  expect(screen.queryByTestId('badge')).toBeNull();
  rerender(<Buttons {...badge} btnType="gradientPrimary" gradient value="3" />);
  expect(screen.queryByText('3')).toBeNull();
});

test.each([false, true])('disabled %s: whether a press counts', (disabled) => {
  const onPress = jest.fn();
  render(
    <View>
      <Buttons title="New" btnType="primary" disabled={disabled} onPress={onPress} />
      <CtaButton type="greenBtn" text="OK" disabled={disabled} onPress={onPress} />
    </View>,
  );
  fireEvent.press(screen.getByText('New'));
  // No `testID` is given, so the button is found by the one built from its text. The press rises
  // from this inner view to the touchable that has `onPress`.
  fireEvent.press(screen.getByTestId('cta-OK'));
  expect(onPress).toHaveBeenCalledTimes(disabled ? 0 : 2);
});

// The first two rows show that `sm` and `md` overrule `fontSize`, the third that `lg` lets it
// through, and the last the fallback of 16.
test.each([
  ['sm', 20, 12],
  ['md', 20, 14],
  ['lg', 20, 20],
  [undefined, undefined, 16],
] as const)('a link of size %s with font size %s', (size, wanted, expected) => {
  render(<CtaButton type="linkTxt" text="Terms" size={size} fontSize={wanted} />);
  expect(styleOf('Terms').fontSize).toBe(expected);
});

test('a screen reader finds a button by its text, and whether it can be pressed', () => {
  render(
    <View>
      <Buttons title="Join" />
      <Buttons title="Leave" disabled />
      <CtaButton type="blueBtn" text="Add Cash" />
    </View>,
  );
  // `disabled` is not passed to this button; `spokenButton` turns that into false.
  screen.getByRole('button', { name: 'Join', disabled: false });
  screen.getByRole('button', { name: 'Leave', disabled: true });
  screen.getByRole('button', { name: 'Add Cash' });
});
