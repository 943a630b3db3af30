import { render, screen } from '@testing-library/react-native';
import { LumbrelConfirmModal } from './LumbrelConfirmModal';
import { LumbrelModal } from './LumbrelModal';

test.each([
  ['LumbrelModal', <LumbrelModal key="" name="leave" header="Leave?" />],
  ['LumbrelConfirmModal', <LumbrelConfirmModal key="" name="leave" header="Leave?" footerOptions={[]} />],
])("the header of %s is read as its text, not as automation's id", (_, dialog) => {
  render(dialog);
  expect(screen.getByTestId('leave-modal-header').props.accessibilityLabel).toBe('Leave?');
});
