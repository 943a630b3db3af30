import { DownloadTeams } from '@/core/constants/DownloadTeams';
import { Match } from '@/core/constants/Match';
import { serviceNow } from '@/core/helpers/serviceClock';
import type { MatchRecord } from '@/core/records/matches';

const UNITS = ['Bytes', 'KB', 'MB', 'GB', 'TB'];

/** Why the file with everybody's teams is not there yet. `threshold` is in seconds. */
export function downloadTeamsConditionCheck(
  match: Partial<Pick<MatchRecord, 'matchStatus' | 'matchStartTime'>> | null | undefined,
  threshold: number,
  now = serviceNow(),
) {
  if (!match) return undefined;
  const { matchStatus, matchStartTime = 0 } = match;
  if (matchStatus === Match.MATCH_STATUS.COMPLETED) return DownloadTeams.DELAY;
  if (matchStatus !== Match.MATCH_STATUS.LIVE) return undefined;
  return Math.floor((now - matchStartTime) / 1000) < threshold
    ? DownloadTeams.PROCESSING
    : DownloadTeams.DELAY;
}

export function bytesToSize(size: number): string {
  if (!size) return '0 Byte';
  const unit = Math.floor(Math.log(size) / Math.log(1024));
  return `${Number((size / 1024 ** unit).toFixed(2))} ${UNITS[unit]}`;
}

/** The file's own name, with the version when it has one. The address may end in an access token. */
export function getFileNameForDownloadingTeams(version: number, url: string): string {
  const [path = ''] = url.split(/[?#]/);
  const [base = '', extension] = path.slice(path.lastIndexOf('/') + 1).split('.');
  return `${base}${version > 0 ? `-${version}` : ''}${extension ? `.${extension}` : ''}`;
}
