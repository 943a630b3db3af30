import { ActionTypes } from '@/core/actions/ActionTypes';
import {
  getAccountBalance,
  getVBEExperimentData,
  setCheckLoginResponse,
  setInitNotifier,
  setTQLogout,
} from '@/core/actions/rootActions';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { AsyncKeys } from '@/core/constants/AsyncKeys';
import { DEFAULT_HOST_URL } from '@/core/constants/buildSettings';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { RuntimePermissionEnum } from '@/core/constants/RuntimePermissionEnum';
import { VBEFeatureList } from '@/core/constants/VBEFeatureList';
import { Ws } from '@/core/constants/Ws';
import { getChannelId } from '@/core/helpers/CommonUtils';
import { getConfigData, isDowntime } from '@/core/helpers/LoginReg';
import { parseSecretJSON } from '@/core/helpers/parseSecretJSON';
import { handleNotifierMessage } from '@/core/notifier/handleNotifierMessage';
import { isAndroid, platformName } from '@/core/platformName';
import type { ZkConfig, ZkData } from '@/core/records/configuration';
import type { CheckLoginResponse } from '@/core/records/login';
import type { StoreAccess } from '@/core/store/storeAccess';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { DeviceInfo } from '@/shell/services/device/DeviceInfo';
import { forgetPendingWork, forgetUser } from '@/shell/services/endSession';
import { hostRequest, tellHost } from '@/shell/services/native/hostRequest';
import { notifierEventWrapper, WebSocketEventWrapper } from '@/shell/services/sockets/sockets';
import { apiHostOf } from './apiHostOf';
import { apiSettings } from './apiSettings';
import { attributionSettings } from './attributionSettings';
import { startImageCaching } from './startImageCaching';
import { initialStartupState, type StartupState } from './startupState';

const { ORIGIN_IDS, PEMISSION_TYPE } = RuntimePermissionEnum;

const GENERIC_FAILURE = 'Something went wrong';
const OFFLINE = 'Please connect to the Internet and try again';
const EXPERIMENTS_TIMEOUT = 15_000;
const SERVER_LOGOUT_TIMEOUT = 2_000;

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Starts the client, hands a logged-in user over to the root, and takes them back out. */
export class StartupController {
  private state: StartupState = initialStartupState;
  private readonly watchers = new Set<() => void>();
  private stopNotifierZones: (() => void) | null = null;
  private hostUrl = DEFAULT_HOST_URL;

  constructor(private readonly store: StoreAccess) {}

  getState = () => this.state;

  subscribe = (watcher: () => void) => {
    this.watchers.add(watcher);
    return () => void this.watchers.delete(watcher);
  };

  update(change: Partial<StartupState>) {
    this.state = { ...this.state, ...change };
    for (const watcher of this.watchers) watcher();
  }

  async start() {
    const answer = await hostRequest('DECIDE_SWITCH', '');
    const [switchFlag, tqLogoutFlag, userAgent, configText, loginText, hostUrl] = answer.ok
      ? answer.values
      : [];
    if (switchFlag || tqLogoutFlag) {
      return this.startFromSibling(configText, loginText, !!tqLogoutFlag, String(userAgent ?? ''));
    }
    this.hostUrl = String(hostUrl || DEFAULT_HOST_URL);
    this.update({ userAgent: String(userAgent || `lumbrel ${platformName()}`) });
    return this.startNormally();
  }

  stop() {
    this.stopNotifierZones?.();
    this.stopNotifierZones = null;
  }

  /** The user asked to try again after a failed start. */
  retry = () => {
    this.update({ failure: null });
    return this.startNormally();
  };

