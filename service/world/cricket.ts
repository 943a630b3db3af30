/*
 * Plays a whole twenty-over match in advance and then shows it as of any moment. `cricketGame`
 * draws the toss, the line-ups and the balls from one dice, in that order, so an extra draw
 * anywhere changes what follows. `play` leaves a flat list of balls; `at` cuts it by the time
 * passed and replays it through `count` into two fresh innings, from which the score, the points
 * and `miniScore` are read. No state is kept between calls.
 */
import type { Club, Player } from './clubs';
import { type Dice, dice } from './dice';
import { type Board, type Game, Points, pickStarters } from './games';

type Ball = {
  innings: 0 | 1;
  batter: Player;
  bowler: Player;
  runs: number;
  isWide: boolean;
  out?: { how: 'bowled' | 'caught' | 'run out'; fielder?: Player };
};
type Batting = { player: Player; runs: number; balls: number; fours: number; sixes: number; out: string };
type Bowling = {
  player: Player;
  balls: number;
  runs: number;
  wickets: number;
  maidens: number;
  /** Runs off the over that is being bowled. */
  overRuns: number;
};
export type Innings = {
  club: Club;
  runs: number;
  wickets: number;
  balls: number;
  extras: number;
  batting: Map<number, Batting>;
  bowling: Map<number, Bowling>;
  /**
   * Whoever faced the last ball that counted, who may just have been dismissed.
   */
  striker?: Player;
  bowler?: Player;
  thisOver: string[];
};

const OVERS = 20;
const BALL_TIME = 18_000;
const BREAK_BALLS = 16;

/**
 * 45 balls read 7.3, seven overs and three balls; the digit after the point never passes 5.
 */
export const overs = (balls: number) =>
  balls % 6 ? `${Math.floor(balls / 6)}.${balls % 6}` : `${balls / 6}`;

function outcome(
  { roll, pick }: Dice,
  batter: Player,
  fielders: Player[],
): Pick<Ball, 'runs' | 'isWide' | 'out'> {
  const luck = roll();
  const batting = batter.role === 2 ? 0.5 : 0.8 + batter.skill * 0.4;
  if (luck < 0.035) return { runs: 1, isWide: true };
  // The factor divides the chance: at 1 a wicket falls on 5 balls in 100, at 0.5 on 10.
  if (luck < 0.035 + 0.05 / batting) {
    const how = pick(['bowled', 'caught', 'caught', 'run out'] as const);
    return { runs: 0, isWide: false, out: { how, fielder: how === 'bowled' ? undefined : pick(fielders) } };
  }
  // A second roll, as the first is spent on wides and wickets. At a factor of 1 it gives 6% sixes,
  // 12% fours, 8% twos and 36% singles; at 0.5 each of these shares is halved.
  const stroke = roll() / batting;
  const runs = stroke < 0.06 ? 6 : stroke < 0.18 ? 4 : stroke < 0.26 ? 2 : stroke < 0.62 ? 1 : 0;
  return { runs, isWide: false };
}

function play(first: Player[], second: Player[], luck: Dice): Ball[] {
  const balls: Ball[] = [];
  let target = Number.POSITIVE_INFINITY;
  for (const innings of [0, 1] as const) {
    const batters = innings ? second : first;
    const fielders = innings ? first : second;
    // Six at most take an over each in turn, so with two or more nobody bowls two running. An
    // empty list would leave the balls without a bowler.
    const bowlers = luck.shuffled(fielders.filter(({ role }) => role === 2 || role === 4)).slice(0, 6);
    let [striker, other, next] = [batters[0] as Player, batters[1] as Player, 2];
    let runs = 0;
    // The loop head has no step: only a legal ball moves it on, so a wide is bowled again. The
    // second innings also ends as soon as the target is reached.
    for (let legal = 0; legal < OVERS * 6 && runs < target; ) {
      const bowler = bowlers[Math.floor(legal / 6) % bowlers.length] as Player;
      const ball: Ball = { innings, batter: striker, bowler, ...outcome(luck, striker, fielders) };
      balls.push(ball);
      runs += ball.runs;
      if (!ball.isWide) legal++;
      if (ball.out) {
        const fresh = batters[next++];
        // With eleven batters the tenth wicket finds nobody and ends the innings; `target` is
        // still set below.
        if (!fresh) break;
        striker = fresh;
      }
      const changesEnds = !ball.isWide && ball.runs % 2 === 1;
      // An odd run and the end of an over each swap the batters, and both together cancel out. The
      // wide has to be ruled out because `legal` may still stand at a multiple of 6 from the ball
      // before.
      if (changesEnds !== (legal % 6 === 0 && !ball.isWide)) [striker, other] = [other, striker];
    }
    target = runs + 1;
  }
  return balls;
}

const emptyInnings = (club: Club): Innings => ({
  club,
  runs: 0,
  wickets: 0,
  balls: 0,
  extras: 0,
  batting: new Map(),
  bowling: new Map(),
  thisOver: [],
});

