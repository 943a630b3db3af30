import type { Answer } from './SimulatedHost';
import { serviceUrl } from './serviceUrl';

const ENGINE_LOADS = 1200;

type End = {
  exitCode: number;
  label: string;
  report?: { hasWon: boolean } | { isLeft: true; trnId?: number };
};

const usualEnds: End[] = [
  { exitCode: 200, label: 'Win', report: { hasWon: true } },
  { exitCode: 200, label: 'Lose', report: { hasWon: false } },
  { exitCode: 403, label: 'Give up', report: { hasWon: false } },
  { exitCode: 404, label: 'Something went wrong', report: { hasWon: false } },
  { exitCode: 405, label: 'Not allowed', report: { hasWon: false } },
  { exitCode: 409, label: 'Still in a tournament', report: { hasWon: false } },
];
const tutorialEnds: End[] = [
  { exitCode: 401, label: 'Finish the tutorial' },
  { exitCode: 408, label: 'Skip the tutorial' },
];

const style = (element: HTMLElement, css: string) => {
  element.style.cssText = css;
  return element;
};

const report = (body: object) =>
  fetch(`${serviceUrl()}/dev/carrom-game`, {
    method: 'POST',
    credentials: 'include',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  }).catch(() => {});

function board(title: string, ends: End[]): Promise<End> {
  const cover = style(
    document.createElement('div'),
    'position:fixed;inset:0;z-index:100000;display:flex;flex-direction:column;gap:12px;padding:32px;' +
      'align-items:stretch;justify-content:center;font:500 16px Roboto,sans-serif;color:#fff;' +
      'background:linear-gradient(#7a4a22,#2b180b)',
  );
  const head = style(document.createElement('div'), 'text-align:center;font-size:22px;margin-bottom:24px');
  head.textContent = title;
  cover.append(head);
  return new Promise((resolve) => {
    for (const end of ends) {
      const button = style(
        document.createElement('button'),
        'min-height:48px;border:0;border-radius:12px;background:#ffffff24;color:#fff;font:inherit;cursor:pointer',
      );
      button.textContent = end.label;
      button.dataset.testid = `carrom-end-${end.label}`;
      button.onclick = () => {
        cover.remove();
        resolve(end);
      };
      cover.append(button);
    }
    document.body.append(cover);
  });
}

/** The game's engine takes a moment; without launch data it has nothing to load. */
export async function loadEngine(launchData: string | null): Promise<Answer> {
  if (!launchData || launchData === 'null') return 'silence';
  await new Promise((resolve) => setTimeout(resolve, ENGINE_LOADS));
  return { ok: [true] };
}

/** In place of the game one chooses how it ends; the service pays for a board that is won. */
export async function playCarrom(launchData: string | null): Promise<Answer> {
  const { shouldShowTutorial, ptype, entryFee, tournamentId } = JSON.parse(launchData ?? '{}');
  const cutOff: End = {
    exitCode: 403,
    label: 'Lose the connection',
    report: { isLeft: true, trnId: tournamentId },
  };
  const title = shouldShowTutorial
    ? 'Carrom tutorial'
    : `Carrom, ${ptype}${entryFee ? ` for ₹${entryFee}` : ''}`;
  const end = await board(title, shouldShowTutorial ? tutorialEnds : [...usualEnds, cutOff]);
  if (end.report) await report(end.report);
  return { ok: [end.exitCode] };
}
