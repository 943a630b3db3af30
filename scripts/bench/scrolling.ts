import { type Figure, median, ms, percent } from './figure';
import { anywhere, MATCHES, PUSH_EVERY, tileOf, whilePushing } from './manyMatches';
import type { Phone, Service } from './phone';
import { plainPage } from './plainPage';

/** Even, so that the list ends where it began. */
const RUNS = 6;
const DISTANCE = 12_000;
const SPEED = 3000;

type Frames = { lost: number; due: number; longest: number };

/** Through a good part of the list. By wheel: without a screen, Chromium doesn't scroll for a made-up finger. */
async function scroll(phone: Phone, direction: 'down' | 'up') {
  const isDown = direction === 'down';
  await phone.devtools.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 600,
    yDistance: isDown ? -DISTANCE : DISTANCE,
    speed: SPEED,
    gestureSourceType: 'mouse',
    preventFling: true,
  });
  const depth = await phone.ask<number>('depth()');
  if (isDown !== depth > DISTANCE / 2)
    throw new Error(`The list did not scroll ${direction}: it is at ${depth}`);
}

export async function framesOf(phone: Phone) {
  const runs: Frames[] = [];
  for (let run = 0; run < RUNS; run++) {
    await phone.ask('startFrames()');
    await scroll(phone, run % 2 ? 'up' : 'down');
    runs.push(await phone.ask<Frames>('stopFrames()'));
  }
  return {
    lost: median(runs.map(({ lost, due }) => (100 * lost) / due)),
    longest: median(runs.map(({ longest }) => longest)),
  };
}

async function shareWithHoles(phone: Phone) {
  await phone.ask('startLooks()');
  await scroll(phone, 'down');
  await scroll(phone, 'up');
  return phone.ask<number>('stopLooks()');
}

/** With the share of frames that the list loses, for other lists to be held against. */
export async function scrollingFigures(
  phone: Phone,
  service: Service,
): Promise<{ figures: Figure[]; lost: number }> {
  const plain = await plainPage(phone, tileOf(0), MATCHES, PUSH_EVERY);
  await plain.slowDown();
  const floor = await framesOf(plain);
  await plain.stop();
  // Holes first: rows that have been in view once are there when the list comes by again.
  const { result: holes } = await whilePushing(service, anywhere, () => shareWithHoles(phone));
  const { result: list } = await whilePushing(service, anywhere, () => framesOf(phone));
  const figures = [
    {
      figure: `Frames lost: ${MATCHES} live matches scrolling under 50 pushes a second`,
      value: percent(list.lost),
      floor: `${percent(floor.lost)} (plain page)`,
      aim: 'no more',
      isOk: list.lost <= floor.lost,
    },
    { figure: '  Longest gap between frames', value: ms(list.longest), floor: ms(floor.longest) },
    { figure: '  Moments with rows missing', value: percent(100 * holes) },
  ];
  return { figures, lost: list.lost };
}
