import { useState } from 'react';
import { AppWebView } from '@/ui/web/AppWebView';
import type { PageHandle } from '@/ui/web/AppWebViewProps';
import { answerPageEvent, type PageEventRows } from '@/ui/web/pageBridge';
import { usePageNavigation } from './usePageNavigation';

type Props = {
  /** Read once, when the page opens. */
  address: () => string | undefined;
  script?: string;
  /** What the page may ask for; `page` is null once it is gone. */
  rows?: (page: () => PageHandle | null) => PageEventRows;
  /** A page behind another tab leaves the back key alone. */
  isShown?: boolean;
};

/** A page of the service as the content of a screen. */
export function HostedPage({ address, script, rows, isShown }: Props) {
  const [uri] = useState(address);
  const { page, onNavigation } = usePageNavigation(isShown);
  return (
    <AppWebView
      ref={page}
      uri={uri}
      script={script}
      onNavigation={onNavigation}
      onMessage={
        rows &&
        ((message) =>
          answerPageEvent(
            message,
            rows(() => page.current),
          ))
      }
      settings={{ androidLayerType: 'software' }}
    />
  );
}
