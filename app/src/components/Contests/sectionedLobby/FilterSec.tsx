/*
 * Draws the bar with two sort buttons, a filter button and room for a child at the right end. It
 * holds no state: it reports presses to analytics and then to its caller, and shows the order and
 * selection that it is given. The lobby and the list screen share it, and whether sorting is
 * passed tells the two apart.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { SORT_DIR, SORT_TYPE } from '@/core/constants/Contest';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { Sorting } from './usePagedContests';

const { CONTESTS } = TaxonomyEvents;
const ids = TestIds.ContestsV2;

/**
 * The ids are functions of the match id, called when the buttons are drawn. The title is also the
 * React key, so it must differ between entries.
 */
const keys = [
  { sortBy: SORT_TYPE.ENTRYFEE, title: 'Entry', id: ids.entrySortClick },
  { sortBy: SORT_TYPE.PRIZETYPE, title: 'Prize', id: ids.prizeSortClick },
];

/**
 * An undefined direction means that the list isn't ordered by this column, and gives a pale sign
 * with both arrows. Otherwise ASC points up and any other value points down.
 */
function SortSign({ direction }: { direction: number | undefined }) {
  if (direction !== undefined) {
    return (
      <Icon
        name={direction === SORT_DIR.ASC ? 'arrow-up' : 'arrow-down'}
        size={13}
        color={colors.textGrayDarker8}
      />
    );
  }
  return (
    <Svg width={9} height={13} viewBox="0 0 9 13">
      <Path d="M4.5 0 8 5H1ZM4.5 13 1 8h7Z" fill={colors.textGrayLighter1} />
    </Svg>
  );
}

type FilterSecProps = {
  matchId: number;
  /** Of the list; the lobby has neither. */
  sorting?: Sorting;
  sectionId?: number | null;
  hasSelection?: boolean;
  /**
   * Disables the two sort buttons only. The filter button stays active, since a filter that
   * matches nothing must still be open to change.
   */
  isEmpty?: boolean;
  onSort: (sortBy: number) => void;
  onFilter: () => void;
  /** Stands at the right end. */
  children?: React.ReactNode;
};

/** Orders and narrows a match's contests. */
export function FilterSec(props: FilterSecProps) {
  const { matchId, sorting, sectionId, hasSelection, isEmpty = false, onSort, onFilter, children } = props;
  // Sent with both events: 1 from the list screen, 0 from the lobby, which passes no sorting.
  const iscontestPage = sorting ? 1 : 0;
  // Only the column in use gets a direction, and a missing one counts as descending. Sorted by
  // ENTRYFEE without a sortDir, Entry shows an arrow down and Prize the neutral sign.
  return (
    <View style={styles.bar}>
      {keys.map(({ sortBy, title, id }) => (
        <TouchableOpacity
          key={title}
          {...setTestIdPlatform(id(matchId), title)}
          role="button"
          disabled={isEmpty}
          onPress={() => {
            const event = CONTESTS.T_CLICK_ON_SORT_CONTEST_PAGE;
            Taxonomy.queue(event, { matchId, sortType: sortBy, iscontestPage, sectionId });
            // Hands over the column alone; the direction is for the caller to settle, and the
            // lobby asks for DESC each time.
            onSort(sortBy);
          }}
          style={[styles.pill, isEmpty && styles.pale]}
        >
          <CardText weight="medium" size={12}>
            {title}
          </CardText>
          <SortSign direction={sorting?.sortBy === sortBy ? (sorting.sortDir ?? SORT_DIR.DESC) : undefined} />
        </TouchableOpacity>
      ))}
      <TouchableOpacity
        {...setTestIdPlatform(ids.filterClick(matchId), 'Filter')}
        role="button"
        onPress={() => {
          Taxonomy.queue(CONTESTS.T_CLICK_ON_FILTER_CONTEST_PAGE, { matchId, iscontestPage, sectionId });
          onFilter();
        }}
        style={styles.pill}
      >
        <Svg width={15} height={13} viewBox="0 0 15 13">
          <Path
            d="M1 2.5h13M3.5 6.5h8M6 10.5h3"
            stroke={colors.textGrayDarker8}
            strokeWidth={1.6}
            strokeLinecap="round"
          />
        </Svg>
        {hasSelection ? <View style={styles.dot} /> : null}
      </TouchableOpacity>
      <View style={styles.space} />
      {children}
    </View>
  );
}

/**
 * The radius of 15 is half the pill's height of 30, which makes its ends round, so the two change
 * together. The empty space view takes up the spare width and so pushes the children to the right
 * end.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    // A hint below the bar reaches over the list.
    zIndex: 1,
  },
  pill: {
    height: 30,
    minWidth: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: colors.borderGrayLighter4,
    backgroundColor: colors.bgWhite,
  },
  pale: { opacity: 0.5 },
  dot: {
    position: 'absolute',
    top: 4,
    right: 7,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: '#00BF36',
  },
  space: { flex: 1 },
});
