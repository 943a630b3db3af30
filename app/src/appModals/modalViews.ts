import type { ComponentType } from 'react';
import { lazyView } from '@/core/helpers/lazyView';
import { ModalTypes } from '@/core/store/modalTypes';
import type { ModalHostProps, ModalProps } from './ModalProps';

type Views = { [Kind in keyof ModalProps]: ComponentType<ModalProps[Kind] & ModalHostProps> };

/** The view of each kind of dialog, loaded when it is first shown. */
export const modalViews: Views = {
  [ModalTypes.UIModal]: lazyView(async () => (await import('@/components/later')).UIModal),
  [ModalTypes.LumbrelConfirm]: lazyView(async () => (await import('@/components/later')).LumbrelConfirmModal),
  [ModalTypes.Lumbrel]: lazyView(async () => (await import('@/components/later')).LumbrelModal),
  [ModalTypes.RootModal]: lazyView(async () => (await import('@/components/later')).RootModal),
  [ModalTypes.Html]: lazyView(async () => (await import('@/components/later')).HtmlModal),
  [ModalTypes.WebViewDialog]: lazyView(async () => (await import('@/components/later')).WebViewDialog),
  [ModalTypes.Video]: lazyView(async () => (await import('@/components/later')).VideoModal),
  [ModalTypes.WebView]: lazyView(async () => (await import('@/components/later')).EmbeddedWebView),
  [ModalTypes.ProductDrivenOverlay]: lazyView(
    async () => (await import('@/components/later')).ProductDrivenOverlay,
  ),
  [ModalTypes.Rating]: lazyView(async () => (await import('@/components/later')).RatingOverlay),
  [ModalTypes.Otp]: lazyView(async () => (await import('@/components/later')).OtpModal),
  [ModalTypes.AddCash]: lazyView(async () => (await import('@/components/later')).AddCashModal),
  [ModalTypes.CoinsIntroOverlay]: lazyView(
    async () => (await import('@/components/later')).CoinsIntroOverlay,
  ),
  [ModalTypes.CarromDownloadLoader]: lazyView(
    async () => (await import('@/components/later')).CarromGameLoader,
  ),
  [ModalTypes.PromoCash]: lazyView(async () => (await import('@/components/later')).PromoCashModal),
  [ModalTypes.OtaUpdateModal]: lazyView(async () => (await import('@/components/later')).OtaUpdateModal),
  [ModalTypes.BTEPrizeStructure]: lazyView(
    async () => (await import('@/components/later')).BTEPrizeStructureModal,
  ),
  [ModalTypes.BTSPrizeStructure]: lazyView(
    async () => (await import('@/components/later')).BTSPrizeStructureModal,
  ),
  [ModalTypes.PrizeStructure]: lazyView(async () => (await import('@/components/later')).PrizeStructureModal),
  [ModalTypes.VipNormalPrizeStructure]: lazyView(
    async () => (await import('@/components/later')).VipNormalPrizeStructure,
  ),
  [ModalTypes.NormalPrizeStructure]: lazyView(
    async () => (await import('@/components/later')).NormalPrizeStructure,
  ),
  [ModalTypes.WCPrizeStructure]: lazyView(
    async () => (await import('@/components/later')).NormalPrizeStructure,
  ),
  [ModalTypes.BTESuperMegaPrizeStructure]: lazyView(
    async () => (await import('@/components/later')).BTESuperMegaPrizeStructure,
  ),
  [ModalTypes.VipBTEPrizeStructure]: lazyView(
    async () => (await import('@/components/later')).VipBTEPrizeStructure,
  ),
  [ModalTypes.VipExclusiveContest]: lazyView(
    async () => (await import('@/components/later')).VipExclusiveContest,
  ),
  [ModalTypes.NonVip]: lazyView(async () => (await import('@/components/later')).NonVip),
  [ModalTypes.DownloadTeam]: lazyView(async () => (await import('@/components/later')).DownloadTeam),
  [ModalTypes.PlayerInfo]: lazyView(async () => (await import('@/components/later')).PlayerInfo),
  [ModalTypes.FormulaInfo]: lazyView(async () => (await import('@/components/later')).FormulaInfo),
  [ModalTypes.MatchPointsInfo]: lazyView(async () => (await import('@/components/later')).MatchPointsInfo),
  [ModalTypes.challengerCongratsModal]: lazyView(
    async () => (await import('@/components/later')).ChallengerCongratsModal,
  ),
};
