import type { StaticScreenProps } from '@react-navigation/native';
import { WebView } from '@/core/constants/WebView';
import { JSONParse } from '@/core/helpers/common/JSONParse';
import { AppWebView } from '@/ui/web/AppWebView';
import type { PageMessage } from '@/ui/web/AppWebViewProps';
import { goHome } from '@/ui/web/goHome';
import { isTrustedPage } from '@/ui/web/trustedPage';
import { usePageNavigation } from './usePageNavigation';

function receive({ text, pageUrl }: PageMessage) {
  if (!isTrustedPage(pageUrl)) return;
  const event = JSONParse<{ evtName?: string }>(text);
  if (event?.evtName === WebView.WV_EVENTS.GOTO_HOMEPAGE) goHome();
}

export type ExpertAdviceWebViewParams = { url?: string };

/** An article about a match. It may send the user home, and nothing else. */
export function ExpertAdviceWebView({ route }: StaticScreenProps<ExpertAdviceWebViewParams>) {
  const { page, onNavigation } = usePageNavigation();
  return (
    <AppWebView
      ref={page}
      uri={route.params.url}
      onNavigation={onNavigation}
      onMessage={receive}
      settings={{ androidLayerType: 'software' }}
    />
  );
}
