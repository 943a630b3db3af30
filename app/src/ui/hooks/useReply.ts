import { useEffect, useEffectEvent, useState } from 'react';
import { isApiError } from '@/core/api/ApiError';

type Success<Answer> = Exclude<Answer, { errorMessage: string }>;
type Shown<Answer> = { reply?: Success<Answer>; failure?: string };

/**
 * The one reply that a page is made of: asked for when the page opens, and again by `retry` after a failure.
 * `onAnswer` is called with each answer that comes while the page is there.
 */
export function useReply<Answer>(ask: () => Promise<Answer>, onAnswer?: (answer: Answer) => void) {
  const [attempt, setAttempt] = useState(1);
  const [shown, show] = useState<Shown<Answer>>({});
  const send = useEffectEvent(ask);
  const take = useEffectEvent((answer: Answer) => {
    show(isApiError(answer) ? { failure: answer.errorMessage } : { reply: answer as Success<Answer> });
    onAnswer?.(answer);
  });
  useEffect(() => {
    let isLate = false;
    void send().then((answer) => {
      if (!isLate) take(answer);
    });
    return () => {
      isLate = true;
    };
  }, [attempt]);
  const retry = () => {
    show({});
    setAttempt(attempt + 1);
  };
  return { ...shown, retry };
}
