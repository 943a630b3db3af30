import type { ApiAppSettings } from './ApiAppSettings';
import { type ApiBase, createApiBase } from './ApiBase';
import { type ApiNative, createApiNative } from './ApiNative';
import { type CarromApi, createCarromApi } from './CarromApi';

/** A browser build has no host, so it lacks what only a phone offers. */
type MainApi = ApiBase & Partial<Omit<ApiNative, keyof ApiBase>>;

let mainApi: MainApi | undefined;
let carromApi: CarromApi | undefined;

/** Holds the API objects. They are replaced when the app registers, so read them at each call. */
export const ApiWrapper = {
  /** Missing until the app has registered; what may run earlier has to test for it. */
  get Api(): MainApi {
    return mainApi as MainApi;
  },

  /** Android only. */
  get CarromApi(): CarromApi | undefined {
    return carromApi;
  },

  registerApp(settings: ApiAppSettings) {
    const { logger, platform } = settings;
    logger.log('ApiWrapper::registerApp::start', settings);
    mainApi =
      platform === 'android' || platform === 'ios' ? createApiNative(settings) : createApiBase(settings);
    if (platform === 'android') carromApi = createCarromApi(settings);
    logger.log('ApiWrapper::registerApp::End', mainApi);
  },
};
