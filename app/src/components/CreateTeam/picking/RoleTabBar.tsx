/*
 * Draws the row of role tabs, each with its name and a badge counting the picked players of that
 * role. The parent owns which tab is selected and hears of a tap by index, while each badge
 * follows the picks by itself through usePicks. A pick therefore redraws the badge whose number
 * changed and leaves the bar alone.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { RoleTab } from './roleTabs';
import { usePicks } from './TeamPicking';

const { createTeamTabRoleName, createTeamTabRoleCount } = TestIds.CreateTeam;

/** Filled as soon as the team has enough players of the role. */
function CountOfRole({ tab: { role, name, least }, isSelected }: { tab: RoleTab; isSelected: boolean }) {
  // No role is passed to usePicks, so the badge hears of a pick at once even when another role's
  // players are on show. A role missing from the stats counts as 0.
  const count = usePicks((picks) => picks.stats().roles[role] ?? 0);
  // With a least of 1, the badge is an outline at 0 and filled from 1 on; with a least of 0 it is
  // filled from the start.
  const isEnough = count >= least;
  return (
    <View style={[styles.badge, isSelected && styles.selectedBadge, isEnough && styles.enough]}>
      <CardText
        id={createTeamTabRoleCount(name, count)}
        size={12}
        weight="bold"
        color={isEnough ? colors.textWhite : colors.textGrayDarker5}
      >
        {count}
      </CardText>
    </View>
  );
}

/**
 * `selected` and the argument of `onPress` are positions in `tabs`, not role numbers.
 */
type RoleTabBarProps = { tabs: readonly RoleTab[]; selected: number; onPress: (index: number) => void };

export function RoleTabBar({ tabs, selected, onPress }: RoleTabBarProps) {
  return (
    <View role="tablist" style={styles.bar}>
      {tabs.map((tab, index) => {
        const isSelected = index === selected;
        return (
          <TouchableOpacity
            key={tab.role}
            role="tab"
            aria-selected={isSelected}
            accessible={false}
            onPress={() => onPress(index)}
            style={[styles.tab, isSelected && styles.selected]}
          >
            <CardText
              id={createTeamTabRoleName(tab.name)}
              size={14}
              weight={isSelected ? 'bold' : 'medium'}
              color={isSelected ? colors.textGrayDarker9 : colors.textGrayDarker2}
            >
              {tab.name}
            </CardText>
            <CountOfRole tab={tab} isSelected={isSelected} />
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * Each tab has the 3-point bottom border, transparent until selected, so that selecting one
 * changes a colour and moves nothing. `enough` comes last in the badge's style list, so its border
 * colour wins over that of `selectedBadge`.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter7,
    backgroundColor: colors.bgWhite,
  },
  tab: {
    flex: 1,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderBottomWidth: 3,
    borderBottomColor: colors.transparent,
  },
  selected: { borderBottomColor: colors.borderActiveTab },
  badge: {
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.borderGrayDarker2,
  },
  selectedBadge: { borderColor: colors.borderGrayDarker5 },
  enough: { borderColor: colors.borderBlue, backgroundColor: colors.bgBlueDarker1 },
});
