import type * as HostAuth from '@host/auth';
import type * as HostHub from '@host/hub';
import type * as HostModules from '@host/modules';
import { buildSync } from 'esbuild';
import type { PlatformName } from '../devices';
import type { Engine } from '../Engine';
import { root } from '../root';
import { type Cookies, cookieHeader } from './cookies';

type SimulatedHost = typeof HostModules & typeof HostAuth & typeof HostHub;

let packed: string | null = null;

/** The simulated host as one script, so that each phone can have a host of its own, on a "page" of its own. */
function packHost() {
  const parts = ['@host/modules', '@host/auth', '@host/hub'];
  const contents = parts.map((part) => `export * from '${part}';`).join('\n');
  const { outputFiles } = buildSync({
    stdin: { contents, resolveDir: root, loader: 'ts' },
    absWorkingDir: root,
    tsconfig: 'tsconfig.json',
    bundle: true,
    write: false,
    format: 'cjs',
    platform: 'node',
    external: ['react-native'],
  });
  return outputFiles[0]?.text ?? '';
}

/** The host asks the service as its user, with the phone's cookies. */
const fetchWith =
  (cookies: Cookies): typeof fetch =>
  (address, options) =>
    fetch(address, { ...options, headers: { ...options?.headers, cookie: cookieHeader(cookies) } });

/** A stream of the service's messages, which the simulated host reads with the browser's `EventSource`. */
const eventSourceWith = (ask: typeof fetch) =>
  class EventSource {
    onmessage?: (message: { data: string }) => void;
    private readonly ending = new AbortController();
    constructor(url: string) {
      // The service that ends ends its messages, too.
      this.read(url).catch(() => {});
    }
    private async read(url: string) {
      const { body } = await ask(url, { signal: this.ending.signal });
      const decoder = new TextDecoder();
      let text = '';
      for await (const part of body as unknown as AsyncIterable<Uint8Array>) {
        const messages = (text + decoder.decode(part, { stream: true })).split('\n\n');
        text = messages.pop() ?? '';
        for (const message of messages) {
          const data = /^data: ?(.*)$/m.exec(message)?.[1];
          if (data) this.onmessage?.({ data });
        }
      }
    }
    close() {
      this.ending.abort();
    }
  };

/** The modules of the surrounding host app, answered by the simulated host that a browser has, too. */
export function hostAppModules(
  platform: PlatformName,
  serviceUrl: string,
  { tellApp }: Engine,
  cookies: Cookies,
) {
  packed ??= packHost();
  const page = {
    location: { origin: serviceUrl, search: platform === 'ios' ? '?platform=ios' : '', reload() {} },
  };
  const module = { exports: {} as SimulatedHost };
  const require = (name: string) => {
    if (name === 'react-native') return { Platform: { OS: platform } };
    throw new Error(`The simulated host needs "${name}", which isn't here`);
  };
  const ask = fetchWith(cookies);
  new Function('module', 'exports', 'require', 'window', 'fetch', 'EventSource', packed)(
    module,
    module.exports,
    require,
    page,
    ask,
    eventSourceWith(ask),
  );

  const { host, simulatedModules, simulatedLoginHost, simulatedFacebook, hubInputs } = module.exports;
  // Where the game would draw its board, it ends at once as its tutorial does; a walk can have it end otherwise.
  host.answer('launchCarrom', { ok: [401] });
  const { subscribe, ...modules } = simulatedModules;
  const channels = [
    'NativeToJSHandler',
    'NativeToJSHandlerForCarrom',
    'preLoginEvent',
    'NativeException',
  ] as const;
  for (const channel of channels) subscribe(channel, (text) => tellApp(channel, text));
  return {
    host,
    hubInputs,
    modules: {
      ...modules,
      RNKestrinAuth: simulatedLoginHost,
      RNFacebookLogin: simulatedFacebook,
      RNOtpVerify: {},
      EventEmitter: { addListener() {}, removeListeners() {} },
    },
  };
}
