/*
 * Draws the row of lobby tabs as a rounded bar and reports which one was pressed. It keeps no
 * state: the parent passes the selected index and changes it in answer to onPress. The bar's own
 * styles are exported apart from the private ones, so a placeholder can take up the same space.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';
import { BADGE } from '../badges/PrizeBadge';

/**
 * The key serves as React key, as the name looked up in TestIds.MatchCenter and, in MatchTabs, as
 * the name of the list to show, so a new key needs an entry in both.
 */
export type MatchTab = { key: 'upcoming' | 'live' | 'completed'; title: string };

/**
 * Both selected and the argument of onPress are positions in tabs, so reordering tabs changes what
 * a stored index means.
 */
type MatchTabBarProps = { tabs: readonly MatchTab[]; selected: number; onPress: (index: number) => void };

export function MatchTabBar({ tabs, selected, onPress }: MatchTabBarProps) {
  return (
    <View role="tablist" style={MATCH_TAB_BAR.bar}>
      <View style={MATCH_TAB_BAR.tabs}>
        {tabs.map(({ key, title }, index) => {
          const isSelected = index === selected;
          // The gradient comes before the title because it is laid absolutely over the whole tab,
          // and later siblings are drawn on top.
          return (
            <TouchableOpacity
              key={key}
              {...setTestIdPlatform(TestIds.MatchCenter[key], title)}
              role="tab"
              aria-selected={isSelected}
              activeOpacity={0.7}
              hitSlop={{ top: 8, bottom: 8 }}
              onPress={() => onPress(index)}
              style={styles.tab}
            >
              {isSelected ? (
                <LinearGradient
                  colors={colors.redGradient}
                  start={{ x: 0, y: 0 }}
                  end={{ x: 1, y: 0 }}
                  style={styles.selected}
                />
              ) : null}
              <CardText
                weight={isSelected ? 'bold' : 'medium'}
                size={12}
                color={isSelected ? colors.textWhite : colors.textGrayDarker7}
                lines={1}
              >
                {title}
              </CardText>
            </TouchableOpacity>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Half of this, 15, rounds both the bar and the selected tab's fill, so the fill's ends follow the
 * bar's.
 */
const HEIGHT = 30;
/** The leaderboard badges stand at the screen's edge. */
const BADGE_ROOM = BADGE.width + 12;

/** Also what the skeleton draws in its place. */
export const MATCH_TAB_BAR = StyleSheet.create({
  bar: { paddingVertical: 10 },
  tabs: {
    alignSelf: 'center',
    width: isPlaystoreBuild ? '80%' : windowSize.width - 2 * BADGE_ROOM,
    height: HEIGHT,
    flexDirection: 'row',
    borderRadius: HEIGHT / 2,
    backgroundColor: colors.bgWhite,
    boxShadow: '0 1px 3px rgba(16, 32, 56, 0.16)',
  },
});

const styles = StyleSheet.create({
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  selected: { ...StyleSheet.absoluteFill, borderRadius: HEIGHT / 2 },
});
