import { catalogue, type Template } from './contestCatalogue';
import { templatesOf } from './contests';
import { dice } from './dice';
import type { World } from './World';

const CONTESTS = 5000;
const FIRST = 1001;
/** Ordinary contests of the catalogue, which the many are variations of. */
const PATTERNS = [1, 3, 4, 7, 12, 13, 21, 41];

/** Gives the second open match of cricket so many contests that lists must prove themselves. */
export function crowdMatch(world: World) {
  const fixture = world.fixtures(1).filter((entry) => entry.isOpen(world.now()))[1];
  const patterns = catalogue.filter(({ no }) => PATTERNS.includes(no));
  const { int, pick } = dice(world.seed, 'crowded');
  if (!fixture) return;
  const missing = CONTESTS - templatesOf(fixture, true).length;
  for (let index = 0; index < missing; index++) {
    const pattern = pick(patterns);
    const factor = int(1, 40) / 4;
    const variation: Template = {
      ...pattern,
      no: FIRST + index,
      fee: Math.round(pattern.fee * factor),
      pool: Math.round(pattern.pool * factor),
      more: (...at) => ({
        ...pattern.more?.(...at),
        efParts: undefined,
        contestName: `Contest ${index + 1}`,
      }),
    };
    fixture.templates.push(variation);
  }
}
