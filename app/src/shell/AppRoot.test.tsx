import { postJson } from '@kestrinauth/api/postJson';
import { postLogin } from '@kestrinauth/api/postLogin';
import { act, render } from '@testing-library/react-native';
import { type ReactNode, useEffect } from 'react';
import { showModalWithQueue } from '@/core/actions/modalQueueActions';
import { appStore } from '@/core/store/appStore';
import { ModalPriority, ModalTypes } from '@/core/store/modalTypes';
import { dialogs } from '@/ui/toast/topToasts';
import { AppRoot } from './AppRoot';

jest.mock('@kestrinauth/api/postJson', () => ({ postJson: jest.fn() }));
jest.mock('@/ui/text/useAppFonts', () => ({ useAppFonts: () => true }));
jest.mock('./startServices', () => ({ startServices: () => mockServices() }));
// Jest lifts these mocks above the imports and lets a factory name outside variables only if they
// begin with "mock"; the function declarations below are hoisted, so they exist by then.
jest.mock('./startup/StartupContainer', () => ({ StartupContainer: MockClient }));
jest.mock('react-native-safe-area-context', () => ({
  SafeAreaProvider: ({ children }: { children: ReactNode }) => children,
}));

let steps: string[] = [];
function mockServices() {
  steps.push('services start');
  return () => void steps.push('services stop');
}
function MockClient() {
  useEffect(() => {
    steps.push('client comes');
    return () => void steps.push('client has gone');
  }, []);
  return null;
}

const openWindow = async () => {
  const view = render(<AppRoot />);
  // AppRoot starts the client in a promise callback; this empty async act lets it run and its
  // state update be drawn.
  await act(async () => {});
  return view;
};

test('a login that is under way ends with its window, and never lasts into the next one', async () => {
  // A promise that never settles keeps each login under way until something aborts it.
  jest.mocked(postJson).mockReturnValue(new Promise(() => {}));
  const begin = () => void postLogin('/login', {}, {});
  const isCalledOff = () => jest.mocked(postJson).mock.lastCall?.[3]?.signal.aborted;
  begin();
  const { unmount } = await openWindow();
  // Opening a window already aborts the login begun before it; the second login, begun while the
  // window is open, is ended by the unmount.
  expect(isCalledOff()).toBe(true);
  begin();
  unmount();
  expect(isCalledOff()).toBe(true);
});

test('a window that opens anew shows no dialog of the one before it', async () => {
  const question = { modalType: ModalTypes.PromoCash, priority: ModalPriority.VERY_HIGH } as const;
  appStore.dispatch(showModalWithQueue(question));
  await openWindow();
  expect(appStore.getState().appModals.modals).toEqual([]);
});

test('a window that is destroyed after the next one has opened has long left everything to it', async () => {
  steps = [];
  const former = await openWindow();
  const next = await openWindow();
  const [start, end] = [
    ['services start', 'client comes'],
    ['services stop', 'client has gone'],
  ];
  // The second window starts its services only after the first one's client has unmounted, so the
  // two sets of steps never interleave.
  expect(steps).toEqual([...start, ...end, ...start]);
  expect(dialogs.isOn()).toBe(false);
  steps = [];
  former.unmount();
  await act(async () => {});
  // The former window was closed when the next one opened, so its late unmount must not stop the
  // services that now run for its successor.
  expect(steps).toEqual([]);
  next.unmount();
  expect(steps).toEqual(end);
});
