import { type ReactElement, startTransition, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { afterPaint } from '@/ui/common/afterPaint';
import { whenScrolled } from '@/ui/common/whenScrolled';
import { PageInFront } from '@/ui/hooks/PageInFront';
import { windowSize } from '@/ui/theme/windowSize';
import { turnPages } from './turnPages';

type TabPagesProps = {
  /** Each with a key of its own. */
  pages: readonly ReactElement[];
  selected: number;
  /** A finger has turned the page. */
  onTurn: (index: number) => void;
  /** A tab shows its page without the movement: long lists have enough to draw. */
  isAtOnce?: boolean;
};

/** The content of tabs, side by side: it follows the selected tab, or the finger. */
export function TabPages({ pages, selected, onTurn, isAtOnce = false }: TabPagesProps) {
  const pager = useRef<ScrollView>(null);
  const turningTo = useRef<number | null>(null);
  const page = useRef(selected);
  // The first page is on the screen before the others are built.
  const [isWhole, setWhole] = useState(false);
  useEffect(() => startTransition(() => setWhole(true)), []);

  // The first page needn't be the leftmost.
  useLayoutEffect(() => {
    if (selected) turnPages(pager.current, selected, false);
  }, []);

  useEffect(() => {
    if (page.current === selected) return;
    page.current = selected;
    turningTo.current = selected;
    // The tab answers the finger before the page begins to turn.
    void afterPaint().then(() => turnPages(pager.current, selected, !isAtOnce));
  }, [selected]);

  const follow = (x: number) => {
    const position = x / windowSize.width;
    const reached = Math.round(position);
    if (Math.abs(position - reached) > 0.01) return;
    if (turningTo.current !== null) {
      if (reached === turningTo.current) turningTo.current = null;
    } else if (reached !== page.current) {
      page.current = reached;
      onTurn(reached);
    }
  };

  return (
    <ScrollView
      ref={pager}
      horizontal
      pagingEnabled
      bounces={false}
      // With the keyboard open, the first press on a page counts too.
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={whenScrolled(follow)}
      // A tap isn't a turn: what it opens may hide the pages while they still move.
      onTouchMove={() => {
        turningTo.current = null;
      }}
      onLayout={({ nativeEvent }) => {
        // Pages that are hidden while they turn lose their place, and get it back when they show again.
        if (!nativeEvent.layout.width || turningTo.current === null) return;
        turnPages(pager.current, page.current, false);
      }}
      style={styles.area}
    >
      {pages.map((content, index) => (
        <View key={content.key} style={styles.page}>
          <PageInFront value={index === selected}>
            {isWhole || index === selected ? content : null}
          </PageInFront>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  page: { width: windowSize.width, height: '100%' },
});
