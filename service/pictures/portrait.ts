/*
 * Draws a player's head and shoulders from a few lists of colours and shapes. The player's id goes
 * into `dice`, whose `pick` and `chance` settle skin, hair, band, beard and cut, in that order;
 * the club adds only its colours. Keep the order of those calls, as choices dealt in turn would
 * otherwise land on other features.
 */
import type { Club } from '../world/clubs';
import { dice } from '../world/dice';
import { box, disc, line, path, shade, svg } from './svg';

/**
 * Six digits each, because `shade` reads them in pairs to get the neck, ears and nose.
 */
const skins = ['#f1c9a5', '#dca77c', '#c68a5c', '#a56a3f', '#7d4b2a'];
const hairs = ['#1c1512', '#2b1b14', '#3b2417', '#15171c'];

/**
 * Outlines in the coordinates of the finished picture, made for a face that spans 39 to 81 across
 * and has its top at 21. A new cut has to fit the same head.
 */
const cuts = [
  'M38 50c-3-20 6-31 22-31s25 11 22 31c-3-9-6-14-9-16-8 3-22 3-27-1-4 3-6 9-8 17z',
  'M38 48c-4-18 5-30 20-30 18-1 28 12 24 30-2-7-4-10-6-12-12 1-24-2-28-7-2 6-7 10-10 19z',
  'M39 44c-1-15 8-23 21-23s22 8 21 23c-2-6-5-9-8-10H47c-3 1-6 4-8 10z',
  'M36 58c-6-26 5-41 24-41s30 15 24 41c-1-12-4-20-9-24-9 4-22 4-30 0-5 4-8 12-9 24z',
  'M38 48c-4-8 0-13 0-17 2-8 10-9 14-13 5 3 12-2 16 3 7 0 9 6 12 11 3 5 2 11 2 16-3-8-5-12-8-14-9 2-20 2-27 0-4 3-7 7-9 14z',
];

const beards = [
  '',
  '',
  'M40 56c0 20 9 30 20 30s20-10 20-30c-3 8-5 10-9 10-5-4-17-4-22 0-4 0-6-2-9-10z',
  'M50 70c3-4 17-4 20 0 0 8-4 14-10 14s-10-6-10-14z',
];

/** Head and shoulders on no ground, in the club's shirt; the same face for the same player. */
export function portrait(playerId: number, { look }: Club) {
  const { pick, chance } = dice('face', playerId);
  // The first colour is for the body of the shirt, the second for the sleeves and the headband,
  // the third for the collar.
  const [main, second, third] = look.colours;
  const skin = pick(skins);
  const hair = pick(hairs);
  const band = chance(0.2) ? box(38, 33, 44, 6, second, 'rx="3"') : '';
  const beard = pick(beards);
  // Later shapes cover earlier ones. The face has to come after the neck and ears, and before
  // beard, hair, band and eyes, or it would hide them.
  return svg(
    120,
    120,
    path('M10 120c0-22 14-31 34-35h32c20 4 34 13 34 35z', main),
    path('M84 88c16 5 26 14 26 32H92c0-14-2-24-8-32z', second),
    path('M36 88c-16 5-26 14-26 32h18c0-14 2-24 8-32z', second),
    path('M49 72h22v16c-4 10-18 10-22 0z', shade(skin, -0.14)),
    line('M44 86c4 16 28 16 32 0', third, 4),
    disc(39, 55, 5, shade(skin, -0.08)),
    disc(81, 55, 5, shade(skin, -0.08)),
    path('M39 46c0-16 9-25 21-25s21 9 21 25c0 22-8 38-21 38S39 68 39 46z', skin),
    beard && path(beard, hair, 'opacity=".92"'),
    path(pick(cuts), hair),
    band,
    line('M47 49q4-3 8 0M65 49q4-3 8 0', hair, 2.5),
    disc(51, 55, 2.2, '#20150f'),
    disc(69, 55, 2.2, '#20150f'),
    line('M60 56v7q-1 2-3 2', shade(skin, -0.25), 1.8),
    line('M53 73q7 5 14 0', '#fff', 2.6),
  );
}
