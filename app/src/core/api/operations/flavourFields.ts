import { isPlaystoreBuild } from '../../constants/flavour';

/** Asks the service to leave out what only a cash build may show. */
export const nonCash = { isNonCashAppVersion: isPlaystoreBuild } as const;

export const contestKinds = { contestCategory: '2,3,4', isParentSupported: true } as const;
