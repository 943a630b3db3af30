/*
 * Shows the first tags as chips in a bar and puts the rest behind a counting chip that opens a
 * dialog with the full set. Bar and dialog work on the same selection, which the caller owns, so a
 * press in one shows in the other and takes effect without confirmation. Only whether the dialog
 * is open is kept here.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UIModal } from '@/ui/dialogs/UIModal';
import { TagChip } from './TagChip';
import type { TagSelection } from './useTagSelection';

/** How many tags stand in the bar; the others wait in the dialog. */
const IN_BAR = 5;

type FilterTagBarProps = { selection: TagSelection; children?: ReactNode };

/** Chips that narrow the list at once, in the bar and in the dialog with all of them. `children` stand beside them. */
export function FilterTagBar({ selection, children }: FilterTagBarProps) {
  const { filterTags, selected, toggle, clear, report } = selection;
  const [isOpen, setOpen] = useState(false);
  // The empty dependency list reports the tags once per mount, with those known at that moment.
  useEffect(() => report('T_CONTEST_FILTER_TAGS_LOADED'), []);

  const chips = (tags: typeof filterTags) =>
    tags.map((tag) => (
      <TagChip
        key={tag.id}
        text={tag.name}
        isSelected={selected.includes(tag.id)}
        onPress={() => toggle(tag)}
      />
    ));
  // With 8 tags this holds 3 and the chip reads + 3; with 5 or fewer it is empty and the chip is
  // left out.
  const further = filterTags.slice(IN_BAR);
  const openAll = () => {
    setOpen(true);
    report('T_CONTEST_FILTER_VIEW_MORE_CLICK', { selectedFilterIdList: selected });
  };
  // Nothing is left to apply, since the chips have already changed the selection; this closes the
  // dialog and reports.
  const apply = () => {
    setOpen(false);
    report('T_CONTEST_FILTER_APPLY_CLICK', { selectedFilterIdList: selected });
  };
  // The selection read here belongs to the current render, so the last report still lists the tags
  // that were just cleared.
  const clearAll = () => {
    clear();
    setOpen(false);
    report('T_CONTEST_FILTER_CLEAR_CLICK', { selectedFilterIdList: selected });
  };

  // Both All chips clear the selection, but the bar's has its own id, which tells the two apart
  // while the dialog is open.
  return (
    <View style={styles.bar}>
      <View style={styles.chips}>
        <TagChip text="All" id="ALL" isSelected={!selected.length} onPress={clear} />
        {chips(filterTags.slice(0, IN_BAR))}
        {further.length ? (
          <TagChip
            text={`+ ${further.length}`}
            isSelected={further.some(({ id }) => selected.includes(id))}
            isHint
            onPress={openAll}
          />
        ) : null}
      </View>
      {children}
      <UIModal
        modalVisible={isOpen}
        modalData={{ header: 'All Filter Tags', confirmText: 'OK', confirmCallback: apply }}
        cancelBtnTxt="Clear"
        cancelCallback={clearAll}
        blueConfirmButton
      >
        <View style={[styles.chips, styles.all]}>
          <TagChip text="All" isSelected={!selected.length} onPress={clear} />
          {chips(filterTags)}
        </View>
      </UIModal>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  chips: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 7, paddingHorizontal: 10 },
  all: { gap: 10, padding: 14 },
});
