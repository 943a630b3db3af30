/** What a page posts about itself: plain texts, no JSON. */
export const JS_TO_WEBVIEW_MESSAGES = { LOADED: 'LOADED', FAILED_TO_LOAD: 'FAILED_TO_LOAD' } as const;
