import { useEffect, useRef, useState } from 'react';

/**
 * The same function for the component's whole life. It calls the latest `act`, so that a new one doesn't
 * redraw the rows.
 */
export function useSteady<Args extends unknown[]>(act: (...args: Args) => void) {
  const latest = useRef(act);
  useEffect(() => {
    latest.current = act;
  }, [act]);
  const [steady] = useState(
    () =>
      (...args: Args) =>
        latest.current(...args),
  );
  return steady;
}
