/*
 * Renders the dialogs and checks the header's label, which handler a tap or the back key reaches,
 * whether a sheet's ground takes touches, and which dialogs an iPhone gets as windows. The last
 * test relies on the counter `presented` in `DialogWindow` being 0 at its start; the other tests
 * don't set `holdsPage`, so they leave it alone.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, Platform, Text, View } from 'react-native';
import { DialogWindow } from './DialogWindow';
import { GenericDialog } from './GenericDialog';
import { LumbrelConfirmModal } from './LumbrelConfirmModal';
import { LumbrelModal } from './LumbrelModal';
import { UIModal } from './UIModal';

// `modalVisible` is left out, so both dialogs are up at once. The name "leave" is the prefix of
// the id looked up below.
test.each([
  ['LumbrelModal', <LumbrelModal key="" name="leave" header="Leave?" />],
  ['LumbrelConfirmModal', <LumbrelConfirmModal key="" name="leave" header="Leave?" footerOptions={[]} />],
])("the header of %s is read as its text, not as automation's id", (_, dialog) => {
  render(dialog);
  expect(screen.getByTestId('leave-modal-header').props.accessibilityLabel).toBe('Leave?');
});

test("a cancel handler takes the place of the dialog's closing", () => {
  const [onClose, cancelCallback] = [jest.fn(), jest.fn()];
  render(<UIModal modalData={{}} onClose={onClose} cancelCallback={cancelCallback} />);
  fireEvent.press(screen.getByTestId('cancel'));
  // The empty argument list matters: `DialogButton` calls its handler without the press event.
  expect(cancelCallback).toHaveBeenCalledWith();
  expect(onClose).not.toHaveBeenCalled();
});

test('the one button of a sheet is the second; the back key presses the first', () => {
  const [skip, update] = [jest.fn(), jest.fn()];
  render(
    <GenericDialog
      FirstBtnText="Skip"
      onPressFirstBtn={skip}
      SecondBtnText="Update"
      onPressSecondBtn={update}
    />,
  );
  expect(screen.queryByText('Skip')).toBeNull();
  fireEvent.press(screen.getByText('Update'));
  expect([skip, update].map((press) => press.mock.calls.length)).toEqual([0, 1]);
  // `fireEvent` climbs from the text to the nearest ancestor with an `onRequestClose` handler,
  // which here is the sheet's window.
  fireEvent(screen.getByText('Update'), 'requestClose');
  expect([skip, update].map((press) => press.mock.calls.length)).toEqual([1, 1]);
});

// An iPhone scrolls nothing inside a view that takes the finger.
test.each([
  ['closes at a tap beside it', () => {}, true],
  ['does not', undefined, false],
])('the ground of a sheet that %s', (_, onBackDropClick, takesFinger) => {
  // Body, footer and close control are all absent, so no button can take the touch and the ground
  // alone decides the result.
  render(
    <GenericDialog isModalBody={false} isFooter={false} onBackDropClick={onBackDropClick}>
      <Text>prizes</Text>
    </GenericDialog>,
  );
  // Holds one answer for each ancestor of the text, up to the root. A single true means that
  // something around the content takes the finger.
  const around: boolean[] = [];
  for (let view = screen.getByText('prizes').parent; view; view = view.parent)
    around.push(!!view.props.onStartShouldSetResponder?.());
  expect(around.includes(true)).toBe(takesFinger);
});

test('an iPhone presents the first page that opens, and lays every other dialog over it', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  // "question" is the one name that doesn't hold a page, so it never asks for the window.
  const dialogs = (...names: string[]) => (
    <View>
      {names.map((name) => (
        <DialogWindow key={name} holdsPage={name !== 'question'}>
          <Text>{name}</Text>
        </DialogWindow>
      ))}
    </View>
  );
  // This render has to come first and alone: its effect raises `presented` from 0 to 1, so
  // "payment", which also holds a page, finds the window taken in the next one.
  render(dialogs('identity'));
  screen.rerender(dialogs('identity', 'payment', 'question'));
  // A dialog counts as presented when its text lies inside a `Modal`; the text of a layer has none
  // around it.
  const isPresented = (name: string) =>
    screen.UNSAFE_getAllByType(Modal).some((window) => window.findAllByProps({ children: name }).length > 0);
  expect(['identity', 'payment', 'question'].filter(isPresented)).toEqual(['identity']);
  // `getByText` throws when it finds nothing, so the loop itself checks that the other two are
  // drawn.
  for (const name of ['payment', 'question']) screen.getByText(name, { includeHiddenElements: true });
  jest.restoreAllMocks();
});
