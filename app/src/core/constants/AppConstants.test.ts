/*
 * Checks two things that hold only across groups of constants: a shared configuration object, and
 * link patterns that still work when joined.
 */
import { AppConstants } from './AppConstants';

test('a value that the configuration sets shows under both names of its group', () => {
  const { Config, LegacyEnums } = AppConstants;
  // Put back at the end, because the object is shared with later tests.
  const former = Config.TOOLTIP_TIMEOUT;
  Config.TOOLTIP_TIMEOUT = 5000;
  expect(LegacyEnums.Config.TOOLTIP_TIMEOUT).toBe(5000);
  Config.TOOLTIP_TIMEOUT = former;
});

test('an invitation keeps its code when the link patterns are joined into one', () => {
  const joined = new RegExp(Object.values(AppConstants.DeepLink.REGEX).join('|'));
  for (const rest of ['', '/more?utm_source=a']) {
    // Index 1 is the first capture group of the whole joined pattern.
    expect(joined.exec(`https://host.example/lobby/contests/invite/AB12CD${rest}`)?.[1]).toBe('AB12CD');
  }
  expect(joined.exec('https://host.example/lobby/contests/123')?.[0]).toBe('lobby/contests/123');
});
