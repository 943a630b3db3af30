import { saveDownload } from './saveDownload';

type TeamDownload = {
  fileUrl: string;
  fileVersion: number;
  generalOptions?: { path?: string };
  platformOptions?: { path?: string };
  eventCallBack: (fileVersion: number, path: string) => void;
  errorEventCallBack: () => void;
  finalEventCallBack: () => void;
};

/** Fetches the file of a contest's locked teams for whoever asked. */
export async function downloadTeams(download: TeamDownload) {
  const wanted = download.generalOptions?.path ?? download.platformOptions?.path;
  try {
    download.eventCallBack(download.fileVersion, await saveDownload(download.fileUrl, wanted));
  } catch {
    download.errorEventCallBack();
  } finally {
    download.finalEventCallBack();
  }
}
