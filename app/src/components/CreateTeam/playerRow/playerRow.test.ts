/*
 * Checks which status a player gets and how a colour is shifted.
 */
import { playerStatus } from '../playerStatus';
import { LightenDarkenColor } from './LightenDarkenColor';

// Status 4 has no line-up entry, and being above 0 it doesn't fall back on the last match either.
test.each([
  [{ selectionStatus: 1 }, true, 'playing'],
  [{ selectionStatus: 3, isLastMatchPlayed: true }, true, 'onbench'],
  [{ selectionStatus: 4, isLastMatchPlayed: true }, true, undefined],
  [{ selectionStatus: 0, isLastMatchPlayed: true }, true, 'lastplayed'],
  [{ isLastMatchPlayed: true }, false, undefined],
])('%j, where last time counts: %s', (player, showsLastMatch, status) => {
  expect(playerStatus(player, showsLastMatch)).toBe(status);
});

// The last two rows reach the limits: with 120, blue would be 196 + 120 = 316 and stops at 255;
// with -75, red would be 69 - 75 = -6 and stops at 0.
test.each([
  [0, '#4581c4'],
  [30, '#639fe2'],
  [120, '#bdf9ff'],
  [-75, '#003679'],
])('a colour shifted by %d', (amount, colour) => {
  expect(LightenDarkenColor('#4581C4', amount)).toBe(colour);
});
