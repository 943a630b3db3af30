/*
 * Turns a start and an end into one line of text, empty without a start.
 */
import { formatDate } from '@/core/helpers/DateHelpers';

/**
 * Strings and numbers become milliseconds through `Date`; undefined is handed on as it is, since
 * `new Date(undefined)` would make it NaN.
 */
type Day = string | number | undefined;

/** 1st Mar 24 - 31st Mar 24 */
export const period = (from: Day, to: Day) =>
  from
    ? [from, to].map((day) => formatDate(day === undefined ? day : +new Date(day), 'Do MMM YY')).join(' - ')
    : '';
