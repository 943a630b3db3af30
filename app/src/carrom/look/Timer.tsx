/*
 * Turns the time until an offer's end into short text and shows it. The value of useSecondTick
 * serves as the current time, so each new tick renders the text afresh.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { getPlainTimerString } from '@/core/helpers/common/countdowns';
import type { Millis } from '@/core/records/units';
import { useSecondTick } from '@/ui/hooks/useSecondTick';
import { Title } from './Title';

/** What is zero is left out: "1d 05h 07s". Nothing once the end has passed. */
export function timeLeftText(end: Millis | undefined, now: Millis) {
  const { day, hours, mins, sec } = getPlainTimerString(end, 0, now);
  const parts = [
    [day, 'd'],
    [hours, 'h'],
    [mins, 'm'],
    [sec, 's'],
  ] as const;
  // Number makes a padded "00" count as zero, while kept values stay padded: 00, 12, 00, 09 gives
  // "12h 09s".
  return parts.flatMap(([value, unit]) => (Number(value) ? [`${value}${unit}`] : [])).join(' ');
}

type Props = { offerEndTime: Millis | undefined; style?: StyleProp<TextStyle> };

export const Timer = ({ offerEndTime, style }: Props) => (
  <Title title={timeLeftText(offerEndTime, useSecondTick())} styleProps={style} />
);
