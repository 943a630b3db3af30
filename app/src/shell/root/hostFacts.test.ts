import { NativeCommunication } from '@/shell/services/native/NativeCommunication';
import { findConfiguration } from './hostFacts';

jest.mock('@/core/constants/flavour', () => ({
  BUILD_BUNDLE_TYPE: 'ORIGINAL',
  ORIGINAL_BUNDLE: 'ORIGINAL',
}));
jest.mock('@/shell/services/native/NativeCommunication', () => ({ NativeCommunication: {} }));

type Ask = typeof NativeCommunication.getConfigData;

test.each<[string, Ask, string]>([
  ['that keeps one', (answer) => answer('{"ssid":"kept"}'), '{"ssid":"kept"}'],
  ['that keeps none', (answer) => answer(''), 'handed over'],
  ['that keeps a damaged one', (answer) => answer('{"ssid":'), 'handed over'],
  ['that fails', (_, fail) => fail('no'), 'handed over'],
  ['that is silent', () => {}, 'handed over'],
])('the configuration of a host %s', async (_, getConfigData, expected) => {
  jest.useFakeTimers();
  NativeCommunication.getConfigData = getConfigData;
  const take = jest.fn();
  findConfiguration('handed over', take);
  await jest.advanceTimersByTimeAsync(4_000);
  expect(take.mock.calls).toEqual([[expected]]);
});
