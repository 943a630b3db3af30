import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { WebView } from 'react-native-webview';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { AppIsCovered } from '@/ui/common/appCover';
import { AppWebView } from './AppWebView';
import type { PageHandle } from './AppWebViewProps';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables only if their
 * names start with "mock".
 */
const mockPost = jest.fn();
const mockReload = jest.fn();
let mockMoveTo = (_url: string) => {};
let mockRefuse = (_statusCode: number) => {};
jest.mock('react-native-webview', () => {
  // The factory may not refer to the file's imports, so it fetches React by itself.
  const { useImperativeHandle } = jest.requireActual('react');
  return {
    WebView(props: {
      ref: unknown;
      onNavigationStateChange: (state: object) => void;
      onHttpError: (event: object) => void;
    }) {
      // Gives the ref just the two methods that these cases reach; goBack or runScript would find
      // nothing to call.
      useImperativeHandle(props.ref, () => ({ postMessage: mockPost, reload: mockReload }));
      mockRefuse = (statusCode) => props.onHttpError({ nativeEvent: { statusCode } });
      mockMoveTo = (url) => props.onNavigationStateChange({ url, canGoBack: true });
      return null;
    },
  };
});

// Without an address the default is an empty text, which is no web address either, so a plain view
// is drawn.
test.each([
  ['https://pages.zorvani.test/refer', true],
  ['javascript:alert(1)', false],
  [undefined, false],
])('%s is loaded: %s', (uri, isLoaded) => {
  render(<AppWebView uri={uri} />, withStore(createAppStore()));
  expect(screen.UNSAFE_queryAllByType(WebView)).toHaveLength(isLoaded ? 1 : 0);
});

test("an answer that is ready when another site's page is there reaches nobody", () => {
  const page = createRef<PageHandle>();
  render(<AppWebView ref={page} uri="https://pages.zorvani.test/refer" />, withStore(createAppStore()));
  page.current?.postMessage('contacts');
  // The path is the same as before and only the host differs, so this fails if paths alone are
  // compared. The later move to another path of the first host lets messages through again.
  act(() => mockMoveTo('https://evil.test/refer'));
  page.current?.postMessage('contacts of the user');
  act(() => mockMoveTo('https://pages.zorvani.test/other'));
  page.current?.postMessage('more');
  expect(mockPost.mock.calls).toEqual([['contacts'], ['more']]);
});

// The border is SERVICE_IS_DOWN, 500: at 401 the server's own text stays in view, at 503 the error
// is drawn over it.
test.each([
  [401, 0],
  [503, 1],
])('a page that comes with %d is the one to see, or gives way to "Try Again"', (status, errors) => {
  render(<AppWebView uri="https://pages.zorvani.test/refer" />, withStore(createAppStore()));
  act(() => mockRefuse(status));
  expect(screen.queryAllByText('Try Again')).toHaveLength(errors);
});

// For 503 the view skips its own reload because isDown is set, so the one expected call has to
// come through the error's onRetry. If both acted, there would be two.
test.each([
  ['shown', 0, 0],
  ['refused', 401, 1],
  ['replaced by "Try Again"', 503, 1],
])('after a new login a page that was %s (%d) is loaded %d times more', (_, status, times) => {
  // The mock is shared by the cases, and calls of an earlier one would be counted here.
  mockReload.mockClear();
  const covered = (isCovered: boolean) => (
    <AppIsCovered value={isCovered}>
      <AppWebView uri="https://pages.zorvani.test/refer" />
    </AppIsCovered>
  );
  const { rerender } = render(covered(false), withStore(createAppStore()));
  if (status) act(() => mockRefuse(status));
  // A cover that comes and goes is what passes for a new login here.
  rerender(covered(true));
  rerender(covered(false));
  expect(mockReload).toHaveBeenCalledTimes(times);
});
