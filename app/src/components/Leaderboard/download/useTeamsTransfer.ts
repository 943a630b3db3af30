/*
 * Runs one transfer at a time, from choosing a free version to the callbacks that end it. The file
 * isn't fetched here: start emits an event with the address, the path and three callbacks, and
 * whoever listens does the work. The version stored after a success is where the next search for a
 * free name begins.
 */
import { useRef } from 'react';
import { Events as EventNames } from '@/core/constants/Events';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { Screen } from '@/core/constants/Screen';
import { Events } from '@/core/events';
import { HmsManager } from '@/core/featureData/HmsManager';
import { isIOS } from '@/core/platformName';
import { useAppStore } from '@/core/store/hooks';
import type { TeamDownload } from '@/shell/root/downloadTeams';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { colors } from '@/ui/theme/LegacyTheme';
import { showTopToast } from '@/ui/toast/showTopToast';
import { freeVersion, pathOfVersion } from './freeVersion';
import { type TeamsFileOwner, useDownloadReport } from './useTeamsFile';

const FEATURE = 'downloadTeams';
const COUNTER = 'currentFileVersion';
const IN_PROGRESS = 'Dowload is already in progress!';
const FAILED = 'The teams could not be downloaded. Please try again.';

const tell = (text: string) =>
  showTopToast({
    text,
    icon: 'check',
    iconColor: colors.toastGreen,
    durationMs: LegacyEnums.TOAST_DURATION_1500,
  });

/** An iPhone fetches the file while the user looks at a page about it. Returns the way to close that page. */
function openPage() {
  if (!isIOS()) return () => {};
  NavigationService.navigate(Screen.DOWNLOADER);
  // Read after navigating, so that it is the key of the page just opened.
  const page = NavigationService.frontKey() ?? '';
  return () => {
    // The user may have left the page meanwhile; going back regardless would close whatever is in
    // front now.
    if (NavigationService.isInFront(page)) NavigationService.goBack();
  };
}

/** Fetches the file, once at a time, under a name that nothing on the phone has yet. */
export function useTeamsTransfer({ contestId, fileUrl }: TeamsFileOwner) {
  const { getState } = useAppStore();
  const report = useDownloadReport(contestId);
  // A ref changes at once and without a redraw, so a second press sees it even before the next
  // render.
  const isRunning = useRef(false);

  const start = async () => {
    if (isRunning.current) return;
    // Set before the first await; otherwise two quick calls could both get past the check above.
    isRunning.current = true;
    report('T_CLICK_ON_DOWNLOAD_CTA_ON_DOWNLOAD_POPUP');
    const lastVersion = getState().allHMSData.featureData?.[FEATURE]?.[COUNTER]?.count ?? 0;
    const fileVersion = await freeVersion(lastVersion, fileUrl);
    // The callbacks read this variable when they run, so they find the function assigned after the
    // emit. Until then closing does nothing.
    let closePage = () => {};
    const download: TeamDownload = {
      fileUrl,
      fileVersion,
      generalOptions: { path: pathOfVersion(fileVersion, fileUrl) },
      eventCallBack(version) {
        closePage();
        // Stored on success only. With 3 stored and its file still there, the next search starts
        // at 4.
        HmsManager.setHMSFeatureData(FEATURE, COUNTER, version);
        report('T_DOWNLOAD_TEAM', { status: 'completed' });
      },
      errorEventCallBack() {
        closePage();
        showTopToast({ text: FAILED, icon: 'warning', iconColor: colors.toastRed });
      },
      // The only place that clears the mark. It has to be called after success and failure alike,
      // or the button stays busy.
      finalEventCallBack() {
        isRunning.current = false;
      },
    };
    report('T_DOWNLOAD_TEAM', { status: 'started' });
    tell('Download Started');
    Events.emit(EventNames.TEAM_DOWNLOADED, download);
    closePage = openPage();
  };

  /** Also tells the user when a transfer is running. */
  const isBusy = () => {
    if (isRunning.current) tell(IN_PROGRESS);
    return isRunning.current;
  };

  return { start, isBusy };
}
