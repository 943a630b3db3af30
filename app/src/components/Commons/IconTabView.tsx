/*
 * Puts a row of tabs above their pages and keeps the two in step. The selected index belongs to
 * the parent: a press on a tab or a finger's swipe in TabPages ends in onSelect, and the new index
 * comes back through the props. The tab row then changes its colours and TabPages moves to that
 * page, unless the finger has already brought it there.
 */
import type { ReactElement } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { TabPages } from './TabPages';

/**
 * Titles serve as React keys in the tab row, so they must differ within one view.
 */
export type IconTab = {
  title: string;
  icon: IconName;
  /** Test ids of the whole tab and of its title. */
  id?: string;
  titleId: string;
  /** With a key of its own. */
  page: ReactElement;
};

type IconTabViewProps = {
  tabs: readonly IconTab[];
  selected: number;
  onSelect: (index: number) => void;
  /** Of the selected title. */
  color?: string;
  /** How thick the line under it is. */
  underline?: number;
};

/** Tabs that each have a sign and a title, over their pages. */
export function IconTabView(props: IconTabViewProps) {
  const { tabs, selected, onSelect, color = colors.textGrayDarker9, underline = 2 } = props;
  // Shared by presses and swipes. A press on the tab that is already selected stops here, so the
  // parent hears of real changes only.
  const turnTo = (index: number) => {
    if (index !== selected) onSelect(index);
  };
  return (
    <View style={styles.view}>
      <View role="tablist" style={styles.bar}>
        {tabs.map(({ title, icon, id, titleId }, index) => {
          const isSelected = index === selected;
          const shown = isSelected ? color : colors.textGrayDarker2;
          return (
            <TouchableOpacity
              key={title}
              testID={id}
              accessible={false}
              role="tab"
              aria-selected={isSelected}
              onPress={() => turnTo(index)}
              style={[styles.tab, { borderBottomWidth: underline }, isSelected && styles.selected]}
            >
              <Icon name={icon} size={18} color={shown} />
              <CardText
                id={titleId}
                weight={isSelected ? 'medium' : 'regular'}
                size={15}
                color={shown}
                lines={1}
              >
                {title}
              </CardText>
            </TouchableOpacity>
          );
        })}
      </View>
      <TabPages pages={tabs.map(({ page }) => page)} selected={selected} onTurn={turnTo} />
    </View>
  );
}

/**
 * Every tab has the bottom border at its full thickness, transparent until selected. Selecting a
 * tab changes just the colour, so icon and title don't shift.
 */
const styles = StyleSheet.create({
  view: { flex: 1 },
  bar: {
    flexDirection: 'row',
    marginBottom: 3,
    boxShadow: '0 1px 3px rgba(16, 32, 56, 0.16)',
    backgroundColor: colors.bgWhite,
  },
  tab: {
    flex: 1,
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 7,
    borderBottomColor: colors.transparent,
  },
  selected: { borderBottomColor: colors.borderActiveTab },
});
