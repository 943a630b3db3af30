import { type ComponentType, type LazyExoticComponent, lazy } from 'react';
import { ModalTypes } from '@/core/store/modalTypes';

/** What the host hands to every view, over the entry's own properties. */
export type ModalHostProps = {
  modalVisible: true;
  onClose: (result?: unknown) => void;
  onSuccess: (result?: unknown) => void;
};

type ModalView = LazyExoticComponent<ComponentType<ModalHostProps>>;

/** A dialog's properties come with its queue entry, where the types of all dialogs meet. */
const view = (load: () => Promise<ComponentType<never>>): ModalView =>
  lazy(async () => ({ default: (await load()) as ComponentType<ModalHostProps> }));

/** The view of each kind of dialog, loaded when it is first shown. */
export const modalViews: Partial<Record<ModalTypes, ModalView>> = {
  [ModalTypes.UIModal]: view(async () => (await import('@/ui/dialogs/UIModal')).UIModal),
  [ModalTypes.LumbrelConfirm]: view(
    async () => (await import('@/ui/dialogs/LumbrelConfirmModal')).LumbrelConfirmModal,
  ),
  [ModalTypes.Lumbrel]: view(async () => (await import('@/ui/dialogs/LumbrelModal')).LumbrelModal),
};
