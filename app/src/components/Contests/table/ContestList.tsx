/*
 * Shows the contests of one match as a table, or the private contest panel in its place when
 * `private` is set. The table reads contests and zone cards from the store, `tableRows` filters,
 * sorts and mixes them, and `ContestRows` draws the result. A tap on a column title queues an
 * analytics event and moves the local order on through `nextOrder`, which renders the rows anew.
 * That order lives in component state alone, so it is lost on unmount.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { joinedContests, openContests } from '@/core/store/selectors/contests';
import { selectZone } from '@/core/store/selectors/notifier';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { useJoins } from '../../JoinContest/useJoin';
import type { MatchOfContests } from '../contestPlace';
import { ContestListPlace } from '../flatList/ContestListPlace';
import { ContestRows } from '../flatList/ContestRows';
import { useTileKind } from '../olderCards/useTileKind';
import { PrivateContestPanel } from '../privateContest/PrivateContestPanel';
import { type ColumnKey, columns, nextOrder, type TableOrder, tableRows } from './tableRows';

type TableHeadProps = { order: TableOrder; onSort: (key: ColumnKey) => void };

const TableHead = ({ order, onSort }: TableHeadProps) => (
  <View style={styles.head}>
    {columns.map(({ title, key }) => {
      // Before the first tap `sortBy` is undefined, so no column counts as sorted and each title
      // has a pale down arrow. One tap on Entry Fee gives that column alone a full-strength up
      // arrow; a second tap turns it down.
      const isSorted = order.sortBy === key;
      return (
        <TouchableOpacity
          key={key}
          {...setTestIdPlatform(TestIds.Contests.contestTableSort(key), title)}
          role="button"
          onPress={() => onSort(key)}
          style={styles.cell}
        >
          <CardText weight="medium" size={11}>
            {title}
          </CardText>
          <View style={!isSorted && styles.pale}>
            <Icon
              name={isSorted && order.isAscending ? 'arrow-up' : 'arrow-down'}
              size={12}
              color={colors.textGrayDarker8}
            />
          </View>
        </TouchableOpacity>
      );
    })}
  </View>
);

/**
 * Stands in when the lookup finds no details, so that the place gets a match object either way.
 */
const UNKNOWN: MatchOfContests = { myMatch: false, matchStatusStr: '' };

type ContestTableProps = {
  matchId: number;
  /** The tab whose contests show; the joined ones show all. */
  currentTab: number;
  myjoinedcontests?: boolean;
};

/** Stands within the place, which says what tiles the user sees. */
function SortedContests({ matchId, currentTab, myjoinedcontests = false }: ContestTableProps) {
  // Without `sortBy` the rows keep the order of the store, and `false` doesn't reverse them.
  const [order, setOrder] = useState<TableOrder>({ isAscending: false });
  // The rows and the `find` given to `ContestRows` must come from the same list, so both are taken
  // from this one choice.
  const list = myjoinedcontests ? joinedContests : openContests;
  const contests = useAppSelector(list.places);
  const cards = useAppSelector((state) => selectZone(state, 'nonIntrusiveContestZone')) ?? [];
  const kindOf = useTileKind();
  // An undefined tab makes `tableRows` keep the contests of every tab and drop the zone cards.
  const tab = myjoinedcontests ? undefined : currentTab;
  const sort = (key: ColumnKey) => {
    const sortType = order.isAscending ? 'ASC' : 'DESC';
    Taxonomy.queue(TaxonomyEvents.CONTESTS.T_CONTEST_TAB_SORT_CLICKED, { sortLabel: key, sortType });
    setOrder(nextOrder(order, key));
  };
  return (
    <>
      <TableHead order={order} onSort={sort} />
      <ContestRows
        rows={tableRows({ contests, order, tab, matchId, cards })}
        kindOf={kindOf}
        find={list.contest}
      />
    </>
  );
}

function ContestTable(props: ContestTableProps) {
  const { matchId } = props;
  const { getState } = useAppStore();
  // The initializer runs once per mount and reads the store without subscribing, so a later change
  // of the match list or of `matchId` doesn't reach this value.
  const [match] = useState(() => getMatchDetailById(matchId, getState().match.list) ?? UNKNOWN);
  return (
    <ContestListPlace matchId={matchId} match={match}>
      <SortedContests {...props} />
    </ContestListPlace>
  );
}

/**
 * As a component of its own it runs `useJoins` only when the private panel shows; a hook can't be
 * called behind the condition in `ContestList`.
 */
function PrivatePanel({ matchId }: { matchId: number }) {
  const { createPrivateContestValidate, getInviteDetailsAndProceedToJoin } = useJoins();
  return (
    <PrivateContestPanel
      matchId={matchId}
      createPrivateContestValidate={createPrivateContestValidate}
      getInviteDetailsAndProceedToJoin={getInviteDetailsAndProceedToJoin}
    />
  );
}

/**
 * A match's contests as a table that its columns sort; `private`: the way to those among friends. Asked for by name; no
 * screen shows it.
 */
export const ContestList = ({ private: isPrivate, ...table }: ContestTableProps & { private?: boolean }) =>
  isPrivate ? <PrivatePanel matchId={table.matchId} /> : <ContestTable {...table} />;

const styles = StyleSheet.create({
  head: {
    height: 37,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    backgroundColor: colors.bgTableHeader,
  },
  cell: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  pale: { opacity: 0.4 },
});
