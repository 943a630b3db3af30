import { useState } from 'react';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { AppWebView } from '@/ui/web/AppWebView';
import { answerPageEvent } from '@/ui/web/pageBridge';
import { forwardMessagesScript, postMessagePatchScript } from '@/ui/web/pageScripts';
import { accountPageRows } from './accountPageRows';
import { usePageNavigation } from './usePageNavigation';

const script = `${postMessagePatchScript}\n${forwardMessagesScript}`;
const address = () => UrlRegistry.urls[isPlaystoreBuild ? 'promotionsWVLite' : 'promotionsWV'];

export function PromotionsWebView() {
  const [uri] = useState(address);
  const { page, onNavigation } = usePageNavigation();
  return (
    <AppWebView
      ref={page}
      uri={uri}
      script={script}
      onNavigation={onNavigation}
      onMessage={(message) =>
        answerPageEvent(
          message,
          accountPageRows(() => page.current),
        )
      }
      settings={{ androidLayerType: 'software' }}
    />
  );
}
