/*
 * Draws a horizontally scrolling row of tabs and scrolls the selected one into reach. As tabs are
 * laid out, their left offsets go into a map held in a ref, and a tap or a layout of the selected
 * tab looks the offset up there. The parent decides which tab is selected: a tap reports the id
 * through onSelect, and the highlight moves when a new selectedId comes back.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { LeaderboardSummary } from '@/core/records/leaderboards';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

type LBSelectorProps = {
  leaderboards: readonly LeaderboardSummary[];
  selectedId: number;
  onSelect: (lbId: number) => void;
};

/** The leaderboards of the sport, side by side. */
export function LBSelector({ leaderboards, selectedId, onSelect }: LBSelectorProps) {
  const strip = useRef<ScrollView>(null);
  // Offsets by lbId. They serve scrolling alone, so they sit in a ref, where a write causes no
  // render.
  const places = useRef(new Map<number, number>());
  const bring = (lbId: number) => {
    const x = places.current.get(lbId);
    // A tab that isn't measured yet has no entry and nothing scrolls. The test is against
    // undefined because 0, the offset of the first tab, is a valid target.
    if (x !== undefined) strip.current?.scrollTo({ x, animated: true });
  };
  return (
    <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
      {leaderboards.map(({ lbId, lbDName }) => {
        const isSelected = lbId === selectedId;
        return (
          <TouchableOpacity
            key={lbId}
            {...setTestIdPlatform(TestIds.Bonanza.lbTab(lbId), lbDName)}
            role="tab"
            aria-selected={isSelected}
            onLayout={({ nativeEvent }) => {
              places.current.set(lbId, nativeEvent.layout.x);
              // Brings a preselected tab into view once it is measured. It has to follow the set
              // above, since bring reads the map.
              if (isSelected) bring(lbId);
            }}
            onPress={() => {
              bring(lbId);
              onSelect(lbId);
            }}
            style={styles.item}
          >
            <CardText weight="bold" size={13} color={isSelected ? colors.bgYellow : colors.textGrayLighter3}>
              {lbDName}
            </CardText>
            <View style={[styles.bar, isSelected && styles.selected]} />
          </TouchableOpacity>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: colors.bgBlueDarker2 },
  item: { minHeight: 42, justifyContent: 'center', paddingHorizontal: 16 },
  bar: { position: 'absolute', left: 16, right: 16, bottom: 4, height: 2, backgroundColor: colors.bgGray },
  selected: { backgroundColor: colors.bgWhite },
});
