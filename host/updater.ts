/*
 * Plays an update of the client without downloading anything: statuses and progress follow one
 * another at pauses of 400 ms. The host's answer to `OTA_UPDATE` decides the course: null ends in
 * an error, any other falsy value means up to date, and a truthy one runs through download and
 * installation.
 */
import { type SigningUpdateService, SYNC_STATUS } from '@/ui/ota/UpdateService';
import { host } from './modules';

const STEP = 400;
const TOTAL_BYTES = 2_000_000;
const wait = () => new Promise((resolve) => setTimeout(resolve, STEP));

/** Finds the client up to date, unless `OTA_UPDATE` is answered: then it plays the download of an update. */
export const simulatedUpdater: SigningUpdateService = {
  verifiesSignature: true,
  async sync({ deploymentKey }, onStatus, onProgress) {
    onStatus(SYNC_STATUS.CHECKING_FOR_UPDATE);
    await wait();
    const hasUpdate = await new Promise((resolve) => {
      // A refusal becomes null instead of a rejection, so the caller learns of it as a status.
      void host.request('OTA_UPDATE', deploymentKey, resolve, () => resolve(null));
    });
    if (hasUpdate === null) return onStatus(SYNC_STATUS.UNKNOWN_ERROR);
    if (!hasUpdate) return onStatus(SYNC_STATUS.UP_TO_DATE);
    onStatus(SYNC_STATUS.DOWNLOADING_PACKAGE);
    for (let part = 1; part <= 5; part++) {
      await wait();
      // Grows by 400,000 bytes a step: part 3 reports 1,200,000, and part 5 the total.
      onProgress({ receivedBytes: (TOTAL_BYTES * part) / 5, totalBytes: TOTAL_BYTES });
    }
    onStatus(SYNC_STATUS.INSTALLING_UPDATE);
    await wait();
    onStatus(SYNC_STATUS.UPDATE_INSTALLED);
  },
  disallowRestart() {},
  allowRestart() {},
  restartApp: () => window.location.reload(),
  getUpdateMetadata: async () => ({ label: 'v1' }),
};
