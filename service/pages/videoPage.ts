/*
 * Returns a whole HTML document as a string: an SVG scene with a trophy and a flying ball, moved
 * by CSS alone. The bar runs for 12 seconds while ball and trophy repeat every 4, so they go round
 * three times per run. A tap toggles the class still on the body, which pauses and resumes it all.
 */
import { cricketBall, trophy } from '../pictures/motifs';
import { Html, html } from './html';

/**
 * The last character of the title picks the colour: 1 has the code 49, and 49 % 3 = 1 takes the
 * second. So winner-1 to winner-3 each get another sky.
 */
const skies = ['#0b2e63', '#4a1260', '#7a1c10'];

/** A short film that is drawn and not recorded, so that it plays without a network. */
export const videoPage = (title: string) =>
  html`<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
body { margin: 0; height: 100vh; overflow: hidden; background: #061a3a; font: 700 15px Roboto, Arial, sans-serif; }
svg { display: block; width: 100%; height: 100%; }
.ball { animation: fly 4s linear infinite; }
.prize { transform-origin: 160px 90px; animation: shine 4s ease-in-out infinite; }
.bar i { position: absolute; inset: 0; transform-origin: left; background: #e02217; animation: run 12s linear infinite; }
.bar { position: fixed; left: 12px; right: 12px; bottom: 12px; height: 4px; background: #ffffff44; }
.still * { animation-play-state: paused; }
@keyframes fly { 0% { transform: translate(-30px, 150px) } 50% { transform: translate(150px, 20px) } 100% { transform: translate(350px, 150px) } }
@keyframes shine { 50% { transform: scale(1.12) } }
@keyframes run { from { transform: scaleX(0) } }
</style>
</head>
<body onclick="this.classList.toggle('still')">
<svg viewBox="0 0 320 180">
<rect width="320" height="180" fill="${skies[title.charCodeAt(title.length - 1) % skies.length]}"/><ellipse cx="160" cy="190" rx="220" ry="60" fill="#0fae6b"/>
<g class="prize">${new Html(trophy(160, 84, 0.9))}</g><g class="ball">${new Html(cricketBall(0, 0, 0.4))}</g>
</svg>
<div class="bar"><i></i></div>
</body>
</html>`.markup;
