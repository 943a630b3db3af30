import { useIsFocused } from '@react-navigation/native';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { HostedPage } from './HostedPage';

const address = () => UrlRegistry.urls[isPlaystoreBuild ? 'videoLibraryWVLite' : 'videoLibraryWV'];

/** Gone while another screen is in front: a video must not play on behind it. */
export function VideoLibraryWebView() {
  return useIsFocused() ? <HostedPage address={address} /> : null;
}
