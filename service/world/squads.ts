import type { SquadPlayer, UltimateTeam } from '@/core/records/teams';
import type { Millis } from '@/core/records/units';
import { pictureUrl } from '../http/addresses';
import type { Player } from './clubs';
import { pickLineup, scoreOf } from './crowd';
import { dice } from './dice';
import type { Fixture } from './fixtures';
import { creditsOf, roleRuleOf } from './teamRules';

export const FOOTBALL_NOTE = 'Points are given for 90 minutes and stoppage time, not for extra time.';

function formOf({ id, skill }: Player, sport: number): SquadPlayer['lastNMatchStatistics'] {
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

export function squadPlayer(fixture: Fixture, player: Player, now: Millis): SquadPlayer {
  const { sport, game, home, away } = fixture;
  const { id, name, short, role, clubId, skill } = player;
  const rule = roleRuleOf(player, sport);
  const liked = 0.25 + 0.75 * skill;
  const isStarter = game.starters.has(id);
  const hasBegun = now >= fixture.startsAt;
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
    imgURL: pictureUrl(`player/${id}`),
    selectionStatus: fixture.hasLineups(now) ? (isStarter ? 1 : 3) : undefined,
    isLastMatchPlayed: skill > 0.25,
    playerPerformanceDO: {
      overAllValue: 1 + Math.round(skill * 8) / 2,
      currentValue: 1 + Math.round(liked * 8) / 2,
    },
    lastNMatchStatistics: formOf(player, sport),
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
