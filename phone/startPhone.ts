import type { HubApplication } from '@host/hub';
import type { Browser } from '@playwright/test';
import { expo } from '../app.json';
import { type Device, devices, type PlatformName } from './devices';
import { Engine } from './Engine';
import { createAnimations } from './modules/animations';
import type { Cookies } from './modules/cookies';
import { createExpo } from './modules/expo';
import { hostAppModules } from './modules/hostApp';
import { networkModules } from './modules/network';
import { packageModules } from './modules/packages';
import { reactNativeModules } from './modules/reactNative';
import { PhoneRecord } from './PhoneRecord';
import { createUser } from './user/createUser';
import { findFaults } from './user/findFaults';
import { createScrolling } from './user/scrolling';
import { createSearch } from './user/search';
import { createLayout } from './views/layout';
import { ViewManager } from './views/ViewManager';
import { createWebPages, isWebView } from './views/webPages';

/** What stays on a phone when the app ends. */
export type Memory = {
  storage: Map<string, string>;
  secrets: Map<string, string>;
  files: Map<string, string>;
  cookies: Cookies;
};

export type PhoneOptions = {
  platform: PlatformName;
  /** The app's script. */
  bundle: string;
  serviceUrl: string;
  /** Shows what the app's web views show. */
  browser: Browser;
  /** Which of its apps the hub opens; without it the client is an app of its own. */
  hub?: HubApplication;
  /** Another screen than the usual one. */
  device?: Partial<Pick<Device, 'window' | 'insets'>>;
  /** Another phone's, for a start with what that one had kept. */
  memory?: Memory;
};

export type Phone = Awaited<ReturnType<typeof startPhone>>;

/** Starts the app on a phone of its own. */
export async function startPhone({
  platform,
  bundle,
  serviceUrl,
  browser,
  hub,
  device: wanted,
  memory: kept,
}: PhoneOptions) {
  const memory = kept ?? { storage: new Map(), secrets: new Map(), files: new Map(), cookies: new Map() };
  const device = { ...devices[platform], ...wanted };
  const record = new PhoneRecord();
  const engine = new Engine(record);
  const { world } = engine;
  const views = new ViewManager(engine, device, await createLayout(device, record));

  const { cookies } = memory;
  const network = networkModules({ platform, serviceUrl, record, engine, cookies });
  const { host, hubInputs, modules: hostModules } = hostAppModules(platform, serviceUrl, engine, cookies);
  const animations = { ios: 'NativeAnimatedTurboModule', android: 'NativeAnimatedModule' }[platform];
  const modules = {
    ...reactNativeModules(device, record, engine),
    ...packageModules(device, record, engine, memory.storage, memory.files),
    ...network.modules,
    NativeDOMCxx: views.dom,
    [animations]: createAnimations(engine, record, views),
  };
  const moduleOf = (known: Record<string, unknown>) => (name: string) => {
    if (!(name in known)) record.missing.add(name);
    return known[name] ?? null;
  };
  const hostModuleOf = moduleOf(hostModules);
  world.nativeFabricUIManager = views.uiManager;
  world.__turboModuleProxy = moduleOf(modules);
  world.nativeModuleProxy = new Proxy(
    {},
    { get: (_, name) => (typeof name === 'string' ? (hostModuleOf(name) ?? undefined) : undefined) },
  );
  world.expo = createExpo(device, record, engine, memory);

  const webPages = createWebPages({ browser, device, views, record, serviceUrl, cookies });
  const search = createSearch(device, views);
  const scrolling = createScrolling(views);
  const user = createUser({ device, engine, views, record, search, scrolling });

  engine.guard(() => engine.evaluate(bundle, 'index.bundle'), 'bundle');
  const initialProps = hub ? hubInputs(host, hub) : {};
  let rootTag = 1;
  const openWindow = () => engine.runApplication(expo.name, { rootTag, initialProps, fabric: true });
  openWindow();

  return {
    ...user,
    record,
    /** The simulated host, to be told how it should answer. */
    host,
    memory,
    device,
    serviceUrl,
    views,
    /** The web page that a finger meets on the screen, to be read and pressed as in a browser. */
    async page() {
      const view = await user.waitFor(() => views.all(isWebView).find(search.isMet));
      return webPages.pageOf(view.tag);
    },
    photographPage: webPages.photographPage,
    /** What can't be read or pressed on the screen as it is now. */
    findFaults: () => findFaults({ device, views, search, scrolling }),
    /**
     * The app is left and opened again at once. Android keeps its script, and destroys the former window when it likes:
     * what this returns does so.
     */
    reopen() {
      const former = rootTag;
      rootTag += 10;
      openWindow();
      return () => engine.stopSurface(former);
    },
    /** Ends the app, as the system does. */
    async stop() {
      engine.stop();
      network.stop();
      await webPages.stop();
    },
  };
}
