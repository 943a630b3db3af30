/*
 * Draws the bar that switches between the first tab and the leaderboard, and reports the presses.
 * It holds no state: the open tab comes in as a prop, and a press goes out through onSelect, then
 * into the analytics queue. Without a title for the first tab it shrinks to a single heading.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Leaderboard } from '@/core/constants/Leaderboard';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Buttons } from '@/ui/buttons/Buttons';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import type { PageTab } from './pageTabs';

const { T_CONTEST_DETAIL_PRIZE_TAB_CLICK, T_CONTEST_DETAIL_LEADERBOARD_TAB_CLICK } = TaxonomyEvents.CONTESTS;
const { FIRST_TAB, LEADERBOARD } = Leaderboard.TAB_CONFIG;

type PageTabsProps = {
  /** Without one the leaderboard stands alone, under a heading. */
  firstTitle: string | null;
  /**
   * Has to be given back changed after onSelect, or the bar goes on showing the old tab as
   * selected.
   */
  tab: PageTab;
  onSelect: (tab: PageTab) => void;
  /** What the events tell of the contest. */
  about: object;
};

export function PageTabs({ firstTitle, tab, onSelect, about }: PageTabsProps) {
  // The first tab's title varies with the contest, and only the prize title has an event. Under
  // any other title a press switches the tab and reports nothing.
  const openFirst = () => {
    onSelect('first');
    if (firstTitle === FIRST_TAB.PRIZETABTITLE) Taxonomy.queue(T_CONTEST_DETAIL_PRIZE_TAB_CLICK, about);
  };
  // The press isn't compared with the open tab, so pressing the leaderboard while it is open
  // selects and reports it again.
  const openLeaderboard = () => {
    onSelect('leaderboard');
    Taxonomy.queue(T_CONTEST_DETAIL_LEADERBOARD_TAB_CLICK, about);
  };
  // Used by the lone heading and by the tab alike, so the leaderboard is found under the same test
  // id in both layouts.
  const testIds = setTestIdPlatform(`${LEADERBOARD.TITLE}-Tab`, LEADERBOARD.TITLE);
  // An empty title counts as none, just like null. The heading has no tab role and doesn't fade
  // when touched, yet it still runs the leaderboard's press handler.
  if (!firstTitle) {
    return (
      <TouchableOpacity {...testIds} activeOpacity={1} onPress={openLeaderboard} style={styles.bar}>
        <CardText weight="medium" size={14} color={base.dark200}>
          {LEADERBOARD.TITLE}
        </CardText>
      </TouchableOpacity>
    );
  }
  return (
    <View role="tablist" style={styles.bar}>
      <View style={styles.tab}>
        <Buttons
          {...setTestIdPlatform(`${firstTitle}-Tab`, firstTitle)}
          role="tab"
          aria-selected={tab === 'first'}
          btnType={tab === 'first' ? 'TabSelect' : 'Tab'}
          fontWeight="medium"
          title={firstTitle}
          onPress={openFirst}
        />
      </View>
      <View style={styles.tab}>
        <Buttons
          {...testIds}
          role="tab"
          aria-selected={tab === 'leaderboard'}
          btnType={tab === 'leaderboard' ? 'TabSelect' : 'Tab'}
          fontWeight="medium"
          title={LEADERBOARD.TITLE}
          onPress={openLeaderboard}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 14,
    backgroundColor: base.light0,
    boxShadow: '0 1px 3px rgba(16, 32, 56, 0.16)',
  },
  tab: { flex: 1, height: '100%', alignItems: 'center' },
});
