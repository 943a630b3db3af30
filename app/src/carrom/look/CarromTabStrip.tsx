/*
 * Draws the row of tabs and keeps no state of its own. The caller says which tab is active, a
 * press goes back through tabChange, and the mark moves once the new value comes down as active.
 * Pressing the active tab calls tabChange as well.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CarromDesignTokens } from '@/ui/theme/CarromDesignTokens';
import { Title } from './Title';

const { TABS } = LegacyEnums.CARROM;
/**
 * The type covers each value in TABS, but the strip draws only what the list below names, in that
 * order.
 */
export type CarromTab = (typeof TABS)[keyof typeof TABS];

const tabs = [
  { tab: TABS.cash, title: 'Cash', id: TestIds.Carrom.cashTab },
  { tab: TABS.tournament, title: 'Tournament', id: TestIds.Carrom.tournamentTab },
  { tab: TABS.practice, title: 'Practice', id: TestIds.Carrom.practiceTab },
];

type Props = { active: CarromTab; tabChange: (tab: CarromTab) => void; showTournamentTab: boolean };

export const CarromTabStrip = ({ active, tabChange, showTournamentTab }: Props) => (
  <View role="tablist" style={styles.strip}>
    {tabs
      .filter(({ tab }) => showTournamentTab || tab !== TABS.tournament)
      .map(({ tab, title, id }) => {
        // With the tournament tab hidden, an active value of TABS.tournament matches no entry, so
        // no tab is marked.
        const isActive = tab === active;
        return (
          <Pressable
            key={id}
            {...setTestIdPlatform(id, title)}
            role="tab"
            aria-selected={isActive}
            onPress={() => tabChange(tab)}
            style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
          >
            <Title
              title={title}
              textType="title16"
              weight={isActive ? 'medium' : 'regular'}
              color={isActive ? base.primary670 : base.secondary750}
            />
            <View style={[styles.line, isActive && styles.activeLine]} />
          </Pressable>
        );
      })}
  </View>
);

const { base, typography } = CarromDesignTokens;

/**
 * Equal flex shares the width: halves for two tabs, thirds for three. The line is positioned
 * absolutely, so it takes no room from the title.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', backgroundColor: base.darkAlpha250 },
  tab: { flex: 1, height: typography.fontSize.fs16 + 30, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  line: { position: 'absolute', bottom: 0, left: '18%', right: '18%', height: 3, borderRadius: 3 },
  activeLine: { backgroundColor: base.primary670 },
});
