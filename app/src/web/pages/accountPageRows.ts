import { WebView } from '@/core/constants/WebView';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { isPermitted } from '@/shell/services/native/isPermitted';
import type { PageHandle } from '@/ui/web/AppWebViewProps';
import { goHome } from '@/ui/web/goHome';
import { type PageEvent, type PageEventRows, pageEventAnswer } from '@/ui/web/pageBridge';

const { WV_EVENTS } = WebView;

/** Drops what comes after the page is gone. */
type CurrentPage = () => PageHandle | null;

/** A refusal has no answer: the page goes on when the user lets it. */
export const permissionRow =
  (page: CurrentPage) =>
  async ({ callbackId, args }: PageEvent) => {
    if (args.length < 2) return;
    const [permissionType, originId] = args;
    if (await isPermitted(permissionType, originId)) {
      page()?.postMessage(pageEventAnswer(callbackId, { data: { success: true } }));
    }
  };

const asksForReload = (argument: unknown) => (argument as { reload?: unknown } | null)?.reload === true;

/** What account and promotion pages may ask for. `leave`: of a page that has something to close first. */
export const accountPageRows = (page: CurrentPage, leave = goHome): PageEventRows => ({
  [WV_EVENTS.GOTO_HOMEPAGE]: leave,
  [WV_EVENTS.REFRESH_BALANCE]: DeepLinkManager.refreshUserBalance,
  [WV_EVENTS.CHECK_PERMISSION]: permissionRow(page),
  isKYCFromNativeBanner: ({ callbackId }) => page()?.postMessage(pageEventAnswer(callbackId, { data: true })),
  closeKYCJourneyOnNative: ({ args }) => (asksForReload(args[0]) ? page()?.reload() : leave()),
});
