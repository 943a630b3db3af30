import { forgetLoginOfOthers } from '@kestrinauth/utils/autoLoginStore';
import { isAxiosError } from 'axios';
import { askMatchesEarly } from '@/core/actions/earlyMatches';
import {
  getAccountBalance,
  getVBEExperimentData,
  setCheckLoginResponse,
  setInitNotifier,
  setTQLogout,
} from '@/core/actions/rootActions';
import { setVBEExperimentData } from '@/core/actions/rootThunks';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { AsyncKeys } from '@/core/constants/AsyncKeys';
import { DEFAULT_HOST_URL } from '@/core/constants/buildSettings';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { RuntimePermissionEnum } from '@/core/constants/RuntimePermissionEnum';
import { VBEFeatureList } from '@/core/constants/VBEFeatureList';
import { getConfigData, isDowntime } from '@/core/helpers/LoginReg';
import { parseSecretJSON } from '@/core/helpers/parseSecretJSON';
import { withinTime } from '@/core/helpers/withinTime';
import { LOG_MODULES, Logger } from '@/core/logger';
import { isAndroid, platformName } from '@/core/platformName';
import type { ZkConfig, ZkData } from '@/core/records/configuration';
import type { CheckLoginResponse } from '@/core/records/login';
import type { StoreAccess } from '@/core/store/storeAccess';
import { UrlRegistry } from '@/core/urls/UrlRegistry';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { closeDialogs } from '@/shell/services/deeplinks/closeDialogs';
import { DeepLinkManager } from '@/shell/services/deeplinks/DeepLinkManager';
import { DeviceInfo } from '@/shell/services/device/DeviceInfo';
import { emptyStore, forgetTracesOfOthers, forgetUser } from '@/shell/services/endSession';
import { hostRequest, tellHost } from '@/shell/services/native/hostRequest';
import { openMainSocket, renewSocket } from '@/shell/services/sockets/openMainSocket';
import { closeSockets } from '@/shell/services/sockets/sockets';
import { apiHostOf } from './apiHostOf';
import { apiSettings } from './apiSettings';
import { askHost } from './askHost';
import { askToLogInAgain } from './askToLogInAgain';
import { attributionSettings } from './attributionSettings';
import { readDocument, readPictures } from './readDocument';
import { returnToScreens } from './returnToScreens';
import { startImageCaching } from './startImageCaching';
import { initialStartupState, type StartupState } from './startupState';
import { listenToZones, startNotifier } from './userSockets';

const { ORIGIN_IDS, PEMISSION_TYPE } = RuntimePermissionEnum;

const GENERIC_FAILURE = 'Something went wrong';
const OFFLINE = 'Please connect to the Internet and try again';
const EXPERIMENTS_TIMEOUT = 8_000;
const PERMISSION_TIMEOUT = 15_000;
const SERVER_LOGOUT_TIMEOUT = 2_000;
/** When a user comes back with a new session, their screen repeats within this time what was refused. */
const REPEATING = 1_000;

