/*
 * Builds a page for the video that a link names, shows it in EmbeddedWebView and reports each
 * stage to analytics. Mounting reports the launch and the opening, messages from the page report
 * success or failure, and both the close control and leaving the app go through closePlayer. The
 * owner's close must unmount the player, since that is also what removes the listener for the
 * app's state.
 */
import { type Ref, useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { windowSize } from '@/ui/theme/windowSize';
import type { PageHandle } from './AppWebViewProps';
import { EmbeddedWebView } from './EmbeddedWebView';
import { isPortrait, videoId } from './videoLink';
import { videoPage } from './videoPage';

const { VIDEO } = TaxonomyEvents;

/** The event that opened a video. */
export const LAUNCH_POINTS = {
  VIDEO_LISTINGS: VIDEO.T_VIDEO_START_VIDEOS_SCREEN_INIT,
  BTE_CONTEST_TILE: VIDEO.T_VIDEO_BTE_CONTEST_TILE_INIT,
  BTE_CREATE_TEAM: VIDEO.T_VIDEO_BTE_CREATE_TEAM,
  BTE_CONTEST_DETAIL: VIDEO.T_VIDEO_BTE_CONTEST_DETAIL,
  BTE_SERIES_LEADERBOARD: VIDEO.T_VIDEO_BTE_SERIES_LEADER_BOARD,
};

type Props = {
  /** The whole link: `v` names the video, `portrait` asks for the tall player. */
  videoCode: string;
  /**
   * Without it the opening is reported as T_VIDEO_UNKNOWN_INIT.
   */
  launchPoint?: (typeof LAUNCH_POINTS)[keyof typeof LAUNCH_POINTS];
  /**
   * Sent along with each event of this player; videoId is added after these.
   */
  taxonomyParams?: { contestId?: number; matchId?: number };
  webviewRef?: Ref<PageHandle>;
  /** Takes the player off the screen. */
  close: () => void;
};

/** 16:9, or all but a rim of the window. */
export function playerSize(link: string, { width, height } = windowSize) {
  // The shift divides by 16 and rounds down to whole points: a width of 360 gives 3240 >> 4, which
  // is 202.
  return { width, height: isPortrait(link) ? height - 40 : (width * 9) >> 4 };
}

/** Plays the video that a link names, over the whole screen. */
export function VideoPlayer({ videoCode, launchPoint, taxonomyParams, webviewRef, close }: Props) {
  // Built once, at the first render. A later change of the link or the window doesn't alter the
  // text, so the page isn't loaded anew in the middle of a video.
  const [html] = useState(() => videoPage(videoId(videoCode), playerSize(videoCode).height));
  const report = (event: Parameters<typeof Taxonomy.queue>[0]) =>
    Taxonomy.queue(event, { ...taxonomyParams, videoId: videoCode });

  const closePlayer = () => {
    // Reported before close, while the player is still there.
    report(VIDEO.T_VIDEO_CLOSED);
    close();
  };

  // The effect below runs only on mounting, yet through this it calls the closePlayer of the
  // latest render, with the current props.
  const leave = useEffectEvent(closePlayer);
  useEffect(() => {
    // The launch comes first, then the opening, once for each mounting.
    report(launchPoint ?? VIDEO.T_VIDEO_UNKNOWN_INIT);
    report(VIDEO.T_VIDEO_OPEN_CLICKED);
    const subscription = AppState.addEventListener('change', (state) => {
      // "inactive" is enough, so on iOS an incoming call or the app switcher ends the video as
      // well.
      if (/inactive|background/.test(state)) leave();
    });
    return () => subscription.remove();
  }, []);

  return (
    <EmbeddedWebView
      {...playerSize(videoCode)}
      html={html}
      webviewRef={webviewRef}
      close={closePlayer}
      loadedSuccessfully={() => report(VIDEO.T_VIDEO_LOADED)}
      loadError={() => report(VIDEO.T_VIDEO_LOAD_ERROR)}
    />
  );
}
