/*
 * Acts out a carrom game in two steps: loading the engine, and playing to an end that the user
 * picks. Both take the launch data as JSON text and return an `Answer`, with the values for the
 * reply under `ok`. Playing offers the possible ends through `cover`, posts the report of the
 * chosen one and only then gives its exit code.
 */
import { cover } from './cover';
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

/**
 * A request that fails is swallowed, so the game still ends with its code when the service can't
 * be reached.
 */
const report = (body: object) =>
  fetch(`${serviceUrl()}/dev/carrom-game`, {
    method: 'POST',
    credentials: 'include',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  }).catch(() => {});

/** The game's engine takes a moment; without launch data it has nothing to load. */
export async function loadEngine(launchData: string | null): Promise<Answer> {
  // The text 'null' is what a null value becomes in JSON, and counts as no launch data.
  if (!launchData || launchData === 'null') return 'silence';
  await new Promise((resolve) => setTimeout(resolve, ENGINE_LOADS));
  return { ok: [true] };
}

/** In place of the game one chooses how it ends; the service pays for a board that is won. */
export async function playCarrom(launchData: string | null): Promise<Answer> {
  const { shouldShowTutorial, ptype, entryFee, tournamentId } = JSON.parse(launchData ?? '{}');
  // Shares its exit code with 'Give up'; only the report tells them apart. It is built per game
  // because it carries the tournament's id, which JSON leaves out when undefined.
  const cutOff: End = {
    exitCode: 403,
    label: 'Lose the connection',
    report: { isLeft: true, trnId: tournamentId },
  };
  // With `ptype` 'cash' and a fee of 50 this reads "Carrom, cash for ₹50"; a fee of 0 or none
  // drops the last part.
  const title = shouldShowTutorial
    ? 'Carrom tutorial'
    : `Carrom, ${ptype}${entryFee ? ` for ₹${entryFee}` : ''}`;
  const end = await cover('carrom', title, shouldShowTutorial ? tutorialEnds : [...usualEnds, cutOff]);
  // The ends of the tutorial have no report, so nothing is posted for them.
  if (end.report) await report(end.report);
  return { ok: [end.exitCode] };
}
