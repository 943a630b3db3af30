/*
 * Holds the settings that the client loads at start: addresses of services and pages, texts,
 * pictures and switches, with a separate document for carrom. The values are built once when the
 * module loads, from the address helpers and the list of boosters, and are the same for every
 * user. Page addresses are gathered in one table first, and the larger table of client keys draws
 * on it, so that several keys can lead to one page. Both tables and the app settings then go into
 * the exported documents by reference.
 */
import type { ZkConfig } from '@/core/records/configuration';
import type { UrlMap } from '@/core/urls/UrlRegistry';
import { BASE, pageUrl, pictureUrl, WS } from '../http/addresses';
import { boosters } from '../world/contestCatalogue';

/**
 * One entry for each page that apiUrls below refers to by name, several of them more than once.
 * Changing an address here moves all the keys that use it. Pages needed under a single key are
 * mostly written straight into apiUrls instead.
 */
const pages = {
  account: pageUrl('account'),
  addCash: pageUrl('addcash/index'),
  address: pageUrl('address'),
  refer: pageUrl('baf/index'),
  bonus: pageUrl('bonus'),
  chat: pageUrl('chat'),
  contact: pageUrl('contact'),
  help: pageUrl('help'),
  identity: pageUrl('kyc/index'),
  legality: pageUrl('legality'),
  limits: pageUrl('limits'),
  points: pageUrl('points'),
  privacy: pageUrl('privacy'),
  promotions: pageUrl('promotions'),
  terms: pageUrl('terms'),
  tickets: pageUrl('tickets'),
  transactions: pageUrl('transactions'),
  videos: pageUrl('videos'),
  withdraw: pageUrl('withdraw'),
  withdrawHistory: pageUrl('withdraw-history'),
};

/**
 * The keys are the client's and must stay exactly as they are; many of them are different names
 * for one address. The ticket page, for example, stands under both ticketWV and pexoTicketWV, and
 * addCash under three keys. To move a page for every one of its keys, change it in pages; to move
 * it for one key only, change the value here. The socket address is built on WS, while the service
 * addresses are built on BASE.
 */
const apiUrls: UrlMap = {
  ws: `${WS}/ws`,
  apis: BASE,
  alternateApis: BASE,
  taxonomyAPI: `${BASE}/trackdata`,
  logout: `${BASE}/signup/logout`,
  howToPlayImage: pictureUrl('howtoplay'),
  expertAdviceWV: `${BASE}/pages`,

  kycWV: pages.identity,
  myAccountWV: pages.account,
  bafWV: pages.refer,
  ticketWV: pages.tickets,
  bonusWV: pages.bonus,
  transactionsWV: pages.transactions,
  withdrawWV: pages.withdraw,
  withdrawHistoryWV: pages.withdrawHistory,
  aclWV: pages.limits,
  contactUsWV: pages.contact,
  helpWV: pages.help,
  zorvaniPointSystemWV: pages.points,
  legalityWV: pages.legality,
  tncWV: pages.terms,
  addCash: pages.addCash,
  userDetailsforAddressForm: pages.address,
  promotionsWV: pages.promotions,
  overlayWebviewPage: pageUrl('appFantasyOverlay'),
  videoLibraryWV: pages.videos,
  privateContestTnCWV: pageUrl('private-terms'),
  chatbotWV: pages.chat,
  helpCenterWV: pageUrl('help-center'),
  subsInfoWV: pageUrl('substitutes'),
  lumbrelPrivacyUrl: pages.privacy,

  // The store's build has names of its own for some of them.
  tncWVPS: pages.terms,
  privacyWVPS: pages.privacy,
  legalityWVPS: pages.legality,
  zorvaniPointSystemWVPS: pages.points,
  contactUsWVPS: pages.contact,
  promotionsWVLite: pages.promotions,
  videoLibraryWVLite: pages.videos,

  pexoTicketWV: pages.tickets,
  pexoAddCash: pages.addCash,
  pexoAddCashForHV: pages.addCash,
  pexoMyAccountWV: pages.account,
  pexoTransactionsWV: pages.transactions,
  pexoBonusWV: pages.bonus,
  pexoACLWV: pages.limits,
  pexoWithdrawWV: pages.withdraw,
  pexoWithDrawForHV: pages.withdraw,
  pexoWithdrawHistoryWV: pages.withdrawHistory,
  pexoBAFWV: pages.refer,
  pexoBafForHV: pages.refer,
  pexoQuizzer: pageUrl('quiz'),
  pexoSmartWin: pageUrl('scratch'),
  pexoAddressWV: pages.address,
  vpxHelpSupportHV: pages.help,
  carromHelpSupportHV: pages.help,
};

/**
 * Texts, colours, pictures and switches for single screens, nested as the client reads them.
 * boosterIconMap is derived: a booster with id 7 gets the key '7' and the picture booster/7, so a
 * new booster in the catalogue brings its icon along without a change here. stepUrlPrefix and
 * stepUrlExtension are two halves of an address with a gap between them, so neither is complete by
 * itself. Where a picture is named twice, as with the trophy, both places have to be changed
 * together.
 */
