import { VIDEO_HOST } from '@/core/constants/videoHost';
import { JS_TO_WEBVIEW_MESSAGES } from './videoMessages';

const PLAYER_SETTINGS =
  '?autoplay=1&autohide=0&controls=1&modestbranding=1&rel=0&showinfo=0&disablekb=1&loop=1&fs=1';

/** A lone half of a surrogate pair cannot be written as an address. */
function segment(id: string) {
  try {
    return encodeURIComponent(id);
  } catch {
    return '';
  }
}

/** The id comes from a link that anybody can write: it stays one segment of the path, whatever it holds. */
export const embedAddress = (id: string) => `${VIDEO_HOST}/embed/${segment(id)}${PLAYER_SETTINGS}`;

const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '"': '&quot;',
  "'": '&#39;',
  '<': '&lt;',
  '>': '&gt;',
};
const attribute = (text: string) => text.replace(/[&"'<>]/g, (character) => ENTITIES[character] ?? '');

/** A page around the player that tells the client how the loading went. */
export const videoPage = (id: string, height: number) => `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, head, body { margin: 0; padding: 0; }</style>
<script>
function tell(text) { window.ReactNativeWebView.postMessage(text); }
function loaded() { tell('${JS_TO_WEBVIEW_MESSAGES.LOADED}'); }
function failed() {
  tell('${JS_TO_WEBVIEW_MESSAGES.FAILED_TO_LOAD}');
  document.body.innerHTML = '<h3 style="margin-top: 30px; text-align: center">Unable to play the video!</h3>';
}
</script>
</head>
<body>
<iframe id="player" style="padding: 0; margin: 0; border: 0" scrolling="no" frameborder="0"
  allow="autoplay" allowfullscreen width="100%" height="${height}"
  src="${attribute(embedAddress(id))}" onload="loaded()" onerror="failed()"></iframe>
<script>
var player = document.getElementById('player');
var full = player.requestFullscreen && player.requestFullscreen();
if (full) full.catch(function () {});
</script>
</body>
</html>`;
