/*
 * Maps each kind of dialog to the properties that its opener must supply. A view's own type goes
 * through `Without`, which takes out what the host provides, so the opener can't be asked for it.
 * The imports are types only and vanish when compiled: naming the views here doesn't load them,
 * and can't close an import cycle at run time.
 */
import type { BTEPrizeStructureProps } from '@/components/Contests/olderCards/expert/BTEPrizeStructureModal';
import type { BTSPrizeStructureProps } from '@/components/Contests/olderCards/score/BTSPrizeStructureModal';
import type { DownloadTeamProps } from '@/components/Leaderboard/download/DownloadTeam';
import type { FormulaInfoProps } from '@/components/SeriesLeaderboards/breakup/FormulaInfo';
import type { MatchPointsInfoProps } from '@/components/SeriesLeaderboards/breakup/MatchPointsInfo';
import type { CarromDownloadLoaderProps, ModalTypes, OtaUpdateModalProps } from '@/core/store/modalTypes';
import type { ChallengerCongratsModalProps } from '@/modules/challenger/won/ChallengerCongratsModal';
import type { LumbrelConfirmModalProps } from '@/ui/dialogs/LumbrelConfirmModal';
import type { LumbrelModalProps } from '@/ui/dialogs/LumbrelModal';
import type { UIModalProps } from '@/ui/dialogs/UIModal';
import type { EmbeddedWebViewProps } from '@/ui/web/EmbeddedWebView';
import type { AddCashModalProps } from './addCash/AddCashModal';
import type { ProductDrivenOverlayProps } from './boosters/ProductDrivenOverlay';
import type { CoinsIntroOverlayProps } from './coins/CoinsIntroOverlay';
import type { OtpModalProps } from './otp/OtpModal';
import type { HtmlModalProps } from './pages/HtmlModal';
import type { VideoModalProps } from './pages/VideoModal';
import type { WebViewDialogProps } from './pages/WebViewDialog';
import type { PlayerInfoProps } from './points/PlayerInfo';
import type { BTESuperMegaPrizeStructureProps } from './prizes/BTESuperMegaPrizeStructure';
import type { NormalPrizeStructureProps } from './prizes/NormalPrizeStructure';
import type { PrizeStructureModalProps } from './prizes/PrizeStructureModal';
import type { VipBTEPrizeStructureProps } from './prizes/VipBTEPrizeStructure';
import type { PromoCashModalProps } from './promoCash/PromoCashModal';
import type { RatingOverlayProps } from './rating/RatingOverlay';
import type { NonVipProps } from './vipGates/NonVip';
import type { VipExclusiveContestProps } from './vipGates/VipExclusiveContest';

/** What the host hands to every view, over the entry's own properties. */
export type ModalHostProps = {
  /**
   * The literal `true`: a view is mounted only while its entry heads the queue, so the host has no
   * hidden state to pass on.
   */
  modalVisible: true;
  /**
   * The result is optional, so a view may close without an answer. Views that declare a plain `()
   * => void` fit as well.
   */
  onClose: (result?: unknown) => void;
  onSuccess: (result?: unknown) => void;
};

/**
 * For example, `AddCashModalProps` keeps `bonusBody` and `bonusHeader` and loses `onClose`. A view
 * that doesn't declare one of the host's keys is fine, since `Omit` accepts keys that aren't
 * there. On a union, though, `Omit` keeps only the keys common to all members, so a view with
 * alternative property sets would lose that distinction here.
 */
type Without<Props> = Omit<Props, keyof ModalHostProps>;
/**
 * An object type that requires no property, so `{}` satisfies it.
 */
type Nothing = Record<never, never>;

/**
 * What each kind of dialog is opened with: each view exports the type of its own properties. The queue's entries
 * and the table of views are both typed by this.
 */
export type ModalProps = {
  /**
   * The keys are members of `ModalTypes`, so looking up a kind that isn't listed here is a type
   * error.
   */
  [ModalTypes.UIModal]: Without<UIModalProps>;
  /**
   * Takes the same properties as the plain `UIModal` kind, so a change to `UIModalProps` reaches
   * the openers of both.
   */
  [ModalTypes.LogInAgain]: Without<UIModalProps>;
  [ModalTypes.LumbrelConfirm]: Without<LumbrelConfirmModalProps>;
  [ModalTypes.Lumbrel]: Without<LumbrelModalProps>;
  [ModalTypes.RootModal]: Nothing;
  [ModalTypes.Html]: Without<HtmlModalProps>;
  [ModalTypes.WebViewDialog]: Without<WebViewDialogProps>;
  [ModalTypes.Video]: Without<VideoModalProps>;
  [ModalTypes.WebView]: Without<EmbeddedWebViewProps>;
  [ModalTypes.ProductDrivenOverlay]: Without<ProductDrivenOverlayProps>;
  [ModalTypes.Rating]: Without<RatingOverlayProps>;
  [ModalTypes.Otp]: Without<OtpModalProps>;
  [ModalTypes.AddCash]: Without<AddCashModalProps>;
  [ModalTypes.CoinsIntroOverlay]: Without<CoinsIntroOverlayProps>;
  /**
   * Used without `Without`: the type comes from the store's own types, not from a view, and an
   * opener must supply all that it requires.
   */
  [ModalTypes.CarromDownloadLoader]: CarromDownloadLoaderProps;
  [ModalTypes.PromoCash]: Without<PromoCashModalProps>;
  [ModalTypes.OtaUpdateModal]: OtaUpdateModalProps;
  [ModalTypes.PlayerInfo]: Without<PlayerInfoProps>;
  [ModalTypes.BTEPrizeStructure]: Without<BTEPrizeStructureProps>;
  [ModalTypes.BTSPrizeStructure]: Without<BTSPrizeStructureProps>;
  [ModalTypes.PrizeStructure]: Without<PrizeStructureModalProps>;
  /**
   * Shares its type with the kind above; the two differ for the opener only in the key.
   */
  [ModalTypes.VipNormalPrizeStructure]: Without<PrizeStructureModalProps>;
  [ModalTypes.NormalPrizeStructure]: Without<NormalPrizeStructureProps>;
  /**
   * Typed like `NormalPrizeStructure`: a property added for one of the two is also accepted for
   * the other.
   */
  [ModalTypes.WCPrizeStructure]: Without<NormalPrizeStructureProps>;
  [ModalTypes.BTESuperMegaPrizeStructure]: Without<BTESuperMegaPrizeStructureProps>;
  [ModalTypes.VipBTEPrizeStructure]: Without<VipBTEPrizeStructureProps>;
  [ModalTypes.VipExclusiveContest]: Without<VipExclusiveContestProps>;
  [ModalTypes.NonVip]: Without<NonVipProps>;
  [ModalTypes.DownloadTeam]: Without<DownloadTeamProps>;
  [ModalTypes.FormulaInfo]: Without<FormulaInfoProps>;
  [ModalTypes.MatchPointsInfo]: Without<MatchPointsInfoProps>;
  [ModalTypes.challengerCongratsModal]: Without<ChallengerCongratsModalProps>;
};
