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
  report([
    ...(await scrollingFigures(phone, service)),
    ...(await redrawFigures(phone, service)),
    ...(await tapFigures(phone, service)),
  ]);
  process.exit();
}

void measure();
