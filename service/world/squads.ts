import type { SquadPlayer, UltimateTeam } from '@/core/records/teams';
import type { Millis } from '@/core/records/units';
import { pictureUrl } from '../http/addresses';
import type { Player } from './clubs';
import { pickLineup, scoreOf } from './crowd';
import { dice } from './dice';
import type { Fixture } from './fixtures';
import { creditsOf, roleRuleOf } from './teamRules';

export const FOOTBALL_NOTE = 'Points are given for 90 minutes and stoppage time, not for extra time.';

export function formOf({ id, skill }: Player, sport: number): SquadPlayer['lastNMatchStatistics'] {
  const { int } = dice('form', id);
  const good = (most: number) => Math.round(most * (0.2 + skill * 0.8));
  if (sport === 1) {
    return {
      runs: good(260),
      num100s: int(0, 1),
      num50s: good(3),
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

/** The best team that anybody could have picked, by the points so far. */
export function ultimateTeam(fixture: Fixture, now: Millis): UltimateTeam {
  const { points } = fixture.board(now);
  const best = pickLineup(fixture, ({ id }) => points.get(id) ?? 0);
  const players = fixture.players.filter(({ id }) => best.playerIds.includes(id));
  return {
    matchId: fixture.id,
    totalPoints: scoreOf(best, points),
    players: players.map((player) => ({
      ...squadPlayer(fixture, player, now),
      isCaptain: player.id === best.captainId,
      isViceCaptain: player.id === best.viceCaptainId,
    })),
    rulesDisclaimer: fixture.sport === 3 ? FOOTBALL_NOTE : undefined,
  };
}
