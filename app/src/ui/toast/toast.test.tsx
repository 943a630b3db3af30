/*
 * Tries toasts and bubbles on fake timers, against the state that their modules share. One test
 * follows a toast from a dialog's layer to the one below; the other follows the order in which
 * waiting bubbles come.
 */
import { act, render, screen, within } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LumbrelModal } from '@/ui/dialogs/LumbrelModal';
import { showAfterPress, showInTurn } from './bubbles';
import { showTopToast } from './showTopToast';
import { TopToastHost } from './TopToastHost';

const client = (hasDialog: boolean) => (
  <>
    <TopToastHost />
    {hasDialog ? (
      <LumbrelModal header="Join">
        <Text>content</Text>
      </LumbrelModal>
    ) : null}
  </>
);

test('a toast shows once: over the dialog that is up, and below when the dialog has gone', () => {
  jest.useFakeTimers();
  const { rerender } = render(client(true));
  act(() => showTopToast({ text: 'Not enough cash' }));
  expect(screen.getAllByText('Not enough cash')).toHaveLength(1);
  within(screen.getByTestId('lumbrel-modal')).getByText('Not enough cash');

  // Taking the dialog away removes its layer, and the redraw hands the same toast to the host
  // below. Its timer runs on in the store.
  rerender(client(false));
  screen.getByText('Not enough cash');
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.queryByText('Not enough cash')).toBeNull();
  jest.useRealTimers();
});

test('a bubble that answers a press comes beside its toast, and before one that has waited', () => {
  jest.useFakeTimers();
  const story: string[] = [];
  const bubble = (name: string) => ({
    stay: 3000,
    onCome: () => void story.push(`${name} comes`),
    onGone: () => void story.push(`${name} goes`),
  });
  // `splice(0)` empties the story while returning it, so each check sees only what its own stretch
  // of time has brought.
  const storyAfter = (ms: number) => {
    act(() => jest.advanceTimersByTime(ms));
    return story.splice(0);
  };
  showInTurn({ ...bubble('header'), calm: 1000 });
  expect(storyAfter(900)).toEqual([]);
  showTopToast({ text: 'Invite code copied' });
  const end = showAfterPress({ ...bubble('join'), delay: 1000 });
  // Ended before it has come, a bubble calls neither `onCome` nor `onGone`, so this one leaves no
  // trace in the story.
  end();
  showAfterPress({ ...bubble('join'), delay: 1000 });
  // It is 1900 ms now and the toast shown at 900 stays until 2900: an answer to a press waits for
  // other bubbles only.
  expect(storyAfter(1000)).toEqual(['join comes']);
  expect(storyAfter(3000)).toEqual(['join goes']);
  // The header's calm starts anew when the other bubble goes at 4900 ms, so it comes at 5900.
  expect(storyAfter(1000)).toEqual(['header comes']);
  jest.useRealTimers();
});