  private async startFromSibling(config: unknown, login: unknown, isTQLogout: boolean, userAgent: string) {
    tellHost('LOAD_SO_FILE');
    const zkData = parseSecretJSON<ZkData>(config);
    if (!zkData?.apiUrls) return this.update({ failure: GENERIC_FAILURE });
    try {
      UrlRegistry.setUrls(zkData.apiUrls);
    } catch (error) {
      return this.fail(error);
    }
    const { apis = '', alternateApis = '', taxonomyAPI = '' } = zkData.apiUrls;
    ApiWrapper.registerApp(apiSettings(userAgent, apis, alternateApis));
    this.update({
      zkData,
      hostName: apis,
      altHostName: alternateApis,
      OTPTimeout: zkData.OTPTimeout,
      isLoaded: true,
      isNAEInitialized: true,
      userAgent,
    });
    void this.fetchVBEData();
    Taxonomy.initializeTaxonomy(this.store, DeviceInfo, taxonomyAPI);
    if (isTQLogout) return this.tqLogout();
    void this.store.dispatch(getAccountBalance());
    const checkLogin = parseSecretJSON<CheckLoginResponse>(login);
    if (checkLogin) await this.navigateToLobby(checkLogin);
  }

  private async startNormally() {
    ApiWrapper.registerApp(apiSettings(this.state.userAgent ?? '', apiHostOf(this.hostUrl), this.hostUrl));
    const configuration = ApiWrapper.Api.getZKConfig(DeviceInfo.getInfo().appVersion, platformName());
    void this.fetchVBEData();
    try {
      const reply = await configuration;
      if (isDowntime(reply)) return tellHost('DOWNTIME');
      this.takeDocument(reply.data);
    } catch (error) {
      this.fail(error);
    }
  }

  private takeDocument(document: ZkConfig) {
    const zkData = document?.fantasyAppConfig;
    if (!zkData) return this.update({ failure: GENERIC_FAILURE });
    this.update({
      zkData,
      lumbrelTermsUrl: document.lumbrelTermsUrl,
      lumbrelPrivacyUrl: document.lumbrelPrivacyUrl,
      facebookLocationSwitch: document.FacebookLocationSwitch,
      registrationLocationSwitch: document.RegistrationLocationSwitch,
      loginLocationSwitch: document.LoginLocationSwitch,
      edsNotifierUrl: isAndroid()
        ? document.serverUrls?.edsNotifierUrl
        : document.versionBasedConfig?.data?.serverUrls?.default?.edsURL,
    });
    tellHost('INIT_ZK_N_LOAD_SO', document);
    void startImageCaching(document.loginImageUrl, AsyncKeys.LOGIN_IMAGE_URL, 'login.png');
    void startImageCaching(document.splashImageUrl, AsyncKeys.SPLASH_IMAGE_URL, 'splash.png');
    void startImageCaching(zkData.vpxLogoUrl, AsyncKeys.LOGO_IMAGE_URL, 'vpxlogo.png');
    if (zkData.apiUrls) {
      UrlRegistry.setUrls(zkData.apiUrls);
      const { apis, alternateApis, taxonomyAPI } = zkData.apiUrls;
      this.update({ hostName: apis, altHostName: alternateApis, OTPTimeout: zkData.OTPTimeout });
      Taxonomy.initializeTaxonomy(this.store, DeviceInfo, taxonomyAPI ?? '');
    }
    this.update({
      t20IconUrl: zkData.t20IconUrl,
      vpxLogoUrl: zkData.vpxLogoUrl,
      loginFBCtaVisiblity: zkData.appConfigs?.loginFBCTAVisible ?? true,
    });
    void this.askForLocation();
    void hostRequest('INIT_ATTRIBUTION', attributionSettings(document)).then(() =>
      this.update({ isNAEInitialized: true }),
    );
  }

  private async askForLocation() {
    if (isAndroid()) {
      await hostRequest('PERMISSION', {
        permissionType: PEMISSION_TYPE.LOCATION,
        originId: ORIGIN_IDS.VPX_SPLASH,
      });
    }
    this.update({ isLoaded: true });
  }

