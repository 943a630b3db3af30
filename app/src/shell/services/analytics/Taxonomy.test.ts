/*
 * Drives a real TaxonomyClient with fake timers and a spied httpClient.post, and reads the result
 * from the bodies that were posted. Each test gets a new client, initialized against a fixed store
 * state and device, so buffers and journeys don't leak from one test to the next. Most tests queue
 * numbered events and compare the numbers in each batch, which shows order, loss and batch limits
 * at once. The remaining ones check how a record is put together, how journeys are carried, and
 * that bad events are dropped quietly.
 */
import { AppState } from 'react-native';
import { eventsOf, opener } from '@/analytics-events/eventKinds';
import { httpClient } from '@/core/api/httpClient';
import { journeyDetails, track } from '@/core/ports';
import type { MatchMap, MatchRecord } from '@/core/records/matches';
import { createAppStore } from '@/core/store/appStore';
import { Taxonomy, TaxonomyEvents, TaxonomyJourneys } from './Taxonomy';
import { TaxonomyClient } from './TaxonomyClient';

const device = {
  appVersion: '1.2.3',
  os: 'android',
  osVersion: '14',
  model: 'M',
  vendor: 'V',
  pixelRatio: 2,
  uniqueId: 'device-1',
  isTablet: false,
  isMobile: true,
  bundleVersion: '7',
};
const deviceInfo = { getInfo: () => device };
const initial = createAppStore().getState();
const configData = { ssid: 'session', userParams: { userId: 5 }, userAgent: 'agent' };
const state = {
  ...initial,
  root: { ...initial.root, configData },
  match: { ...initial.match, sportsType: 3 as const },
};
const store = { getState: () => state };

const event = eventsOf(TaxonomyJourneys.CONTEST);
/**
 * Copies n into str2, so a posted batch can be read back as a list of numbers. It destructures its
 * params, so queueing it without any throws while the record is built.
 */
const numbered = event('numbered', (_reader, { n }) => ({ str2: n }));

const post = jest.spyOn(httpClient, 'post');
/** The posted batches, without their wrapping. */
const posted = () =>
  post.mock.calls.map(([, body]) =>
    JSON.parse(String(body)).batchEvents.map((item: { fteventdata?: object }) => item.fteventdata ?? item),
  );
const numbers = (batch: { str2: number }[] | undefined) => batch?.map(({ str2 }) => str2);
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);

/**
 * Keeps the handlers registered for app state changes, so a test can call the latest one itself.
 */
const watch = jest.spyOn(AppState, 'addEventListener');
let client: TaxonomyClient;
const queueNumbers = (from: number, to: number) => {
  for (const n of range(from, to)) client.queue(numbered, { n });
};
/**
 * Equal to the client's flush interval, so one tick runs the timer once. The async variant also
 * lets promise callbacks run, which settles the mocked posts.
 */
const tick = () => jest.advanceTimersByTimeAsync(3000);

beforeEach(() => {
  // Must come before the client is initialized, or its interval would be created on the real
  // clock.
  jest.useFakeTimers();
  post.mockReset().mockResolvedValue({ status: 200 });
  client = new TaxonomyClient(TaxonomyEvents);
  client.initializeTaxonomy(store, deviceInfo, 'https://collector.test/trackdata');
});
afterEach(() => {
  // Done while the fake clock is still installed, because the interval belongs to it.
  client.destroyFlushTimer();
  jest.useRealTimers();
});

