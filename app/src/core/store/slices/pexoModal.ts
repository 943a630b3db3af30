import { createReducer } from '@reduxjs/toolkit';
import { hideModal, showModal } from '@/core/actions/pexoModalActions';

/** The page of the service that lies over the current screen. */
export type PexoModalState = {
  visible: boolean;
  /** Key of the page in the address registry. */
  pexoAppUrl?: string;
  onAddressFormSubmitSuccess: (() => void) | null;
  /** Appended to the page's address. */
  queryParams?: Record<string, unknown> | null;
  channelId?: number | string | null;
};

const initialPexoModalState: PexoModalState = {
  visible: false,
  pexoAppUrl: '',
  onAddressFormSubmitSuccess: null,
  queryParams: {},
  channelId: null,
};

export const pexoModalReducer = createReducer(initialPexoModalState, (builder) => {
  builder
    .addCase(showModal, (_, { payload }) => ({
      visible: true,
      pexoAppUrl: payload.pexoAppUrl,
      onAddressFormSubmitSuccess: payload.onAddressFormSubmitSuccess ?? null,
      queryParams: payload.queryParams,
      channelId: payload.channelId,
    }))
    .addCase(hideModal, () => ({ ...initialPexoModalState, queryParams: null }));
});
