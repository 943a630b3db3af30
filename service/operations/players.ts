/*
 * Answers the request for one cricketer's statistics. The handler finds the match and the player
 * in it, then gathers that player's finished cricket fixtures and turns each into a row of figures
 * with inMatch. Two kinds of figures are joined in the answer: careerOf works the three formats
 * out from the player's form, while seriesOf adds up the rows that belong to the series of the
 * match. The clock is read once, so the filter and the boards agree on what is over.
 */
import type { PlayerProfile } from '@/core/records/players';
import type { CricketForm, SquadPlayer } from '@/core/records/teams';
import { type Answers, operation, Refusal } from '../http/operation';
import { flag, number } from '../http/shape';
import type { Player } from '../world/clubs';
import type { Fixture } from '../world/fixtures';
import { battingOf, bowls, formOf, LATEST, scoresOf } from '../world/form';
import { squadPlayer } from '../world/squads';
import { fixtureOf } from './lookups';

/**
 * Stands in gameType beside the values of FORMATS, since the series line shares its lists with the
 * career lines.
 */
const SERIES = 6;
/** T20, one-day and test. */
const FORMATS = [
  { gameType: 1, innings: 48 },
  { gameType: 2, innings: 31 },
  { gameType: 3, innings: 12 },
];

type Career = PlayerProfile['careerStatistics'];
/**
 * Taken from what inMatch returns, so a figure added there can be used in the sums without a
 * second declaration.
 */
type Played = ReturnType<typeof inMatch>;

/**
 * Scales the form up to each format. The wickets count as taken over LATEST matches, so they are
 * multiplied by innings / LATEST.
 */
function careerOf(player: Player, { strikeRate, wickets, economy }: CricketForm): Career {
  return {
    batting: FORMATS.map(({ gameType, innings }) => {
      // The number of innings asked from scoresOf is also the divisor of the average, so the two
      // must stay equal.
      const batting = battingOf(scoresOf(player, innings, gameType));
      return { gameType, innings, ...batting, average: ratio(batting.runs, innings), strikeRate };
    }),
    bowling: FORMATS.map(({ gameType, innings }) => {
      const taken = Math.round((wickets * innings) / LATEST);
      // A bowler is given 18 balls an innings, so 48 innings make 864 balls. Others get 0, which
      // also turns their best bowling into a dash.
      const balls = bowls(player) ? innings * 18 : 0;
      // Economy is runs for six balls. With economy 8, 864 balls cost 1152 runs, and 36 wickets
      // give an average of 32.
      const average = ratio((economy * balls) / 6, taken);
      const bestBowling = balls ? `${Math.min(taken, Math.ceil(wickets / 2))}/21` : '-';
      return { gameType, innings, wickets: taken, average, economy, balls, bestBowling };
    }),
  };
}

const sum = (played: Played[], figure: 'ballsFaced' | 'wicketsTaken' | 'runsGiven' | 'ballsBowled') =>
  played.reduce((total, match) => total + match[figure], 0);
/**
 * Rounds to two decimals, so 100 by 3 gives 33.33. A divisor of 0 gives 0 instead of Infinity or
 * NaN, which covers a player without wickets, balls or matches.
 */
const ratio = (value: number, by: number) => (by ? Math.round((value * 100) / by) / 100 : 0);

/** What the player has done in the series of the match. */
function seriesOf(seriesName: string, played: Played[]): Career {
  const batting = battingOf(played.map((match) => match.runs));
  const wickets = sum(played, 'wicketsTaken');
  // Most wickets come first, and fewer runs decide a tie: 3/20 goes before 3/31. Without matches
  // this is undefined, which the optional chaining below allows for.
  const best = played.toSorted((a, b) => b.wicketsTaken - a.wicketsTaken || a.runsGiven - b.runsGiven)[0];
  const line = { gameType: SERIES, seriesName, innings: played.length };
  return {
    batting: [
      {
        ...line,
        ...batting,
        average: ratio(batting.runs, played.length),
        strikeRate: ratio(batting.runs * 100, sum(played, 'ballsFaced')),
      },
    ],
    bowling: [
      {
        ...line,
        wickets,
        average: ratio(sum(played, 'runsGiven'), wickets),
        economy: ratio(sum(played, 'runsGiven') * 6, sum(played, 'ballsBowled')),
        balls: sum(played, 'ballsBowled'),
        bestBowling: best?.ballsBowled ? `${best.wicketsTaken}/${best.runsGiven}` : '-',
      },
    ],
  };
}

function inMatch(fixture: Fixture, { id, selectedBy }: SquadPlayer, now: number) {
  const { points, innings = [] } = fixture.board(now);
  // Takes the first innings in which the player has an entry. A player who did not bat or bowl
  // falls back to zeros below.
  const batting = innings.map((side) => side.batting.get(id)).find(Boolean);
  const bowling = innings.map((side) => side.bowling.get(id)).find(Boolean);
  return {
    seriesId: fixture.series.id,
    matchName: `${fixture.home.short} vs ${fixture.away.short}`,
    runs: batting?.runs ?? 0,
    ballsFaced: batting?.balls ?? 0,
    wicketsTaken: bowling?.wickets ?? 0,
    runsGiven: bowling?.runs ?? 0,
    ballsBowled: bowling?.balls ?? 0,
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
      // The cast rests on the sport check above.
      const form = formOf(found, 1) as CricketForm;
      // Fixtures are matched by object identity, so they have to share the same player objects.
      // Their order is kept, and the last LATEST of them are shown in reverse at the end.
      const played = world
        .fixtures(1)
        .filter(({ players }) => players.includes(found))
        .filter((other) => other.phase(now) === 'over')
        .map((other) => inMatch(other, player, now));
      const { id: seriesId, name: seriesName } = fixture.series;
      const career = careerOf(found, form);
      const series = seriesOf(
        seriesName,
        played.filter((match) => match.seriesId === seriesId),
      );
      return {
        playerName: player.name,
        roleName: player.roleName,
        teamName: player.teamName,
        battingStyle: playerId % 4 ? 'Right-hand' : 'Left-hand',
        bowlingStyle: playerId % 3 ? 'Medium pace' : 'Off spin',
        nationality: 'Velmora',
        careerStatistics: {
          batting: [...series.batting, ...career.batting],
          bowling: [...series.bowling, ...career.bowling],
        },
        lastNMatchStatistics: form,
        matchwiseStatistics: played.slice(-LATEST).reverse(),
      };
    },
  ),
} satisfies Answers;