const appConfigs = {
  tooltipTimeout: 3000,
  bte_show_badge: true,
  more_menu_bte_link: true,
  bte_how_to_play: true,
  sendCompleteCreateTeamTaxonomy: true,
  loginFBCTAVisible: true,
  contests: { maxJoineesLimit: 100_000 },
  contestRevampViewConfig: {
    contestCardBorderColor: '#d5deea',
    contestCardBgColor: '#ffffff',
    contestCardGradientColor1: '#f3f8ff',
    contestCardGradientColor2: '#ffffff',
  },
  btsContestIconUrl: pictureUrl('badge'),
  dywContestTrophyIconBig: pictureUrl('trophy'),
  boosterIconMap: Object.fromEntries(boosters.map(({ id }) => [`${id}`, pictureUrl(`booster/${id}`)])),
  benefitsPageImage: pictureUrl('benefits'),
  downloadTeamDelayThreshold: 600,
  doubleYourWinnings: {
    matchLobby: { promotionsImgUrl: pictureUrl('promotions'), promotionsText: 'Double your winnings' },
    animation: { showAnimation: true, genericAnimationUrl: pictureUrl('trophy') },
    animationUrl: pictureUrl('trophy'),
  },
  superMegaContest: {
    lobbyTexts: { imageText: '1 Crore' },
    lobbyOverlayUrl: pictureUrl('step-1'),
    stepUrlPrefix: `${BASE}/img/step`,
    stepUrlExtension: '.svg',
    parentContestOverlayTexts: {
      headerText: '5 in a row',
      subHeaderText: 'Four matches and a final',
      imageTextBold: '₹1 Crore',
      imageUnderlyingText: 'for the best 1,000 teams of',
      quotedText: '5 in a row',
    },
    childContestOverlayTexts: { contestPrefix: 'Final of' },
    parentContestFooterText: 'Each win over the expert takes ₹10 off',
  },
  newLeaderboard: {
    lbPageInitialUpcomingText: 'Ranks show once the first match has started',
    lbPageAbandonedText: 'This leaderboard was called off',
  },
  quizzer: {
    quizIconUrl: pictureUrl('quiz'),
    ctaInMoreVisible: true,
    tooltip: {
      title: { text: 'Play the quiz', color: '#ffffff' },
      subText: { text: 'Five questions: how many do you know?', color: '#dbe7ff' },
      leftImage: pictureUrl('quiz'),
      bgColor: '#0b2e63',
      closeIconUrl: pictureUrl('close'),
      closeDuration: 5000,
    },
  },
  privateContest: { welcomeBannerWithRevenueShare: pictureUrl('hosting') },
  RMDetails: {
    availabilityMessage: 'Every day from 10 am to 7 pm',
    RMName: 'Ira Solvani',
    mobileNumber: '9000000099',
    emailId: 'ira@example.com',
  },
  coinsIntroOverlayThumbImg: pictureUrl('film/coins'),
  coinsIntroVideoWebviewUrl: pageUrl('video'),
  coinsTooltipMinCount: 4,
  bonusCashValue: 1,
  showEarnBonusSection: true,
  contestDiscountAvailabilityMsg: 'The offer holds for your first team',
  codePush: { codePushEnabled: false },
};

/**
 * Wraps a plain value in the form of a rule that gives the same result for everyone: always(4)
 * becomes { func: 'constant', params: { value: 4 } }. The entries in abParams need this wrapping,
 * while the settings in appConfigs are bare values.
 */
const always = (value: unknown) => ({ func: 'constant', params: { value } });

/** The document that the client reads before anything else. */
export const configuration: ZkConfig = {
  fantasyAppConfig: {
    apiUrls,
    appConfigs,
    abParams: { boostersAndVIPJourney: always(4), ticketStore: always(true) },
    OTPTimeout: 30,
    t20IconUrl: pictureUrl('trophy'),
    vpxLogoUrl: pictureUrl('logo'),
    kycDeeplinks: { default: '/pages/kyc/index.html' },
    messages: { createTeamDisclaimer: 'Line-ups are as announced. Check them again before the deadline.' },
    sentryConfigs: { disabled: true },
  },
  lumbrelTermsUrl: '/pages/terms.html',
  lumbrelPrivacyUrl: '/pages/privacy.html',
  FacebookLocationSwitch: 0,
  RegistrationLocationSwitch: 0,
  LoginLocationSwitch: 0,
  serverUrls: { edsNotifierUrl: `${WS}/notifier` },
  versionBasedConfig: { data: { serverUrls: { default: { edsURL: `${WS}/notifier` } } } },
  loginImageUrl: pictureUrl('login'),
  splashImageUrl: pictureUrl('splash'),
  attributionEnabled: '0',
  lumbrelAttributionUrl: `${BASE}/hook/`,
};

/**
 * Both keys show the same picture. The object is placed at two levels of the document below, so
 * one change here reaches both.
 */
const carromPictures = {
  gameLoadGIF: pictureUrl('carrom-loading'),
  SODownloaderGIF: pictureUrl('carrom-loading'),
};

/**
 * Carrom has its own document beside the general one. The name carromZkData occurs twice in it,
 * once as the outermost key and once deep inside appConfig_v2, where it holds only constants; the
 * two are not interchangeable. The lobby socket is given here, apart from the general socket in
 * apiUrls.
 */
export const carromConfiguration = {
  carromZkData: {
    physics_version: 'v2',
    gif_urls: carromPictures,
    appConfig_v2: {
      urls: {
        wsLobby: `${WS}/carrom`,
        carromHowToPlayURL: pageUrl('carrom-how-to-play'),
        pexoTournamentDetailPopupUrl: pageUrl('tournament'),
      },
      gif_urls: carromPictures,
      carromZkData: { constants: { showOnlinePlayersThresholdValue: 10 } },
    },
  },
};
