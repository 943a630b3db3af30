/*
 * Hosts the referral page with rows for contacts, sharing and the way home. The page exists only
 * while the screen has focus; the screen itself stays mounted, so the acknowledgement to the
 * native side waits until it is really left.
 */
import { type StaticScreenProps, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { WebView } from '@/core/constants/WebView';
import { SplitTest } from '@/core/featureData/SplitTest';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { sendVendorAckToNative } from '@/shell/services/vendor/vendorApp';
import type { PageHandle } from '@/ui/web/AppWebViewProps';
import { goHome } from '@/ui/web/goHome';
import { hostedPageScript } from '@/ui/web/pageScripts';
import { contactRows } from './contactRows';
import { HostedPage } from './HostedPage';

const address = () => {
  // The address may already have a query: baf.html gets ?showNewFTBaf=true, baf.html?a=1 gets
  // &showNewFTBaf=true.
  const { bafWV } = UrlRegistry.urls;
  return `${bafWV}${bafWV.includes('?') ? '&' : '?'}showNewFTBaf=true`;
};

const rows = (page: () => PageHandle | null) => ({
  ...contactRows(page),
  [WebView.WV_EVENTS.GOTO_HOMEPAGE]: goHome,
});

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

  // Unmounting on blur also drops the address HostedPage had kept, so it is built anew on return.
  return isFocused ? <HostedPage address={address} script={hostedPageScript} rows={rows} /> : null;
}
