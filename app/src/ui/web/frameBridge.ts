/** A phone's web view puts this object into every page. */
export const bridgeScript = `window.ReactNativeWebView = { postMessage: function (text) {
  window.parent.postMessage(String(text), '*');
} };`;

/** The page inside the frame, or null when it is another site's. */
export function ownPage(frame: HTMLIFrameElement | null) {
  try {
    const page = frame?.contentWindow;
    return page?.location.href && page.document.documentElement ? page : null;
  } catch {
    return null;
  }
}

export function runInPage(page: Window | null, script: string) {
  const element = page?.document.createElement('script');
  if (!element) return;
  element.textContent = script;
  page?.document.documentElement.append(element);
  element.remove();
}

/** The HTTP status that the page came with. */
export function statusOf(page: Window) {
  const [visit] = page.performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return visit?.responseStatus ?? 0;
}

/** A page given as text runs its scripts while it loads: there the bridge stands first, after the document's type. */
export const bridged = (html: string, script: string) =>
  html.replace(/^\s*(<!doctype[^>]*>)?/i, (type) => `${type}<script>${bridgeScript}${script}</script>`);
