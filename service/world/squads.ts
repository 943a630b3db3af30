/*
 * Turns a player of a match into the record of a squad list. squadPlayer takes fixed facts from
 * the player and the team rules, and what changes with the moment, points and selection, from the
 * fixture. Popularity is a share among all players, so it is reckoned for a whole match at once
 * and kept per fixture.
 */
import type { SquadPlayer } from '@/core/records/teams';
import type { Millis } from '@/core/records/units';
import { pictureUrl } from '../http/addresses';
import type { Player } from './clubs';
import type { Fixture } from './fixtures';
import { formOf } from './form';
import { creditsOf, roleRuleOf, teamRules } from './teamRules';

export const FOOTBALL_NOTE = 'Points are given for 90 minutes and stoppage time, not for extra time.';

type Popularity = Pick<SquadPlayer, 'selectedBy' | 'selCapPerc' | 'selVcPerc'>;
/**
 * Keyed weakly by the fixture object, so an entry can go when its fixture does. The shares don't
 * depend on the time, so an entry is never renewed.
 */
const popularities = new WeakMap<Fixture, Map<number, Popularity>>();

/** In how many of a match's teams each player is: all teams together have their places filled, and one captain each. */
function popularityIn(fixture: Fixture): Map<number, Popularity> {
  const known = popularities.get(fixture);
  if (known) return known;
  const { players, game, sport } = fixture;
  // Splits the places by liking, in percent: 22 equally liked players and 11 places give 1 * 11 *
  // 100 / 22 = 50 each. Rounding can move the sum a little off.
  const shares = (places: number, liking: (player: Player) => number) => {
    const total = players.reduce((sum, player) => sum + liking(player), 0);
    return (player: Player) => Math.round((liking(player) * places * 100) / total);
  };
  const liked = ({ id, skill }: Player) => (0.25 + 0.75 * skill) * (game.starters.has(id) ? 0.92 : 0.25);
  const selectedBy = shares(teamRules[sport].size, liked);
  // High powers draw the captaincy to the best: a skill of 0.5 keeps about 3% of its liking here,
  // and 12.5% for the vice-captain.
  const selCapPerc = shares(1, (player) => liked(player) * player.skill ** 5);
  const selVcPerc = shares(1, (player) => liked(player) * player.skill ** 3);
  const popularity = new Map(
    players.map((player) => [
      player.id,
      { selectedBy: selectedBy(player), selCapPerc: selCapPerc(player), selVcPerc: selVcPerc(player) },
    ]),
  );
  popularities.set(fixture, popularity);
  return popularity;
}

/** Playing, not playing, or on the bench, as the better ones of the rest are. */
function selectionOf({ game, players }: Fixture, { id, clubId, skill }: Player): 1 | 2 | 3 {
  if (game.starters.has(id)) return 1;
  const rest = players.filter((player) => player.clubId === clubId && !game.starters.has(player.id));
  // If 5 of a side don't start and differ in skill, those with 0, 1 or 2 better ones among them
  // stay below 2.5 and get 3; the last two get 2.
  return rest.filter((player) => player.skill > skill).length < rest.length / 2 ? 3 : 2;
}

/** Those of the season so far, and from the start those of the match. */
function pointsOf(fixture: Fixture, { id, skill }: Player, now: Millis) {
  // A skill of 0.8 shows as 320 points before the start; after it, a player without scores has 0.
  if (now < fixture.startsAt) return Math.round(skill * 400);
  return (fixture.hasScores(now) && fixture.board(now).points.get(id)) || 0;
}

export function squadPlayer(fixture: Fixture, player: Player, now: Millis): SquadPlayer {
  const { sport, home, away } = fixture;
  const { id, name, short, role, clubId, skill } = player;
  const rule = roleRuleOf(player, sport);
  const liked = 0.25 + 0.75 * skill;
  // Ids 5, 16, 27 and so on are newcomers. The others are rated in steps of a half: a skill of 0.6
  // gives 3.5 overall and, as liked is then 0.7, a current value of 4.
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
    points: pointsOf(fixture, player, now),
    ...(popularityIn(fixture).get(id) as Popularity),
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
