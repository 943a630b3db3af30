/*
 * Turns the text of a configuration into a running session. The parsed object goes to the store,
 * its addresses to `UrlRegistry` and its remote settings to `Config`, both shared by the whole
 * app; the services started afterwards draw on these. Requests are sent off without being awaited,
 * so the function returns before their answers are in. A text it can't use leads to a returned
 * message, not to an exception.
 */
import { getInitialMatchList } from '@/core/actions/homeActions';
import { refreshCoins } from '@/core/actions/refreshCoins';
import { getExperimentData, setConfigData } from '@/core/actions/rootActions';
import { getVipInfo } from '@/core/actions/vipActions';
import { Config } from '@/core/constants/Config';
import { HmsManager } from '@/core/featureData/HmsManager';
import { SplitTest } from '@/core/featureData/SplitTest';
import { parseSecretJSON } from '@/core/helpers/parseSecretJSON';
import { LOG_MODULES, Logger } from '@/core/logger';
import type { AppConfigs } from '@/core/records/configuration';
import type { ConfigHandOver } from '@/core/store/rootTypes';
import type { StoreAccess } from '@/core/store/storeAccess';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { startCrashReports } from '@/shell/services/crashReports';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { DeviceInfo } from '@/shell/services/device/DeviceInfo';
import { openMainSocket } from '@/shell/services/sockets/openMainSocket';
import { errorToast } from './errorToast';

type HandOver = ConfigHandOver & { deeplinkData?: Record<string, unknown> };

const UNUSABLE = 'Something went wrong';

/** A remote value that is false, 0 or empty leaves the built-in one. */
function overrideConstants(appConfigs: AppConfigs) {
  // The `||` is what makes 0 and false count as missing: 0 keeps 3000, while 900 replaces it. As
  // the result is written back, a later configuration without the value keeps the earlier
  // override.
  Config.TOOLTIP_TIMEOUT = appConfigs.tooltipTimeout || Config.TOOLTIP_TIMEOUT;
  Config.BTE_BADGE = appConfigs.bte_show_badge || Config.BTE_BADGE;
  Config.MORE_MENU_LEADERBOARD_LINK = appConfigs.more_menu_bte_link || Config.MORE_MENU_LEADERBOARD_LINK;
  Config.BTE_HOW_TO_PLAY_BTN = appConfigs.bte_how_to_play || Config.BTE_HOW_TO_PLAY_BTN;
  Config.RESTRICT_SERIES_LEADERBOARD =
    appConfigs.restrict_series_leaderboard || Config.RESTRICT_SERIES_LEADERBOARD;
}

/**
 * Starts everything that a logged-in user needs, in the order in which it is needed: addresses before the
 * socket, analytics before the first event, links last. Returns a message for the user when the text can't be
 * used.
 */
export function takeConfiguration(
  configString: string,
  store: StoreAccess,
  onFeaturesSettled: () => void,
): string | null {
  const configuration = parseSecretJSON<HandOver>(configString);
  // Nothing has been started at this point, and `onFeaturesSettled` won't be called.
  if (!configuration) return UNUSABLE;
  const { ssid, zkData, userParams, appFlavor = '', deeplinkData } = configuration;
  const { dispatch } = store;

  startCrashReports(configuration);
  // Not awaited: the callback comes after this function has returned, even when the addresses
  // below turn out to be unusable.
  void HmsManager.getAllHMSData().then(onFeaturesSettled);
  dispatch(setConfigData(configuration));
  // Without addresses no socket is opened, but the steps after this block still run.
  if (zkData?.apiUrls) {
    try {
      // Throws on an unusable set, such as one with a required address left empty. The
      // configuration is already in the store by then, but the socket, analytics and links haven't
      // been started.
      UrlRegistry.setUrls(zkData.apiUrls);
    } catch (error) {
      Logger(LOG_MODULES.MISC).error('unusable configuration', error);
      return UNUSABLE;
    }
    openMainSocket(ssid);
  }
  if (zkData?.appConfigs) overrideConstants(zkData.appConfigs);
  void dispatch(getExperimentData());
  SplitTest.initialize(userParams ?? {}, {}, zkData?.abParams ?? {}, appFlavor);
  void dispatch(getInitialMatchList());
  Taxonomy.initializeTaxonomy(store, DeviceInfo, zkData?.apiUrls?.taxonomyAPI ?? '');
  Taxonomy.queue(TaxonomyEvents.MATCHCENTER.T_APP_OPENED_INITIATOR);
  void dispatch(getVipInfo());
  void dispatch(refreshCoins());
  // Receives the link that came with the hand-over together with the id of the user who has just
  // logged in.
  DeepLinkManager.initialize({ store, errorToast, deeplinkData, userId: userParams?.userId });
  return null;
}
