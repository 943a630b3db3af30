/*
 * Works out the highest-scoring team it can find for a fixture at a given moment. It gathers
 * several starting lineups, improves each by single exchanges and keeps the best; the result is
 * cached per points object and then turned into the answer with its player details. The search
 * climbs step by step rather than trying every combination.
 */
import type { UltimateTeam } from '@/core/records/teams';
import type { Millis } from '@/core/records/units';
import { faultOfTeam } from './checkTeam';
import { type Lineup, pickLineup, scoreOf } from './crowd';
import type { Fixture } from './fixtures';
import type { Points } from './games';
import { FOOTBALL_NOTE, squadPlayer } from './squads';
import { playing } from './substitutions';
import { creditsOf } from './teamRules';
import type { World } from './World';

/** The same players with the best two as captains. */
function led({ playerIds }: Pick<Lineup, 'playerIds'>, points: Points): Lineup {
  // Sorts a copy, highest first: points of 10, 40 and 25 make the 40 captain and the 25
  // vice-captain. Ties keep lineup order, and a player without points counts as 0.
  const [captainId = 0, viceCaptainId = 0] = playerIds.toSorted(
    (one, other) => (points.get(other) ?? 0) - (points.get(one) ?? 0),
  );
  return { playerIds, captainId, viceCaptainId, substituteIds: [] };
}

/** Exchanges one player after the other, for as long as the rules allow a better one. */
function improved(fixture: Fixture, lineup: Lineup, points: Points): Lineup {
  const pointsOf = (id: number) => points.get(id) ?? 0;
  const score = scoreOf(lineup, points);
  // Weakest player first, against the strongest replacements first. Each accepted exchange starts
  // over from the new lineup; because the score must strictly rise, the recursion ends.
  for (const out of lineup.playerIds.toSorted((one, other) => pointsOf(one) - pointsOf(other))) {
    const better = fixture.squad
      .filter(({ id }) => pointsOf(id) > pointsOf(out) && !lineup.playerIds.includes(id))
      .sort((one, other) => pointsOf(other.id) - pointsOf(one.id));
    for (const { id } of better) {
      // Captains are chosen anew, since the newcomer may outscore both.
      const next = led({ playerIds: lineup.playerIds.map((each) => (each === out ? id : each)) }, points);
      if (scoreOf(next, points) > score && !faultOfTeam(fixture, next))
        return improved(fixture, next, points);
    }
  }
  return lineup;
}

function bestLineup(world: World, fixture: Fixture, now: Millis): Lineup {
  const { points } = fixture.board(now);
  const pointsOf = ({ id }: { id: number }) => points.get(id) ?? 0;
  const crowd = world.crowd(fixture);
  const scores = crowd.scores(now);
  const first = scores.reduce((best, score, index) => (score > (scores[best] as number) ? index : best), 0);
  // Two views of worth: 60 points for 10 credits lead by points, but 45 for 7 lead per credit.
  const picked = [
    pickLineup(fixture, pointsOf),
    pickLineup(fixture, (player) => pointsOf(player) / creditsOf(player, fixture.sport)),
  ];
  // Starting from the crowd's leader and the users' own teams keeps the result from scoring below
  // them.
  const known = [
    ...picked.map((lineup) => led(lineup, points)),
    crowd.lineup(first),
    ...world.teams.filter(({ matchId }) => matchId === fixture.id).map((team) => playing(fixture, team)),
  ];
  return known
    .map((lineup) => improved(fixture, lineup, points))
    .reduce((best, lineup) => (scoreOf(lineup, points) > scoreOf(best, points) ? lineup : best));
}

/**
 * An entry holds only while the number of teams, counted over all matches, is unchanged; weak keys
 * let it go with its points.
 */
const found = new WeakMap<Points, { teams: number; lineup: Lineup }>();

/** The best team by the points so far: nobody in the match has a better one. */
export function ultimateTeam(world: World, fixture: Fixture, now: Millis): UltimateTeam {
  const { points } = fixture.board(now);
  const teams = world.teams.length;
  const known = found.get(points);
  const best = known?.teams === teams ? known.lineup : bestLineup(world, fixture, now);
  found.set(points, { teams, lineup: best });
  // Players come in fixture order, not lineup order.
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
