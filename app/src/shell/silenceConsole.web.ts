/** Lines of the log go nowhere; the browser is for work and tests, where warnings and errors count. */
export function silenceConsole() {
  console.log = () => {};
}
