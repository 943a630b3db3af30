import { useEffect, useRef, useState } from 'react';

/** One function for the component's whole life that does what the latest one does: rows aren't drawn anew for it. */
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
