/*
 * Draws a bar of tabs with the pages beneath it, while the caller owns the selection. A tap
 * reports the key through onSelect, the caller passes it back as the selected one, and the
 * component adds it to its list of visited keys. Visited pages stay mounted and are merely hidden,
 * so they keep their state when the user switches away.
 */
import type { ReactElement } from 'react';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

type PageTab<Key extends string> = {
  key: Key;
  title: string;
  /**
   * Called for hidden pages as well, with false, so a page can stop reacting to things like the
   * back key while it is covered.
   */
  render: (isShown: boolean) => ReactElement;
};

type Props<Key extends string> = {
  tabs: readonly PageTab<Key>[];
  selected: Key;
  onSelect: (key: Key) => void;
  height?: number;
  fontSize?: number;
};

/** Pages under a bar. Each is built when it is first shown, and stays. */
export function PageTabs<Key extends string>({
  tabs,
  selected,
  onSelect,
  height = 40,
  fontSize = 14,
}: Props<Key>) {
  // Grows only. With tabs a and b and a selected first, it holds a; selecting b makes it a and b,
  // and going back to a changes nothing.
  const [visited, setVisited] = useState<readonly Key[]>([selected]);
  // Setting state while rendering makes React render again before it shows anything, so a new page
  // appears without an empty frame. The check is what ends this: without it every render would ask
  // for another.
  if (!visited.includes(selected)) setVisited([...visited, selected]);
  return (
    <View style={styles.screen}>
      <View role="tablist" style={styles.bar}>
        {tabs.map(({ key, title }) => {
          const isActive = key === selected;
          return (
            <Pressable
              key={key}
              {...setTestIdPlatform(key, title)}
              role="tab"
              aria-selected={isActive}
              onPress={() => !isActive && onSelect(key)}
              style={[styles.tab, { height }, isActive && styles.activeTab]}
            >
              <CardText
                weight={isActive ? 'bold' : 'regular'}
                size={fontSize}
                color={isActive ? colors.textRedDarker3 : colors.textGray}
                style={styles.label}
              >
                {title}
              </CardText>
            </Pressable>
          );
        })}
      </View>
      {tabs.map(({ key, render }) =>
        visited.includes(key) ? (
          <View key={key} style={[styles.page, key !== selected && styles.hidden]}>
            {render(key === selected)}
          </View>
        ) : null,
      )}
    </View>
  );
}

/**
 * Each tab has the thick bottom border, transparent until active, so selecting one changes a
 * colour and moves nothing.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgWhite },
  bar: {
    flexDirection: 'row',
    backgroundColor: colors.bgWhite,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter7,
  },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 4,
    borderBottomColor: 'transparent',
  },
  activeTab: { borderBottomColor: colors.bgRed },
  label: { paddingTop: 4 },
  page: { flex: 1 },
  hidden: { display: 'none' },
});
