import type { ComponentType } from 'react';
import { laterView } from '@/components/laterView';
import { ModalTypes } from '@/core/store/modalTypes';
import type { ModalHostProps, ModalProps } from './ModalProps';

type Views = { [Kind in keyof ModalProps]: ComponentType<ModalProps[Kind] & ModalHostProps> };

/** The view of each kind of dialog, loaded when it is first shown. */
export const modalViews: Views = {
  [ModalTypes.UIModal]: laterView('UIModal'),
  [ModalTypes.LogInAgain]: laterView('UIModal'),
  [ModalTypes.LumbrelConfirm]: laterView('LumbrelConfirmModal'),
  [ModalTypes.Lumbrel]: laterView('LumbrelModal'),
  [ModalTypes.RootModal]: laterView('RootModal'),
  [ModalTypes.Html]: laterView('HtmlModal'),
  [ModalTypes.WebViewDialog]: laterView('WebViewDialog'),
  [ModalTypes.Video]: laterView('VideoModal'),
  [ModalTypes.WebView]: laterView('EmbeddedWebView'),
  [ModalTypes.ProductDrivenOverlay]: laterView('ProductDrivenOverlay'),
  [ModalTypes.Rating]: laterView('RatingOverlay'),
  [ModalTypes.Otp]: laterView('OtpModal'),
  [ModalTypes.AddCash]: laterView('AddCashModal'),
  [ModalTypes.CoinsIntroOverlay]: laterView('CoinsIntroOverlay'),
  [ModalTypes.CarromDownloadLoader]: laterView('CarromGameLoader'),
  [ModalTypes.PromoCash]: laterView('PromoCashModal'),
  [ModalTypes.OtaUpdateModal]: laterView('OtaUpdateModal'),
  [ModalTypes.BTEPrizeStructure]: laterView('BTEPrizeStructureModal'),
  [ModalTypes.BTSPrizeStructure]: laterView('BTSPrizeStructureModal'),
  [ModalTypes.PrizeStructure]: laterView('PrizeStructureModal'),
  [ModalTypes.VipNormalPrizeStructure]: laterView('VipNormalPrizeStructure'),
  [ModalTypes.NormalPrizeStructure]: laterView('NormalPrizeStructure'),
  [ModalTypes.WCPrizeStructure]: laterView('NormalPrizeStructure'),
  [ModalTypes.BTESuperMegaPrizeStructure]: laterView('BTESuperMegaPrizeStructure'),
  [ModalTypes.VipBTEPrizeStructure]: laterView('VipBTEPrizeStructure'),
  [ModalTypes.VipExclusiveContest]: laterView('VipExclusiveContest'),
  [ModalTypes.NonVip]: laterView('NonVip'),
  [ModalTypes.DownloadTeam]: laterView('DownloadTeam'),
  [ModalTypes.PlayerInfo]: laterView('PlayerInfo'),
  [ModalTypes.FormulaInfo]: laterView('FormulaInfo'),
  [ModalTypes.MatchPointsInfo]: laterView('MatchPointsInfo'),
  [ModalTypes.challengerCongratsModal]: laterView('ChallengerCongratsModal'),
};
