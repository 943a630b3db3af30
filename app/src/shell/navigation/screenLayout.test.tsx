/*
 * Renders a child that throws inside screenLayout and expects the error text in its place. The
 * child is then mended, and pressing Try Again must bring up the page.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { screenLayout } from './screenLayout';

let isBroken = true;
function Fragile() {
  if (isBroken) throw new Error('no such field');
  return <Text>the page</Text>;
}

test('a screen that cannot draw its data says so, and may try again', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(screenLayout({ children: <Fragile /> }));
  screen.getByText('Something went wrong');
  isBroken = false;
  fireEvent.press(screen.getByText('Try Again'));
  screen.getByText('the page');
});
