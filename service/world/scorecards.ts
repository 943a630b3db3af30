/*
 * Turns a match, as it stands at a given moment, into the scorecard record of its sport. Sport 1
 * lists innings with their batting and bowling; the others have one board per club, which divides
 * the players into starters and the rest and breaks their points down by action. The figures come
 * from the fixture's board at that time, and nothing is kept between calls.
 */
import type { FullScorecard, PlayerScoreLine, TeamScoreboard } from '@/core/records/scores';
import type { Millis } from '@/core/records/units';
import type { Club, Player } from './clubs';
import { type Innings, overs } from './cricket';
import type { Fixture } from './fixtures';
import { ASSISTS, CLEAN_SHEETS, GOALS } from './football';
import type { Points } from './games';
import { SUCCESSFUL_RAIDS, SUCCESSFUL_TACKLES } from './kabaddi';
import { roleRuleOf } from './teamRules';

const hundredths = (value: number) => Math.round(value * 100) / 100;
/**
 * 45 runs from 32 balls make 270 / 32 = 8.4375, shown as 8.44. Before the first ball the rate is 0
 * rather than a division by zero.
 */
const perOver = (runs: number, balls: number) => (balls ? hundredths((runs * 6) / balls) : 0);

type InningsCard = NonNullable<FullScorecard['fullScoreCard']>['teamScoreInfo'][number];

/**
 * Batting and bowling are read in the order in which players were entered, which becomes the order
 * of the lines.
 */
const inningsCard = ({ club, runs, wickets, balls, extras, batting, bowling }: Innings): InningsCard => ({
  teamId: club.id,
  teamName: club.name,
  score: runs,
  wickets,
  overs: Number(overs(balls)),
  runRate: perOver(runs, balls),
  extras,
  batsmanScores: [...batting.values()].map(({ player, out, ...figures }) => ({
    playerId: player.id,
    id: player.id,
    dname: player.short,
    status: out || 'not out',
    runs: figures.runs,
    balls: figures.balls,
    fours: figures.fours,
    sixes: figures.sixes,
    strikeRate: figures.balls ? hundredths((figures.runs * 100) / figures.balls) : 0,
  })),
  bowlerScores: [...bowling.values()].map(({ player, ...figures }) => ({
    playerId: player.id,
    id: player.id,
    dname: player.short,
    overs: Number(overs(figures.balls)),
    maiden: figures.maidens,
    runs: figures.runs,
    wickets: figures.wickets,
    economyRate: perOver(figures.runs, figures.balls),
  })),
});

function playerLine({ sport }: Fixture, player: Player, points: Points): PlayerScoreLine {
  const { id, short } = player;
  const actions = points.actionsOf(id).map(([action, { value, points: earned }]) => {
    // Points by action go out as text with one decimal, 4 as "4.0", whereas the total below stays
    // a number.
    return [action, { value, points: earned.toFixed(1) }] as const;
  });
  const count = (action: string) => points.count(id, action);
  return {
    playerId: id,
    playerDName: short,
    roleName: roleRuleOf(player, sport).name,
    totalPoints: points.get(id) ?? 0,
    scoreBreakup: Object.fromEntries(actions),
    ...(sport === 2
      ? { successfulRaids: count(SUCCESSFUL_RAIDS), successfulTackles: count(SUCCESSFUL_TACKLES) }
      : { goals: count(GOALS), assists: count(ASSISTS), cleenSheets: count(CLEAN_SHEETS) }),
  };
}

function scoreboard(fixture: Fixture, club: Club, now: Millis): TeamScoreboard {
  const { points, events } = fixture.board(now);
  // Called once with true and once with false, so each player of the club lands in exactly one
  // list, in the club's order.
  const lines = (isStarter: boolean) =>
    club.players
      .filter(({ id }) => fixture.game.starters.has(id) === isStarter)
      .map((player) => playerLine(fixture, player, points));
  return {
    teamDName: club.short,
    starters: lines(true),
    nonStarters: lines(false),
    allEvents: events?.get(club),
  };
}

/** The whole card of a match that has begun. */
export function fullScorecard(fixture: Fixture, now: Millis): FullScorecard {
  const { sport, home, away } = fixture;
  if (sport === 1) {
    // An innings appears once somebody is entered as batting. If the board has no innings, the
    // card has an empty list instead of failing.
    const begun = fixture.board(now).innings?.filter(({ batting }) => batting.size) ?? [];
    return { sportsType: sport, fullScoreCard: { teamScoreInfo: begun.map(inningsCard) } };
  }
  // Home comes first, whichever club leads.
  const teams: [TeamScoreboard, TeamScoreboard] = [
    scoreboard(fixture, home, now),
    scoreboard(fixture, away, now),
  ];
  // Sport 1 has returned above, so what isn't 2 here is 3.
  return sport === 2
    ? { sportsType: sport, kabaddiFullScoreboard: { teams } }
    : { sportsType: sport, footballFullScoreboard: { teams } };
}
