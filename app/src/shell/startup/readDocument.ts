/*
 * Maps the remote configuration and its `ZkData` onto partial start-up state, renaming fields
 * where the two differ. The notifier's address has two homes in the document, and the platform
 * decides which one is read.
 */
import { isAndroid } from '@/core/platformName';
import type { ZkConfig, ZkData } from '@/core/records/configuration';
import type { StartupState } from './startupState';

/** What the login package and the notifier need of the remote document outside its fantasy part. */
export const readDocument = (document: ZkConfig): Partial<StartupState> => ({
  lumbrelTermsUrl: document.lumbrelTermsUrl,
  lumbrelPrivacyUrl: document.lumbrelPrivacyUrl,
  facebookLocationSwitch: document.FacebookLocationSwitch,
  registrationLocationSwitch: document.RegistrationLocationSwitch,
  loginLocationSwitch: document.LoginLocationSwitch,
  edsNotifierUrl: isAndroid()
    ? document.serverUrls?.edsNotifierUrl
    : document.versionBasedConfig?.data?.serverUrls?.default?.edsURL,
});

/**
 * `??` replaces a missing flag with true but keeps an explicit false; `initialStartupState` itself
 * starts at false.
 */
export const readPictures = ({ t20IconUrl, vpxLogoUrl, appConfigs }: ZkData): Partial<StartupState> => ({
  t20IconUrl,
  vpxLogoUrl,
  loginFBCtaVisiblity: appConfigs?.loginFBCTAVisible ?? true,
});
