import { useLayoutEffect, useRef, useState } from 'react';
import { ReadingTime } from '@/ui/touch/ReadingTime';

/**
 * Keeps presses from what has come to stand in the middle by itself. `offer` says what the button there does and costs;
 * whoever has turned to another one themselves may press it at once.
 */
export function useReadingTime(offer: string | undefined) {
  const [time] = useState(() => new ReadingTime());
  const [turns, setTurns] = useState(0);
  const shown = useRef({ offer, turns });
  useLayoutEffect(() => {
    const before = shown.current;
    shown.current = { offer, turns };
    if (before.offer && before.offer !== offer && before.turns === turns) time.begin();
  }, [offer, turns, time]);

  const turned = () => setTurns((count) => count + 1);
  return {
    begin: () => time.begin(),
    turned,
    /** A press that comes too soon does nothing. */
    afterReading:
      <Values extends unknown[], Result>(press: (...values: Values) => Result) =>
      (...values: Values) =>
        time.isOver ? press(...values) : undefined,
    byUser:
      <Values extends unknown[]>(turn: (...values: Values) => void) =>
      (...values: Values) => {
        turned();
        turn(...values);
      },
  };
}
