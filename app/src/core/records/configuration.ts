import type { AbRules } from '../featureData/abRules';

type Page = string | undefined;

/** The fantasy part of the remote configuration, as far as the client reads it by name. */
export type ZkData = {
  apiUrls?: Record<string, Page>;
  appConfigs?: AppConfigs;
  abParams?: AbRules;
  OTPTimeout?: number;
  t20IconUrl?: string;
  vpxLogoUrl?: string;
  kycDeeplinks?: Record<string, Page>;
  messages?: { createTeamDisclaimer?: string };
  sentryConfigs?: { url?: string; disabled?: boolean; environment?: string };
  addCashFTConfig?: { upiIntentFTConfig?: unknown };
};

type QuizzerConfig = {
  quizIconUrl?: string;
  headerTitle?: string;
  ctaInMoreVisible?: boolean;
  tooltip?: {
    title?: { text?: string; color?: string };
    subText?: { text?: string; color?: string };
    leftImage?: string;
    bgColor?: string;
    closeIconUrl?: string;
    closeDuration?: number;
  };
};

export type AppConfigs = {
  tooltipTimeout?: number;
  bte_show_badge?: boolean;
  more_menu_bte_link?: boolean;
  bte_how_to_play?: boolean;
  restrict_series_leaderboard?: boolean;
  sendCompleteCreateTeamTaxonomy?: boolean;
  loginFBCTAVisible?: boolean;
  videoTabIcon?: unknown;
  videoTabIconActive?: string;
  videoTabIconInactive?: string;
  showLeagueIconInBottomBar?: boolean;
  doubleYourWinnings?: {
    matchLobby?: { promotionsImgUrl?: string; promotionsText?: string };
    animation?: { showAnimation?: boolean; genericAnimationUrl?: string };
    animationUrl?: string;
  };
  contests?: { maxJoineesLimit?: number };
  /** The picture for users who have never hosted a contest for money. */
  privateContest?: { welcomeBannerWithRevenueShare?: string };
  /** The picture of contests for a score. */
  btsContestIconUrl?: string;
  /** Over the contests that can double their prizes, in a special series. */
  dywContestTrophyIconBig?: string;
  /** In the place of contests that double prizes, when there are none. */
  dywEmptyListText?: string;
  /** What stands in place of the ranks of a leaderboard that has none. */
  newLeaderboard?: { lbPageInitialUpcomingText?: string; lbPageAbandonedText?: string };
  /** The picture of what a VIP gets. */
  benefitsPageImage?: string;
  /** How contests with a design of their own stand out. */
  contestRevampViewConfig?: {
    contestCardBorderColor?: string;
    contestCardBgColor?: string;
    enableBgPattern?: boolean;
    contestBgPatternUrl?: string;
    /** Both, or neither. */
    contestCardGradientColor1?: string;
    contestCardGradientColor2?: string;
  };
  superMegaContest?: Record<string, unknown> & {
    lobbyTexts?: { imageText?: string };
    lobbyOverlayUrl?: string;
    stepUrlPrefix?: string;
    stepUrlExtension?: string;
    parentContestOverlayTexts?: {
      headerText?: string;
      subHeaderText?: string;
      imageTextBold?: string;
      imageUnderlyingText?: string;
      quotedText?: string;
    };
    childContestOverlayTexts?: { contestPrefix?: string };
    parentContestFooterText?: string;
  };
  quizzer?: QuizzerConfig;
  RMDetails?: { availabilityMessage?: string; RMName?: string; mobileNumber?: string; emailId?: string };
  coinsIntroOverlayThumbImg?: string;
  coinsIntroVideoWebviewUrl?: string;
  coinsTooltipMinCount?: number;
  bonusCashValue?: number;
  showEarnBonusSection?: boolean;
  contestDiscountAvailabilityMsg?: string;
  boosterIconMap?: Record<string, string>;
  /** Seconds after a match's start in which the file of its teams may still be missing. */
  downloadTeamDelayThreshold?: number;
  codePush?: {
    codePushEnabled?: boolean;
    codePushDeploymentKey?: string;
    isSilentUpdate?: boolean;
    messages?: Record<string, unknown>;
  };
  [other: string]: unknown;
};

/** The whole document that the client reads before anybody has logged in. */
export type ZkConfig = {
  fantasyAppConfig?: ZkData;
  lumbrelTermsUrl?: string;
  lumbrelPrivacyUrl?: string;
  FacebookLocationSwitch?: number;
  RegistrationLocationSwitch?: number;
  LoginLocationSwitch?: number;
  serverUrls?: { edsNotifierUrl?: string };
  versionBasedConfig?: { data?: { serverUrls?: { default?: { edsURL?: string } } } };
  loginImageUrl?: string;
  splashImageUrl?: string;
  attributionEnabled?: string;
  lumbrelAttributionUrl?: string;
  attributionSuffix?: string;
  attributionDirectorySuffix?: string;
  directoryFingerprintIgnoreString?: string;
  fileFingerprintIgnoreString?: string;
};
