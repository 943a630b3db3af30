export const URL_NOT_FOUND_IN_CONFIG_EXCEPTION = 'URL_NOT_FOUND_IN_CONFIG_EXCEPTION';

export const REQUIRED_URL_KEYS = [
  'ws',
  'apis',
  'kycWV',
  'myAccountWV',
  'bafWV',
  'ticketWV',
  'pexoTicketWV',
  'bonusWV',
  'transactionsWV',
  'withdrawWV',
  'withdrawHistoryWV',
  'aclWV',
  'contactUsWV',
  'helpWV',
  'zorvaniPointSystemWV',
  'legalityWV',
  'tncWV',
  'logout',
  'addCash',
  'userDetailsforAddressForm',
  'taxonomyAPI',
  'expertAdviceWV',
  'promotionsWV',
  'overlayWebviewPage',
  'videoLibraryWV',
  'howToPlayImage',
  'privateContestTnCWV',
  'tncWVPS',
  'privacyWVPS',
  'legalityWVPS',
  'zorvaniPointSystemWVPS',
  'contactUsWVPS',
  'chatbotWV',
] as const;

type RequiredUrlKey = (typeof REQUIRED_URL_KEYS)[number];
export type UrlMap = Record<RequiredUrlKey, string> & Record<string, string | undefined>;

/** The addresses of the service's servers and pages, as the remote configuration names them. */
export const UrlRegistry = {
  urls: Object.fromEntries(REQUIRED_URL_KEYS.map((key) => [key, ''])) as UrlMap,

  /** Takes the new map as a whole, or throws and keeps the former one. */
  setUrls(map: Record<string, string | undefined>) {
    const missing = REQUIRED_URL_KEYS.find((key) => !map[key]);
    if (missing) throw new Error(`${URL_NOT_FOUND_IN_CONFIG_EXCEPTION}: ${missing}`);
    this.urls = { ...map } as UrlMap;
  },
};
