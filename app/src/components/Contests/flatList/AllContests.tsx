/*
 * Gathers what the contest list depends on (store, match, selected tags, zone cards) and has
 * contestRows turn it into one flat array for ContestRows to draw. Rows and the find function both
 * come from openContests, so a tile can look its record up again by id. A change of tags also
 * scrolls the list to its start after a short wait.
 */
import { useEffect, useRef } from 'react';
import { Match } from '@/core/constants/Match';
import { useAppSelector } from '@/core/store/hooks';
import { openContests } from '@/core/store/selectors/contests';
import { selectZone } from '@/core/store/selectors/notifier';
import type { LongListHandle } from '@/ui/list/LongListProps';
import { hasPrice } from '../contestFacts';
import { useContestPlace } from '../contestPlace';
import { useTileKind } from '../olderCards/useTileKind';
import { ContestRows } from './ContestRows';
import { contestRows } from './contestRows';

const PAUSE = 500;
const NONE_DOUBLED = 'No Contests Available for Join';

/** When other tags are chosen the list goes back to its start, as soon as the new rows are there. */
function useStartAgain(selectedTags: readonly number[]) {
  const list = useRef<LongListHandle>(null);
  // Holds the tags that were last acted on, so the first mount doesn't scroll. The comparison is
  // by identity: a new array with the same tags counts as a change.
  const former = useRef(selectedTags);
  useEffect(() => {
    if (former.current === selectedTags) return;
    former.current = selectedTags;
    const timer = setTimeout(() => list.current?.scrollToOffset({ offset: 0, animated: true }), PAUSE);
    // A further change within the 500 ms cancels the waiting scroll, so quick taps end in one
    // scroll after the last.
    return () => clearTimeout(timer);
  }, [selectedTags]);
  return list;
}

/** Every contest that a match offers, narrowed by the selected tags. */
export function AllContests({ selectedTags }: { selectedTags: readonly number[] }) {
  const { matchId, match, isDoubled, hasNewerCards, appConfigs } = useContestPlace();
  const contests = useAppSelector(openContests.places).filter(hasPrice);
  const zone = useAppSelector((state) => selectZone(state, 'nonIntrusiveContestZone'));
  const kindOf = useTileKind();
  const list = useStartAgain(selectedTags);
  // An empty dywEmptyListText falls back to the fixed text as well, because of the || operator;
  // without newer cards no such text is passed.
  const rows = contestRows({
    contests,
    selected: selectedTags,
    cards: zone?.filter(({ matchofDisplay }) => matchofDisplay?.includes(matchId)),
    hasDoubled: isDoubled && !!match?.addInfo?.dYWProps?.assets,
    noneDoubled: hasNewerCards ? appConfigs?.dywEmptyListText || NONE_DOUBLED : undefined,
    isUpcoming: match?.matchStatus === Match.MATCH_STATUS.UPCOMING,
  });
  return <ContestRows ref={list} rows={rows} kindOf={kindOf} find={openContests.contest} />;
}
