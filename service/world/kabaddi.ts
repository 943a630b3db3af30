/*
 * Draws all the raids of a kabaddi match in advance from one stream of dice, then builds the board
 * for a given time by replaying those that are complete by then. Points and totals start afresh on
 * each request, so asking twice counts nothing twice.
 */
import type { Club, Player } from './clubs';
import { dice } from './dice';
import { type Board, type Game, Points, pickStarters } from './games';

/**
 * 80 raids of 36 seconds make a game of 48 minutes.
 */
const RAID_TIME = 36_000;
const RAIDS = 80;

export const SUCCESSFUL_RAIDS = 'Successful raids';
export const SUCCESSFUL_TACKLES = 'Successful tackles';

type Raid = { raider: Player; tackler: Player; touched: number; caught: number };

export function kabaddiGame(home: Club, away: Club, ...keys: (string | number)[]): Game {
  const { roll, pick, int } = dice(...keys);
  const shape: [number, number][] = [
    [5, 2],
    [6, 2],
    [7, 3],
  ];
  const sides = [home, away].map((club) => pickStarters(club, shape, roll)) as [Player[], Player[]];
  const starters = new Set(sides.flat().map(({ id }) => id));
  const raids = Array.from({ length: RAIDS }, (_, index): Raid => {
    // The sides take turns, and home raids first.
    const [attack, defence] = index % 2 ? [sides[1], sides[0]] : sides;
    const raider = pick(attack.filter(({ role }) => role !== 7));
    const tackler = pick(defence.filter(({ role }) => role !== 5));
    // One roll decides the raid. With skill 0.5, below 0.4 the raider scores, above 0.78 he is
    // caught, and in between nobody gets anything.
    const luck = roll();
    const touched = luck < 0.3 + raider.skill * 0.2 ? pick([1, 1, 1, 2, 2, 3]) : 0;
    return { raider, tackler, touched, caught: !touched && luck > 0.78 ? int(1, 2) : 0 };
  });

  return {
    length: RAIDS * RAID_TIME,
    starters,
    at(elapsed): Board {
      const past = raids.slice(0, Math.max(0, Math.floor(elapsed / RAID_TIME)));
      const points = new Points();
      const totals = new Map([home, away].map(({ id }) => [id, 0]));
      const score = ({ clubId }: Player, count: number) =>
        totals.set(clubId, (totals.get(clubId) ?? 0) + count);
      for (const id of starters) points.add(id, 'In the starting seven', 7);
      for (const { raider, tackler, touched, caught } of past) {
        if (touched) points.add(raider.id, SUCCESSFUL_RAIDS, touched * 4);
        if (caught) points.add(tackler.id, SUCCESSFUL_TACKLES, 10);
        // Comes on top of the usual 10, so a catch that counts 2 brings 20 points.
        if (caught > 1) points.add(tackler.id, 'Super tackles', 10);
        score(raider, touched);
        score(tackler, caught);
      }
      const [ours, theirs] = [totals.get(home.id) ?? 0, totals.get(away.id) ?? 0];
      const isOver = past.length === RAIDS;
      // Two raids make a minute on the board: after 25 raids it shows 12.
      const minute = Math.floor(past.length / 2);
      return {
        score: `${home.short} ${ours},${isOver ? 'FT' : `${minute} min`},${theirs} ${away.short}`,
        points,
        winner: isOver ? (ours === theirs ? 'draw' : ours > theirs ? home : away) : undefined,
      };
    },
  };
}