  private fail(error: unknown) {
    const message =
      error instanceof Error ? error.message : String((error as { errorMessage?: string })?.errorMessage);
    this.update({ failure: message.includes('Network') ? OFFLINE : message || GENERIC_FAILURE });
  }

  /** Nothing is drawn before the experiments are known; an empty or late answer counts as none assigned. */
  fetchVBEData = async () => {
    const { uniqueId, appVersion } = DeviceInfo.getInfo();
    const request = getVBEExperimentData({
      deviceId: uniqueId,
      requestMap: { app_version: appVersion },
      featureList: VBEFeatureList.list,
    });
    await Promise.race([this.store.dispatch(request), pause(EXPERIMENTS_TIMEOUT)]);
    if (!this.store.getState().root.VBEExperimentDataFetched) {
      this.store.dispatch({ type: ActionTypes.SET_VBE_EXPERIMENT_DATA, payload: {} });
    }
  };

  navigateToLobby = async (checkLogin: CheckLoginResponse) => {
    this.listenEDSNotifier();
    this.store.dispatch(setCheckLoginResponse(checkLogin));
    const { userId, mobile, isCashPlayer } = checkLogin;
    const answer = await hostRequest('PROCESS_DEEP_LINK', { userId, mobile, isCashPlayer });
    const [link, , flavour] = answer.ok ? answer.values : [];
    const { zkData, userAgent } = this.state;
    const deeplinkData = parseSecretJSON<Record<string, unknown>>(link) ?? {};
    this.update({
      configDataString: getConfigData(
        checkLogin,
        null,
        zkData,
        String(flavour ?? ''),
        userAgent,
        deeplinkData,
      ),
      isRootStack: true,
    });
    this.initNotifier();
  };

  /** Asked by the host when it has a connection again. */
  reconnect() {
    void this.store.dispatch(getAccountBalance());
    this.startMainSocket();
    this.initNotifier();
    this.store.dispatch(setInitNotifier(false));
  }

  private startMainSocket() {
    const { checkLoginResp } = this.store.getState().root;
    const address = UrlRegistry.urls.ws;
    if (address && checkLoginResp?.ssid) WebSocketEventWrapper.init(address, checkLoginResp.ssid);
  }

  private initNotifier() {
    if (isPlaystoreBuild) return;
    const { checkLoginResp } = this.store.getState().root;
    const address = checkLoginResp?.edsNotifierUrl || this.state.edsNotifierUrl;
    if (!address || !checkLoginResp?.ssid) return;
    notifierEventWrapper.init(
      address,
      checkLoginResp.ssid,
      checkLoginResp.userId,
      getChannelId(platformName()),
    );
  }

  private listenEDSNotifier() {
    if (isPlaystoreBuild || this.stopNotifierZones) return;
    this.stopNotifierZones = notifierEventWrapper.listen(Ws.EVENTS.NOTI_ZONES, (message) =>
      handleNotifierMessage({ ...message, OS: platformName() }, this.store.dispatch),
    );
  }

  logout = async (isTQLogout = false) => {
    notifierEventWrapper.disconnectSockets(true);
    WebSocketEventWrapper.disconnectSockets(true);
    const answer = await hostRequest('REMOVE_LOGGED_IN_DATA', '');
    if (answer.ok) {
      await Promise.race([ApiWrapper.Api.logout(), pause(SERVER_LOGOUT_TIMEOUT)]);
      if (isTQLogout) {
        this.store.dispatch({ type: ActionTypes.RESET_STORE });
        forgetPendingWork(this.store.dispatch);
      }
      this.update({ isRootStack: false, hasLoggedOutOnce: true, isTQLogout });
    } else if (this.store.getState().root.VBEExperimentDataFetched) {
      this.startMainSocket();
    }
    await this.fetchVBEData();
  };

  /** The sibling app ended the session that both share. */
  async tqLogout() {
    this.store.dispatch(setTQLogout(false));
    await forgetUser();
    await this.logout(true);
  }
}
