/**
 * Goes first into every page that gets a script. Pages that test whether their `postMessage` is the browser's own
 * go on believing it.
 */
export const postMessagePatchScript = `(function () {
  var own = window.postMessage;
  var patched = function (message, targetOrigin, transfer) { return own.apply(window, arguments); };
  patched.toString = function () { return 'function postMessage() { [native code] }'; };
  window.postMessage = patched;
})();`;

/** By this flag the service's pages know that the client shows them. */
export const hostedFlagScript = 'window.qvReactNativeWebView = true;';

/** A page speaks to the client by posting to its own window. */
export const forwardMessagesScript = `window.postMessage = function (message) {
  window.ReactNativeWebView.postMessage(message);
};`;

/** For the pages that speak numbered messages. */
export const hostedPageScript = [postMessagePatchScript, hostedFlagScript, forwardMessagesScript].join('\n');
