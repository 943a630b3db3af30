import { useState } from 'react';
import { useAnswerInTime } from '@/ui/hooks/useSecondTick';
import { countdownText, ticks } from './countdownText';

export function useTimerString(time: number | undefined, position: number, length = 1, status = 0): string {
  const [isRunning] = useState(() => ticks(time, Date.now()));
  return useAnswerInTime(isRunning, (now) => countdownText(time, { position, length, status }, now));
}
