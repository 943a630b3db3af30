import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { ReadingTime } from '@/ui/touch/ReadingTime';
import { READING } from '@/ui/touch/times';
import type { Offer } from './offerInMiddle';

/**
 * When another card has come to the middle by itself, or its price has changed, presses don't count until it
 * can be read. A card that the user has turned to can be pressed at once.
 */
export function useReadingTime(offer: Offer | undefined) {
  const [time] = useState(() => new ReadingTime());
  const [turns, setTurns] = useState(0);
  /** How often it has begun, or been made longer, since it was last over. */
  const [begun, setBegun] = useState(0);
  const dim = () => setBegun((count) => count + 1);
  const begin = (longest?: number) => {
    time.begin(READING, longest);
    dim();
  };
  useEffect(() => {
    if (!begun) return;
    const timer = setTimeout(() => setBegun(0), time.left());
    return () => clearTimeout(timer);
  }, [begun, time]);

  const shown = useRef({ offer, turns });
  useLayoutEffect(() => {
    const before = shown.current;
    shown.current = { offer, turns };
    if (!before.offer || before.turns !== turns) return;
    // However long a finger goes on, it never meant what the button does by then: "WITHDRAW" after "JOIN NOW".
    if (before.offer.deed !== offer?.deed) begin(Number.POSITIVE_INFINITY);
    else if (before.offer.price !== offer.price) begin();
  }, [offer?.deed, offer?.price, turns]);

  const turned = () => {
    time.finish();
    setBegun(0);
    setTurns((count) => count + 1);
  };
  return {
    /** Buttons that pay look faint meanwhile. */
    isOn: begun > 0,
    begin: () => begin(),
    turned,
    /** A press that comes too soon does nothing, and neither does the rest of its burst. */
    afterReading:
      <Values extends unknown[], Result>(press: (...values: Values) => Result) =>
      (...values: Values) =>
        time.takesPress() ? press(...values) : void dim(),
    byUser:
      <Values extends unknown[]>(turn: (...values: Values) => void) =>
      (...values: Values) => {
        turned();
        turn(...values);
      },
  };
}
