import vm from 'node:vm';
import type { PhoneRecord } from './PhoneRecord';

// biome-ignore lint/suspicious/noExplicitAny: the app's functions take what they take.
export type AppFunction = (...values: any[]) => unknown;
type Emitter = { emit(event: string, ...values: unknown[]): void };
type Registry = { runApplication(name: string, parameters: unknown): void };

/** What native code puts into the app's world, or finds there. */
type World = Record<string, unknown> & {
  JSON: typeof JSON;
  Array: typeof Array;
  RN$AppRegistry?: Registry;
  RN$stopSurface?: (rootTag: number) => void;
};

/**
 * A JavaScript world of its own, with what React Native's engine and its C++ half put into it before the app's first
 * line. Whatever the app throws is kept in `record.errors`.
 */
export class Engine {
  private readonly context = vm.createContext({});
  private readonly callableModules = new Map<string, () => unknown>();
  private readonly intervals = new Set<NodeJS.Timeout>();
  private isRunning = true;
  readonly world: World = vm.runInContext('globalThis', this.context);

  constructor(private readonly record: PhoneRecord) {
    Object.assign(this.world, {
      setTimeout: this.timer(setTimeout),
      setInterval: this.timer((action, milliseconds) => {
        const interval = setInterval(action, milliseconds);
        this.intervals.add(interval);
        return interval;
      }),
      clearTimeout: (id?: number) => clearTimeout(id),
      clearInterval: (id?: number) => clearInterval(id),
      requestAnimationFrame: (action: AppFunction) =>
        this.timer(setTimeout)(() => action(performance.now()), 16),
      cancelAnimationFrame: (id?: number) => clearTimeout(id),
      nativePerformanceNow: () => performance.now(),
      nativeLoggingHook: (text: string, level: number) => record.logs.push({ text, level }),
      TextEncoder,
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, load: () => unknown) => this.callableModules.set(name, load),
      __nativeComponentRegistry__hasComponent: () => true,
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
    });
  }

  /** Runs something of the app's. */
  guard<Result>(action: () => Result, where = 'app'): Result | undefined {
    if (!this.isRunning) return undefined;
    try {
      return action();
    } catch (error) {
      this.record.errors.push(`[${where}] ${(error as Error)?.stack ?? error}`);
      return undefined;
    }
  }

  /** Values made here are no instances of the app's own Array and Object; its copies are. */
  copy = <Value>(value: Value): Value =>
    value === undefined ? value : this.world.JSON.parse(JSON.stringify(value));

  private timer =
    (start: (action: () => void, milliseconds?: number) => NodeJS.Timeout) =>
    (action: AppFunction, milliseconds?: number, ...values: unknown[]) =>
      Number(start(() => this.guard(() => action(...values), 'timer'), milliseconds));

  evaluate(code: string, filename: string) {
    return vm.runInContext(code, this.context, { filename });
  }

  /** A native event, as `DeviceEventEmitter` and `NativeEventEmitter` hear it. */
  tellApp = (event: string, ...values: unknown[]) => {
    const emitter = this.callableModules.get('RCTDeviceEventEmitter') as (() => Emitter) | undefined;
    if (emitter) this.guard(() => emitter().emit(event, ...values.map(this.copy)), `event ${event}`);
  };

  runApplication(name: string, parameters: object) {
    const load = this.callableModules.get('AppRegistry') as (() => Registry) | undefined;
    const registry = load?.() ?? this.world.RN$AppRegistry;
    if (!registry) this.record.errors.push('The bundle has registered no application');
    // Not a copy: a hub hands functions in.
    else this.guard(() => registry.runApplication(name, parameters), 'start');
  }

  /** The system destroys a window of the app, whose script runs on. */
  stopSurface(rootTag: number) {
    this.guard(() => this.world.RN$stopSurface?.(rootTag), 'end');
  }

  /** Nothing of the app runs any more, as when the system ends it. */
  stop() {
    this.isRunning = false;
    for (const interval of this.intervals) clearInterval(interval);
  }
}
