/** Lines of the log go nowhere; warnings and errors stay. */
export function silenceConsoleLog() {
  console.log = () => {};
}
