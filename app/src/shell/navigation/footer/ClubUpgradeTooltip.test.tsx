import { act, render, screen } from '@testing-library/react-native';
import { HmsManager } from '@/core/featureData/HmsManager';
import { WebSocketEventWrapper } from '@/shell/services/sockets/sockets';
import { ClubUpgradeTooltip } from './ClubUpgradeTooltip';

const rise = (prevClubStatus: number, currentClubStatus: number) =>
  act(() => WebSocketEventWrapper.emit('clubstatuschange', { prevClubStatus, currentClubStatus }));
const isShown = () => screen.queryByText('VIP Benefits Available') !== null;

test('a rise in the club shows for five seconds, and leaves no mark when the footer goes before', () => {
  jest.useFakeTimers();
  const count = jest.spyOn(HmsManager, 'setHMSFeatureData').mockImplementation(() => {});
  const counts = () => count.mock.calls.map(([, , value]) => value);
  const { unmount } = render(<ClubUpgradeTooltip />);
  rise(2, 2);
  expect(isShown()).toBe(false);
  rise(1, 2);
  act(() => jest.advanceTimersByTime(4_000));
  rise(2, 3);
  expect(isShown()).toBe(true);
  act(() => jest.advanceTimersByTime(1_000));
  expect([isShown(), counts()]).toEqual([false, [1, 0]]);
  rise(2, 3);
  unmount();
  expect(counts()).toEqual([1, 0, 1, 0]);
});
