/*
 * Slides up a sheet with the filter groups that the store holds, each drawn as a set of chips.
 * Pressing a chip dispatches the changed selection at once, so the store, not this component,
 * remembers what is ticked, and closing the sheet does not undo it here. Applying and clearing are
 * left to the owner's callbacks, after an event has been queued.
 */
import { Pressable, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { setSelectedFilter } from '@/core/actions/contestFilterActions';
import type { ContestFilterGroup } from '@/core/records/contests';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Buttons } from '@/ui/buttons/Buttons';
import { BottomInset } from '@/ui/common/BottomInset';
import { CloseControl } from '@/ui/dialogs/CloseControl';
import { DialogWindow } from '@/ui/dialogs/DialogWindow';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';

const ids = TestIds.ContestFilterOverlay;
const { CONTEST_FILTERS } = TaxonomyEvents;

type FilterChipProps = {
  filter: ContestFilterGroup;
  selectedValues: readonly number[];
  onFilterSelect: (bucket: { id: number }) => void;
  matchId: number;
};

/**
 * Draws one group with all its buckets. The ticked ids come in as a prop and a press goes out
 * through onFilterSelect, so nothing is kept here.
 */
function FilterChip({ filter, selectedValues, onFilterSelect, matchId }: FilterChipProps) {
  return (
    <View style={styles.group}>
      <CardText id={ids.filterType(matchId, filter.type)} weight="medium" size={13}>
        {filter.name}
      </CardText>
      <View style={styles.chips}>
        {filter.buckets.map((bucket) => {
          // The ids are those ticked under this filter's type alone, so two types may use the same
          // bucket id.
          const isSelected = selectedValues.includes(bucket.id);
          return (
            <TouchableOpacity
              key={bucket.id}
              {...setTestIdPlatform(ids.filterValue(matchId, filter.type, bucket.id), bucket.name)}
              role="checkbox"
              aria-checked={isSelected}
              onPress={() => onFilterSelect(bucket)}
              style={[styles.chip, isSelected && styles.selected]}
            >
              <CardText size={12} color={isSelected ? colors.textWhite : colors.textGrayDarker6}>
                {bucket.name}
              </CardText>
            </TouchableOpacity>
          );
        })}
      </View>
    </View>
  );
}

type ContestFilterOverlayProps = {
  matchId: number;
  onClose: () => void;
  onApplyFilter: () => void;
  onClearFilter: () => void;
};

/** Narrows the contests by what the service offers. Nothing is asked for before "Apply Filters". */
export function ContestFilterOverlay(props: ContestFilterOverlayProps) {
  const { matchId, onClose, onApplyFilter, onClearFilter } = props;
  const dispatch = useAppDispatch();
  // selectedFilter maps a filter type to the ids ticked in it: with 2 and 5 ticked under one type,
  // that type's entry is [2, 5]. A type without an entry is read as an empty list below.
  const { selectedFilter, filterData } = useAppSelector(({ contestFilter }) => contestFilter);
  // Counts the types that have an entry, not the ticked ids. An entry with an empty list would
  // still enable Apply Filters, so the button relies on the entry going away with its last id.
  const isEmpty = !Object.keys(selectedFilter).length;
  // Used by the backdrop and the cross. The window's onRequestClose calls onClose directly,
  // without this event.
  const close = () => {
    Taxonomy.queue(CONTEST_FILTERS.T_CLOSE_FILTER_OVERLAY, { matchId });
    onClose();
  };
  return (
    <DialogWindow animationType="slide" onRequestClose={onClose}>
      <Pressable accessible={false} onPress={close} style={styles.backdrop} />
      <View style={styles.sheet}>
        <View style={styles.head}>
          <CardText id={ids.filterTitle(matchId)} weight="bold" size={16}>
            Filters
          </CardText>
          <CloseControl {...setTestIdPlatform(ids.closeButton(matchId), 'Close')} size={26} onPress={close} />
        </View>
        <ScrollView style={styles.groups}>
          {filterData.map((filter) => (
            <FilterChip
              key={filter.type}
              filter={filter}
              selectedValues={selectedFilter[filter.type] ?? []}
              onFilterSelect={(bucket) => dispatch(setSelectedFilter(filter, bucket, selectedFilter))}
              matchId={matchId}
            />
          ))}
        </ScrollView>
        <View style={styles.foot}>
          <Buttons
            {...setTestIdPlatform(ids.clearFilterCTA(matchId), 'Clear Filters')}
            btnType="borderPrimary"
            btnStyle="rounded"
            title="Clear Filters"
            onPress={() => {
              // Clear Filters can be pressed with nothing ticked, unlike Apply Filters, and
              // changes no selection itself: that is up to onClearFilter.
              Taxonomy.queue(CONTEST_FILTERS.T_CLEAR_FILTER, { matchId });
              onClearFilter();
            }}
            styleProps={styles.button}
          />
          <Buttons
            {...setTestIdPlatform(ids.applyFilterCTA(matchId), 'Apply Filters')}
            btnType={isEmpty ? 'disabled' : 'primary'}
            btnStyle="rounded"
            title="Apply Filters"
            disabled={isEmpty}
            onPress={() => {
              // Queued before onApplyFilter, with the selection as it was last drawn, so the event
              // holds what the user saw when pressing.
              Taxonomy.queue(CONTEST_FILTERS.T_APPLY_FILTER, { matchId, selectedFilter });
              onApplyFilter();
            }}
            styleProps={styles.button}
          />
        </View>
        <BottomInset />
      </View>
    </DialogWindow>
  );
}

/**
 * The sheet takes up to 70 percent of the window, 560 of 800, and the backdrop fills the rest.
 * When the groups do not fit, their list shrinks and scrolls, so head and foot stay in view. The
 * top margin of -16 matches the corner radius: the backdrop reaches under the rounded corners
 * instead of leaving gaps there.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: {
    maxHeight: windowSize.height * 0.7,
    marginTop: -16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.bgWhite,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 16 },
  groups: { flexGrow: 0, flexShrink: 1, paddingHorizontal: 16 },
  group: { marginBottom: 18, gap: 10 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: colors.bgGrayLighter5,
  },
  selected: { backgroundColor: colors.bgBlueDarker1 },
  foot: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: colors.borderGrayLighter4,
  },
  button: { flex: 1, height: 42 },
});
