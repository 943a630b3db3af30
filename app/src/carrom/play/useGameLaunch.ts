import { useEffect, useRef, useState } from 'react';
import { setUnityExitCode, setUnityLoaderGIFstatus } from '@/core/actions/rootActions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { CarromNativeCommunication } from '@/shell/services/native/NativeCommunication';

export const NO_EXIT = -1;

/**
 * The way into the native game and out of it. It gets its launch data, loads its engine behind the loader, and starts
 * when the loaded engine takes the loader away. An exit code is always taken first: a game that fails while it loads
 * isn't started.
 */
export function useGameLaunch() {
  const dispatch = useAppDispatch();
  const hasExited = useAppSelector(({ root }) => root.carromExitCodeStatus !== NO_EXIT);
  const isEngineLoaded = useAppSelector(({ root }) => !!root.GIFLoaderStatus);
  const [isLoading, setLoading] = useState(false);
  const isHere = useRef(true);
  const isStarting = useRef(false);
  /** From the hand-over to the exit code the service may still call the game unfinished. */
  const isOn = useRef(false);

  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  useEffect(() => {
    if (!isLoading || !isEngineLoaded || hasExited) return;
    isStarting.current = false;
    setLoading(false);
    CarromNativeCommunication.launchCarrom();
  }, [isLoading, isEngineLoaded, hasExited]);

  return {
    isLoading,
    isStarting: () => isStarting.current,
    isOn: () => isOn.current,

    /** False when nobody is left to start the game: the service offers it again as unfinished. */
    handOver(launchData: object) {
      if (!isHere.current) return false;
      isOn.current = true;
      isStarting.current = true;
      dispatch(setUnityExitCode({ carromExitCodeStatus: NO_EXIT }));
      dispatch(setUnityLoaderGIFstatus({ GIFLoaderStatus: false }));
      CarromNativeCommunication.setLaunchData(JSON.stringify(launchData));
      setLoading(true);
      return true;
    },

    end() {
      isOn.current = false;
      isStarting.current = false;
      dispatch(setUnityLoaderGIFstatus({ GIFLoaderStatus: false }));
      setLoading(false);
    },
  };
}

export type GameLaunch = ReturnType<typeof useGameLaunch>;
