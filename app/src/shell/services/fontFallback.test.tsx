/*
 * Renders the same two texts before and after the replacement. The unlisted brand has to come
 * first, since the replaced `Text` stays on the module for whatever renders later.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { applyFontFallback } from './fontFallback';

const fontOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style)?.fontFamily;

const Sample = () => (
  <>
    <Text>plain</Text>
    <Text style={{ fontFamily: 'own' }}>styled</Text>
  </>
);

test('only the named brands get another font, and only texts without one of their own', () => {
  applyFontFallback('google');
  render(<Sample />);
  expect(fontOf('plain')).toBeUndefined();

  applyFontFallback('oneplus');
  render(<Sample />);
  expect([fontOf('plain'), fontOf('styled')]).toEqual(['lucida grande', 'own']);
});
