import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { setUnityExitCode, setUnityLoaderGIFstatus } from '@/core/actions/rootActions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { CarromNativeCommunication } from '@/shell/services/native/NativeCommunication';
import { dialogChanged } from '@/ui/touch/unreadSpot';
import { inPlay } from './inPlay';

export const NO_EXIT = -1;
/** How long the loader may cover the lobby: a phone whose engine never comes doesn't say so. */
const PATIENCE = 30_000;

/**
 * The way into the native game and out of it. It gets its launch data, loads its engine behind the loader, and starts
 * when the loaded engine takes the loader away. An exit code is always taken first: a game that fails while it loads
 * isn't started. An engine that takes too long gives the lobby back, and still starts the game if it comes while the
 * user is there.
 */
export function useGameLaunch() {
  const dispatch = useAppDispatch();
  const hasExited = useAppSelector(({ root }) => root.carromExitCodeStatus !== NO_EXIT);
  const isEngineLoaded = useAppSelector(({ root }) => !!root.GIFLoaderStatus);
  const isFocused = useIsFocused();
  const [isLoading, setLoading] = useState(false);
  const [isLate, setLate] = useState(false);
  const [lobby] = useState(() => ({}));
  const isHere = useRef(true);

  const forget = () => {
    inPlay.lobby = null;
    inPlay.isStarting = false;
  };

  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
      if (inPlay.lobby === lobby) forget();
    };
  }, []);

  const mayStart = isEngineLoaded && (isFocused || !isLate);
  useEffect(() => {
    if (!isLoading || !(mayStart || hasExited)) return;
    // Whoever has pressed for a game meanwhile may be paying for it: that one starts, once it is handed over.
    if (isLate && inPlay.press && !hasExited) return;
    setLoading(false);
    if (hasExited) return;
    inPlay.isStarting = false;
    CarromNativeCommunication.launchCarrom();
  }, [isLoading, mayStart, hasExited, isLate]);

  useEffect(() => {
    if (!isLoading || isLate) return;
    const timer = setTimeout(() => {
      inPlay.isStarting = false;
      setLate(true);
    }, PATIENCE);
    return () => clearTimeout(timer);
  }, [isLoading, isLate]);

  return {
    /** The loader covers the lobby. */
    isCovered: isLoading && !isLate,
    isLate: isLoading && isLate,
    isOn: () => !!inPlay.lobby,
    isMine: () => inPlay.lobby === lobby,

    /** Does nothing when nobody is left to start the game: the service offers it again as unfinished. */
    handOver(launchData: object) {
      if (!isHere.current) return;
      inPlay.lobby = lobby;
      inPlay.isStarting = true;
      dispatch(setUnityExitCode({ carromExitCodeStatus: NO_EXIT }));
      dispatch(setUnityLoaderGIFstatus({ GIFLoaderStatus: false }));
      CarromNativeCommunication.setLaunchData(JSON.stringify(launchData));
      setLate(false);
      setLoading(true);
    },

    end() {
      forget();
      inPlay.ended += 1;
      // The game lay over the lobby as a dialog does: its last tap may have a second one.
      dialogChanged();
      dispatch(setUnityLoaderGIFstatus({ GIFLoaderStatus: false }));
    },
  };
}

export type GameLaunch = ReturnType<typeof useGameLaunch>;
