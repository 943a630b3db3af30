/*
 * Checks that `AboveSystemBar` pads for the system bar's inset at most once in a nested layout.
 */
import { render, screen } from '@testing-library/react-native';
import { use } from 'react';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { AboveSystemBar } from './AboveSystemBar';

/**
 * Prints the bottom inset that a child still sees in the context.
 */
const Left = () => <Text>{`left: ${use(SafeAreaInsetsContext)?.bottom}`}</Text>;

test.each([
  ['a screen', false, 48],
  ['a screen over a footer that does it', true, 0],
])('%s keeps clear of the bar once, and leaves nothing to what lies in it', (_, isFooterBelow, kept) => {
  render(
    <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: 48, left: 0 }}>
      <AboveSystemBar isFooterBelow={isFooterBelow}>
        <Left />
      </AboveSystemBar>
    </SafeAreaInsetsContext>,
  );
  expect(StyleSheet.flatten(screen.root?.props.style)).toMatchObject({ paddingBottom: kept });
  // The inset reads 0 in both cases, so nested content can't add the 48 again.
  screen.getByText('left: 0');
});
