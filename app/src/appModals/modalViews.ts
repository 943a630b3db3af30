import type { ComponentType } from 'react';
import { lazyView } from '@/core/helpers/lazyView';
import { ModalTypes } from '@/core/store/modalTypes';
import type { ModalHostProps, ModalProps } from './ModalProps';

type Views = { [Kind in keyof ModalProps]: ComponentType<ModalProps[Kind] & ModalHostProps> };

/** The view of each kind of dialog, loaded when it is first shown. */
export const modalViews: Views = {
  [ModalTypes.UIModal]: lazyView(async () => (await import('@/ui/dialogs/UIModal')).UIModal),
  [ModalTypes.LumbrelConfirm]: lazyView(
    async () => (await import('@/ui/dialogs/LumbrelConfirmModal')).LumbrelConfirmModal,
  ),
  [ModalTypes.Lumbrel]: lazyView(async () => (await import('@/ui/dialogs/LumbrelModal')).LumbrelModal),
  [ModalTypes.RootModal]: lazyView(async () => (await import('./pages/RootModal')).RootModal),
  [ModalTypes.Html]: lazyView(async () => (await import('./pages/HtmlModal')).HtmlModal),
  [ModalTypes.WebViewDialog]: lazyView(async () => (await import('./pages/WebViewDialog')).WebViewDialog),
  [ModalTypes.Video]: lazyView(async () => (await import('./pages/VideoModal')).VideoModal),
  [ModalTypes.WebView]: lazyView(async () => (await import('@/ui/web/EmbeddedWebView')).EmbeddedWebView),
  [ModalTypes.ProductDrivenOverlay]: lazyView(
    async () => (await import('./boosters/ProductDrivenOverlay')).ProductDrivenOverlay,
  ),
  [ModalTypes.Rating]: lazyView(async () => (await import('./rating/RatingOverlay')).RatingOverlay),
  [ModalTypes.Otp]: lazyView(async () => (await import('./otp/OtpModal')).OtpModal),
  [ModalTypes.AddCash]: lazyView(async () => (await import('./addCash/AddCashModal')).AddCashModal),
  [ModalTypes.CoinsIntroOverlay]: lazyView(
    async () => (await import('./coins/CoinsIntroOverlay')).CoinsIntroOverlay,
  ),
  [ModalTypes.CarromDownloadLoader]: lazyView(
    async () => (await import('./carrom/CarromGameLoader')).CarromGameLoader,
  ),
  [ModalTypes.PromoCash]: lazyView(async () => (await import('./promoCash/PromoCashModal')).PromoCashModal),
  [ModalTypes.OtaUpdateModal]: lazyView(async () => (await import('@/ui/ota/OtaUpdateModal')).OtaUpdateModal),
  [ModalTypes.BTEPrizeStructure]: lazyView(
    async () =>
      (await import('@/components/Contests/twists/expert/BTEPrizeStructureModal')).BTEPrizeStructureModal,
  ),
  [ModalTypes.BTSPrizeStructure]: lazyView(
    async () =>
      (await import('@/components/Contests/twists/score/BTSPrizeStructureModal')).BTSPrizeStructureModal,
  ),
  [ModalTypes.PrizeStructure]: lazyView(
    async () => (await import('./prizes/PrizeStructureModal')).PrizeStructureModal,
  ),
  [ModalTypes.VipNormalPrizeStructure]: lazyView(
    async () => (await import('./prizes/VipNormalPrizeStructure')).VipNormalPrizeStructure,
  ),
  [ModalTypes.NormalPrizeStructure]: lazyView(
    async () => (await import('./prizes/NormalPrizeStructure')).NormalPrizeStructure,
  ),
  [ModalTypes.WCPrizeStructure]: lazyView(
    async () => (await import('./prizes/NormalPrizeStructure')).NormalPrizeStructure,
  ),
  [ModalTypes.BTESuperMegaPrizeStructure]: lazyView(
    async () => (await import('./prizes/BTESuperMegaPrizeStructure')).BTESuperMegaPrizeStructure,
  ),
  [ModalTypes.VipBTEPrizeStructure]: lazyView(
    async () => (await import('./prizes/VipBTEPrizeStructure')).VipBTEPrizeStructure,
  ),
  [ModalTypes.VipExclusiveContest]: lazyView(
    async () => (await import('./vipGates/VipExclusiveContest')).VipExclusiveContest,
  ),
  [ModalTypes.NonVip]: lazyView(async () => (await import('./vipGates/NonVip')).NonVip),
  [ModalTypes.DownloadTeam]: lazyView(
    async () => (await import('@/components/Leaderboard/download/DownloadTeam')).DownloadTeam,
  ),
  [ModalTypes.PlayerInfo]: lazyView(async () => (await import('./points/PlayerInfo')).PlayerInfo),
  [ModalTypes.FormulaInfo]: lazyView(
    async () => (await import('@/components/SeriesLeaderboards/breakup/FormulaInfo')).FormulaInfo,
  ),
  [ModalTypes.MatchPointsInfo]: lazyView(
    async () => (await import('@/components/SeriesLeaderboards/breakup/MatchPointsInfo')).MatchPointsInfo,
  ),
  [ModalTypes.challengerCongratsModal]: lazyView(
    async () => (await import('@/modules/challenger/won/ChallengerCongratsModal')).ChallengerCongratsModal,
  ),
};
