/*
 * Checks the texts that a tournament card gets for its button, seats and footer.
 */
import type { CarromTournament } from '@/core/records/carrom';
import { buttonOf, footerOf, seatsOf } from './tournamentRules';

// Full means that the joined count has reached the maximum, 8 of 8 or 9 of 8; without a maximum it
// is never full.
test.each([
  [5, { joinCnt: 8, maxPlayers: 8 }, 'JOIN WAITLIST'],
  [5, { joinCnt: 7, maxPlayers: 8 }, 'JOIN NOW'],
  [7, { joinCnt: 9, maxPlayers: 8 }, 'JOIN WAITLIST'],
  [7, { joinCnt: 9 }, 'JOIN NOW'],
] as const)('status %s with %j offers a faint "%s"', (status, tournament, label) => {
  expect(buttonOf(status, tournament)).toEqual({ label });
});

test('seats are told until the tournament is played', () => {
  expect(seatsOf(7, { maxPlayers: 8 })).toBe('Seats: 0/8');
  expect(seatsOf(1, { joinCnt: 3 })).toBe('Seats: 3');
  expect([seatsOf(8, {}), seatsOf(undefined, {})]).toEqual([null, null]);
});

const HOUR = 3_600_000;
/**
 * Built in local time, so the expected clock times hold in any time zone.
 */
const now = new Date(2026, 0, 5, 9, 0).getTime();

// From 9:00, 25 hours reach the next day and need a date, 3 hours give a time only, and little
// over one hour gives a countdown that skips its zero minutes.
test.each([
  [25 * HOUR, 'Reg closes on 6th Jan , 10:00 am'],
  [3 * HOUR, 'Reg closes at 12:00 pm'],
  [HOUR + 7000, 'Reg closes in 01h 07s'],
  [-1, null],
])('registration that ends in %s ms', (left, text) => {
  expect(footerOf(1, { regEnd: now + left } as CarromTournament, now)).toBe(text);
});
