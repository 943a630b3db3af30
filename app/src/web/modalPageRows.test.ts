import { keyValueStore } from '@kestrinauth/storage/keyValueStore';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { hostRequest } from '@/shell/services/native/hostRequest';
import { answerPage } from '@/ui/web/pageBridge';
import { modalPageRows } from './modalPageRows';
import { pageAddress } from './pageAddress';

const mockPlatform = { isAndroid: true };
jest.mock('@/core/platformName', () => ({
  isAndroid: () => mockPlatform.isAndroid,
  isIOS: () => !mockPlatform.isAndroid,
}));
jest.mock('@/shell/services/native/hostRequest', () => ({ hostRequest: jest.fn() }));
jest.mock('@/shell/services/deeplinks/DeepLinkManager', () => ({
  DeepLinkManager: { processDeeplink: jest.fn() },
}));
jest.mock('@kestrinauth/storage/keyValueStore', () => ({
  keyValueStore: { getItem: jest.fn(async () => 'draft'), setItem: jest.fn(async () => true) },
}));

const address = 'https://www.zorvani.example/page';
const askHost = jest.mocked(hostRequest);

function open(more: Partial<Parameters<typeof modalPageRows>[0]> = {}) {
  const heard: unknown[] = [];
  const rows = modalPageRows({
    post: (text) => heard.push(JSON.parse(text)),
    initData: () => ({ type: 2, data: { ssid: 'secret' } }),
    zones: () => ({ 101: ['kyc'] }),
    showPage: () => heard.push('shown'),
    onClose: () => heard.push('closed'),
    ...more,
  });
  return async (type: unknown, data?: object) => {
    heard.length = 0;
    const text = JSON.stringify({ type, data: data && JSON.stringify(data) });
    answerPage({ text, pageUrl: address, canGoBack: false }, rows, address);
    await new Promise(process.nextTick);
    return [...heard];
  };
}

beforeEach(() => {
  jest.clearAllMocks();
  mockPlatform.isAndroid = true;
  askHost.mockResolvedValue({ ok: true, values: ['{"pinCode":"560001"}'] });
});

test.each([
  [1, undefined, [{ type: 2, data: { ssid: 'secret' } }]],
  [3, undefined, [{ type: 4, data: { zoneDataList: [{ zone: '101', dataList: ['kyc'] }] } }, 'shown']],
  [5, undefined, [{ type: 6, data: {} }]],
  [7, undefined, ['closed']],
  [11, undefined, []],
  [31, undefined, ['closed']],
  [33, undefined, []],
  [35, undefined, ['shown']],
  [
    101,
    { permission: 2, originId: 101 },
    [{ type: 102, data: { success: true, permission: 2, originId: 5 } }],
  ],
  [101, { permission: 1, originId: 7 }, [{ type: 102, data: { success: true, permission: 1 } }]],
  [101, undefined, []],
  [301, undefined, [{ type: 302, data: { cachedData: 'draft', pinCode: '560001' } }]],
  [303, { cachedData: '{"city":"A"}' }, [{ type: 304 }]],
  [303, undefined, []],
  [305, undefined, []],
  [307, undefined, []],
  [12, undefined, []],
  ['7', undefined, []],
])('message %s with %j', async (type, data, answer) => {
  expect(await open()(type, data)).toEqual(answer);
});

test('the host decides on Android and is not asked on an iPhone', async () => {
  askHost.mockResolvedValue({ ok: false, error: 'no' });
  const ask = open();
  expect(await ask(101, { permission: 2, originId: 102 })).toEqual([]);
  expect(askHost).toHaveBeenCalledWith('PERMISSION', { permissionType: 2, originId: 6 });
  expect(await ask(301)).toEqual([{ type: 302, data: { cachedData: 'draft', pinCode: null } }]);
  askHost.mockClear();
  mockPlatform.isAndroid = false;
  expect(await ask(101, { permission: 2, originId: 102 })).toHaveLength(1);
  expect(askHost).not.toHaveBeenCalled();
});

test('whoever waits for the address is told before the page is', async () => {
  const order: string[] = [];
  const ask = open({ onAddressSaved: () => order.push('saved'), post: (text) => order.push(text) });
  await ask(305);
  expect(order).toEqual(['saved', '{"type":306,"data":""}']);
});

test('a draft that was not kept is not confirmed', async () => {
  jest.mocked(keyValueStore.setItem).mockResolvedValueOnce(false);
  expect(await open()(303, { cachedData: 'x' })).toEqual([]);
});

test('only links of the product close the page and are followed', async () => {
  const ask = open();
  expect(await ask(307, { url: 'https://evil.example/?zorvani' })).toEqual([]);
  expect(DeepLinkManager.processDeeplink).not.toHaveBeenCalled();
  const url = 'https://www.zorvani.example/lobby/';
  expect(await ask(307, { url })).toEqual(['closed']);
  expect(DeepLinkManager.processDeeplink).toHaveBeenCalledWith({ landingPageURL: url }, undefined);
});

test('the query is written as it is', () => {
  expect(pageAddress('https://a.example/p', { a: 1, b: 'x y&z' })).toBe('https://a.example/p?a=1&b=x y&z');
  expect(pageAddress('https://a.example/p', {})).toBe('https://a.example/p?');
  expect(pageAddress('https://a.example/p', null)).toBe('https://a.example/p');
  expect(pageAddress('', { a: 1 })).toBe('');
});
