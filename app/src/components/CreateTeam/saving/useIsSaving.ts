/*
 * Rerenders a component as isSaving changes; both functions are called without their object.
 */
import { useSyncExternalStore } from 'react';
import type { TeamSaving } from './TeamSaving';

export const useIsSaving = ({ subscribe, isSaving }: Pick<TeamSaving, 'subscribe' | 'isSaving'>) =>
  useSyncExternalStore(subscribe, isSaving, isSaving);
