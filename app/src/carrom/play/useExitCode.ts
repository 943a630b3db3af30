import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { setUnityExitCode } from '@/core/actions/rootActions';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/hooks';
import { type GameLaunch, NO_EXIT } from './useGameLaunch';

/**
 * Takes the code with which the game has ended out of the store, so that each counts once. The lobby can be open
 * twice, as a tab and as a screen over it: the code is for the one that started the game or is in front.
 */
export function useExitCode(game: GameLaunch, onExit: (code: number) => void) {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const shownCode = useAppSelector(({ root }) => root.carromExitCodeStatus);
  const isFocused = useIsFocused();
  const take = useEffectEvent(() => {
    // The other lobby may have taken it a moment ago.
    const code = getState().root.carromExitCodeStatus;
    if (code === NO_EXIT || !(isFocused || game.isMine())) return;
    game.end();
    dispatch(setUnityExitCode({ carromExitCodeStatus: NO_EXIT }));
    onExit(code);
  });
  useEffect(() => take(), [shownCode, isFocused]);
}
