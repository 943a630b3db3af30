/*
 * Gives the countdown text for a time, measured by the service's clock.
 */
import { useState } from 'react';
import { serviceNow } from '@/core/helpers/serviceClock';
import { useAnswerInTime } from '@/ui/hooks/useSecondTick';
import { countdownText, ticks } from './countdownText';

export function useTimerString(time: number | undefined, position: number, length = 1, status = 0): string {
  // Settled on the first render; a time a day or more away doesn't tick.
  const [isRunning] = useState(() => ticks(time, serviceNow()));
  return useAnswerInTime(isRunning, (now) => countdownText(time, { position, length, status }, now));
}
