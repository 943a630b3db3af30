import { Api as ApiConstants } from '../constants/Api';
import { LOG_MODULES, Logger } from '../logger';
import { journeyDetails } from '../ports';
import { ApiCacheHelper } from './ApiCacheHelper';
import { persistentStoreInstance } from './ApiCacheStore';
import { ApiJourneyMap } from './ApiJourneyMap';
import { apiList } from './apiList';

type HostReply = (...values: unknown[]) => void;

type ApiAppOptions = {
  useragent?: string;
  location?: { state?: string };
  hostName: string;
  /** Configuration and a few older requests go there. */
  altHostName: string;
  platform: string;
  cacheHelper?: ApiCacheHelper;
  /** Asks the host whether the user may play for money where they are. */
  geoValidationFn?: (permissionJson: string, onAllowed: HostReply, onRefused: HostReply) => void;
  /** Tells the host that the feature data has changed. */
  refreshHMSData?: () => void;
  /**
   * Called with each request. What it gives is called if the service refuses that one because nobody is logged in any
   * more.
   */
  watchSession?: () => () => void;
  MAX_RETRY_COUNT?: number;
  /** Milliseconds before the first retry; the second waits twice as long. */
  RETRY_INTERVAL_BASE?: number;
};

const { USER_AGENT, GEO_LOC_STATE, INITIATION_POINT, INITIATION_UUID } = ApiConstants.API_HEADERS;

/** Everything that the API objects need to know; the start-up builds one before the first request. */
export class ApiAppSettings {
  readonly logger = Logger(LOG_MODULES.NW_CLIENT);
  readonly useragent;
  readonly state;
  readonly hostName;
  readonly altHostName;
  readonly platform;
  readonly cacheHelper;
  readonly geoValidationFn;
  readonly refreshHMSData;
  readonly watchSession;
  readonly MAX_RETRY_COUNT;
  readonly RETRY_INTERVAL_BASE;

  constructor(options: ApiAppOptions) {
    this.useragent = options.useragent ?? '';
    this.state = options.location?.state;
    this.hostName = options.hostName;
    this.altHostName = options.altHostName;
    this.platform = options.platform;
    this.cacheHelper = options.cacheHelper ?? new ApiCacheHelper(apiList, persistentStoreInstance);
    this.geoValidationFn = options.geoValidationFn;
    this.refreshHMSData = options.refreshHMSData;
    this.watchSession = options.watchSession;
    this.MAX_RETRY_COUNT = options.MAX_RETRY_COUNT;
    this.RETRY_INTERVAL_BASE = options.RETRY_INTERVAL_BASE;
  }

  getApiHeaders = ({ apiPath, state }: { apiPath: string; state?: string }): Record<string, string> => {
    const journey = ApiJourneyMap.get(apiPath);
    const { initiation_point, journeyId } = journey ? journeyDetails(journey) : {};
    return {
      [USER_AGENT]: this.useragent,
      [GEO_LOC_STATE]: state || this.state || '',
      [INITIATION_POINT]: initiation_point || '',
      [INITIATION_UUID]: journeyId || '',
    };
  };
}
