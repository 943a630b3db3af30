/*
 * Checks that `SplitTest` falls back to fixed answers and otherwise follows its rules. The rules
 * live in module state, so each test sets them through `withRules` before it asks.
 */
import { SplitTest } from './SplitTest';

const withRules = (abParams: Parameters<typeof SplitTest.initialize>[2]) =>
  SplitTest.initialize({ userId: 5 }, { attributes: { club: 'gold' } }, abParams, '');

test('without a rule, or with one that fails, each question has its fixed answer', () => {
  const answers = () => [SplitTest.getMinAmountFTD(), SplitTest.getTicketStoreAB(), SplitTest.showVipInfo()];
  withRules({});
  expect(answers()).toEqual([1, false, false]);
  // Every object inherits the name `constructor`, so it must not pass for an evaluator. The
  // constant 1 is a valid answer, but a journey that shows no VIP info.
  withRules({
    getMinAmountFTD: { func: 'userBucket' },
    ticketStore: { func: 'constructor' },
    boostersAndVIPJourney: { func: 'constant', params: { value: 1 } },
  });
  expect(answers()).toEqual([1, false, false]);
});

test('a rule answers from its parameters, the user and the feature data', () => {
  withRules({
    getMinAmountFTD: { func: 'attribute', params: { name: 'club', values: { gold: 50 }, otherwise: 10 } },
    ticketStore: { func: 'userBucket', params: { buckets: [false, true] } },
    boostersAndVIPJourney: { func: 'constant', params: { value: 4 } },
  });
  expect([SplitTest.getMinAmountFTD(), SplitTest.getTicketStoreAB()]).toEqual([50, true]);
  expect([SplitTest.showVipInfo(), SplitTest.showPerksOrCoinsInfo()]).toEqual([true, true]);
  // Without feature data the attribute `club` is gone, so the rule gives its `otherwise`, 10.
  SplitTest.setHmsData(null);
  expect(SplitTest.getMinAmountFTD()).toBe(10);
});
