import { getFileNameForDownloadingTeams } from '@/core/helpers/DownloadTeams';
import { downloads } from '@/shell/services/downloads/downloads';

export const pathOfVersion = (version: number, url: string) =>
  downloads.pathOf(getFileNameForDownloadingTeams(version, url));

/** The next version after the last one, or the first when that is gone from this phone. No file is overwritten. */
export async function freeVersion(lastVersion: number, url: string): Promise<number> {
  const isTaken = (version: number) => downloads.exists(pathOfVersion(version, url)).catch(() => false);
  let version = (await isTaken(lastVersion)) ? lastVersion + 1 : 0;
  while (await isTaken(version)) version += 1;
  return version;
}
