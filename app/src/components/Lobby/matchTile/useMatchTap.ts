import { useState } from 'react';
import { avoidMultipleClicks } from '@/core/helpers/MultipleClicksHandler';
import type { AppState } from '@/core/store/appStore';
import { useAppStore } from '@/core/store/hooks';
import { openMatch } from './openMatch';
import type { TileProps } from './tileContext';

/** The first tap of a burst opens the match; the rule that chooses the screen is asked at the tap. */
export function useMatchTap(
  { match, fromContestPage }: TileProps,
  selectOpensSections: (state: AppState) => boolean,
) {
  const store = useAppStore();
  const [open] = useState(() => avoidMultipleClicks(openMatch));
  return () => open(match, { opensSections: selectOpensSections(store.getState()), fromContestPage });
}
