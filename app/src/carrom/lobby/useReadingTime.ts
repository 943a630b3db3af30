import { useLayoutEffect, useRef, useState } from 'react';
import { ReadingTime } from '@/ui/touch/ReadingTime';

/**
 * When another card has come to the middle by itself, or its price has changed, presses don't count until it
 * can be read. `offer` says what its button does and costs. A card that the user has turned to can be pressed
 * at once.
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

  const turned = () => {
    time.finish();
    setTurns((count) => count + 1);
  };
  return {
    begin: () => time.begin(),
    turned,
    /** A press that comes too soon does nothing. */
    afterReading:
      <Values extends unknown[], Result>(press: (...values: Values) => Result) =>
      (...values: Values) =>
        time.takesPress() ? press(...values) : undefined,
    byUser:
      <Values extends unknown[]>(turn: (...values: Values) => void) =>
      (...values: Values) => {
        turned();
        turn(...values);
      },
  };
}
