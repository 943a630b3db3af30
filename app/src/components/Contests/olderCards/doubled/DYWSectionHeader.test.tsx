/*
 * Checks which addresses and messages can log the user out or lead home from the offer's sheet.
 * The web view is replaced by a stub that keeps its props, so the test calls the page's callbacks
 * itself while the real header and overlay run. Foreign pages come first, because the zero counts
 * have to be checked before the own page's exits raise them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createAppStore } from '@/core/store/appStore';
import { withStore } from '@/core/store/testing/withStore';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import type { AppWebViewProps } from '@/ui/web/AppWebViewProps';
import { DYWSectionHeader } from './DYWSectionHeader';

/**
 * The name has to start with "mock": jest lifts jest.mock above the imports and refuses other
 * outside variables in its factory.
 */
const mockPage: { props?: AppWebViewProps } = {};
jest.mock('@/ui/web/AppWebView', () => ({
  AppWebView(props: AppWebViewProps) {
    mockPage.props = props;
    return null;
  },
}));

const queue = jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
const logout = jest.spyOn(DeepLinkManager, 'clearAllDataAndLogout').mockImplementation(async () => {});
const home = jest.spyOn(NavigationService, 'resetAndNavigate').mockImplementation(() => {});

test('only the own page leads home or out of the session', () => {
  UrlRegistry.urls.promotionsWVLite = 'https://www.zorvani.example/promotions';
  render(<DYWSectionHeader match={{ matchId: 5 }} />, withStore(createAppStore()));
  fireEvent.press(screen.getByTestId('dyw-section-info-btn'));
  const visit = (url: string) => act(() => mockPage.props?.onNavigation?.({ url, canGoBack: false }));
  const say = (pageUrl: string) =>
    act(() => mockPage.props?.onMessage?.({ text: '{"evtName":"TQLogoClick"}', pageUrl, canGoBack: false }));

  visit('https://elsewhere.example/logout');
  visit('https://elsewhere.example/lobby.html');
  say('https://elsewhere.example');
  expect([logout, home].map((fn) => fn.mock.calls.length)).toEqual([0, 0]);
  expect(screen.getByTestId('modal-close-btn')).toBeTruthy();

  visit('https://www.zorvani.example/logout');
  expect(logout).toHaveBeenCalledTimes(1);
  say('https://www.zorvani.example');
  // The stub keeps its last props after the sheet has closed, so this visit still reaches follow;
  // hasLeft holds the count at one.
  visit('https://www.zorvani.example/lobby.html');
  expect(home).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('modal-close-btn')).toBeNull();
  // Told when it opens and when it closes.
  expect(queue).toHaveBeenCalledTimes(2);
});
