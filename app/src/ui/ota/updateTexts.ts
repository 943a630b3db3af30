import type { CodePushConfig } from './otaSelectors';
import { NOT_REPORTED, SYNC_STATUS } from './UpdateService';

type Messages = NonNullable<CodePushConfig['messages']>;
type TextKey = keyof typeof SYNC_STATUS;

const TEXT_KEYS: Record<number, TextKey> = {
  [NOT_REPORTED]: 'UP_TO_DATE',
  [SYNC_STATUS.UP_TO_DATE]: 'UP_TO_DATE',
  [SYNC_STATUS.UPDATE_INSTALLED]: 'UPDATE_INSTALLED',
  [SYNC_STATUS.UNKNOWN_ERROR]: 'UNKNOWN_ERROR',
  [SYNC_STATUS.SYNC_IN_PROGRESS]: 'SYNC_IN_PROGRESS',
  [SYNC_STATUS.CHECKING_FOR_UPDATE]: 'CHECKING_FOR_UPDATE',
  [SYNC_STATUS.DOWNLOADING_PACKAGE]: 'DOWNLOADING_PACKAGE',
};

/** A status that nobody has heard of reads like an installation. */
export const statusText = (status: number, messages: Messages) =>
  messages.syncStatus?.[TEXT_KEYS[status] ?? 'INSTALLING_UPDATE'] ?? '';

/** At most one decimal; before the first report the label stands alone. */
export function downloadText(progress: number, { downloading = '' }: Messages) {
  const percentage = progress > 0 ? `${Math.round(progress * 1000) / 10}%` : '';
  return `${downloading} ${percentage}`;
}

const BUSY: readonly number[] = [
  SYNC_STATUS.CHECKING_FOR_UPDATE,
  SYNC_STATUS.INSTALLING_UPDATE,
  SYNC_STATUS.SYNC_IN_PROGRESS,
];
const CHECKABLE: readonly number[] = [
  SYNC_STATUS.UP_TO_DATE,
  SYNC_STATUS.UPDATE_IGNORED,
  SYNC_STATUS.UNKNOWN_ERROR,
];

/** What the lower part of the update page offers. */
export function updatePagePart(status: number): 'busy' | 'downloading' | 'check' | 'restart' | null {
  if (BUSY.includes(status)) return 'busy';
  if (status === SYNC_STATUS.DOWNLOADING_PACKAGE) return 'downloading';
  if (CHECKABLE.includes(status)) return 'check';
  return status === SYNC_STATUS.UPDATE_INSTALLED ? 'restart' : null;
}

/**
 * While the client is busy, its status stands over the moving bar, and the line in the middle stays empty.
 */
export const showsStatusLine = (status: number) =>
  status === NOT_REPORTED ||
  CHECKABLE.includes(status) ||
  status === SYNC_STATUS.DOWNLOADING_PACKAGE ||
  status === SYNC_STATUS.UPDATE_INSTALLED;
