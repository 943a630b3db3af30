/*
 * Draws a dropdown that offers the kinds of transaction and reports the one pressed. The parent
 * owns the choice and passes it back as `selected`, while the menu itself remembers just whether
 * it is open. One table of labels supplies the text of the closed field, the options and their
 * number.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { PrivateContest } from '@/core/constants/PrivateContest';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const { ALL, WITHDRAWALS, GAME, OTHERS } = PrivateContest.TRANSACTION_TYPE;
const ids = TestIds.PrivateContest;

export type TransactionFilter = typeof ALL | typeof WITHDRAWALS | typeof GAME | typeof OTHERS;

/**
 * Being a Record over the whole union, this table fails to compile when a kind is added to the
 * type without a label.
 */
const labels: Record<TransactionFilter, string> = {
  [ALL]: 'All Transactions',
  [WITHDRAWALS]: 'Withdrawals',
  [GAME]: 'Game Transactions',
  [OTHERS]: 'Other Transactions',
};
/**
 * `Object.keys` returns strings, with integer-like keys first in ascending order and the others as
 * written above; the options appear in that order. The strict comparison with `selected` below
 * therefore needs constants that are strings.
 */
const filters = Object.keys(labels) as TransactionFilter[];

type FilterMenuProps = { selected: TransactionFilter; onSelect: (filter: TransactionFilter) => void };

/** Which kind of transaction the list shows. */
export function FilterMenu({ selected, onSelect }: FilterMenuProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.place}>
      <TouchableOpacity
        {...setTestIdPlatform(ids.privateContestTransactionOptionDropdown, selected)}
        role="button"
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.field}
      >
        <CardText weight="medium" size={14} color={colors.textGrayDarker7}>
          {labels[selected]}
        </CardText>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} color={colors.textGrayDarker4} />
      </TouchableOpacity>
      {isOpen ? (
        <View style={styles.menu}>
          {filters.map((filter) => (
            <TouchableOpacity
              key={filter}
              {...setTestIdPlatform(ids.privateContestTransactionOptions(filter))}
              role="option"
              aria-selected={filter === selected}
              onPress={() => {
                // Pressing the kind that is already chosen also closes the menu and still calls
                // `onSelect`.
                setOpen(false);
                onSelect(filter);
              }}
              style={styles.option}
            >
              <CardText
                weight={filter === selected ? 'bold' : 'regular'}
                size={14}
                color={filter === selected ? colors.textBlue : colors.textGrayDarker7}
              >
                {labels[filter]}
              </CardText>
            </TouchableOpacity>
          ))}
        </View>
      ) : null}
    </View>
  );
}

/**
 * Field and options share this height, and the menu's position is derived from it: 42 + 4 puts its
 * top at 46, which leaves a gap of 4 below the field.
 */
const HEIGHT = 42;

/**
 * The menu is positioned absolutely, so opening it doesn't push down what follows. It then reaches
 * beyond its parent, and the `zIndex` on `place` is what lifts it over the siblings rendered
 * later.
 */
const styles = StyleSheet.create({
  place: { zIndex: 1, marginHorizontal: 12, marginBottom: 10 },
  field: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.pcInputBorder,
    backgroundColor: colors.bgWhite,
  },
  menu: {
    position: 'absolute',
    top: HEIGHT + 4,
    left: 0,
    right: 0,
    paddingVertical: 4,
    borderRadius: 6,
    backgroundColor: colors.bgWhite,
    boxShadow: '0 4px 14px rgba(16, 32, 56, 0.25)',
  },
  option: { height: HEIGHT, justifyContent: 'center', paddingHorizontal: 12 },
});
