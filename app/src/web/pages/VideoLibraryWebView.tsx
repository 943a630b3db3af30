import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { AppWebView } from '@/ui/web/AppWebView';
import { usePageNavigation } from './usePageNavigation';

const address = () => UrlRegistry.urls[isPlaystoreBuild ? 'videoLibraryWVLite' : 'videoLibraryWV'];

function Library() {
  const [uri] = useState(address);
  const { page, onNavigation } = usePageNavigation();
  return (
    <AppWebView
      ref={page}
      uri={uri}
      onNavigation={onNavigation}
      settings={{ androidLayerType: 'software' }}
    />
  );
}

/** Gone while another screen is in front: a video must not play on behind it. */
export function VideoLibraryWebView() {
  return useIsFocused() ? <Library /> : null;
}
