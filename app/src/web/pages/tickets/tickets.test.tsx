/*
 * Checks the tickets code in three parts: the row values of one pass, the reactions to page
 * messages, and the paging of usePasses against a mocked getUserTickets. The paging tests share
 * the mock `ask`, which is reset before each of them. They drive the hook through openList, whose
 * helpers wrap focus changes and end-of-list calls in act so that replies have settled before
 * anything is expected.
 */
import { act, renderHook } from '@testing-library/react-native';
import { playApi } from '@/core/api/testing/playApi';
import type { UserPass } from '@/core/records/money';
import { REQUIRED_URL_KEYS, UrlRegistry } from '@/core/urls/UrlRegistry';
import { topToasts } from '@/ui/toast/topToasts';
import { passRows } from './passRows';
import { ticketsAnswer } from './ticketsAnswer';
import { usePasses } from './usePasses';

/**
 * Months count from 0, so 0 is January and 8 is September. lastUsedTime is left out, which is what
 * gives the 'N/A' row.
 */
const pass: UserPass = {
  name: 'Weekend',
  ticketName: 'Entry',
  issuedOn: new Date(2021, 0, 5, 15, 4).getTime(),
  status: 2,
  ticketsIssued: 5,
  ticketsRemaining: 3,
  expiryTime: new Date(2021, 8, 23, 0, 30).getTime(),
  contestName: 'Mega',
};

test('a pass in words', () => {
  const values = passRows(pass, 9).map(({ value }) => value);
  expect(values).toEqual([
    '09',
    'Weekend',
    'Entry',
    'Jan 5th, 2021 03:04 PM',
    'Active',
    'N/A',
    2,
    3,
    'Sep 23rd, 2021 12:30 AM',
    'Mega',
  ]);
  // arrayContaining ignores order and the other rows; what counts here is that 10 gets no padding
  // and that status 0 reads as expired.
  expect(passRows({ ...pass, status: 0 }, 10).map(({ value }) => value)).toEqual(
    expect.arrayContaining(['10', 'Expired']),
  );
});

describe('the tickets page', () => {
  const own = 'https://www.zorvani.example/pages/tickets.html';
  const device = { deviceHeight: 844, deviceWidth: 390, userAgent: 'phone' };
  // All required keys get the same address, so the rows below can use `own` as a page of the
  // service whichever key is looked at.
  beforeAll(() => UrlRegistry.setUrls(Object.fromEntries(REQUIRED_URL_KEYS.map((key) => [key, own]))));

  // The string "7" is numeric and so gets 'null', but it does not close the page, because the type
  // is compared strictly. Text that does not parse, a type that is absent or not numeric, and a
  // foreign address all give an empty reaction.
  test.each([
    ['{"type":1}', own, { answer: JSON.stringify({ type: 2, data: device }) }],
    ['{"type":5}', own, { answer: '{"type":6,"data":{}}' }],
    ['{"type":7}', own, { answer: '{"type":8,"data":{}}', isLeaving: true }],
    ['{"type":3}', own, { answer: 'null' }],
    ['{"type":"7"}', own, { answer: 'null' }],
    ['{"type":"seven"}', own, {}],
    ['{}', own, {}],
    ['half', own, {}],
    ['{"type":7}', 'https://elsewhere.example/', {}],
  ])('%s from %s', (text, pageUrl, reaction) => {
    expect(ticketsAnswer({ text, pageUrl, canGoBack: false }, device)).toEqual(reaction);
  });
});

describe('the list of passes', () => {
  const ask = jest.fn();
  beforeEach(() => {
    ask.mockReset();
    playApi({ getUserTickets: ask });
  });
  // Plays a server that holds `count` passes. With 25, offset 20 and limit 10 give min(10, 5) = 5
  // passes; an offset past the end is held at 0.
  const has = (count: number) => async (offset: number, limit: number) =>
    Array.from({ length: Math.max(0, Math.min(limit, count - offset)) }, () => pass);

  async function openList() {
    const { result, rerender } = renderHook(usePasses, { initialProps: true });
    // Lets the first request, started by the mount effect, settle.
    await act(async () => {});
    return {
      result,
      async comeBack() {
        rerender(false);
        rerender(true);
        await act(async () => {});
      },
      reachEnd: () =>
        act(async () => {
          // The second call comes before the first has its reply and must start no request of its
          // own.
          result.current.loadMore();
          // A list may report its end twice.
          result.current.loadMore();
        }),
    };
  }

  // 25 ends with a short page of 5. 20 fills two pages exactly, so a third, empty reply is needed
  // to learn that the list is over.
  test.each([
    [25, [0, 10, 20]],
    [20, [0, 10, 20]],
    [0, [0]],
  ])('%i passes are asked for at %j', async (count, offsets) => {
    ask.mockImplementation(has(count));
    const { result, reachEnd } = await openList();
    // Four rounds are more than any row needs, so a request made after the end would show up among
    // the offsets.
    for (let times = 0; times < 4; times += 1) await reachEnd();
    expect(ask.mock.calls.map(([offset]) => offset)).toEqual(offsets);
    expect(result.current).toMatchObject({ isLoading: false, isRefreshing: false });
    expect(result.current.tickets).toHaveLength(count);
  });

  test('one that was bought on another screen is there when the user comes back', async () => {
    ask.mockImplementation(has(12));
    const { result, reachEnd, comeBack } = await openList();
    await reachEnd();
    ask.mockImplementation(has(13));
    // Coming back leaves the first ten passes; the next page then brings the other three.
    await comeBack();
    await reachEnd();
    expect(result.current.tickets).toHaveLength(13);
  });

  test('a refusal is shown, a lost request is not, and both can be asked for again', async () => {
    ask.mockResolvedValueOnce({ errorCode: 5, errorMessage: 'Not now' });
    const { result, reachEnd } = await openList();
    expect(topToasts.current()).toMatchObject({ text: 'Not now', durationMs: 8000 });
    // Neither failure marks the list as complete, so each reachEnd asks again at offset 0.
    ask.mockRejectedValueOnce(new Error('lost'));
    await reachEnd();
    expect(result.current).toMatchObject({ isLoading: false, isRefreshing: false, tickets: [] });
    ask.mockImplementation(has(3));
    await reachEnd();
    expect(result.current.tickets).toHaveLength(3);
    topToasts.show({ text: '', durationMs: 0 });
  });
});
