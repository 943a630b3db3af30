import type { MatchListReply, MatchRecord } from '@/core/records/matches';
import type { Phone, Service } from './phone';

export const MATCHES = 1000;
/** Milliseconds between two pushes: 50 a second. */
export const PUSH_EVERY = 20;
const FIRST_ID = 500_000;

const idOf = (index: number, sport = 1) => sport * FIRST_ID + index;
export const tileOf = (index: number) => `match-entry-${idOf(index)}`;

/** The service's lists, with many live matches that are each like one of its own. */
function manyLive({ matches, ...reply }: MatchListReply): MatchListReply {
  const live = matches[2];
  const many = Array.from({ length: MATCHES }, (_, index) => {
    const like = live[index % live.length] as MatchRecord;
    return { ...like, matchId: idOf(index, like.sportsType), isJoined: false, joinedContests: 0 };
  });
  return { ...reply, matches: { ...matches, 2: many } };
}

export async function openManyMatches(phone: Phone, service: Service) {
  const { page } = phone;
  await page.route(/getAllMatches|getMatches/, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: manyLive(await response.json()) });
  });
  await phone.openLobby(service);
  await page.getByTestId('live').tap();
  await page.getByTestId(tileOf(0)).waitFor();
}

/** Pushes for as long as the work takes. */
export async function whileSending<Result>(send: (pushes: number) => void, work: () => Promise<Result>) {
  let pushes = 0;
  const timer = setInterval(() => {
    send(pushes);
    pushes += 1;
  }, PUSH_EVERY);
  const result = await work();
  clearInterval(timer);
  return { result, pushes };
}

/** Pushes scores; `pick` says which match is next. */
export const whilePushing = <Result>(
  { world }: Service,
  pick: (pushes: number) => number,
  work: () => Promise<Result>,
) =>
  whileSending((pushes) => {
    const matchPlayerStats = { matchId: idOf(pick(pushes)) };
    // A tile shows the second innings.
    const inningsScores = `HIM 180/6 (20) : ARV ${pushes + 1}/3 (14.2)`;
    world.send({ type: 'liveMatchUpdate', sportsType: 1, matchPlayerStats, inningsScores });
  }, work);

export const anywhere = () => Math.floor(Math.random() * MATCHES);
export const inView = (pushes: number) => pushes % 5;
