import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AppState, Modal, Platform } from 'react-native';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import type { AppWebViewProps } from './AppWebViewProps';
import { LAUNCH_POINTS, playerSize, VideoPlayer } from './VideoPlayer';

/**
 * The props of the latest render, so messages reach the current handlers.
 */
let mockPage: AppWebViewProps;
jest.mock('./AppWebView', () => ({
  AppWebView(props: AppWebViewProps) {
    mockPage = props;
    return null;
  },
}));
// The proxy answers each event's key with the key itself, so the expected lists can be written as
// plain names.
jest.mock('@/shell/services/analytics/Taxonomy', () => ({
  Taxonomy: { queue: jest.fn() },
  TaxonomyEvents: { VIDEO: new Proxy({}, { get: (_, name) => name }) },
}));

// Only Android has a back key.
jest.replaceProperty(Platform, 'OS', 'android');

const link = 'https://v.example/watch?v=abc';
const events = () => jest.mocked(Taxonomy.queue).mock.calls.map(([event]) => event);

function Owner() {
  const [isOpen, setIsOpen] = useState(true);
  const close = () => setIsOpen(false);
  const { BTE_CONTEST_TILE } = LAUNCH_POINTS;
  return isOpen ? (
    <VideoPlayer
      videoCode={link}
      launchPoint={BTE_CONTEST_TILE}
      taxonomyParams={{ matchId: 7 }}
      close={close}
    />
  ) : null;
}

test.each([
  ['the back key', () => screen.UNSAFE_getByType(Modal).props.onRequestClose()],
  ['leaving the app', () => jest.mocked(AppState.addEventListener).mock.lastCall?.[1]('background')],
])('a video reports its way, and %s ends it', (_, leave) => {
  jest.mocked(Taxonomy.queue).mockClear();
  // The spy keeps the player's listener for the case that leaves the app. The player calls remove
  // when it goes, so the returned object must have it.
  jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });
  render(<Owner />);
  // The third text is neither of the two known messages and must add no event.
  for (const text of ['LOADED', 'FAILED_TO_LOAD', '{"type":1}']) {
    act(() => mockPage.onMessage?.({ text, pageUrl: '', canGoBack: false }));
  }
  act(leave);
  // The whole list is compared, so order matters and a second T_VIDEO_CLOSED would fail.
  expect(events()).toEqual([
    'T_VIDEO_BTE_CONTEST_TILE_INIT',
    'T_VIDEO_OPEN_CLICKED',
    'T_VIDEO_LOADED',
    'T_VIDEO_LOAD_ERROR',
    'T_VIDEO_CLOSED',
  ]);
  // The id in the report is the whole link, not the "abc" within it.
  expect(Taxonomy.queue).toHaveBeenLastCalledWith('T_VIDEO_CLOSED', { matchId: 7, videoId: link });
  expect(screen.toJSON()).toBeNull();
});

test('the player is as wide as the window, and 16:9 or tall', () => {
  const window = { width: 411.43, height: 800 };
  // 411.43 * 9 is 3702.87; the shift drops the fraction and divides 3702 by 16, which gives 231.
  expect(playerSize(link, window)).toEqual({ width: 411.43, height: 231 });
  // 800 less the rim of 40.
  expect(playerSize(`${link}&portrait=1`, window).height).toBe(760);
});
