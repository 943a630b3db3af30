import type { SquadPlayer } from '@/core/records/teams';
import type { Millis } from '@/core/records/units';
import { pictureUrl } from '../http/addresses';
import type { Player } from './clubs';
import { dice } from './dice';
import type { Fixture } from './fixtures';
import { creditsOf, roleRuleOf } from './teamRules';

/** How many matches make up a player's form. */
export const LATEST = 5;

export const FOOTBALL_NOTE = 'Points are given for 90 minutes and stoppage time, not for extra time.';

/** What somebody has scored, innings by innings: all that is told of it adds up. */
export function scoresOf({ id, skill }: Player, innings: number, ...keys: (string | number)[]) {
  const { roll } = dice('innings', id, ...keys);
  return Array.from({ length: innings }, () => Math.floor(-Math.log(1 - roll()) * (8 + skill * 34)));
}

export const battingOf = (scores: readonly number[]) => ({
  runs: scores.reduce((sum, score) => sum + score, 0),
  highestScore: Math.max(0, ...scores),
  num100s: scores.filter((score) => score >= 100).length,
  num50s: scores.filter((score) => score >= 50 && score < 100).length,
});

export function formOf(player: Player, sport: number): SquadPlayer['lastNMatchStatistics'] {
  const { id, skill } = player;
  const { int } = dice('form', id);
  const good = (most: number) => Math.round(most * (0.2 + skill * 0.8));
  if (sport === 1) {
    const { runs, num100s, num50s } = battingOf(scoresOf(player, LATEST, 'form'));
    return {
      runs,
      num100s,
      num50s,
      strikeRate: 100 + good(60),
      wickets: good(8),
      economy: 9.5 - good(4),
    };
  }
  if (sport === 2) {
    return {
      totalPoints: good(70),
      successfulTackles: good(14),
      successfulRaids: good(30),
      superTackles: good(3),
      superRaids: good(4),
    };
  }
  return {
    minutesPlayed: good(450),
    penaltiesSaved: 0,
    cleanSheets: int(0, 2),
    goalsConceded: int(0, 6),
    goals: good(4),
    assists: good(4),
    tackles: good(18),
    goodPasses: good(190),
    shotsOnTarget: good(9),
  };
}

/** Playing, not playing, or on the bench, as the better ones of the rest are. */
function selectionOf({ game, players }: Fixture, { id, clubId, skill }: Player): 1 | 2 | 3 {
  if (game.starters.has(id)) return 1;
  const rest = players.filter((player) => player.clubId === clubId && !game.starters.has(player.id));
  return rest.filter((player) => player.skill > skill).length < rest.length / 2 ? 3 : 2;
}

export function squadPlayer(fixture: Fixture, player: Player, now: Millis): SquadPlayer {
  const { sport, game, home, away } = fixture;
  const { id, name, short, role, clubId, skill } = player;
  const rule = roleRuleOf(player, sport);
  const liked = 0.25 + 0.75 * skill;
  const isStarter = game.starters.has(id);
  const hasBegun = now >= fixture.startsAt;
  const isNew = id % 11 === 5;
  return {
    id,
    name,
    dName: short,
    sportsType: sport,
    role,
    roleName: rule.name,
    roleOrder: rule.order,
    teamName: (clubId === home.id ? home : away).short,
    teamId: clubId,
    credits: creditsOf(player, sport),
    points: hasBegun ? (fixture.board(now).points.get(id) ?? 0) : Math.round(skill * 400),
    selectedBy: Math.round(liked * (isStarter ? 92 : 25)),
    selCapPerc: Math.round(skill * skill * 40),
    selVcPerc: Math.round(skill * 22),
    isTopPlayer: skill > 0.9,
    // Nobody has taken a picture of everybody, and newcomers have no form yet.
    imgURL: id % 7 === 3 ? '' : pictureUrl(`player/${id}`),
    selectionStatus: fixture.hasLineups(now) ? selectionOf(fixture, player) : undefined,
    isLastMatchPlayed: !isNew && skill > 0.25,
    playerPerformanceDO: isNew
      ? undefined
      : { overAllValue: 1 + Math.round(skill * 8) / 2, currentValue: 1 + Math.round(liked * 8) / 2 },
    lastNMatchStatistics: isNew ? undefined : formOf(player, sport),
  };
}