/** Starts the client, hands a logged-in user over to the root, and takes them back out. */
export class StartupController {
  private state: StartupState = initialStartupState;
  private readonly watchers = new Set<() => void>();
  private stopZones: (() => void) | null = null;
  private hostUrl = DEFAULT_HOST_URL;
  private user: CheckLoginResponse | null = null;
  /** Counts hand-overs, logouts and the window's end: an answer to one counts only while nothing has followed it. */
  private turn = 0;
  private isClosed = false;
  private isLoggingOut = false;
  private returnedAt = Number.NEGATIVE_INFINITY;
  /** What the screen in front asks for is refused with a new session, too. */
  private isStuck = false;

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
    this.isClosed = false;
    const answer = await askHost('DECIDE_SWITCH', '');
    // The next window has a start of its own.
    if (this.isClosed) return;
    const [switchFlag, tqLogoutFlag, agent, config, login, hostUrl] = answer.ok ? answer.values : [];
    this.hostUrl = String(hostUrl || DEFAULT_HOST_URL);
    this.update({ userAgent: String(agent || `lumbrel ${platformName()}`) });
    if (switchFlag || tqLogoutFlag) return this.startFromSibling(config, login, !!tqLogoutFlag);
    return this.startNormally();
  }

  /** The window closes. What is still under way would reach whoever opens the next one. */
  stop() {
    this.isClosed = true;
    this.turn += 1;
    this.update({ session: 'login' });
    this.stopZones?.();
    this.stopZones = null;
  }

  /** The user asked to try again after a failed start. */
  retry = () => {
    this.update({ failure: null });
    return this.startNormally();
  };

  private async startFromSibling(config: unknown, login: unknown, isTQLogout: boolean) {
    tellHost('LOAD_SO_FILE');
    const zkData = parseSecretJSON<ZkData>(config);
    try {
      if (!zkData?.apiUrls) throw new Error(GENERIC_FAILURE);
      UrlRegistry.setUrls(zkData.apiUrls);
    } catch (error) {
      // Trying again takes the normal road, which would log in whoever the sibling has just logged out.
      if (isTQLogout) await forgetUser();
      return this.fail(error);
    }
    const { apis = '', alternateApis = '', taxonomyAPI = '' } = zkData.apiUrls;
    ApiWrapper.registerApp(apiSettings(this.state.userAgent ?? '', apis, alternateApis, this.watchSession));
    this.update({
      zkData,
      hostName: apis,
      altHostName: alternateApis,
      OTPTimeout: zkData.OTPTimeout,
      isLoaded: true,
      isNAEInitialized: true,
    });
    void this.fetchVBEData();
    Taxonomy.initializeTaxonomy(this.store, DeviceInfo, taxonomyAPI);
    if (isTQLogout) return this.tqLogout();
    const checkLogin = parseSecretJSON<CheckLoginResponse>(login);
    if (!checkLogin) return;
    void forgetLoginOfOthers(checkLogin.userId);
    const entering = this.navigateToLobby(checkLogin);
    // Their user is known from here on.
    void this.store.dispatch(getAccountBalance());
    await entering;
  }

  private async startNormally() {
    const { userAgent } = this.state;
    ApiWrapper.registerApp(
      apiSettings(userAgent ?? '', apiHostOf(this.hostUrl), this.hostUrl, this.watchSession),
    );
    const configuration = ApiWrapper.Api.getZKConfig(DeviceInfo.getInfo().appVersion, platformName());
    void this.fetchVBEData();
    void askMatchesEarly();
    try {
      const reply = await configuration;
      if (this.isClosed) return;
      if (isDowntime(reply)) tellHost('DOWNTIME');
      else this.takeDocument(reply.data);
    } catch (error) {
      this.fail(error);
    }
  }

  private takeDocument(document: ZkConfig | null | undefined) {
    if (!document || typeof document !== 'object') throw new Error(GENERIC_FAILURE);
    this.update(readDocument(document));
    tellHost('INIT_ZK_N_LOAD_SO', document);
    const zkData = document.fantasyAppConfig;
    if (!zkData) throw new Error(GENERIC_FAILURE);
    this.update({ zkData });
    void startImageCaching(document.loginImageUrl, AsyncKeys.LOGIN_IMAGE_URL, 'login.png');
    void startImageCaching(document.splashImageUrl, AsyncKeys.SPLASH_IMAGE_URL, 'splash.png');
    void startImageCaching(zkData.vpxLogoUrl, AsyncKeys.LOGO_IMAGE_URL, 'vpxlogo.png');
    if (zkData.apiUrls) {
      UrlRegistry.setUrls(zkData.apiUrls);
      const { apis, alternateApis, taxonomyAPI } = zkData.apiUrls;
      this.update({ hostName: apis, altHostName: alternateApis, OTPTimeout: zkData.OTPTimeout });
      Taxonomy.initializeTaxonomy(this.store, DeviceInfo, taxonomyAPI ?? '');
    }
    this.update(readPictures(zkData));
    void this.askForLocation();
    void hostRequest('INIT_ATTRIBUTION', attributionSettings(document)).then(() =>
      this.update({ isNAEInitialized: true }),
    );
  }

  private async askForLocation() {
    const permission = { permissionType: PEMISSION_TYPE.LOCATION, originId: ORIGIN_IDS.VPX_SPLASH };
    // The permission dialog can stay unanswered: then the login goes on under it.
    if (isAndroid()) await withinTime(hostRequest('PERMISSION', permission), PERMISSION_TIMEOUT);
    this.update({ isLoaded: true });
  }

  /** What went wrong is for the log; the user learns whether it is the connection. */
  private fail(error: unknown) {
    Logger(LOG_MODULES.MISC).error('start failed', error);
    const isUnanswered = isAxiosError(error) && !error.response;
    this.update({ failure: isUnanswered ? OFFLINE : GENERIC_FAILURE });
  }

  /** Only the splash is drawn before the experiments are known; an empty or late answer counts as none assigned. */
  fetchVBEData = async () => {
    const { uniqueId, appVersion } = DeviceInfo.getInfo();
    const request = getVBEExperimentData({
      deviceId: uniqueId,
      requestMap: { app_version: appVersion },
      featureList: VBEFeatureList.list,
    });
    await withinTime(this.store.dispatch(request), EXPERIMENTS_TIMEOUT);
    if (!this.isClosed && !this.store.getState().root.VBEExperimentDataFetched) {
      this.store.dispatch(setVBEExperimentData({}));
    }
  };

  navigateToLobby = async (checkLogin: CheckLoginResponse) => {
    if (this.isLoggingOut) return;
    if (checkLogin.userId !== this.user?.userId) this.giveUpRenewal();
    this.turn += 1;
    const mine = this.turn;
    if (!isPlaystoreBuild) this.stopZones ??= listenToZones(this.store);
    this.store.dispatch(setCheckLoginResponse(checkLogin));
    const { userId, mobile, isCashPlayer } = checkLogin;
    const [answer] = await Promise.all([
      askHost('PROCESS_DEEP_LINK', { userId, mobile, isCashPlayer }),
      forgetTracesOfOthers(userId),
    ]);
    if (mine !== this.turn) return;
    const [link, , flavour] = answer.ok ? answer.values : [];
    const { zkData, userAgent, edsNotifierUrl } = this.state;
    const deeplinkData = parseSecretJSON<Record<string, unknown>>(link);
    this.user = checkLogin;
    const isBack = this.state.session === 'renewing';
    if (isBack) returnToScreens(this.store, checkLogin, deeplinkData, this.isStuck);
    this.returnedAt = isBack ? performance.now() : Number.NEGATIVE_INFINITY;
    this.isStuck = false;
    this.update({
      configDataString: getConfigData(
        checkLogin,
        null,
        zkData,
        String(flavour ?? ''),
        userAgent,
        deeplinkData,
      ),
      session: 'inside',
    });
    startNotifier(checkLogin, edsNotifierUrl);
  };

  /** Asked by the host when it has a connection again. */
  reconnect() {
    const { checkLoginResp } = this.store.getState().root;
    if (checkLoginResp.userId && !this.isLoggingOut) {
      void this.store.dispatch(getAccountBalance());
      renewSocket(checkLoginResp.ssid);
      startNotifier(checkLoginResp, this.state.edsNotifierUrl);
    }
    this.store.dispatch(setInitNotifier(false));
  }

  logout = async (isTQLogout = false) => {
    if (this.isLoggingOut) return;
    this.giveUpRenewal();
    this.isLoggingOut = true;
    this.turn += 1;
    const mine = this.turn;
    closeSockets();
    const { session } = this.state;
    // Most callers have emptied the store: until the host has answered, nothing may be drawn from it.
    if (!this.store.getState().root.VBEExperimentDataFetched) this.update({ session: 'leaving' });
    const answer = await askHost('REMOVE_LOGGED_IN_DATA', '');
    if (mine !== this.turn) return;
    if (answer.ok) await this.leave(isTQLogout);
    else this.stay();
    if (mine !== this.turn) return;
    // A link that came meanwhile belonged to the leaving user, too.
    DeepLinkManager.resetDeeplinkData();
    this.isLoggingOut = false;
    this.update({ session: answer.ok ? 'login' : session });
    await this.fetchVBEData();
  };

  private async leave(isTQLogout: boolean) {
    const { turn } = this;
    this.update({ session: 'leaving' });
    // The sibling may end the session before the client has registered.
    if (ApiWrapper.Api) await withinTime(ApiWrapper.Api.logout(this.user?.ssid), SERVER_LOGOUT_TIMEOUT);
    if (turn !== this.turn) return;
    this.user = null;
    // Most callers have done so, but the host may have handed over messages since.
    emptyStore(this.store);
    this.update({ hasLoggedOutOnce: true, isTQLogout });
  }

  /** The host keeps the session, so its user gets back what the logout has already taken. */
  private stay() {
    if (!this.user) return;
    // The root may start from it again, but its link has been followed.
    const configuration = parseSecretJSON<object>(this.state.configDataString);
    this.update({ configDataString: JSON.stringify({ ...configuration, deeplinkData: {} }) });
    // Only where the store was emptied: otherwise the login's balance would replace a newer one.
    if (this.state.session === 'leaving') this.store.dispatch(setCheckLoginResponse(this.user));
    openMainSocket(this.user.ssid);
    startNotifier(this.user, this.state.edsNotifierUrl);
  }

  /** For a request: the refusal of one that was sent before a new login says nothing of the new session. */
  private watchSession = () => {
    const { user } = this;
    const isRepeated = performance.now() - this.returnedAt < REPEATING;
    return () => {
      if (user === this.user) this.sessionEnded(isRepeated);
    };
  };

  private sessionEnded(isRepeated: boolean) {
    if (this.state.session !== 'inside' || this.isLoggingOut) return;
    if (isRepeated) this.isStuck = true;
    DeepLinkManager.pause();
    askToLogInAgain(this.store, this.renew);
  }

  /** The login package renews the stored login if it can. Below it the screens wait for their user. */
  private renew = () => {
    if (this.state.session !== 'inside' || this.isLoggingOut) return;
    // A payment that still waits for the phone must not leave with the next session.
    closeDialogs(this.store);
    this.update({ session: 'renewing', hasLoggedOutOnce: false, isTQLogout: false });
  };

  /** Somebody else may be the next: the screens and all that is known of their user go. */
  giveUpRenewal = () => {
    if (this.state.session !== 'renewing') return;
    this.user = null;
    closeSockets();
    this.update({ session: 'login' });
    emptyStore(this.store);
    void this.fetchVBEData();
  };

  /** The sibling app ended the session that both share. */
  async tqLogout() {
    this.store.dispatch(setTQLogout(false));
    await forgetUser();
    await this.logout(true);
  }
}
