/*
 * Draws the column headings over the player list and turns a tap into a new sort order. The chosen
 * field and direction live in the matchSquad part of the store, which is why they hold across
 * tabs. A tap reports the event, stores the order worked out by nextOrder, then calls onSort.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { setCurrentSortOrder } from '@/core/actions/matchSquadActions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { columnWidths } from '../playerRow/columnWidths';
import { nextOrder, reversed, type SortField, sortColumns } from './orderPlayers';

/** The headings over the players. What is chosen here orders every tab. */
export function SortHeader({ onSort }: { onSort: () => void }) {
  const sortField = useAppSelector(({ matchSquad }) => matchSquad.sortField);
  const sortOrder = useAppSelector(({ matchSquad }) => matchSquad.sortOrder);
  const dispatch = useAppDispatch();

  const sort = (key: SortField) => {
    Taxonomy.queue(TaxonomyEvents.CREATE_TEAM.T_CREATE_TEAM_SORT_CLICKED, {
      sortBy: key,
      sortOrder: reversed(sortOrder),
    });
    // The store is updated before onSort runs, so whatever the callback reads there is the new
    // order. From points 'dec', a tap on Credits gives credits 'dec', and a second tap gives
    // credits 'asc'.
    dispatch(setCurrentSortOrder(nextOrder(key, { sortField, sortOrder }), key));
    onSort();
  };

  return (
    <View style={styles.header}>
      {sortColumns.map(({ key, label }) => {
        // Until a field has been chosen no key matches, and all headings stay in the plain style.
        // A heading that isn't chosen shows a small pale down arrow whatever its first order would
        // be.
        const isChosen = key === sortField;
        const color = isChosen ? colors.textBlue : colors.textGrayDarker5;
        return (
          <TouchableOpacity
            key={key}
            {...setTestIdPlatform(TestIds.CreateTeam.createTeamSortBy(key), label)}
            role="button"
            onPress={() => sort(key)}
            style={[styles.cell, cells[key]]}
          >
            <CardText size={12} weight={isChosen ? 'bold' : 'regular'} lines={1} color={color}>
              {label}
            </CardText>
            <Icon
              name={isChosen && sortOrder === 'asc' ? 'arrow-up' : 'arrow-down'}
              size={isChosen ? 13 : 11}
              color={isChosen ? color : colors.textGrayLighter2}
            />
          </TouchableOpacity>
        );
      })}
      <View style={styles.overButton} />
    </View>
  );
}

/**
 * `overButton` is an empty cell as wide as the rows' button column, which keeps the headings in
 * line with the values below.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter7,
    backgroundColor: colors.bgWhite,
  },
  cell: { height: 34, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2 },
  overButton: { width: columnWidths.button },
});

/**
 * Looked up by the column's key, so a new sort column needs an entry here as well. Points has no
 * fixed width and takes the room that the others leave.
 */
const cells = StyleSheet.create({
  name: { width: columnWidths.player },
  points: { flex: 1, justifyContent: 'flex-start' },
  selectedBy: { width: columnWidths.selectedBy },
  credits: { width: columnWidths.credits },
});
