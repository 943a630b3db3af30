/*
 * Draws the two tabs over the challenge lists. It holds no state: the parent passes the active
 * name in, and a press hands the chosen one back through `setActive`.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { ChallengerColors as colors } from '../ChallengerColors';

export type ChallengerTab = 'active' | 'past';

/**
 * `as const` keeps the names as literals, so that `setActive` takes them as a ChallengerTab; plain
 * strings wouldn't compile.
 */
const tabs = [
  { name: 'active', title: 'Active Challenges', testId: TestIds.CHALLENGER.ACTIVE_CHALLENGES_TAB },
  { name: 'past', title: 'Past Challenges', testId: TestIds.CHALLENGER.PAST_CHALLENGES },
] as const;

type ChallengerTabsProps = { active: ChallengerTab; setActive: (tab: ChallengerTab) => void };

export function ChallengerTabs({ active, setActive }: ChallengerTabsProps) {
  return (
    <View style={styles.row}>
      {tabs.map(({ name, title, testId }) => {
        const isActive = name === active;
        // A press is logged also on the tab that is already open; setting the same name again then
        // changes nothing.
        const open = () => {
          Taxonomy.queue(TaxonomyEvents.CHALLENGER.T_CLICK_ON_CHALLENGE_TABS, { tabName: name });
          setActive(name);
        };
        return (
          <TouchableOpacity
            key={name}
            {...setTestIdPlatform(testId, title)}
            role="tab"
            aria-selected={isActive}
            onPress={open}
            style={[styles.tab, isActive && styles.active]}
          >
            <CardText weight="medium" size={14} color={isActive ? colors.dange520 : colors.dark450}>
              {title}
            </CardText>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * An idle tab has a transparent border of the same 2 points, so the titles don't move when the
 * coloured one changes place.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 22,
    paddingHorizontal: 16,
    paddingTop: 6,
    backgroundColor: colors.light0,
  },
  tab: { paddingVertical: 10, borderBottomWidth: 2, borderBottomColor: 'transparent' },
  active: { borderBottomColor: colors.dange520 },
});
