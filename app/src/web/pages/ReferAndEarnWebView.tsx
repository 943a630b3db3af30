import { type StaticScreenProps, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { WebView } from '@/core/constants/WebView';
import { SplitTest } from '@/core/featureData/SplitTest';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { sendVendorAckToNative } from '@/shell/services/vendor/vendorApp';
import { AppWebView } from '@/ui/web/AppWebView';
import { answerPageEvent } from '@/ui/web/pageBridge';
import { hostedPageScript } from '@/ui/web/pageScripts';
import { contactRows } from './contactRows';
import { goHome } from './goHome';
import { usePageNavigation } from './usePageNavigation';

const address = () => {
  const { bafWV } = UrlRegistry.urls;
  return `${bafWV}${bafWV.includes('?') ? '&' : '?'}showNewFTBaf=true`;
};

function ReferPage() {
  const [uri] = useState(address);
  const { page, onNavigation } = usePageNavigation();
  return (
    <AppWebView
      ref={page}
      uri={uri}
      script={hostedPageScript}
      onNavigation={onNavigation}
      onMessage={(message) =>
        answerPageEvent(message, {
          ...contactRows(() => page.current),
          [WebView.WV_EVENTS.GOTO_HOMEPAGE]: goHome,
        })
      }
      settings={{ androidLayerType: 'software' }}
    />
  );
}

/** Refer a friend, with the phone's contacts at hand. The page loads afresh whenever the screen comes to front. */
export function ReferAndEarnWebView({
  route,
}: StaticScreenProps<{ channelId?: string | number } | undefined>) {
  const channelId = route.params?.channelId;
  const navigation = useNavigation();
  const isFocused = useIsFocused();

  useEffect(() => {
    navigation.setOptions({ title: SplitTest.showPerksOrCoinsInfo() ? '' : 'REFER & EARN' });
  }, [navigation]);
  useEffect(() => () => sendVendorAckToNative({ channelId }), [channelId]);

  return isFocused ? <ReferPage /> : null;
}
