/*
 * Shows the app's web views in pages of a real browser. Each layout is compared with `pages`,
 * which holds a promise of a page by the view's tag: new views get a page and vanished ones have
 * theirs closed. News travels from a script inside the page through `tellPhone` to `views.emit`,
 * while the app's commands come in through `views.onCommand` and run as scripts or navigations.
 * Requests to other hosts are answered by way of the service's address.
 */
import type { Browser, Page, Response } from '@playwright/test';
import type { Device } from '../devices';
import { type Cookies, keepCookies } from '../modules/cookies';
import { onService } from '../modules/network';
import type { PhoneRecord } from '../PhoneRecord';
import type { View } from './View';
import type { ViewManager } from './ViewManager';

/**
 * What `react-native-webview` puts into a page before the app's own script: the way to the app, and news of itself. The
 * browser's own page in place of one that fails gets nothing.
 */
const inPage = (script = '') => `if (window === top && location.protocol !== 'chrome-error:') {
  const tell = (event, data) =>
    tellPhone(event, { data, url: location.href, title: document.title, canGoBack: navigation.canGoBack });
  window.ReactNativeWebView = { postMessage: (text) => tell('topMessage', String(text)) };
  tell('topLoadingStart');
  addEventListener('load', () => tell('topLoadingFinish'));
  ${script}
}`;

type WebViewProps = {
  newSource: { uri?: string; html?: string; baseUrl?: string };
  userAgent?: string;
  injectedJavaScriptBeforeContentLoaded?: string;
};

type Parts = {
  browser: Browser;
  device: Device;
  views: ViewManager;
  record: PhoneRecord;
  serviceUrl: string;
  cookies: Cookies;
};

export const isWebView = ({ name }: View) => name === 'RNCWebView';

/** For each web view a page of a browser, with the phone's cookies. */
export function createWebPages({ browser, device, views, record, serviceUrl, cookies }: Parts) {
  const isAndroid = device.platform === 'android';
  const pages = new Map<number, Promise<Page>>();

  /** Moves a page, and tells the app when it doesn't get there. */
  async function go(view: View, move: () => Promise<Response | null>) {
    // A reply with a status such as 404 still counts as an arrival and gives `topHttpError`; only
    // a navigation that fails altogether throws. Without a reply, as when there is nothing to go
    // back to, nothing is told.
    try {
      const reply = await move();
      if (reply && !reply.ok()) views.emit(view, 'topHttpError', { statusCode: reply.status() });
    } catch (error) {
      // Closing a page breaks off its navigation, which ends up here too. The tag has been deleted
      // by then, so the app hears nothing about a view that it has removed.
      if (pages.has(view.tag))
        views.emit(view, 'topLoadingError', { code: -1, description: (error as Error).message });
    }
  }

  async function open(view: View) {
    const { newSource, userAgent, injectedJavaScriptBeforeContentLoaded } = view.props as WebViewProps;
    // The order matters, as each default uses the name before it: without `uri` the page opens at
    // `baseUrl`, and without that at the service.
    const { html, baseUrl = serviceUrl, uri = baseUrl } = newSource;
    const page = await browser.newPage({
      // Without a text it is the platform's own.
      userAgent: userAgent || undefined,
      viewport: device.window,
      isMobile: true,
      hasTouch: true,
    });
    // A page made this way has a context of its own that starts without cookies, so they must be
    // in place before the first request.
    await page.context().addCookies([...cookies].map(([name, value]) => ({ name, value, url: serviceUrl })));
    page.on('response', async (reply) =>
      keepCookies(cookies, await reply.headerValues('set-cookie').catch(() => [])),
    );
    page.on('pageerror', ({ stack }) => record.errors.push(`[page] ${stack}`));
    // Must exist before the page goes anywhere, since the script below calls it as soon as a
    // document starts.
    await page.exposeFunction('tellPhone', (event: string, news: { url: string }) => {
      // An Android phone's messages name no more than the page's site.
      const url = isAndroid && event === 'topMessage' ? new URL(news.url).origin : news.url;
      views.emit(view, event, { ...news, url });
    });
    // Runs anew in each document, after reloads too, and also in inner frames, which is why the
    // script compares `window` with `top`.
    await page.addInitScript(inPage(injectedJavaScriptBeforeContentLoaded));
    // The reply is fetched from where `onService` points but given under the address that was
    // asked for, so the page's `location` doesn't change.
    await page.route(
      ({ host }) => host !== new URL(serviceUrl).host,
      (route) =>
        route
          .fetch({ url: onService(route.request().url(), serviceUrl).href })
          .then((response) => route.fulfill({ response }))
          // The page has gone meanwhile.
          .catch(() => {}),
    );
    // Playwright asks the route added last first, so this one has to come after the general one.
    // It answers a single request; later ones for the same address go the usual way.
    if (html)
      await page.route(uri, (route) => route.fulfill({ contentType: 'text/html', body: html }), { times: 1 });
    // Not awaited, so that the page can be used while it loads; `go` catches the failures itself.
    void go(view, () => page.goto(uri));
    return page;
  }

  views.onLayout(() => {
    const shown = new Map(views.all(isWebView).map((view) => [view.tag, view]));
    // The promise is stored at once, so a layout that comes while the page is still opening
    // doesn't open a second.
    for (const [tag, view] of shown) if (!pages.has(tag)) pages.set(tag, open(view));
    for (const [tag, page] of pages) {
      if (shown.has(tag)) continue;
      // Deleted before it is closed, because `go` looks here to tell a removed view from a failed
      // load.
      pages.delete(tag);
      void page.then((gone) => gone.close());
    }
  });

  // Waits for a page that is still opening, and throws for a tag without one. `evaluate` swallows
  // that error, and `go` keeps quiet about it as the tag is missing.
  async function pageOf(tag: number) {
    const page = await pages.get(tag);
    if (!page) throw new Error('The web view has gone');
    return page;
  }

  async function evaluate({ tag }: View, script: string) {
    // Nothing happens in a page that is gone, or on its way to another.
    await pageOf(tag)
      .then((page) => page.evaluate(script))
      .catch(() => {});
  }
  views.onCommand('injectJavaScript', evaluate);
  views.onCommand('stopLoading', (view) => evaluate(view, 'stop()'));
  views.onCommand('postMessage', (view, data: string) => {
    const listener = isAndroid ? 'document' : 'window';
    // As JSON, the text stays a valid literal in the script even with quotes or line breaks in it.
    return evaluate(
      view,
      `${listener}.dispatchEvent(new MessageEvent('message', ${JSON.stringify({ data })}))`,
    );
  });
  // Run through `go`, so a failure here reaches the app as one of the first load does.
  for (const command of ['goBack', 'reload'] as const)
    views.onCommand(command, (view) => go(view, async () => (await pageOf(view.tag))[command]()));

  return {
    pageOf,
    async photographPage(tag: number) {
      const page = await pageOf(tag);
      const { width, height } = views.frameOf({ tag });
      // The page takes the size of the view's frame, rounded up to whole pixels: 320.5 becomes
      // 321. With no width or no height it keeps the size that it had.
      if (width && height) await page.setViewportSize({ width: Math.ceil(width), height: Math.ceil(height) });
      return page.screenshot({ omitBackground: true });
    },
    async stop() {
      // Awaiting each promise first means that a page still being opened is closed as well.
      for (const page of pages.values()) await (await page).close();
    },
  };
}
