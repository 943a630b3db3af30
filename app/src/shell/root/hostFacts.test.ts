/*
 * Runs findConfiguration against hosts that answer well, badly or not at all, and checks whether
 * the host's text or the login's is taken.
 */
import { NativeCommunication } from '@/shell/services/native/NativeCommunication';
import { findConfiguration } from './hostFacts';

jest.mock('@/core/constants/flavour', () => ({
  BUILD_BUNDLE_TYPE: 'ORIGINAL',
  ORIGINAL_BUNDLE: 'ORIGINAL',
}));
jest.mock('@/shell/services/native/NativeCommunication', () => ({ NativeCommunication: {} }));

type Ask = typeof NativeCommunication.getConfigData;

/**
 * The id may be a number or text, since a host's '5' must count as the login's 5.
 */
const of = (userId: number | string) => JSON.stringify({ userParams: { userId }, ssid: 'session' });
const LOGIN = of(5);

test.each<[string, Ask, string]>([
  ['that keeps one', (answer) => answer('{"ssid":"kept"}'), '{"ssid":"kept"}'],
  ["that keeps its user's", (answer) => answer(of('5')), of('5')],
  ["that still keeps another user's", (answer) => answer(of(6)), LOGIN],
  ['that keeps none', (answer) => answer(''), LOGIN],
  ['that keeps a damaged one', (answer) => answer('{"ssid":'), LOGIN],
  ['that fails', (_, fail) => fail('no'), LOGIN],
  ['that is silent', () => {}, LOGIN],
])('the configuration of a host %s', async (_, getConfigData, expected) => {
  jest.useFakeTimers();
  NativeCommunication.getConfigData = getConfigData;
  const take = jest.fn();
  findConfiguration(LOGIN, take);
  // The silent host calls neither callback, so its fallback has to come from a timer within these
  // 4,000 ms.
  await jest.advanceTimersByTimeAsync(4_000);
  // Comparing the whole call list also proves that take ran exactly once.
  expect(take.mock.calls).toEqual([[expected]]);
});
