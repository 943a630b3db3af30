/** @jest-environment jsdom */

import type { Posting } from '../world/ledger';
import { transactions } from './accountPages';
import type { Visit } from './page';

// The script is run after the markup is in place and the event is sent by hand, so what the script
// hangs on it sees the lines.
test("transactions stand at the phone's times, and what a bonus releases is one line for each of its days", () => {
  const release = (at: Date, deposit: number) => ({
    note: 'Released from your bonus',
    at: at.getTime(),
    amounts: { deposit },
  });
  // The first two releases lie only twenty minutes apart but on either side of midnight, so they
  // stay separate. The two of 6 January are added up although a win stands between them: 0.1 + 0.2
  // is shown as 0.30.
  const postings = [
    release(new Date(2026, 0, 5, 23, 50), 4.9),
    release(new Date(2026, 0, 6, 0, 10), 0.1),
    { note: 'Won', at: new Date(2026, 0, 6, 19, 28).getTime(), amounts: { winnings: 379.9 } },
    release(new Date(2026, 0, 6, 23, 50), 0.2),
  ] as Posting[];
  const visit = { world: { ledger: { of: () => postings } }, user: {}, query: {} } as unknown as Visit;
  document.body.innerHTML = transactions(visit).body.markup;
  jest.requireActual('./assets/page.js');
  document.dispatchEvent(new Event('DOMContentLoaded'));
  const lines = [...document.querySelectorAll('li')].map(({ children }) =>
    [...children].map(({ textContent }) => textContent?.replace(/\s+/g, ' ')),
  );
  expect(lines).toEqual([
    ['Released from your bonus6 Jan', '+₹0.30'],
    ['Won6 Jan, 7:28 pm', '+₹379.90'],
    ['Released from your bonus5 Jan', '+₹4.90'],
  ]);
});
