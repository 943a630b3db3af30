import { forwardMessagesScript, postMessagePatchScript } from '@/ui/web/pageScripts';

/** The page that is served empty for the pushed content. */
const OVERLAY_PAGE = 'appFantasyOverlay.html';

/** As a string of the script; no character of the content can end the string or the script. */
const literal = (text: string) =>
  JSON.stringify(text).replace(
    /[<\u2028\u2029]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

const fillScript = (html: string) => `(function () {
  if (window.location.href.indexOf('${OVERLAY_PAGE}') < 1) return;
  function fill() { document.body.innerHTML = ${literal(html.replace(/[\r\n]/g, ''))}; }
  if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', fill);
  else fill();
})();`;

export const overlayScript = (html: string) =>
  [postMessagePatchScript, fillScript(html), forwardMessagesScript].join('\n');
