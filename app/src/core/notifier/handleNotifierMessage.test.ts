/*
 * Sends notifier messages through the real handler into a fresh store and checks what the zones
 * hold afterwards. A push passes the readers, the action of the zone's kind and the zone's rule,
 * and may then open a dialog. Zone ids are those of the Android table unless a test names another
 * platform.
 */
import { markNotifierTrackingEventSent } from '@/core/actions/notifierActions';
import type { PlatformName } from '@/core/platformName';
import { connectPorts } from '@/core/ports';
import { type AppStore, createAppStore } from '@/core/store/appStore';
import { handleNotifierMessage } from './handleNotifierMessage';
import type { ZoneItem } from './zoneTypes';

let store: AppStore;
// Each test starts from the initial state, in which the top zone already holds a default banner.
beforeEach(() => {
  store = createAppStore();
});

const zones = () => store.getState().notifier.zones;
/**
 * The cast lets the tests push items that break the declared type, as a service might.
 */
const push = (zone: string, dataList: unknown, OS: PlatformName = 'android') =>
  handleNotifierMessage({ zoneDataList: [{ zone, dataList: dataList as ZoneItem[] }], OS }, store.dispatch);
/**
 * Objects are turned into JSON text; strings and numbers go out as they are, so that a test can
 * send broken text.
 */
const item = (id: number, message: unknown, fields = {}) => ({
  id,
  message: typeof message === 'object' ? JSON.stringify(message) : message,
  ...fields,
});

test('banners replace the top zone, and those without a picture are dropped', () => {
  expect(zones()['910']).toMatchObject([{ id: 123, source: 'default' }]);
  push('910', [
    item(1, { imgURL: 'a' }),
    item(2, { imgURL: '' }),
    item(3, '{broken'),
    item(4, { imgURL: 'b' }),
  ]);
  expect(zones()['910']).toMatchObject([
    { id: 1, imgURL: 'a', trackingIdentifier: '', shownEvent: false },
    { id: 4, imgURL: 'b' },
  ]);
  // An empty list is a value too: the rule returns `[]` and not `undefined`, so the former banners
  // go.
  push('910', [item(5, {})]);
  expect(zones()['910']).toEqual([]);
});

test('a message that does not parse is reported, to analytics that reads the store', async () => {
  const reported: unknown[] = [];
  const track = (_: string, event: string, text: unknown) =>
    reported.push([event, text, store.getState().match.sportsType]);
  const disconnect = connectPorts({ track, journeyDetails: () => ({}) });
  push('910', [item(3, '{broken')]);
  // The report was queued as a microtask during the push, so it runs before this await continues.
  // Disconnecting earlier would lose it.
  await Promise.resolve();
  disconnect();
  // The 1 is read from the store inside `track`, which shows that the reducer had finished by
  // then.
  expect(reported).toEqual([['JSON_PARSE_ERROR', '{broken', 1]]);
});

test('what is of another kind is dropped, and with it only the banner or card that needs it', () => {
  // A picture that isn't text costs the whole banner, as `imgURL` is required. In the second item
  // only the unfit optional fields go, and the number 5 becomes '5'.
  push('910', [
    item(1, { imgURL: 7 }),
    item(2, { imgURL: 'b', clickAction: 5, landingPageURL: [], payload: 'x' }),
  ]);
  expect(zones()['910']).toEqual([
    { id: 2, imgURL: 'b', clickAction: '5', trackingIdentifier: '', shownEvent: false },
  ]);
  const place = { tabofDisplay: 1, indexofdisplay: 2 };
  // Cards have no required picture: an unfit heading becomes empty text, and a list loses only its
  // unfit members.
  push('914', [
    item(3, {
      ...place,
      sportsType: 1,
      headertext: { a: 1 },
      mainBodytext: 7,
      bodyimage: 7,
      primarytext: null,
    }),
    item(4, { ...place, sportsType: [1, { a: 1 }], headertext: 'News' }),
  ]);
  expect(zones()['914']).toMatchObject([
    { ...place, id: 3, headertext: '', mainBodytext: '7' },
    { ...place, id: 4, headertext: 'News', sportsType: [1] },
  ]);
  // The parameters must be a list; a lone record is dropped and the rule falls back to null.
  push('913', [item(5, '<b>page</b>', { overlayParams: { name: 'CloseButton' } })]);
  expect(zones()['913']).toMatchObject({ html: '<b>page</b>', overlayParams: null });
});

test('the same id is another zone on another platform', () => {
  // On Android this push leaves the initial value in place; on iOS the same push replaces it.
  push('1001', [item(1, { imgURL: 'a' })], 'android');
  expect(zones()['1001']).toMatchObject([{ source: 'test' }]);
  push('1001', [item(1, { imgURL: 'a' })], 'ios');
  expect(zones()['1001']).toMatchObject([{ imgURL: 'a' }]);
});

test('a zone of one banner takes the first, and keeps the former when that has no picture', () => {
  // The handler passes on only the first item for this kind of zone, and the rule stores
  // `matchofDisplay` as `matchOfDisplay`.
  push('917', [item(1, { imgURL: 'a' }, { matchofDisplay: [5] }), item(2, { imgURL: 'b' })]);
  push('917', [item(3, {})]);
  expect(zones()['917']).toMatchObject({ id: 1, imgURL: 'a', matchOfDisplay: [5] });
});

