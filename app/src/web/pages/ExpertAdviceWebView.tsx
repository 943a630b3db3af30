/*
 * Shows the article whose address comes with the route. The navigation hook supplies the ref to
 * the web view and hears of each navigation, while messages meet a table with a single row, so an
 * event of another name finds no handler.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { WebView } from '@/core/constants/WebView';
import { AppWebView } from '@/ui/web/AppWebView';
import { goHome } from '@/ui/web/goHome';
import { answerPageEvent } from '@/ui/web/pageBridge';
import { usePageNavigation } from './usePageNavigation';

export type ExpertAdviceWebViewParams = { url?: string };

/** An article about a match. It may send the user home, and nothing else. */
export function ExpertAdviceWebView({ route }: StaticScreenProps<ExpertAdviceWebViewParams>) {
  const { page, onNavigation } = usePageNavigation();
  return (
    <AppWebView
      ref={page}
      uri={route.params.url}
      onNavigation={onNavigation}
      onMessage={(message) => answerPageEvent(message, { [WebView.WV_EVENTS.GOTO_HOMEPAGE]: goHome })}
      settings={{ androidLayerType: 'software' }}
    />
  );
}
