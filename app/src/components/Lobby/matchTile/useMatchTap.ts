import { useState } from 'react';
import { avoidMultipleClicks } from '@/core/helpers/MultipleClicksHandler';
import type { AppState } from '@/core/store/appStore';
import { useAppStore } from '@/core/store/hooks';
import { openMatch } from './openMatch';
import type { TileProps } from './tileContext';

/** The first tap of a burst opens the match; the rule that chooses the screen is asked when it opens. */
export function useMatchTap(
  { match, fromContestPage, withMatch }: TileProps,
  selectOpensSections: (state: AppState) => boolean,
) {
  const store = useAppStore();
  const [once] = useState(() => avoidMultipleClicks((act: () => void) => act()));
  const open = () =>
    openMatch(match, { opensSections: selectOpensSections(store.getState()), fromContestPage });
  return () => once(withMatch ? () => withMatch(match.matchId, open) : open);
}
