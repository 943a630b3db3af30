import { DeepLink } from '@/core/constants/DeepLink';
import { useAppSelector } from '@/core/store/hooks';
import { showTopToast } from '@/ui/toast/showTopToast';
import { openStartedMatch } from '../Commons/openStartedMatch';
import { useMatchBegins } from '../Commons/useMatchBegins';
import type { TeamSaving } from './saving/TeamSaving';
import { useIsSaving } from './saving/useIsSaving';

/**
 * A screen that only helps before the match gives way to "My Contests" once joining has ended: not while it is busy,
 * nor before the user has answered a dialog that is open.
 */
export function useDeadline(matchId: number, isBusy = false, onPassed?: () => void) {
  const isAsked = useAppSelector(({ appModals }) => appModals.modals.length > 0);
  const leave = () => {
    onPassed?.();
    openStartedMatch(matchId);
  };
  useMatchBegins(matchId, leave, isBusy || isAsked);
}

const tellDeadline = () => showTopToast({ text: DeepLink.UNKNOWN_CREATE_TEAM_URL_ERROR, icon: 'warning' });

const neverSaves: Pick<TeamSaving, 'subscribe' | 'isSaving'> = {
  subscribe: () => () => {},
  isSaving: () => false,
};

/** For each step of a team in the making. */
export const useTeamDeadline = (matchId: number, saving = neverSaves) =>
  useDeadline(matchId, useIsSaving(saving), tellDeadline);
