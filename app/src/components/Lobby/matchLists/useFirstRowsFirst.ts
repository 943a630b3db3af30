import { startTransition, useEffect, useState } from 'react';
import { afterPaint } from '@/ui/common/afterPaint';

const FIRST = 2;
/** Pushes of live scores can hold a transition back for long. */
const LATEST = 1000;

let isStart = true;

/** At the start of the client the first rows take a tap before the others are built. Any later list comes whole. */
export function useFirstRowsFirst<Row>(rows: readonly Row[]): readonly Row[] {
  const [isWhole, setWhole] = useState(!isStart);
  const hasRows = rows.length > 0;
  useEffect(() => {
    if (isWhole || !hasRows) return;
    isStart = false;
    let isGone = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    void afterPaint().then(() => {
      if (isGone) return;
      startTransition(() => setWhole(true));
      timer = setTimeout(() => setWhole(true), LATEST);
    });
    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, [hasRows]);
  return isWhole ? rows : rows.slice(0, FIRST);
}
