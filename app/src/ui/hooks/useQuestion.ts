import { useRef } from 'react';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { ANSWERING } from '../touch/times';

type Question<Answer> = {
  screen: string | undefined;
  askedAt: number;
  /** What the latest press wants. */
  onAnswer: (answer: Answer) => void;
};

/**
 * For a press that asks the phone something first. The phone may take its time, or never answer: then the next press
 * asks again, and the first answer counts, whichever press has asked. Nothing comes of an answer when the user has gone
 * on to another screen.
 */
export function useQuestion<Answer>(ask: () => Promise<Answer>, onAnswer: (answer: Answer) => void) {
  const open = useRef<Question<Answer> | null>(null);
  return async () => {
    const now = performance.now();
    const screen = NavigationService.frontKey();
    const asked = open.current?.screen === screen ? open.current : null;
    const question = asked ?? { screen, askedAt: now, onAnswer };
    question.onAnswer = onAnswer;
    if (asked && now - asked.askedAt < ANSWERING) return;
    question.askedAt = now;
    open.current = question;
    const answer = await ask();
    if (open.current !== question) return;
    open.current = null;
    if (NavigationService.frontKey() === screen) question.onAnswer(answer);
  };
}
