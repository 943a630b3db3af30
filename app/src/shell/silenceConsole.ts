declare const __DEV__: boolean;

const silence = () => {};

/** Lines of the log go nowhere. In a released phone bundle nobody reads warnings and errors either. */
export function silenceConsole() {
  console.log = silence;
  if (__DEV__) return;
  console.warn = silence;
  console.error = silence;
}
