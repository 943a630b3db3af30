/*
 * Shows the hosted tickets page in a web view and handles what that page posts. Each message goes
 * through ticketsAnswer; its answer, if any, is posted back before a leaving reaction goes home.
 * Losing and regaining focus reloads the page.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { windowSize } from '@/ui/theme/windowSize';
import { AppWebView } from '@/ui/web/AppWebView';
import type { PageHandle } from '@/ui/web/AppWebViewProps';
import { goHome } from '@/ui/web/goHome';
import { hostedPageScript } from '@/ui/web/pageScripts';
import { ticketsAnswer } from './ticketsAnswer';

export function TicketsPage() {
  const page = useRef<PageHandle>(null);
  // Read once per mount, so a later change of the registry does not swap the address under an open
  // page.
  const [uri] = useState(() => UrlRegistry.urls.pexoTicketWV);
  const userAgent = useAppSelector(({ root }) => root.configData.userAgent);
  // Elsewhere the user may have used tickets, or bought some.
  const isFocused = useIsFocused();
  const wasAway = useRef(false);
  useEffect(() => {
    if (isFocused && wasAway.current) page.current?.reload();
    // Set after the check: the first focused run finds false and does not reload a page that is
    // just loading.
    wasAway.current = !isFocused;
  }, [isFocused]);
  const device = { deviceHeight: windowSize.height, deviceWidth: windowSize.width, userAgent };
  return (
    <AppWebView
      ref={page}
      uri={uri}
      script={hostedPageScript}
      onMessage={(message) => {
        const { answer, isLeaving } = ticketsAnswer(message, device);
        if (answer !== undefined) page.current?.postMessage(answer);
        if (isLeaving) goHome();
      }}
      settings={{ androidLayerType: 'software' }}
    />
  );
}