describe('posting', () => {
  test('nine wait for the timer, the tenth sends them all, an empty buffer sends nothing', async () => {
    await tick();
    expect(post).not.toHaveBeenCalled();
    queueNumbers(1, 9);
    expect(post).not.toHaveBeenCalled();
    await tick();
    // Nine events have just left by timer, so the buffer counts from zero again and event 19 is
    // the tenth.
    queueNumbers(10, 19);
    expect(posted().map(numbers)).toEqual([range(1, 9), range(10, 19)]);
    await tick();
    expect(post).toHaveBeenCalledTimes(2);
    expect(post.mock.calls[0]?.[2]?.headers).toEqual({
      'User-Agent': 'agent',
      'Content-Type': 'application/json',
    });
  });

  test('whoever leaves the app leaves no event behind', () => {
    queueNumbers(1, 3);
    watch.mock.lastCall?.[1]('background');
    // Checked without waiting: the client reaches the post in the same turn in which the handler
    // is called.
    expect(posted().map(numbers)).toEqual([range(1, 3)]);
  });

  test.each([
    ['in the order sent', [0, 1]],
    ['the later one first', [1, 0]],
  ])('two batches that fail, %s, come back in the order queued', async (_name, order) => {
    // Collects the reject function of each post, so the test decides which batch fails first.
    const fail: ((reason: Error) => void)[] = [];
    post.mockImplementation(() => new Promise((_resolve, reject) => fail.push(reject)));
    queueNumbers(1, 20);
    expect(posted().map(numbers)).toEqual([range(1, 10), range(11, 20)]);
    for (const index of order) fail[index]?.(new Error('offline'));
    await jest.advanceTimersByTimeAsync(0);
    post.mockReset().mockResolvedValue({ status: 200 });
    // Events 1 to 20 are back in the buffer and the limit is now 20. Event 21 pushes out event 1
    // and sends 2 to 21 at once; 22 to 25 leave with the timer.
    queueNumbers(21, 25);
    await tick();
    expect(posted().flatMap(numbers)).toEqual(range(2, 25));
  });

  test('behind two batches that nobody answers the newest twenty wait', async () => {
    const answers: (() => void)[] = [];
    post.mockImplementation(() => new Promise((resolve) => answers.push(() => resolve({ status: 200 }))));
    // Batches 1 to 10 and 11 to 20 take both places under way. The other thirty events stay in the
    // buffer, which keeps its newest twenty, 31 to 50.
    queueNumbers(1, 50);
    await tick();
    expect(posted().map(numbers)).toEqual([range(1, 10), range(11, 20)]);
    expect(post.mock.calls[0]?.[2]?.timeout).toBeGreaterThan(0);
    // One answer frees one place, so the next timer run can send what waits.
    answers[0]?.();
    await tick();
    expect(posted().map(numbers).slice(2)).toEqual([range(31, 50)]);
  });

  test('after a long outage the newest twenty go out at once', async () => {
    post.mockRejectedValue(new Error('offline'));
    for (const n of range(1, 25)) {
      client.queue(numbered, { n });
      await jest.advanceTimersByTimeAsync(0);
    }
    // The first post goes at event 10. Its failure raises the limit to 20, so the second goes at
    // event 20, and then each of 21 to 25 finds a full buffer: 1 + 1 + 5 = 7.
    expect(post).toHaveBeenCalledTimes(7);
    post.mockReset().mockResolvedValue({ status: 200 });
    await tick();
    expect(posted().map(numbers)).toEqual([range(6, 25)]);
  });

  test('an event that refers to itself does not hold back the others', async () => {
    const loop: { self?: object } = {};
    loop.self = loop;
    // JSON.stringify throws on a cycle, so the sender has to leave this event out and write the
    // rest.
    client.queue(numbered, { n: loop });
    client.queue(numbered, { n: 2 });
    await tick();
    expect(posted().map(numbers)).toEqual([[2]]);
  });

  test('started again, it keeps one timer and what waits', async () => {
    queueNumbers(1, 2);
    client.initializeTaxonomy(store, deviceInfo, '');
    queueNumbers(3, 3);
    await tick();
    expect(posted().map(numbers)).toEqual([[1, 2, 3]]);
    expect(jest.getTimerCount()).toBe(1);
  });
});

