import type { ModalProps } from '@/appModals/ModalProps';

/** The kinds of dialog that the queue carries; the modal host knows the view of each. */
export const ModalTypes = {
  PrizeStructure: 0,
  RootModal: 1,
  UIModal: 2,
  PlayerInfo: 3,
  ProductDrivenOverlay: 4,
  DownloadTeam: 5,
  BundleContestContainer: 6,
  CarromPlayerProfile: 7,
  Html: 8,
  Rating: 9,
  FormulaInfo: 10,
  Otp: 11,
  WebViewDialog: 12,
  Video: 13,
  WebView: 14,
  ValidationOverlay: 15,
  LumbrelConfirm: 16,
  Lumbrel: 17,
  BTEPrizeStructure: 18,
  BTSPrizeStructure: 19,
  PrivateContestForm: 20,
  VipExclusiveContest: 21,
  BTESuperMegaPrizeStructure: 22,
  AddCash: 23,
  MatchPointsInfo: 24,
  CoinsIntroOverlay: 25,
  NormalPrizeStructure: 26,
  WCPrizeStructure: 27,
  CarromDownloadLoader: 28,
  PromoCash: 29,
  OtaUpdateModal: 30,
  NonVip: 31,
  VipBTEPrizeStructure: 32,
  VipNormalPrizeStructure: 33,
  challengerCongratsModal: 34,
  /** Looks like `UIModal`, but stays when a feature closes its own dialogs of that kind. */
  LogInAgain: 35,
} as const;
export type ModalTypes = (typeof ModalTypes)[keyof typeof ModalTypes];

/** A lower number is more urgent. */
export const ModalPriority = { VERY_HIGH: 0, HIGH: 1, MEDIUM: 2, LOW: 3 } as const;
export type ModalPriority = (typeof ModalPriority)[keyof typeof ModalPriority];

type Entry = {
  priority: ModalPriority;
  /** Called with the view's result, after the entry has left the queue. */
  onClose?: (result?: unknown) => void;
  onSuccess?: (result?: unknown) => void;
};

export type UpdateModalTexts = {
  title?: string;
  bodyTxt?: string;
  negativeCta?: string;
  positiveCta?: string;
};

/**
 * Two views can draw nothing without what the configuration sends. Their entries carry it,
 * so that the queue can refuse an entry that would block it unseen.
 */
export type OtaUpdateModalProps = { updateModal: UpdateModalTexts | undefined };
export type CarromDownloadLoaderProps = {
  carromZkData: { gif_urls?: { SODownloaderGIF?: string; gameLoadGIF?: string } } | undefined;
  gameLoader: boolean;
};

type Built = keyof ModalProps;

/** An entry carries what its own dialog takes, and nothing else. */
export type ModalQueueEntry = {
  [Kind in Built]: Entry & { modalType: Kind } & (Record<never, never> extends ModalProps[Kind]
      ? { viewProps?: ModalProps[Kind] }
      : { viewProps: ModalProps[Kind] });
}[Built];
