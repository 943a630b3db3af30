/*
 * Decides which row of a player tab carries a hint, and reports a hint when it appears. Stored
 * counters say whether the first lesson is over; that answer selects which of the two counted
 * hints may be wanted. The caller gets a function from row index to hint.
 */
import { useEffect, useState } from 'react';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { useCountedHint } from '@/ui/hooks/useCountedHint';
import type { Hint } from '../playerRow/RowHint';

const FEATURE = 'createTeam';
const FORM_COUNTER = 'playerInfoToolTipShown';
/**
 * Rows count from zero, so this is the second row; the tab therefore needs at least two players.
 */
const FORM_ROW = 1;
const { T_PLAYER_INFO_TOOLTIP_SHOWN, T_TOP_PLAYER_TOOLTIP_SHOWN } = TaxonomyEvents.CREATE_TEAM;

type Tab = { tabIndex: number; isShown: boolean; playerCount: number; startsWithTopPlayer: boolean };

/**
 * One lesson at a time: first where a player's form is, and only when that has been taught, what the star means.
 * Gives the row that has a hint now.
 */
export function useRowHint({
  tabIndex,
  isShown,
  playerCount,
  startsWithTopPlayer,
}: Tab): (row: number) => Hint | undefined {
  const store = useAppStore();
  // Decided once per mount, so the star doesn't follow the form hint at once when the counter
  // fills up meanwhile. A count of 2 with a maxcount of 3 is not yet taught, 3 of 3 is, and a
  // missing counter counts as taught.
  const [isFormTaught] = useState(() => {
    const counter = store.getState().allHMSData.featureData?.[FEATURE]?.[FORM_COUNTER];
    return !counter || counter.count >= counter.maxcount;
  });
  // Both hooks run on every render, as hooks must; isFormTaught keeps them from being wanted
  // together.
  const showsForm = useCountedHint({
    feature: FEATURE,
    counter: FORM_COUNTER,
    isWanted: isShown && !isFormTaught && tabIndex === 0 && playerCount > FORM_ROW,
  });
  const showsStar = useCountedHint({
    feature: FEATURE,
    counter: 'topPlayerTooltip',
    isWanted: isShown && isFormTaught && startsWithTopPlayer,
  });

  // Keyed to the flag, so redraws while the hint stays out don't report it again.
  useEffect(() => {
    if (showsForm) Taxonomy.queue(T_PLAYER_INFO_TOOLTIP_SHOWN);
  }, [showsForm]);
  useEffect(() => {
    if (showsStar) Taxonomy.queue(T_TOP_PLAYER_TOOLTIP_SHOWN);
  }, [showsStar]);

  return (row) => {
    if (showsForm && row === FORM_ROW) return 'form';
    return showsStar && row === 0 ? 'topPlayer' : undefined;
  };
}
