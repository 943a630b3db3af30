/*
 * Takes the figures of the lobby, the contests and the leaderboard in turn, against one service,
 * and reports them together. The lobby's share one phone, slowed once its matches are loaded. Its
 * lost frames become the floor for the leaderboard, so scrolling comes first.
 */
import { boardFigures } from './board';
import { contestTapFigures } from './contestTaps';
import { report } from './figure';
import { openManyMatches } from './manyMatches';
import { Phone, serve } from './phone';
import { redrawFigures } from './redraws';
import { scrollingFigures } from './scrolling';
import { tapFigures } from './taps';

async function measure() {
  const service = await serve(process.env.CLIENT_FOLDER);
  const phone = await Phone.start();
  await openManyMatches(phone, service);
  await phone.slowDown();
  const { figures, lost } = await scrollingFigures(phone, service);
  const lobby = [...figures, ...(await redrawFigures(phone, service)), ...(await tapFigures(phone, service))];
  await phone.stop();
  const contests = await contestTapFigures(service);
  report([...lobby, ...contests, ...(await boardFigures(service, lost))]);
  process.exit();
}

void measure();
