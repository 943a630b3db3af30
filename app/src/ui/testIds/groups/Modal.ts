import type { IdValue } from '../IdValue';

export const Modal = {
  modalConfirm: 'confirm',
  modalCancel: 'cancel',
  modalCloseIcon: 'close',
  modalHeader: (name: IdValue = '') => `${name}-modal-header`,
  modalCloseButton: (name: IdValue = '') => `${name}-modal-close`,
  modalButton: (name: IdValue = '', text: IdValue = '') => `${name}-button-${text}`,
} as const;