function count(innings: Innings, { batter, bowler, runs, isWide, out }: Ball) {
  const batting = innings.batting.get(batter.id) ?? {
    player: batter,
    runs: 0,
    balls: 0,
    fours: 0,
    sixes: 0,
    out: '',
  };
  const bowling = innings.bowling.get(bowler.id) ?? {
    player: bowler,
    balls: 0,
    runs: 0,
    wickets: 0,
    maidens: 0,
    overRuns: 0,
  };
  innings.batting.set(batter.id, batting);
  innings.bowling.set(bowler.id, bowling);
  // Has to come before the new bowler is stored. A finished over stays on show until the first
  // ball of the next one.
  if (innings.bowler !== bowler) innings.thisOver = [];
  innings.bowler = bowler;
  innings.thisOver.push(out ? 'W' : isWide ? 'wd' : `${runs}`);
  innings.runs += runs;
  bowling.runs += runs;
  bowling.overRuns += runs;
  // A wide costs the bowler a run, and with it a maiden, but is no ball faced and gives the batter
  // nothing.
  if (isWide) {
    innings.extras += runs;
    return;
  }
  innings.balls++;
  bowling.balls++;
  if (innings.balls % 6 === 0) {
    if (!bowling.overRuns) bowling.maidens++;
    bowling.overRuns = 0;
  }
  batting.balls++;
  batting.runs += runs;
  if (runs === 4) batting.fours++;
  if (runs === 6) batting.sixes++;
  if (out) {
    innings.wickets++;
    if (out.how !== 'run out') bowling.wickets++;
    batting.out = out.how === 'bowled' ? `b ${bowler.short}` : `${out.how} (${out.fielder?.short})`;
  }
  innings.striker = batter;
}

function pointsOf(innings: Innings[], balls: Ball[], starters: Set<number>) {
  const points = new Points();
  for (const id of starters) points.add(id, 'In the starting line-up', 4);
  for (const { batting, bowling } of innings) {
    for (const { player, runs, fours, sixes, out } of batting.values()) {
      // A starter's 52 with four fours and two sixes comes to 72: 4 + 52 + 4 + 8, and 4 for the
      // half-century is not enough, as that brings 8, less the 4 if not in the line-up.
      points.add(player.id, 'Runs', runs, runs);
      if (fours) points.add(player.id, 'Fours', fours, fours);
      if (sixes) points.add(player.id, 'Sixes', sixes * 2, sixes);
      if (runs >= 50) points.add(player.id, runs >= 100 ? 'Century' : 'Half-century', runs >= 100 ? 16 : 8);
      if (out && !runs) points.add(player.id, 'Out without a run', -2);
    }
    for (const { player, wickets } of bowling.values()) {
      if (wickets) points.add(player.id, 'Wickets', wickets * 25, wickets);
      if (wickets >= 4) points.add(player.id, 'Four wickets and more', wickets >= 5 ? 16 : 8);
    }
  }
  // Read from the balls, since an innings keeps the fielder only as text.
  for (const { out } of balls) {
    if (out?.how === 'caught' && out.fielder) points.add(out.fielder.id, 'Catches', 8);
    if (out?.how === 'run out' && out.fielder) points.add(out.fielder.id, 'Run-outs', 12);
  }
  return points;
}

export function cricketGame(home: Club, away: Club, ...keys: (string | number)[]): Game {
  const luck = dice(...keys);
  const eleven: [number, number][] = [
    [1, 4],
    [3, 1],
    [4, 2],
    [2, 4],
  ];
  const [first, second] = luck.chance(0.5) ? [home, away] : [away, home];
  const elevens = [first, second].map((club) => pickStarters(club, eleven, luck.roll)) as [
    Player[],
    Player[],
  ];
  const starters = new Set(elevens.flat().map(({ id }) => id));
  const balls = play(elevens[0], elevens[1], luck);
  const breakAfter = balls.findIndex(({ innings }) => innings === 1);

  const bowledBy = (elapsed: number) => {
    const slots = Math.max(0, Math.floor(elapsed / BALL_TIME));
    // With 120 balls in the first innings, slots 120 to 136 all show 120 balls, and slot 137 shows
    // 121.
    if (slots <= breakAfter) return slots;
    return Math.min(balls.length, Math.max(breakAfter, slots - BREAK_BALLS));
  };

  return {
    length: (balls.length + BREAK_BALLS) * BALL_TIME,
    starters,
    at(elapsed): Board {
      const bowled = balls.slice(0, bowledBy(elapsed));
      const innings: [Innings, Innings] = [emptyInnings(first), emptyInnings(second)];
      for (const ball of bowled) count(innings[ball.innings], ball);
      const [one, two] = innings;
      const side = ({ club, runs, wickets, balls: count }: Innings) =>
        `${club.short} ${runs}/${wickets} (${overs(count)})`;
      const hasSecondBegun = bowled.length > breakAfter;
      const isOver = bowled.length === balls.length;
      const current = hasSecondBegun ? two : one;
      const ahead = one.runs > two.runs ? first : second;
      return {
        // Lists show the last part alone while a match is live: whoever is batting.
        score: hasSecondBegun ? `${side(one)} : ${side(two)}` : `${second.short} yet to bat : ${side(one)}`,
        points: pointsOf(innings, bowled, starters),
        innings,
        miniScore: isOver ? undefined : miniScore(current),
        winner: isOver ? (one.runs === two.runs ? 'draw' : ahead) : undefined,
      };
    },
  };
}

function miniScore({ batting, bowling, striker, bowler, thisOver }: Innings) {
  // A batter is known only after facing a ball, so there can be fewer than two here.
  const batsmen = [...batting.values()]
    .filter(({ out }) => !out)
    .sort((a, b) => Number(b.player === striker) - Number(a.player === striker))
    .slice(0, 2)
    .map(({ player, runs, balls }) => ({ dname: player.short, runs, balls }));
  const bowlers = [...bowling.values()]
    .filter(({ player }) => player === bowler)
    .map(({ player, wickets, runs, balls }) => ({
      dname: player.short,
      wickets,
      runs,
      overs: Number(overs(balls)),
    }));
  return { batsmen, bowlers, thisOvers: thisOver };
}
