import { downloads } from '@/shell/services/downloads/downloads';

export type TeamDownload = {
  fileUrl: string;
  fileVersion: number;
  /** The path is one of `downloads.pathOf`. */
  generalOptions: { path: string };
  eventCallBack: (fileVersion: number, path: string) => void;
  errorEventCallBack: () => void;
  finalEventCallBack: () => void;
};

/** Fetches the file of a contest's locked teams for whoever asked. */
export async function downloadTeams(download: TeamDownload) {
  try {
    const path = await downloads.save(download.fileUrl, download.generalOptions.path);
    download.eventCallBack(download.fileVersion, path);
  } catch {
    download.errorEventCallBack();
  } finally {
    download.finalEventCallBack();
  }
}
