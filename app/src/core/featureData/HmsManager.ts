import { getAllHMSData, updateHMSAttributeInStore, updateHMSDataOfFeature } from '@/core/actions/hmsActions';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { HMS } from '@/core/constants/HMS';
import { LOG_MODULES, Logger } from '@/core/logger';
import type { StoreAccess } from '@/core/store/storeAccess';
import { watchUser } from '@/core/store/watchUser';
import type { HmsData } from './hmsData';

type Failure = { errorMsg: string; errorDescription?: unknown };
type Value = boolean | number | string;

let store: StoreAccess | null = null;
/** While a request runs: whether the user who asked has left. */
let hasAskerLeft: (() => boolean) | null = null;

/** The per-user state that the service keeps: flags, and counters of how often a hint was shown. */
export const HmsManager = {
  start(access: StoreAccess) {
    store = access;
  },

  stop() {
    store = null;
    hasAskerLeft = null;
  },

  /** Makes sure that the feature data is in the store. Calls that arrive during a request get no callback. */
  async getAllHMSData(onSuccess?: () => void, onFailure?: (failure: Failure) => void) {
    const asked = store;
    if (!asked) return;
    if (asked.getState().allHMSData.featureData) return onSuccess?.();
    if (!ApiWrapper.Api) {
      Logger(LOG_MODULES.MISC).warn('API NOT YET INITIALISED');
      return;
    }
    if (hasAskerLeft && !hasAskerLeft()) return;
    const hasLeft = watchUser(asked.getState);
    hasAskerLeft = hasLeft;
    try {
      const reply = await ApiWrapper.Api.getAllHMSData();
      if (store !== asked || hasLeft()) return;
      if (reply.success === true) {
        const payload: HmsData | undefined = reply.payload;
        asked.dispatch(getAllHMSData(payload?.attributes && payload.configData ? payload : {}));
        onSuccess?.();
      } else {
        onFailure?.({ errorMsg: HMS.ERRORS.API });
      }
    } catch (errorDescription) {
      onFailure?.({ errorMsg: HMS.ERRORS.EXCEPTION, errorDescription });
    } finally {
      if (hasAskerLeft === hasLeft) hasAskerLeft = null;
    }
  },

  /** The store changes first; the service is told without waiting for it. */
  setHMSAttribute(name: string, value: Value) {
    store?.dispatch(updateHMSAttributeInStore(name, value));
    void ApiWrapper.Api?.setHMSattribute(name, value);
  },

  setHMSFeatureData(feature: string, key: string, count: number) {
    store?.dispatch(updateHMSDataOfFeature(feature, key, count));
    void ApiWrapper.Api?.updateHMSData(feature, { [key]: { count } });
  },

  /** Counts one more showing of a hint, when its limit still allows one. */
  checkCountAndUpdateFeatureData(
    hmsData: HmsData | null | undefined,
    feature: string,
    key: string,
    allowOneOver: boolean,
    onAllowed?: () => void,
    onRefused?: () => void,
  ) {
    const counter = hmsData?.featureData?.[feature]?.[key];
    const { count = 0, maxcount = 0 } = counter ?? {};
    const isAllowed = !!counter && (count < maxcount || (count === maxcount && allowOneOver));
    if (!isAllowed) return onRefused?.();
    this.setHMSFeatureData(feature, key, count + 1);
    onAllowed?.();
  },
};
