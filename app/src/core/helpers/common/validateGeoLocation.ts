const TIMEOUT = 2000;

/** Asks the device where it is; one of the callbacks runs later. */
export function validateGeoLocation(onValid: () => void, onInvalid: (error?: unknown) => void) {
  const positions = globalThis.navigator?.geolocation;
  if (!positions) {
    setTimeout(onInvalid, 0);
    return;
  }
  positions.getCurrentPosition((position) => (position ? onValid() : onInvalid()), onInvalid, {
    timeout: TIMEOUT,
  });
}
