/*
 * Makes up a whole football match from its keys, then tells what the board shows at a given
 * elapsed time. Line-ups, work rates and moments are drawn once from one stream of dice, so adding
 * or moving a draw changes all that follow it. After that, the board is derived by filtering the
 * moments up to the current minute, which means it can be asked for any time, in any order.
 */
import type { FootballEvent, TeamScoreboard } from '@/core/records/scores';
import type { Club, Player } from './clubs';
import { type Dice, dice } from './dice';
import { type Board, type Game, Points, pickStarters } from './games';

/**
 * A minute of play takes 40 seconds of the clock, so 90 minutes and the break last 96 × 40 s = 64
 * real minutes.
 */
const MINUTE = 40_000;
const HALF_TIME = 6;

type EventType = FootballEvent['eventType'];
type Moment = FootballEvent & { club: Club; assistingPlayerId?: number; substituteId?: number };

export const GOALS = 'Goals';
export const ASSISTS = 'Assists';
export const CLEAN_SHEETS = 'Clean sheets';

const goalPoints: Record<number, number> = { 8: 40, 9: 50, 10: 60, 11: 60 };
const cardPoints: Partial<Record<EventType, [action: string, points: number]>> = {
  YELLOW_CARD: ['Yellow cards', -4],
  SECOND_YELLOW_CARD: ['Red cards', -10],
  RED_CARD: ['Red cards', -10],
  OWN_GOAL: ['Own goals', -8],
};
/** What the small timeline has room for. */
const highlights: EventType[] = ['GOAL_SCORED', 'OWN_GOAL', 'RED_CARD', 'SECOND_YELLOW_CARD'];
/** After these a player is no longer on the pitch. */
const endings: EventType[] = ['SUBSTITUTION', 'RED_CARD', 'SECOND_YELLOW_CARD'];

function momentsOf(club: Club, starters: Player[], { int, pick, chance, shuffled }: Dice): Moment[] {
  const attack = starters.filter(({ role }) => role === 8 || role === 9);
  // Keepers are left out, so a substitution never puts a second one on the pitch.
  const bench = shuffled(club.players.filter((player) => player.role !== 11 && !starters.includes(player)));
  const moment = (eventType: EventType, minute: number, player: Player): Moment => ({
    club,
    eventType,
    minute,
    playerId: player.id,
    playerDName: player.short,
  });
  // Repeated entries are the weights: 1 stands there three times in nine, 4 only once. Fewer goals
  // may remain after the filter at the end.
  const goals = Array.from({ length: pick([0, 0, 1, 1, 1, 2, 2, 3, 4]) }, () => {
    // Both come from one shuffle, so nobody assists his own goal.
    const [scorer, helper] = shuffled(attack) as [Player, Player];
    const goal = moment('GOAL_SCORED', int(3, 90), scorer);
    return chance(0.7) ? { ...goal, assistingPlayerDName: helper.short, assistingPlayerId: helper.id } : goal;
  });
  const outfield = shuffled(starters.filter(({ role }) => role !== 11));
  // The first three of the shuffled outfield go off, and cards and own goals are dealt from the
  // fourth on, so no one is both replaced and sent off.
  const changes = bench.slice(0, 3).map((fresh, index) => ({
    ...moment('SUBSTITUTION', int(55, 82), outfield[index] as Player),
    substituteDname: fresh.short,
    substituteId: fresh.id,
  }));
  // Those who stay on the pitch; nobody is shown a card after his last one.
  const [hothead, unlucky, ...others] = outfield.slice(3) as [Player, Player, ...Player[]];
  // At most 60, which leaves the second yellow card a later minute, from booked + 1 to 89.
  const booked = int(10, 60);
  const cards = others.slice(0, int(0, 3)).map((player) => moment('YELLOW_CARD', int(10, 88), player));
  if (chance(0.25)) {
    cards.push(
      moment('YELLOW_CARD', booked, hothead),
      moment('SECOND_YELLOW_CARD', int(booked + 1, 89), hothead),
    );
  } else if (chance(0.15)) cards.push(moment('RED_CARD', int(20, 89), hothead));
  const blunders = chance(0.15) ? [moment('OWN_GOAL', int(5, 89), unlucky)] : [];
  const moments = [...goals, ...cards, ...blunders, ...changes];
  const leaving = new Map(
    moments
      .filter(({ eventType }) => endings.includes(eventType))
      .map(({ playerId, minute }) => [playerId, minute]),
  );
  // The minute of leaving itself still counts, or the substitution and the red card would filter
  // themselves out. For a player who goes off at 60, a goal at 60 stays and one at 61 is dropped.
  // If only the helper has left, the goal stays without its assist.
  const isOn = (playerId: number | undefined, minute: number) => minute <= (leaving.get(playerId ?? 0) ?? 90);
  return moments
    .filter(({ playerId, minute }) => isOn(playerId, minute))
    .map(({ assistingPlayerId, assistingPlayerDName, ...event }) =>
      isOn(assistingPlayerId, event.minute) ? { ...event, assistingPlayerId, assistingPlayerDName } : event,
    );
}