describe('a record', () => {
  const only = async () => {
    await tick();
    return posted()[0][0];
  };

  test('the preparation yields to the overrides, those to the enrichment, and the journey comes last', async () => {
    // The same fields are set at several stages on purpose: str5 by pre and enrich, userId by pre
    // and the override, appSessionId by the override and enrich. Whichever value survives shows
    // the order of the merge.
    const contested = {
      ...event('label', () => ({ event: 'enriched', appSessionId: 'enriched', str1: 'mine', str5: 'late' })),
      pre: () => ({ userId: 'prepared', str5: 'early', str9: 'mine' }),
    };
    client.queue(contested, {}, { userId: 'override', ssid: 'override' });
    expect(await only()).toMatchObject({
      event: 'enriched',
      appSessionId: 'enriched',
      userId: 'override',
      str1: {},
      str5: 'late',
      str9: 'mine',
    });
  });

  test('carries device, session and sport; empty overrides leave the store in place', async () => {
    client.queue(event('plain'), undefined, { userId: '', ssid: '' });
    // Compared with toEqual, so a field added to the record must be added here too. The channelId
    // follows the platform the tests run on and not device.os, which is why 2004 stands beside
    // android.
    expect(await only()).toEqual({
      osname: 'android',
      osversion: '14',
      ismobilephone: true,
      istablet: false,
      app_version: '1.2.3',
      model: 'M',
      vendor: 'V',
      displayppi: 2,
      hardwareid: 'device-1',
      bundleVersion: '7',
      timestamp: expect.any(Number),
      event: 'plain',
      channelId: 2004,
      appSessionId: 'session',
      userId: 5,
      geo_latitude: '',
      geo_longitude: '',
      geoLocState: '',
      city: '',
      diagonalscreensize: '',
      ip: '',
      str9: { sportsType: 3, defaultSportsType: 1 },
      str1: {},
    });
  });
});

test('a reload of the lobby is reported with its matches, though it passes no params', async () => {
  // Lists 2 and 3 are empty, so the flattened result holds just match 7.
  const matches: MatchMap = { 1: [{ matchId: 7 } as MatchRecord], 2: [], 3: [] };
  const lobby = { ...state, match: { ...state.match, list: { ...state.match.list, matches } } };
  client.initializeTaxonomy({ getState: () => lobby }, deviceInfo, '');
  track('MATCHCENTER', 'T_LOAD_OF_LOBBY');
  await tick();
  expect(posted()).toEqual([
    [expect.objectContaining({ event: 'load_of_lobby', str4: [expect.objectContaining({ match_id: 7 })] })],
  ]);
});

describe('journeys', () => {
  const { CONTEST } = TaxonomyJourneys;

  test('an opener is never posted, but later events and requests carry its journey', async () => {
    expect(journeyDetails(CONTEST)).toEqual({});
    client.queue(opener(CONTEST, 'start', 'from a test'));
    const first = journeyDetails(CONTEST);
    expect(first).toEqual({
      initiation_point: 'from a test',
      journeyId: expect.stringMatching(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/),
    });
    // Queued between two openers, so it must carry the first journey, while the event after the
    // second opener carries the new one.
    client.queue(event('next'));
    client.queue(opener(CONTEST, 'start', 'from a test'));
    client.queue(event('last'));
    const second = journeyDetails(CONTEST);
    expect(second.journeyId).not.toBe(first.journeyId);
    await tick();
    expect(posted()[0].map(({ str1 }: { str1: object }) => str1)).toEqual([first, second]);
  });

  test('without its params an initiator uses its fixed point, or opens nothing', () => {
    client.queue(TaxonomyEvents.CONTESTS.T_CONTEST_LOADED_ON_MATCH_CLICK_INITIATOR);
    const point = 'CONTEST_LOADED_ON_CLICK_INSIDE_MATCH_LOBBY';
    expect(client.getJourneyDetails(CONTEST).initiation_point).toBe(point);
    // Opens nothing for this contest, so the journey of the event before it stays in place.
    client.queue(TaxonomyEvents.CONTESTS.T_CONTEST_NON_VIP_OVERLAY_OPENED, { contestId: 1 });
    expect(client.getJourneyDetails(CONTEST).initiation_point).toBe(point);
  });
});

test('what cannot be built is dropped without a word to the feature', async () => {
  // The first four calls fail in different ways: missing params, no definition, an unknown name,
  // and the shared Taxonomy instance, which nothing here initializes. Only the last event is
  // posted.
  client.queue(numbered);
  client.queue(undefined as never);
  track('GENERIC', 'NO_SUCH_EVENT');
  Taxonomy.queue(numbered, { n: 1 });
  track('GENERIC', 'JSON_PARSE_ERROR', '{"half');
  await tick();
  expect(posted()).toEqual([[expect.objectContaining({ event: 'JSON_PARSE_ERROR', str7: '{"half' })]]);
});
