import { useRef } from 'react';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { ANSWERING } from '../touch/times';

/**
 * For a press that asks the phone something first. The phone may take its time, or never answer: then the next press
 * counts. Nothing comes of an answer when the user has gone on to another screen.
 */
export function useQuestion<Answer>(ask: () => Promise<Answer>, onAnswer: (answer: Answer) => void) {
  const askedAt = useRef<number | null>(null);
  return async () => {
    const now = performance.now();
    if (askedAt.current !== null && now - askedAt.current < ANSWERING) return;
    askedAt.current = now;
    const screen = NavigationService.frontKey();
    const answer = await ask();
    if (askedAt.current !== now) return;
    askedAt.current = null;
    if (NavigationService.frontKey() === screen) onAnswer(answer);
  };
}