/**
 * Drops the fields that only the reckoning of goals and points needs; the names stay in the event.
 */
const eventOf = ({ club, assistingPlayerId, substituteId, ...event }: Moment): FootballEvent => event;

export function footballGame(home: Club, away: Club, ...keys: (string | number)[]): Game {
  const luck = dice(...keys);
  const shape: [number, number][] = [
    [11, 1],
    [10, 4],
    [9, 4],
    [8, 2],
  ];
  const clubs = [home, away] as const;
  const sides = clubs.map((club) => pickStarters(club, shape, luck.roll)) as [Player[], Player[]];
  const players = sides.flat();
  const starters = new Set(players.map(({ id }) => id));
  // Effort per minute, rolled once so that a player's passes and tackles don't jump between two
  // boards. Skill 0.5 and a roll of 0.4 give 0.325 × 1 = 0.325.
  const work = new Map(players.map(({ id, skill }) => [id, (0.15 + skill * 0.35) * (0.6 + luck.roll())]));
  const moments = [...momentsOf(home, sides[0], luck), ...momentsOf(away, sides[1], luck)].sort(
    (a, b) => a.minute - b.minute,
  );

  const minuteAt = (elapsed: number) => {
    // The break holds the minute at 45: a raw minute of 51 gives 45, 52 gives 46 and 96 gives 90.
    // Time before the start counts as 0.
    const minute = Math.max(0, Math.floor(elapsed / MINUTE));
    return minute <= 45 ? minute : Math.min(90, Math.max(45, minute - HALF_TIME));
  };
  // An own goal is stored under the club of the player who made it, so it counts for the other
  // one.
  const goalsOf = (scoring: Club, past: Moment[]) =>
    past.filter(({ club, eventType }) =>
      club === scoring ? eventType === 'GOAL_SCORED' : eventType === 'OWN_GOAL',
    ).length;

  const pointsAt = (minute: number, past: Moment[], clean: Club[]) => {
    const points = new Points();
    const endOf = (id: number) =>
      past.find(({ playerId, eventType }) => playerId === id && endings.includes(eventType))?.minute;
    for (const { id, role, clubId } of players) {
      // Effort stops growing once a player has left. At 0.325 a minute, 90 minutes make 29.25: 35
      // passes for 17 points and 2 tackles for 8.
      const effort = (endOf(id) ?? minute) * (work.get(id) ?? 0);
      const [passes, tackles] = [Math.floor(effort * 1.2), Math.floor(effort / 10)];
      points.add(id, 'In the starting line-up', 4);
      if (passes > 1) points.add(id, 'Passes completed', Math.floor(passes / 2), passes);
      if (tackles) points.add(id, 'Tackles won', tackles * 4, tackles);
      // The list of clean clubs is empty until the match is over, so these points come only at the
      // end.
      if (role >= 10 && clean.some((club) => club.id === clubId)) points.add(id, CLEAN_SHEETS, 20);
    }
    for (const { eventType, playerId, assistingPlayerId, substituteId } of past) {
      const role = players.find(({ id }) => id === playerId)?.role ?? 9;
      const card = cardPoints[eventType];
      if (eventType === 'GOAL_SCORED') points.add(playerId, GOALS, goalPoints[role] ?? 40);
      if (card) points.add(playerId, ...card);
      if (assistingPlayerId) points.add(assistingPlayerId, ASSISTS, 20);
      if (substituteId) points.add(substituteId, 'Came on', 2);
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
      // Home is clean if the visitors have 0, away if the hosts have 0.
      const clean = isOver ? clubs.filter((_, index) => !(index ? ours : theirs)) : [];
      const events = new Map(
        clubs.map((club) => [club, past.filter((moment) => moment.club === club).map(eventOf)]),
      );
      const summary = (club: Club): TeamScoreboard => ({
        teamDName: club.short,
        starters: [],
        nonStarters: [],
        eventTimeline: events.get(club)?.filter(({ eventType }) => highlights.includes(eventType)),
      });
      return {
        score: `${home.short} ${ours},${isOver ? 'FT' : `${minute} min`},${theirs} ${away.short}`,
        points: pointsAt(minute, past, clean),
        events,
        miniScore: { football: { teams: [summary(home), summary(away)] } },
        winner: isOver ? (ours === theirs ? 'draw' : ours > theirs ? home : away) : undefined,
      };
    },
  };
}
