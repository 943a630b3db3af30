import { appVersion } from '../device/deviceFacts';
import { isIOS } from '../native/phone';

const BROWSER =
  'Mozilla/5.0 (Linux; Android 8.1.0; Redmi 6 Pro Build/OPM1.171019.019; wv) AppleWebKit/537.36 (KHTML, like Gecko) Version/4.0 Chrome/72.0.3626.121 Mobile Safari/537.36';

/** What the package calls itself where the host gave no user agent. */
export const fixedUserAgent = () => `${BROWSER} [${isIOS() ? 'FTiOS' : 'FTAndroid'}/${appVersion()}]`;

/** The pages' fallback has always carried its apostrophes, on every platform. */
export const pageUserAgent = () => `'${BROWSER} [FTAndroid/${appVersion()}]'`;
