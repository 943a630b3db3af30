/*
 * Draws the star's legend and the three heads above the player table. A press only reports its
 * column's key; the parent works out the new order and passes it back as sortBy and isAscending,
 * which the arrows then show.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { Sorting, SortKey } from './sortPlayers';

/**
 * Stands in the order drawn, left to right. The tuple type keeps each key a SortKey, as onSort
 * requires.
 */
const heads: readonly [SortKey, string][] = [
  ['name', 'Players Name'],
  ['selectPerc', 'Selected By'],
  ['points', 'Points'],
];

/** What the star in the rows means, and the heads that sort them. */
export function StatsHeader({ sortBy, isAscending, onSort }: Sorting & { onSort: (key: SortKey) => void }) {
  // Before the first sort sortBy is undefined, so all arrows are pale. The sorted column's arrow
  // is dark, pointing down for descending and turned up for ascending; a first press on "points"
  // therefore shows it turned up.
  return (
    <>
      <View style={styles.legend}>
        <CardText size={12} color={colors.textGray}>
          Ultimate Players
        </CardText>
        <Icon name="star" size={14} color={colors.textRed} />
      </View>
      <View style={styles.heads}>
        {heads.map(([key, label]) => (
          <TouchableOpacity key={key} role="button" onPress={() => onSort(key)} style={styles.head}>
            <CardText size={12} weight="bold" color={colors.textGrayDarker5}>
              {label}
            </CardText>
            <Icon
              name="arrow-down"
              size={13}
              color={key === sortBy ? colors.textGrayDarker5 : colors.textGrayDarker1}
              style={key === sortBy && isAscending && styles.turned}
            />
          </TouchableOpacity>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  legend: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 5,
    paddingHorizontal: 14,
    paddingVertical: 6,
    backgroundColor: colors.bgWhite,
  },
  heads: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    backgroundColor: colors.bgTableHeader,
  },
  head: { minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: 3 },
  turned: { transform: [{ rotate: '180deg' }] },
});
