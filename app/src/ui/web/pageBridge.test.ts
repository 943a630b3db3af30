/*
 * Checks how texts posted by a page reach the owner's rows and how answers are written back. A
 * case wraps its text with `from`, which adds the address of the sending page, and passes it to
 * `answerPage` or `answerPageEvent` with a jest mock as the row. The platform is a flag shared by
 * the module, so the event case sets it before it sends.
 */
import { answerPage, answerPageEvent, pageAnswer } from './pageBridge';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer names only when they
 * begin with `mock`. The flag is read at each call, so a test can change platform halfway.
 */
const mockPlatform = { isIOS: false };
jest.mock('@/core/platformName', () => ({ isIOS: () => mockPlatform.isIOS }));

const page = 'https://www.zorvani.example/page';
const from = (text: string, pageUrl = page) => ({ text, pageUrl, canGoBack: false });

test('a message reaches its row only as JSON with a number for its type, and only from a page of ours', () => {
  const row = jest.fn();
  const rows = { 5: row };
  for (const text of ['{"type":"5"}', '{"type":6}', '{"type":null}', '[5]', 'null', '5', '', '{"type":5']) {
    answerPage(from(text), rows, page);
  }
  answerPage(from('{"type":5}', 'https://evil.example/'), rows, page);
  expect(row).not.toHaveBeenCalled();
  answerPage(from('{"type":5}'), rows, page);
  expect(row).toHaveBeenCalledTimes(1);
});

test.each([
  ['{"type":5,"data":"{\\"a\\":1}"}', { fields: { a: 1 }, data: '{"a":1}' }],
  ['{"type":5,"data":"no record"}', { fields: null, data: 'no record' }],
  ['{"type":5,"data":{"url":"x"}}', { fields: null, data: { url: 'x' } }],
  ['{"type":5}', { fields: null, data: undefined }],
])('%s', (text, request) => {
  const row = jest.fn();
  answerPage(from(text), { 5: row }, page);
  expect(row).toHaveBeenCalledWith(request);
});

test('an answer carries a record and not its text; without data it has no such field', () => {
  expect(pageAnswer(4, { a: 1 })).toBe('{"type":4,"data":{"a":1}}');
  expect(pageAnswer(304)).toBe('{"type":304}');
  expect(pageAnswer(306, '')).toBe('{"type":306,"data":""}');
});

test('iPhones get events encoded twice; for Android the same text is none', () => {
  // Two decodings give back this JSON with `100%25` intact; a third would turn it into `100%`.
  const text = JSON.stringify({ evtName: 'triggerCTA', args: ['DEEPLINK', 'https://a.example/?b=100%25'] });
  const encoded = encodeURIComponent(encodeURIComponent(text));
  const triggerCTA = jest.fn();
  const tell = (message: string, pageUrl = page) =>
    answerPageEvent(from(message, pageUrl), { triggerCTA }, page);

  mockPlatform.isIOS = false;
  tell(encoded);
  tell(text, 'https://evil.example/');
  // Every object inherits `toString`, so this name finds a row unless the lookup is limited to own
  // keys.
  tell('{"evtName":"toString"}');
  expect(triggerCTA).not.toHaveBeenCalled();
  tell(text);
  mockPlatform.isIOS = true;
  tell(encoded);
  // The last escape is cut short, so decoding throws, the event becomes null and the count stays
  // at two.
  tell('%E0%A4%A');
  expect(triggerCTA).toHaveBeenCalledTimes(2);
  expect(triggerCTA).toHaveBeenLastCalledWith({
    evtName: 'triggerCTA',
    callbackId: undefined,
    args: ['DEEPLINK', 'https://a.example/?b=100%25'],
  });
});