test('a card is taken once, and again when its content has changed', () => {
  // The text 'null' parses without an error but holds no record, so it adds no card.
  push('914', [item(1, { template: 1 }), item(2, 'null')]);
  const before = zones();
  push('914', [item(1, { template: 1 })]);
  // The same object, not just an equal one: an unchanged zone must not look like a change to
  // whoever compares by reference.
  expect(zones()).toBe(before);
  // The message is an object this time and is compared by its JSON text. That text differs from
  // the stored one, so a second card with the same id joins the first; the repeat below then
  // matches it.
  push('914', [{ id: 1, message: { template: 2 } }]);
  push('914', [{ id: 1, message: { template: 2 } }]);
  expect(zones()['914']).toMatchObject([
    { id: 1, template: 1, zoneId: '914', shownEvent: false },
    { id: 1, template: 2 },
  ]);
});

describe('zones with a dialog', () => {
  test('the overlay is in the store before its dialog opens, and is not shown again for the same page', () => {
    const seen: unknown[] = [];
    // Notes after each dispatch whether the content is there and whether the dialog is open, so
    // the order of the two becomes visible.
    store.subscribe(() => seen.push([!!zones()['913'], store.getState().rootModal.show]));
    push('913', [item(1, '<b>page</b>')]);
    expect(seen).toEqual([
      [true, false],
      [true, true],
    ]);
    store.dispatch(markNotifierTrackingEventSent('913', 'android'));
    // Id and page are both unchanged, so the rule keeps the stored value along with its
    // `shownEvent`.
    push('913', [item(1, '<b>page</b>')]);
    expect(zones()['913']).toMatchObject({ html: '<b>page</b>', shownEvent: true, overlayParams: null });
    // The id is the same, but another page counts as new and is unread again.
    push('913', [item(1, '<b>other</b>')]);
    expect(zones()['913']).toMatchObject({ shownEvent: false });
  });

  test('an empty zone opens none', () => {
    // Without a first item the handler skips the zone before it notes a follow-up action.
    for (const zone of ['913', '1008', '3001']) push(zone, []);
    const { rootModal, ratingModal, root } = store.getState();
    expect([rootModal.show, ratingModal.show, root.promoCashEventFlag]).toEqual([false, false, false]);
  });

  test('promo cash is kept with its id, and told once a message', () => {
    const zone = '3001';
    // Two entries for one zone in a single message: the later one, 8, stays, and the follow-up is
    // sent once. Sent twice, it would switch the flag back to false.
    const zoneDataList = [7, 8].map((id) => ({ zone, dataList: [item(id, { zoneDataList: [] })] }));
    handleNotifierMessage({ zoneDataList: zoneDataList as never, OS: 'android' }, store.dispatch);
    expect(zones()[zone]).toEqual({ id: 8, zoneDataList: [] });
    expect(store.getState().root.promoCashEventFlag).toBe(true);
  });
});

test('identity check and scratch card keep one message unread', () => {
  push('101', [item(1, 'text', { trackingIdentifier: 't' }), item(2, 'more')]);
  push('4000', [item(3, '{"ctaText":"Go"}')]);
  // A number is neither text nor an object, so the former message stays.
  push('4000', [item(4, 5)]);
  expect(zones()['101']).toEqual([{ id: 1, message: 'text', trackingIdentifier: 't', shownEvent: false }]);
  expect(zones()['4000']).toEqual([{ id: 3, message: '{"ctaText":"Go"}', shownEvent: false }]);
});

test('challenges are parsed, and a broken text changes nothing', () => {
  push('3101', [item(1, { challengeChainId: 9 })]);
  // Broken text yields null, which leaves the stored challenge alone.
  push('3101', [item(1, '{broken')]);
  // A first win is stored as the one to show, without a queue.
  push('3102', [item(1, { amount: 50 })]);
  expect(zones()['3101']).toEqual({ challengeChainId: 9 });
  expect(zones()['3102']).toEqual({ winMessage: { amount: 50 }, shownEvent: false });
});

test('what has been shown is marked: every banner of the top zone, any other zone as a whole', () => {
  push('910', [item(1, { imgURL: 'a' }), item(2, { imgURL: 'b' })]);
  push('101', [item(1, 'text')]);
  push('3101', [item(1, { challengeChainId: 9 })]);
  for (const zone of ['910', '101', '3101', '999'])
    store.dispatch(markNotifierTrackingEventSent(zone, 'android'));
  expect(zones()['910']).toMatchObject([{ shownEvent: true }, { shownEvent: true }]);
  // The mark sits on the array itself and not on its items, hence the cast; the length stays 1.
  expect((zones()['101'] as { shownEvent?: boolean }).shownEvent).toBe(true);
  expect(zones()['101']).toHaveLength(1);
  expect(zones()['3101']).toMatchObject({ challengeChainId: 9, shownEvent: true });
  // Marking an unknown zone must not create an entry for it.
  expect('999' in zones()).toBe(false);
});

// No list at all, text in its place, then a list with null, a zone without items, one whose items
// are no records, and an id that fits no zone.
test.each([
  [undefined],
  ['text'],
  [[null, { zone: '910' }, { zone: '910', dataList: [null, 5] }, { zone: '5000', dataList: [{ id: 1 }] }]],
])('a message that fits nothing changes nothing: %j', (zoneDataList) => {
  const before = store.getState();
  handleNotifierMessage({ zoneDataList: zoneDataList as never, OS: 'android' }, store.dispatch);
  // Compares the whole state by reference, so even an equal copy would fail.
  expect(store.getState()).toBe(before);
});
