/*
 * Times how soon another list of contests shows after a tap on a filter tag, in a match with 5000
 * contests and with new join counts pushed every 20 ms. The contests are copies of the service's
 * own under consecutive ids, and the pushes count through the same ids to reach them.
 */
import type { ContestListResponse, ContestRecord } from '@/core/records/contests';
import { type Figure, median, ms } from './figure';
import { whileSending } from './manyMatches';
import { Phone, type Service } from './phone';

const CONTESTS = 5000;
const FIRST_ID = 900_000;
/** Contests that one push speaks of. */
const CHANGED = 20;
const ROUNDS = 50;
const PATIENCE = 100;
const SETTLING = 2000;
const CARD = 'newContestCard';

const tags = ['Hot', 'ALL'].map((name) => `newContestScreenFilterTag-${name}`);

/** The service's contests many times over. */
function manyContests({ contests, ...reply }: ContestListResponse): ContestListResponse {
  const many = Array.from({ length: CONTESTS }, (_, index) => {
    // With 3 contests from the service, copies 0, 3 and 6 are alike except for their ids, which
    // have to differ for a push to reach one card.
    const like = contests[index % contests.length] as ContestRecord;
    return { ...like, contestId: FIRST_ID + index, contestTemplateId: FIRST_ID + index };
  });
  return { ...reply, contests: many };
}

/** Taps on the tags of a match with thousands of contests, while teams join them. */
export async function contestTapFigures(service: Service): Promise<Figure[]> {
  const phone = await Phone.start();
  const { page } = phone;
  await page.route(/v1\/getContests$/, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: manyContests(await response.json()) });
  });
  await phone.openLobby(service);
  const match = page.locator('[data-testid^="match-entry-"]').first();
  // The id is the last part of the test id: match-entry-500007 gives 500007.
  const matchId = Number((await match.getAttribute('data-testid'))?.split('-').at(-1));
  await match.tap();
  await page.getByTestId(`${CARD}-${FIRST_ID}`).waitFor();
  await page.waitForTimeout(SETTLING);
  await phone.slowDown();

  const join = (pushes: number) => {
    const contests = Array.from({ length: CHANGED }, (_, at) => {
      // Each push takes the next 20 ids and starts over at the end: push 0 has 900,000 to 900,019,
      // and push 250 has them again.
      const id = FIRST_ID + ((pushes * CHANGED + at) % CONTESTS);
      return { contestTemplateId: id, contestId: id, joined: pushes };
    });
    service.world.send({ type: 'joinCounts', matchId, contests });
  };
  // Measured once, before the pushes begin, so the tags must stay where they are through all the
  // rounds.
  const places = await Promise.all(tags.map((tag) => phone.centreOf(tag)));
  const { result: times } = await whileSending(join, async () => {
    const taken: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      // The tags take turns because a tap counts as answered once a card stands in view that
      // wasn't there before. A second tap on the same tag could change nothing and would wait out
      // the page's limit of 3000 ms.
      for (const place of places) {
        taken.push(await phone.tapTab(place, CARD));
        // Waits until nothing has scrolled for 300 ms; this is no part of the time taken.
        await phone.ask('settled()');
      }
    }
    return taken;
  });
  await phone.stop();
  const late = times.filter((time) => time > PATIENCE).length;
  return [
    {
      figure: `${times.length} taps on the tags of ${CONTESTS} contests while teams join: answered after ${PATIENCE} ms`,
      value: String(late),
      aim: '0',
      isOk: late === 0,
    },
    { figure: '  Median and slowest', value: `${ms(median(times))}, ${ms(Math.max(...times))}` },
  ];
}
