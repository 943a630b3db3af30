/*
 * Draws a bar of titles and hands the pages below it to TabPages. One index ties them together: a
 * press on a title sets it, and so does TabPages through onTurn. The same index picks the colour
 * passed to useScreenGround, so the ground changes along with the page.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactElement, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useScreenGround } from '@/ui/hooks/useScreenGround';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { TabPages } from '../Commons/TabPages';

type Tab = {
  /**
   * Serves as the React key and as part of the test id, so it must differ between tabs.
   */
  key: string;
  title: string;
  /** Of what stands at the page's foot. */
  ground: string;
  page: ReactElement;
};

/** Two titles in a rounded bar over their pages. */
export function PrivateContestTabs({ tabs }: { tabs: readonly Tab[] }) {
  const [selected, select] = useState(0);
  // An empty list has no tab at index 0, and white is used then.
  useScreenGround(tabs[selected]?.ground ?? colors.bgWhite);
  return (
    <View style={styles.area}>
      <View role="tablist" style={styles.bar}>
        {tabs.map(({ key, title }, index) => {
          // Position decides, not the key. If the list were reordered, the selection would stay at
          // its place and show another tab.
          const isSelected = index === selected;
          return (
            <TouchableOpacity
              key={key}
              {...setTestIdPlatform(TestIds.PrivateContest.createContestTabs(key), title)}
              role="tab"
              aria-selected={isSelected}
              onPress={() => select(index)}
              style={styles.tab}
            >
              <LinearGradient
                colors={isSelected ? colors.redGradient : WHITE}
                start={{ x: 0, y: 0 }}
                end={{ x: 1, y: 0 }}
                style={styles.ground}
              >
                <CardText
                  weight="bold"
                  size={13}
                  color={isSelected ? colors.textWhite : colors.textGrayDarker7}
                  lines={1}
                >
                  {title}
                </CardText>
              </LinearGradient>
            </TouchableOpacity>
          );
        })}
      </View>
      <TabPages pages={tabs.map(({ page }) => page)} selected={selected} onTurn={select} />
    </View>
  );
}

/**
 * The same colour twice makes a flat fill, so an unselected title can keep the same gradient
 * component and layout. It is read while rendering, when the module has already been evaluated,
 * and may therefore stand below the component.
 */
const WHITE = [colors.bgWhite, colors.bgWhite] as const;

const styles = StyleSheet.create({
  area: { flex: 1 },
  bar: {
    flexDirection: 'row',
    margin: 10,
    overflow: 'hidden',
    borderRadius: 20,
    backgroundColor: colors.bgWhite,
    boxShadow: '0 1px 3px rgba(16, 32, 56, 0.14)',
  },
  tab: { flex: 1 },
  ground: {
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 20,
  },
});
