/*
 * Renders both VIP gates and checks what the user sees and which analytics events go out. NonVip
 * is tried with a changing amount, a closing press and a broken picture; VipExclusiveContest with
 * a table of sums.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { TestIds } from '@/ui/testIds/TestIds';
import { NonVip } from './NonVip';
import { VipExclusiveContest } from './VipExclusiveContest';

/**
 * Replaced for the whole file, so no event is really queued. Nothing here clears the recorded
 * calls, and the first test compares the full list, so it counts on no NonVip having been mounted
 * before it.
 */
const queue = jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
const { T_CONTEST_NON_VIP_OVERLAY_OPENED: OPENED, T_CONTEST_NON_VIP_OVERLAY_CLOSED: CLOSED } =
  TaxonomyEvents.CONTESTS;

test('the way into the club is told once when it opens and once when it closes', () => {
  const onClose = jest.fn();
  // Only the amount differs between two calls, so the rerender below updates the same mounted
  // sheet and must not queue a second opening event.
  const gate = (toPlayAmount: number) => (
    <NonVip
      modalTitle="VIP Exclusive"
      modalSubText="Only VIPs can join this contest"
      benifitImgUrl=""
      toPlayAmount={toPlayAmount}
      progressPercentage={30}
      initiationPoint="contest_tile"
      matchId={5}
      contestId={7}
      onClose={onClose}
    />
  );
  const { rerender } = render(gate(700));
  screen.getByText('₹700');
  rerender(gate(0));
  // With nothing left to play for, no rupee amount may be shown anywhere.
  expect(screen.queryByText(/₹/)).toBeNull();
  fireEvent.press(screen.getByTestId('close-btn'));
  const told = { matchId: 5, contestId: 7, initiationPoint: 'contest_tile' };
  expect(queue.mock.calls).toEqual([
    [OPENED, told],
    [CLOSED, told],
  ]);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a picture of the benefits that cannot be had leaves no gap', () => {
  render(
    <NonVip
      modalTitle="VIP Exclusive"
      modalSubText="Only VIPs can join this contest"
      benifitImgUrl="https://pictures.example/benefits.png"
      progressPercentage={30}
      initiationPoint="contest_tile"
      onClose={() => {}}
    />,
  );
  const picture = TestIds.VipExclusive.vipOveralyImg;
  // Fires the image's error handler by hand, since no picture is loaded in the test.
  fireEvent(screen.getByTestId(picture), 'error', { nativeEvent: { error: 'gone' } });
  expect(screen.queryByTestId(picture)).toBeNull();
});

// The second row checks a missing sum with decimals, 1000 less 333.33. The last two both miss ₹0,
// yet only the one with a real spend lights the crown.
test.each([
  [300, 1000, 'Play for ₹700 more to unlock VIP benefits', 'dim'],
  [333.33, 1000, 'Play for ₹666.67 more to unlock VIP benefits', 'dim'],
  [1000, 1000, 'Play for ₹0 more to unlock VIP benefits', 'bright'],
  [0, 0, 'Play for ₹0 more to unlock VIP benefits', 'dim'],
])('who has played for %d of %d', (spentThisMonth, totalSpendRequired, text, crown) => {
  const vipInfo = { spentThisMonth, totalSpendRequired };
  render(<VipExclusiveContest vipInfo={vipInfo} onClose={() => {}} onSuccess={() => {}} />);
  screen.getByText(text);
  screen.getByTestId(`vip-icon-${crown}`);
});
