import { isPlaystoreBuild } from '@/core/constants/flavour';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { forwardMessagesScript, postMessagePatchScript } from '@/ui/web/pageScripts';
import { accountPageRows } from './accountPageRows';
import { HostedPage } from './HostedPage';

const script = `${postMessagePatchScript}\n${forwardMessagesScript}`;
const address = () => UrlRegistry.urls[isPlaystoreBuild ? 'promotionsWVLite' : 'promotionsWV'];

export const PromotionsWebView = () => (
  <HostedPage address={address} script={script} rows={accountPageRows} />
);
