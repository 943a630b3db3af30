/*
 * Counts what the page draws while scores are pushed for four seconds, and turns the record into
 * two figures: live rows drawn per changed score, and anything else drawn along with them.
 */
import type { Figure } from './figure';
import { inView, whilePushing } from './manyMatches';
import type { Phone, Service } from './phone';

const TIME = 4000;
/**
 * The space belongs to the test: '2 7' counts as live, '21 7' does not.
 */
const isLive = (row: string) => row.startsWith('2 ');

type Draw = { rows: string[]; others: string[] };

export async function redrawFigures(phone: Phone, service: Service): Promise<Figure[]> {
  await phone.ask('startDraws()');
  const { pushes } = await whilePushing(service, inView, () => phone.page.waitForTimeout(TIME));
  const draws = await phone.ask<Draw[]>('stopDraws()');
  // The countdowns of the upcoming matches are drawn too, at times together with a push.
  const ofPushes = draws.filter(({ rows }) => rows.some(isLive));
  // A row drawn in two draws counts twice, so 30 rows for 20 changed scores give a ratio of 1.5
  // and fail.
  const rows = ofPushes.flatMap((draw) => draw.rows.filter(isLive)).length;
  const others = ofPushes.flatMap((draw) => draw.others).length;
  return [
    {
      figure: 'Rows drawn for pushed scores',
      value: String(rows),
      floor: `${pushes} changed`,
      ratio: rows / pushes,
      aim: '1',
      isOk: rows > 0 && rows <= pushes,
    },
    { figure: '  Anything else drawn with them', value: String(others), aim: '0', isOk: others === 0 },
  ];
}
