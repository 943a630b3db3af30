import { useSyncExternalStore } from 'react';
import type { TeamSaving } from './TeamSaving';

export const useIsSaving = ({ subscribe, isSaving }: TeamSaving) =>
  useSyncExternalStore(subscribe, isSaving, isSaving);
