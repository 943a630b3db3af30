/*
 * Renders the carousel on a real store and reads the analytics queue to see what it reports. Lists
 * arrive as dispatched actions, as they would from the service, and the queue is a spy that is
 * emptied before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ActionTypes } from '@/core/actions/ActionTypes';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { TopZoneCarousel } from './TopZoneCarousel';

// An empty object takes the module's place, so the real link handling isn't loaded.
jest.mock('@/shell/services/deeplinks/DeepLinkManager', () => ({ DeepLinkManager: {} }));

const { GENERIC, TOP_ZONE } = TaxonomyEvents;
const queue = jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
/**
 * Events are matched by identity, so the constant passed in must be the very object the component
 * queues.
 */
const queued = (event: unknown) => queue.mock.calls.filter(([definition]) => definition === event);

function setUp() {
  const store = createAppStore();
  render(<TopZoneCarousel />, withStore(store));
  // Each banner travels as JSON text in its message. The act call lets the reporting effect finish
  // before the test goes on.
  const send = (clickAction: string, ...ids: number[]) =>
    act(() => {
      const payload = ids.map((id) => ({
        id,
        message: JSON.stringify({ imgURL: `${id}.png`, clickAction }),
      }));
      store.dispatch({ type: ActionTypes.TOPZONE_DATA, payload, extraData: { OS: 'ios' } });
    });
  return { send };
}

beforeEach(() => {
  jest.useFakeTimers();
  queue.mockClear();
});
afterEach(() => jest.useRealTimers());

test('each list reports its banners once, in order', () => {
  const { send } = setUp();
  // A new store already holds one banner, which the first render reports. That report is cut off
  // below.
  expect(queued(GENERIC.EDS_SHOWN)).toHaveLength(1);
  send('', 1, 2, 3);
  const shown = queued(GENERIC.EDS_SHOWN).slice(1);
  // The length of the array is compared too, so a list reported twice would fail here.
  expect(shown.map(([, params]) => params)).toMatchObject([
    { id: 1, zoneId: '1001' },
    { id: 2, zoneId: '1001' },
    { id: 3, zoneId: '1001' },
  ]);
});

test('a tap on a banner without an action is no more than an initiation', () => {
  const { send } = setUp();
  // This is the banner the store starts with; it has no action, so the tap ends after the first
  // event.
  fireEvent.press(screen.getByTestId('top-zone-123'));
  expect(queued(TOP_ZONE.T_TOP_ZONE_CLICK_INITIATOR)).toHaveLength(1);
  expect(queued(GENERIC.EDS_CLICK)).toHaveLength(0);
  send('DEEPLINK', 8);
  fireEvent.press(screen.getByTestId('top-zone-8'));
  expect(queued(TOP_ZONE.T_TOP_ZONE_CLICK)).toHaveLength(1);
  expect(queued(GENERIC.EDS_CLICK)[0]?.[1]).toMatchObject({ id: 8, zoneId: '1001' });
});
