import type { PlayerProfile } from '@/core/records/players';
import type { CricketForm, SquadPlayer } from '@/core/records/teams';
import { pictureUrl } from '../http/addresses';
import { type Answers, operation, Refusal } from '../http/operation';
import { flag, number } from '../http/shape';
import type { Fixture } from '../world/fixtures';
import { squadPlayer } from '../world/squads';
import { fixtureOf } from './lookups';

const LATEST = 5;
const FORMATS = [
  { gameType: 1, innings: 48 },
  { gameType: 2, innings: 31 },
];

/** A whole career, in proportion to the latest matches. */
function careerOf({ runs, strikeRate, wickets, economy }: CricketForm): PlayerProfile['careerStatistics'] {
  const average = Math.round(runs / LATEST);
  const highestScore = average * 2 + 9;
  return {
    batting: FORMATS.map((format) => ({
      ...format,
      runs: average * format.innings,
      average,
      highestScore,
      strikeRate,
      num100s: highestScore < 100 ? 0 : 2,
      num50s: highestScore < 50 ? 0 : 7,
    })),
    bowling: FORMATS.map((format) => ({
      ...format,
      wickets: wickets * 6,
      average: 24,
      economy,
      balls: format.innings * 18,
      bestBowling: `${Math.ceil(wickets / 2)}/21`,
    })),
  };
}

function inMatch(fixture: Fixture, { id, selectedBy }: SquadPlayer, now: number) {
  const { points, innings = [] } = fixture.board(now);
  const batting = innings.map((side) => side.batting.get(id)).find(Boolean);
  const bowling = innings.map((side) => side.bowling.get(id)).find(Boolean);
  return {
    matchName: `${fixture.home.short} vs ${fixture.away.short}`,
    runs: batting?.runs ?? 0,
    ballsFaced: batting?.balls ?? 0,
    wicketsTaken: bowling?.wickets ?? 0,
    runsGiven: bowling?.runs ?? 0,
    selectedPercentage: selectedBy,
    points: points.get(id) ?? 0,
  };
}

export const playerAnswers = {
  '/api/lobbyApi/players/v1/getPlayerStatistics': operation(
    { matchId: number, playerId: number, getSeriesLifeTimeStats: flag },
    ({ world, body: { matchId, playerId } }) => {
      const now = world.now();
      const fixture = fixtureOf(world, matchId);
      const found = fixture.players.find(({ id }) => id === playerId);
      // Only cricketers have one.
      if (!found || fixture.sport !== 1) throw new Refusal(404, 'This player has no profile');
      const player = squadPlayer(fixture, found, now);
      const form = player.lastNMatchStatistics as CricketForm;
      const played = world
        .fixtures(1)
        .filter(({ players }) => players.includes(found))
        .filter((other) => other.phase(now) === 'over');
      return {
        playerName: player.name,
        roleName: player.roleName,
        teamName: player.teamName,
        battingStyle: playerId % 4 ? 'Right-hand' : 'Left-hand',
        bowlingStyle: playerId % 3 ? 'Medium pace' : 'Off spin',
        nationality: 'Velmora',
        careerStatistics: careerOf(form),
        lastNMatchStatistics: form,
        matchwiseStatistics: played.slice(-LATEST).map((other) => inMatch(other, player, now)),
      };
    },
  ),
  '/api/dvk/ups/getUserProfile': operation({ multiPlayerGameType: number }, ({ user }) => ({
    userId: user.id,
    loginid: user.loginId,
    imgUrl: pictureUrl('expert/1'),
    stats: { totalMatchPlayed: 0, totalMatchWon: 0, winPerc: 0 },
  })),
} satisfies Answers;
