import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import type { Millis } from '@/core/records/units';

dayjs.extend(advancedFormat);

export const DATE_FORMATS = { FORMAT_1: 'Do MMMM' } as const;

/** Without a time no date: dayjs would take today's. */
export const formatDate = (time: Millis | null | undefined, format: string) =>
  time ? dayjs(time).format(format) : '';

/** The year does not count. */
export const isSameMonth = (one: Millis, other: Millis) => dayjs(one).month() === dayjs(other).month();
