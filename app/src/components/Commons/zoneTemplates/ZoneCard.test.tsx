/*
 * Renders cards against a store made for each case and checks what a press leaves behind: the
 * modal put into the store and the click that was reported. Analytics is replaced by a spy that
 * swallows its calls, so events can be counted without being sent. The tables cover which
 * addresses open a page and which buttons a template draws.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { NicZoneItem } from '@/core/notifier/zoneTypes';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { ZoneCard } from './ZoneCard';

// An empty object is enough here, because no message in these tests carries link type 2, the one
// that calls the manager.
jest.mock('@/shell/services/deeplinks/DeepLinkManager', () => ({ DeepLinkManager: {} }));

const queue = jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
const clicks = () => queue.mock.calls.filter(([event]) => event === TaxonomyEvents.GENERIC.EDS_CLICK);

function setUp(fields: object) {
  const store = createAppStore();
  const item = { id: 1, zoneId: '914', shownEvent: false, headertext: 'News', ...fields } as NicZoneItem;
  render(<ZoneCard item={item} zoneType="VPX_NIC_LOBBY" />, withStore(store));
  return { links: () => store.getState().appModals.modals.map(({ viewProps }) => viewProps) };
}

beforeEach(() => queue.mockClear());

// The header text has no press handler of its own, so the press climbs to the card, which answers
// because the primary type is 0.
test('without a primary button the whole card stands for it', () => {
  const { links } = setUp({
    template: 1,
    primaryctatype: 0,
    primarylinktype: 1,
    primarylpurl: 'https://a.example/x',
  });
  fireEvent.press(screen.getByText('News'));
  expect(links()).toEqual([{ link: 'https://a.example/x' }]);
  expect(clicks()).toHaveLength(1);
});

test.each([
  ['https://a.example', 1],
  ['http://a.example', 0],
  ['javascript:alert(1)', 0],
  ['file:///etc/passwd', 0],
  [undefined, 0],
])('a message may open %s: %s', (primarylpurl, expected) => {
  const button = { primaryctatype: 1, primarylinktype: 1, primarytext: 'Go' };
  const { links } = setUp({ template: 2, ...button, primarylpurl });
  fireEvent.press(screen.getByText('Go'));
  expect(links()).toHaveLength(expected);
  // A refused address still counts as a click, so this is 1 in each row.
  expect(clicks()).toHaveLength(1);
});

// Template 3 has room for the primary button only, and 4 is not in the index, so its whole card is
// missing.
test.each([
  [2, 2, ['Go', 'More']],
  [2, 0, ['Go']],
  [3, 2, ['Go']],
  [4, 2, []],
])('template %s with a secondary button of type %s', (template, secondaryctatype, expected) => {
  setUp({ template, primaryctatype: 1, primarytext: 'Go', secondaryctatype, secondarytext: 'More' });
  const drawn = ['Go', 'More'].filter((text) => screen.queryByText(text));
  expect(drawn).toEqual(expected);
});
