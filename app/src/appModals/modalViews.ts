import type { ComponentType } from 'react';
import { lazyView } from '@/core/helpers/lazyView';
import { ModalTypes } from '@/core/store/modalTypes';

/** What the host hands to every view, over the entry's own properties. */
type ModalHostProps = {
  modalVisible: true;
  onClose: (result?: unknown) => void;
  onSuccess: (result?: unknown) => void;
};

const view = lazyView<ModalHostProps>;

/** The view of each kind of dialog, loaded when it is first shown. */
export const modalViews: Partial<Record<ModalTypes, ComponentType<ModalHostProps>>> = {
  [ModalTypes.UIModal]: view(async () => (await import('@/ui/dialogs/UIModal')).UIModal),
  [ModalTypes.LumbrelConfirm]: view(
    async () => (await import('@/ui/dialogs/LumbrelConfirmModal')).LumbrelConfirmModal,
  ),
  [ModalTypes.Lumbrel]: view(async () => (await import('@/ui/dialogs/LumbrelModal')).LumbrelModal),
  [ModalTypes.RootModal]: view(async () => (await import('./pages/RootModal')).RootModal),
  [ModalTypes.Html]: view(async () => (await import('./pages/HtmlModal')).HtmlModal),
  [ModalTypes.WebViewDialog]: view(async () => (await import('./pages/WebViewDialog')).WebViewDialog),
  [ModalTypes.Video]: view(async () => (await import('./pages/VideoModal')).VideoModal),
  [ModalTypes.WebView]: view(async () => (await import('@/ui/web/EmbeddedWebView')).EmbeddedWebView),
  [ModalTypes.ProductDrivenOverlay]: view(
    async () => (await import('./boosters/ProductDrivenOverlay')).ProductDrivenOverlay,
  ),
  [ModalTypes.Rating]: view(async () => (await import('./rating/RatingOverlay')).RatingOverlay),
  [ModalTypes.Otp]: view(async () => (await import('./otp/OtpModal')).OtpModal),
  [ModalTypes.AddCash]: view(async () => (await import('./addCash/AddCashModal')).AddCashModal),
  [ModalTypes.CoinsIntroOverlay]: view(
    async () => (await import('./coins/CoinsIntroOverlay')).CoinsIntroOverlay,
  ),
  [ModalTypes.CarromDownloadLoader]: view(
    async () => (await import('./carrom/CarromDownloadLoader')).CarromDownloadLoader,
  ),
  [ModalTypes.PromoCash]: view(async () => (await import('./promoCash/PromoCashModal')).PromoCashModal),
  [ModalTypes.OtaUpdateModal]: view(async () => (await import('@/ui/ota/OtaUpdateModal')).OtaUpdateModal),
};
