import { ApiWrapper } from '../api/ApiWrapper';
import { service } from './FakeService';
import { stored, storedSecurely } from './memoryStores';

/** Import this before anything else: it puts a test on a phone of its own, with empty stores and a stopped clock. */
jest.mock('../api/postJson', () => jest.requireActual('./FakeService'));
jest.mock('../storage/keyValueStore', () => jest.requireActual('./memoryStores'));
jest.mock('../storage/secureStore', () => jest.requireActual('./memoryStores'));
jest.mock('../native/phone', () => jest.requireActual('./androidPhone'));
jest.mock('../native/RNKestrinAuth', () => jest.requireActual('./androidPhone'));
jest.mock('../device/deviceFacts', () => jest.requireActual('./androidPhone'));

beforeEach(() => {
  jest.useFakeTimers();
  stored.clear();
  storedSecurely.clear();
  service.reset();
  ApiWrapper.registerApp({
    hostName: 'https://play.test',
    altHostName: 'https://play.test',
    userAgent: 'test',
  });
});
afterEach(() => jest.useRealTimers());
