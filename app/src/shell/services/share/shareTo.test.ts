/*
 * Checks which address `shareTo` opens for each platform and messenger, and that a failed opening
 * comes back as false instead of an exception. `Linking` and the native module are mocked, so
 * nothing leaves the test.
 */
import { Linking, Platform } from 'react-native';
import { NativeCommunication } from '../native/NativeCommunication';
import { shareTo } from './shareTo';

jest.mock('../native/NativeCommunication', () => ({ NativeCommunication: { sendSMS: jest.fn() } }));

// The mocked `sendSMS` is shared by the cases, so its calls must not carry over.
beforeEach(() => jest.clearAllMocks());
afterEach(() => jest.restoreAllMocks());

test.each([
  ['android', 'whatsapp', 'whatsapp://send?text=50%25%20off%3F%0A%E2%82%B95%20%26%20more'],
  ['ios', 'whatsapp', 'whatsapp://send?text=50%25%20off%3F%0A%E2%82%B95%20%26%20more'],
  ['android', 'sms', 'sms:?body=50%25%20off%3F%0A%E2%82%B95%20%26%20more'],
  ['ios', 'sms', 'sms:&body=50%25%20off%3F%0A%E2%82%B95%20%26%20more'],
] as const)('on %s the whole text reaches %s', async (platform, messenger, address) => {
  jest.replaceProperty(Platform, 'OS', platform);
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const sendSMS = jest.mocked(NativeCommunication.sendSMS);
  expect(await shareTo(messenger, '50% off?\n₹5 & more')).toBe(true);
  // Both call lists together hold one entry: the text went out once, by one way only.
  expect([...open.mock.calls, ...sendSMS.mock.calls]).toEqual([[address]]);
});

test('a phone without the messenger says so', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no activity'));
  expect(await shareTo('whatsapp', 'Join me')).toBe(false);
});
