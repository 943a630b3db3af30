/*
 * Builds the upcoming tab: matches, groups and cards from the store become one list of rows, which
 * `MatchRows` draws with a `MatchGroupCard` for each group. The open groups are kept here by id,
 * so they outlast the skeleton that replaces the rows during a load.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { useAppSelector } from '@/core/store/hooks';
import { selectMatches } from '@/core/store/selectors/matches';
import { MatchGroupCard } from './MatchGroupCard';
import { MatchRows } from './MatchRows';
import { upcomingRows } from './matchRows';
import { useCrorePrize } from './useCrorePrize';
import { useFirstRowsFirst } from './useFirstRowsFirst';
import { useLobbyCards } from './useLobbyCards';

const TAB = LegacyEnums.UPCOMING_TAB_ID;

/** The groups that show all their matches; leaving the lobby closes them. */
function useOpenGroups() {
  const navigation = useNavigation();
  const [open, setOpen] = useState<ReadonlySet<number>>(new Set());
  // `addListener` returns the function that unsubscribes, and the effect hands it on as its
  // cleanup.
  useEffect(() => navigation.addListener('blur', () => setOpen(new Set())), [navigation]);
  const toggle = (groupId: number) =>
    setOpen((before) => {
      // A copy, because React would ignore a change made inside the same set.
      const after = new Set(before);
      // `delete` is false when the id was not there: the group was closed and is now opened.
      if (!after.delete(groupId)) after.add(groupId);
      return after;
    });
  return { open, toggle };
}

export function UpcomingMatchList() {
  const matches = useAppSelector((state) => selectMatches(state, TAB));
  const groups = useAppSelector(({ match }) => match.groupInfoList.matches?.[TAB]);
  const cards = useLobbyCards(TAB);
  const { open, toggle } = useOpenGroups();
  const openPWCModal = useCrorePrize();

  // The tooltip's index is searched in these final rows, with cards and groups in place; it is -1
  // when nothing is joined.
  const rows = useFirstRowsFirst(upcomingRows(matches, groups, cards));
  return (
    <MatchRows
      status={TAB}
      rows={rows}
      joinedTooltipIndex={rows.findIndex(({ isJoined }) => isJoined)}
      renderGroup={({ group }) => (
        <MatchGroupCard
          group={group}
          isOpen={open.has(group.groupId)}
          onToggle={() => toggle(group.groupId)}
          openPWCModal={openPWCModal}
        />
      )}
    />
  );
}
