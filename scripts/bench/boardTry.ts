/*
 * Prints the leaderboard figures alone, against a fixed lobby loss of 5 %.
 */
import { boardFigures } from './board';
import { serve } from './phone';
async function go() {
  const service = await serve(process.env.CLIENT_FOLDER);
  console.log(await boardFigures(service, 5));
  process.exit();
}
void go();
