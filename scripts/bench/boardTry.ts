import { boardFigures } from './board';
import { anywhere, openManyMatches, whilePushing } from './manyMatches';
import { Phone, serve } from './phone';
import { framesOf } from './scrolling';
async function go() {
  const service = await serve(process.env.CLIENT_FOLDER);
  const phone = await Phone.start();
  await openManyMatches(phone, service);
  await phone.slowDown();
  const { result } = await whilePushing(service, anywhere, () => framesOf(phone));
  console.log('lobby', result);
  const { result: again } = await whilePushing(service, anywhere, () => framesOf(phone));
  console.log('lobby', again);
  await phone.stop();
  console.log(await boardFigures(service, result.lost));
  process.exit();
}
void go();
