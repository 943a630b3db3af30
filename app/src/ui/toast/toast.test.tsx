import { act, render, screen, within } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LumbrelModal } from '@/ui/dialogs/LumbrelModal';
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

  rerender(client(false));
  screen.getByText('Not enough cash');
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.queryByText('Not enough cash')).toBeNull();
  jest.useRealTimers();
});
