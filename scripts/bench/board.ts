/*
 * Measures a leaderboard in two ways: the frames lost while 10,000 teams scroll, and what React
 * draws when pushes change the points of some of 100 teams. Each way opens a phone of its own,
 * with the leaderboard's answer replaced by made-up teams, and closes it at the end. Both stop the
 * ticking of the shared service's world and leave it stopped, so figures that need a moving world
 * have to be taken before these.
 */
import type { ContestLeaderboardPage, LeaderboardEntry } from '@/core/records/scores';
import { type Figure, percent } from './figure';
import { Phone, type Service } from './phone';
import { framesOf } from './scrolling';

const MATCH = 10008;
const TEAMS = 10_000;
const PAGE = 100;
/** Milliseconds between two pushes: 10 a second. */
const PUSH_EVERY = 100;
const CHANGED = 20;
const TIME = 4000;
const SETTLING = 2000;

/**
 * Points fall by 0.01 from rank to rank: the first team has 900, the 10,000th 800.01. Prizes go by
 * TEAMS and not by count, so on a board of 100 every team has one.
 */
const teams = (count: number): LeaderboardEntry[] =>
  Array.from({ length: count }, (_, at) => ({
    teamId: at + 1,
    rank: at + 1,
    totalScore: 900 - at / 100,
    username: `Player${at}`,
    teamName: 'Team 1',
    prizeAmount: at < TEAMS / 2 ? 500 : 0,
  }));

/** The leaderboard of a live match with so many teams, all of them loaded. The world around it stands still. */
async function openBoard(service: Service, count: number) {
  const phone = await Phone.start();
  const { page } = phone;
  service.world.tick = () => {};
  // The wait begins before the taps that lead to the request, or it could miss it. The request's
  // body tells which contest was opened, and the pushes must name that one.
  const asked = page.waitForRequest(/getLeaderBoard/);
  await page.route(/getLeaderBoard/, (route) => {
    const json: Partial<ContestLeaderboardPage> = { leaderboard: teams(count), pagingToken: 'more' };
    return route.fulfill({ json });
  });
  await phone.openLobby(service);
  await page.getByTestId('live').tap();
  await page.getByTestId(`match-entry-${MATCH}`).tap();
  await page.getByTestId('leaderboard-cta').first().tap();
  const { contestId } = (await asked).postDataJSON();
  await page.getByTestId('ot-1').waitFor();
  // Rows out of sight come after those in view.
  await page.waitForTimeout(SETTLING);
  // Slowed only now, so that opening the board doesn't take four times the work.
  await phone.slowDown();
  return { phone, contestId: Number(contestId) };
}

/** Through thousands of teams, beside the lobby's list in the same run. */
async function scrolling(service: Service, lobbyLost: number): Promise<Figure> {
  const { phone } = await openBoard(service, TEAMS);
  const { lost } = await framesOf(phone);
  await phone.stop();
  return {
    figure: `Frames lost: a leaderboard of ${TEAMS} teams scrolling`,
    value: percent(lost),
    floor: `${percent(lobbyLost)} (the lobby's list)`,
    aim: 'no more',
    isOk: lost <= lobbyLost,
  };
}

/**
 * The prefix is the one that the script in the page gives to rows of a leaderboard; a match of the
 * lobby starts with its status instead.
 */
const isTeam = (row: string) => row.startsWith('team ');

type Draw = { rows: string[]; others: string[] };

/** Some of the teams in view score with each push; nobody's rank moves. */
async function redraws(service: Service): Promise<Figure[]> {
  const { phone, contestId } = await openBoard(service, PAGE);
  const leaderboard = teams(PAGE);
  let pushes = 0;
  await phone.ask('startDraws()');
  const timer = setInterval(() => {
    pushes += 1;
    for (let at = 0; at < CHANGED; at++) {
      // A window of 20 teams moves over the first 40 by one place a push: push 1 changes places 1
      // to 20, push 25 changes 25 to 39 and then 0 to 4.
      const team = leaderboard[(pushes + at) % (CHANGED * 2)] as LeaderboardEntry;
      team.totalScore += 0.5;
    }
    const pagingToken = `after ${pushes}`;
    service.world.send({ type: 'leaderboard', matchId: MATCH, contestId, leaderboard, pagingToken });
  }, PUSH_EVERY);
  await phone.page.waitForTimeout(TIME);
  clearInterval(timer);
  const draws = await phone.ask<Draw[]>('stopDraws()');
  await phone.stop();
  // The lobby below counts its seconds meanwhile.
  const ofPushes = draws.filter(({ rows }) => rows.some(isTeam));
  // A team counts once for each update of React that draws it, so the same team drawn by two
  // updates counts twice.
  const rows = ofPushes.flatMap((draw) => draw.rows.filter(isTeam)).length;
  const others = ofPushes.flatMap((draw) => draw.others).length;
  // After 39 pushes 780 teams have changed, and 780 rows drawn make a ratio of 1. Fewer pass too,
  // but none at all fails, since then no push was seen to have an effect.
  return [
    {
      figure: 'Teams drawn for pushed points',
      value: String(rows),
      floor: `${pushes * CHANGED} changed`,
      ratio: rows / (pushes * CHANGED),
      aim: '1',
      isOk: rows > 0 && rows <= pushes * CHANGED,
    },
    { figure: '  Anything else drawn with them', value: String(others), aim: '0', isOk: others === 0 },
  ];
}

export const boardFigures = async (service: Service, lobbyLost: number): Promise<Figure[]> => [
  await scrolling(service, lobbyLost),
  ...(await redraws(service)),
];
