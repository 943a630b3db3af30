import type { User } from '../world/users';
import type { World } from '../world/World';
import { type Html, html } from './html';

export type Visit = { world: World; user: User; query: Record<string, string | undefined> };

export type Page = {
  title: string;
  /** A sheet lies over the client's screen: its ground is clear, and it shows itself when it has loaded. */
  kind?: 'sheet';
  /** A script of its own beside the common one. */
  script?: string;
  body: Html;
};

/** All that stands on a page. */
export const content = ({ title, body }: Page) => html`<h1>${title}</h1>
${body}`;

export const document = (page: Page) =>
  html`<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${page.title}</title>
<link rel="stylesheet" href="/pages/assets/page.css">
<script src="/pages/assets/page.js"></script>
</head>
<body class="${page.kind ?? 'full'}">
<main>
${content(page)}
</main>
${page.script && html`<script src="/pages/assets/${page.script}.js"></script>`}
</body>
</html>`.markup;

/** Whole, or with both digits of its paise. */
export function amount(value: number) {
  const paise = Math.round(value * 100);
  return (paise / 100).toLocaleString('en-IN', { minimumFractionDigits: paise % 100 ? 2 : 0 });
}

export const rupees = (value: number) => `${value < 0 ? '−' : ''}₹${amount(Math.abs(value))}`;

/** The page's script writes it, in the zone of the phone. */
export const moment = (time: number, form: 'time' | 'day' = 'time') =>
  html`<time datetime="${new Date(time).toISOString()}" data-form="${form}"></time>`;

type Row = readonly [label: string, value: Html | string | number, note?: Html | string];

export const rows = (list: readonly Row[]) =>
  html`<ul class="rows">${list.map(
    ([label, value, note]) =>
      html`<li><span>${label}${note && html`<small>${note}</small>`}</span><b>${value}</b></li>`,
  )}</ul>`;

/** A button that sends a numbered message to the client. */
export const send = (type: number, text: string, data?: object, look = '') =>
  html`<button type="button" class="${look}" data-send="${type}" data-with="${data && JSON.stringify(data)}">${text}</button>`;

/** A button that leads into the client. This one message carries its data as it is, and not as a text. */
export const follow = (path: string, text: string) =>
  html`<button type="button" data-link="https://www.zorvani.example/${path}">${text}</button>`;

/** The other form: an event by name. */
export const tell = (evtName: string, text: string, args: unknown[] = [], look = '') =>
  html`<button type="button" class="${look}" data-event="${evtName}" data-args="${JSON.stringify(args)}">${text}</button>`;
