/*
 * Covers how stored texts are parsed and how the configuration text is built. The parsers report
 * failures through the connected ports, so a mock `track` is connected before each test and
 * disconnected after it.
 */
import { connectPorts } from '@/core/ports';
import { JSONParse } from './CommonUtils';
import { getConfigData } from './LoginReg';
import { parseSecretJSON } from './parseSecretJSON';

const track = jest.fn();
let disconnect: () => void;
beforeEach(() => {
  track.mockClear();
  // Connected anew for each test, so that a call counted in one test can't come from another.
  disconnect = connectPorts({ track, journeyDetails: () => ({}) });
});
afterEach(() => disconnect());

test('text that does not parse is reported with its content, a secret one without', () => {
  // The closing brace is missing, so `JSON.parse` throws.
  const damaged = '{"ssid":"secret"';
  expect(JSONParse(damaged)).toBeNull();
  expect(track.mock.calls).toEqual([['GENERIC', 'JSON_PARSE_ERROR', damaged]]);

  track.mockClear();
  expect(parseSecretJSON(damaged)).toBeNull();
  expect(track).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(track.mock.calls)).not.toContain('secret');
});

test('null is a value, not a failure', () => {
  expect(JSONParse('null')).toBeNull();
  expect(JSONParse('{"a":1}')).toEqual({ a: 1 });
  // A parsed `null` and a failure both return null; only the missing report tells them apart.
  expect(track).not.toHaveBeenCalled();
});

test('the configuration text', () => {
  const checkLogin = {
    loggedIn: true,
    ssid: 's',
    user_id: 7,
    userId: 7,
    mobile: '9876543210',
    loginId: 'me',
    isCashPlayer: false,
    pathc_unique: 'true' as const,
  };
  // Compared as one string, so the order of the keys counts too; the missing last argument comes
  // out as an empty `deeplinkData`.
  expect(getConfigData(checkLogin, null, { apiUrls: {} }, 'ftprimary', undefined, undefined)).toBe(
    '{"hmsData":null,"userParams":{"userId":7,"phoneNo":"9876543210","usernameChanged":"true"},' +
      '"zkData":{"apiUrls":{}},"appFlavor":"lumbrel_primary","ssid":"s","isCashPlayer":false,"deeplinkData":{}}',
  );
  expect(getConfigData(checkLogin, null, {}, 'ft_primary', 'agent', {})).toContain(
    '"appFlavor":"tq_primary"',
  );
});
