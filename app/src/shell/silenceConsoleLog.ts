declare const __DEV__: boolean;

/** Lines of the log go nowhere; in a release neither do warnings and errors. */
export function silenceConsoleLog() {
  const silence = () => {};
  console.log = silence;
  if (__DEV__) return;
  console.warn = silence;
  console.error = silence;
}
