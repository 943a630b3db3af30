/*
 * Puts questions to the native host and passes on what it answers through callbacks. The
 * configuration goes to the caller's `take`, while the carrom settings and the library status are
 * dispatched to the store. These last two are skipped unless the app runs on Android and isn't a
 * Play Store build.
 */
import { setCarromZkData, setSOLoaderStatus } from '@/core/actions/rootActions';
import { BUILD_BUNDLE_TYPE, isPlaystoreBuild, ORIGINAL_BUNDLE } from '@/core/constants/flavour';
import { parseSecretJSON } from '@/core/helpers/parseSecretJSON';
import { withinTime } from '@/core/helpers/withinTime';
import { isAndroid } from '@/core/platformName';
import type { CarromZkData, ConfigHandOver } from '@/core/store/rootTypes';
import type { StoreAccess } from '@/core/store/storeAccess';
import { CarromNativeCommunication, NativeCommunication } from '@/shell/services/native/NativeCommunication';
import { parseEvent } from '@/shell/services/native/parseEvent';

type Dispatch = StoreAccess['dispatch'];

const PATIENCE = 4_000;

const hasSiblings = () => isAndroid() && !isPlaystoreBuild;

const userOf = (configuration: ConfigHandOver | null) => configuration?.userParams?.userId;

/**
 * In the original flavour the host keeps the configuration. Where it has no readable one, or still that of another
 * user, that of the login is used.
 */
export function findConfiguration(handedOver: string, take: (configString: string) => void) {
  // Here `take` runs before the function returns; in the original flavour it runs later, from a
  // promise.
  if (BUILD_BUNDLE_TYPE !== ORIGINAL_BUNDLE) return take(handedOver);
  let found = handedOver;
  const userId = userOf(parseSecretJSON(handedOver));
  const asking = new Promise<void>((resolve) => {
    const answer = (kept?: unknown) => {
      const configuration = parseSecretJSON<ConfigHandOver>(kept);
      const keptFor = userOf(configuration);
      // Ids are compared as text, so 5 and '5' are the same user. With 5 at login and '7' kept,
      // the login's text stays. If either id is missing, the kept text counts as usable.
      const isOfAnother = userId && keptFor && String(keptFor) !== String(userId);
      if (configuration && !isOfAnother) found = String(kept);
      resolve();
    };
    NativeCommunication.getConfigData(answer, () => answer());
  });
  // `found` is read when the wait ends. An answer that comes later still changes it, but is no
  // longer handed on.
  void withinTime(asking, PATIENCE).then(() => take(found));
}

/** The settings of the native carrom game. */
export function askCarromSettings(dispatch: Dispatch) {
  if (!hasSiblings()) return;
  CarromNativeCommunication.getConfigData(
    (text) => {
      const settings = parseSecretJSON<{ carromZkData?: CarromZkData }>(text);
      if (settings) dispatch(setCarromZkData(settings));
    },
    () => {},
  );
}

/** Whether the rummy sibling's native library is on the phone. */
export function askSiblingLibrary(dispatch: Dispatch) {
  if (!hasSiblings()) return;
  NativeCommunication.shouldShowSwitchTOTQ((text) => {
    const isTQSOFileLoaded = !!parseEvent(text)?.SO_FILE_STATUS;
    dispatch(setSOLoaderStatus({ isTQSOFileLoaded }));
  });
}
