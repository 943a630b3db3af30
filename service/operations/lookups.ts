/*
 * Turns ids from requests into fixtures and contests, or ends the request with a 404 refusal.
 */
import { Refusal } from '../http/operation';
import type { Contest } from '../world/contests';
import type { Fixture } from '../world/fixtures';
import type { World } from '../world/World';

export function fixtureOf(world: World, matchId: number): Fixture {
  const fixture = world.fixture(matchId);
  if (!fixture) throw new Refusal(404, 'This match is not available');
  return fixture;
}

export function contestOfMatch(world: World, matchId: number, contestId: number): Contest {
  const contest = world.contest(contestId);
  // An unknown contest gives undefined here, so one comparison refuses both a missing contest and
  // one of another match.
  if (contest?.fixture.id !== matchId) throw new Refusal(404, 'This contest is not available');
  return contest;
}
