import type { FootballEvent } from '@/core/records/scores';
import type { Club, Player } from './clubs';
import { type Dice, dice } from './dice';
import { type Board, type Game, Points, pickStarters } from './games';

const MINUTE = 40_000;
const HALF_TIME = 6;

type Moment = FootballEvent & { club: Club; assistingPlayerId?: number; substituteId?: number };

const goalPoints: Record<number, number> = { 8: 40, 9: 50, 10: 60, 11: 60 };

function momentsOf(club: Club, starters: Player[], { int, pick, chance, shuffled }: Dice): Moment[] {
  const attack = starters.filter(({ role }) => role === 8 || role === 9);
  const bench = shuffled(club.players.filter((player) => player.role !== 11 && !starters.includes(player)));
  const moment = (eventType: FootballEvent['eventType'], minute: number, player: Player): Moment => ({
    club,
    eventType,
    minute,
    playerId: player.id,
    playerDName: player.short,
  });
  const goals = Array.from({ length: pick([0, 0, 1, 1, 1, 2, 2, 3, 4]) }, () => {
    const [scorer, helper] = shuffled(attack) as [Player, Player];
    const goal = moment('GOAL_SCORED', int(3, 90), scorer);
    return chance(0.7) ? { ...goal, assistingPlayerDName: helper.short, assistingPlayerId: helper.id } : goal;
  });
  const cards = Array.from({ length: int(0, 3) }, () => moment('YELLOW_CARD', int(10, 88), pick(starters)));
  const leaving = shuffled(starters.filter(({ role }) => role !== 11));
  const changes = bench.slice(0, 3).map((fresh, index) => ({
    ...moment('SUBSTITUTION', int(55, 82), leaving[index] as Player),
    substituteDname: fresh.short,
    substituteId: fresh.id,
  }));
  return [...goals, ...cards, ...changes];
}

export function footballGame(home: Club, away: Club, ...keys: (string | number)[]): Game {
  const luck = dice(...keys);
  const shape: [number, number][] = [
    [11, 1],
    [10, 4],
    [9, 4],
    [8, 2],
  ];
  const sides = [home, away].map((club) => pickStarters(club, shape, luck.roll)) as [Player[], Player[]];
  const players = sides.flat();
  const starters = new Set(players.map(({ id }) => id));
  const work = new Map(players.map(({ id, skill }) => [id, (0.15 + skill * 0.35) * (0.6 + luck.roll())]));
  const moments = [...momentsOf(home, sides[0], luck), ...momentsOf(away, sides[1], luck)].sort(
    (a, b) => a.minute - b.minute,
  );

  const minuteAt = (elapsed: number) => {
    const minute = Math.max(0, Math.floor(elapsed / MINUTE));
    return minute <= 45 ? minute : Math.min(90, Math.max(45, minute - HALF_TIME));
  };
  const goalsOf = (club: Club, past: Moment[]) =>
    past.filter((moment) => moment.club === club && moment.eventType === 'GOAL_SCORED').length;

  const pointsAt = (minute: number, past: Moment[]) => {
    const points = new Points();
    for (const { id } of players) points.add(id, 4 + Math.floor(minute * (work.get(id) ?? 0)));
    for (const { eventType, playerId, assistingPlayerId, substituteId } of past) {
      const role = players.find(({ id }) => id === playerId)?.role ?? 9;
      if (eventType === 'GOAL_SCORED') points.add(playerId, goalPoints[role] ?? 40);
      if (eventType === 'YELLOW_CARD') points.add(playerId, -4);
      if (assistingPlayerId) points.add(assistingPlayerId, 20);
      if (substituteId) points.add(substituteId, 2);
    }
    return points;
  };

  return {
    length: (90 + HALF_TIME) * MINUTE,
    starters,
    at(elapsed): Board {
      const minute = minuteAt(elapsed);
      const past = moments.filter((moment) => moment.minute <= minute);
      const [ours, theirs] = [goalsOf(home, past), goalsOf(away, past)];
      const isOver = elapsed >= (90 + HALF_TIME) * MINUTE;
      return {
        score: `${home.short} ${ours},${isOver ? 'FT' : `${minute} min`},${theirs} ${away.short}`,
        points: pointsAt(minute, past),
        winner: isOver ? (ours === theirs ? 'draw' : ours > theirs ? home : away) : undefined,
      };
    },
  };
}
