import { Fragment, useRef } from 'react';
import { ScrollView } from 'react-native';
import type { LongListProps } from './LongListProps';
import { PullDown } from './PullDown';
import { RowBlock } from './RowBlock';

/** Rows that are drawn together: the first fill the screen, and few enough leave room for a tap between two. */
const BLOCK = 5;

/** `FlatList` measures every row, and goes over all of them for each that it adds or takes away. */
export function LongList<Item>(props: LongListProps<Item>) {
  const { data, renderItem, keyExtractor, rowHeight, ListEmptyComponent: empty } = props;
  const { refreshing, onRefresh, contentContainerStyle, style } = props;
  const scroller = useRef<ScrollView>(null);
  const rows = (data ?? []).map((item, index) => (
    <Fragment key={keyExtractor(item, index)}>{renderItem({ item, index })}</Fragment>
  ));
  const blocks = Array.from({ length: Math.ceil(rows.length / BLOCK) }, (_, block) => (
    <RowBlock
      // biome-ignore lint/suspicious/noArrayIndexKey: a block is a place in the list, whatever rows stand there
      key={block}
      rows={rows.slice(block * BLOCK, (block + 1) * BLOCK)}
      rowHeight={rowHeight}
      isFirst={block === 0}
      scroller={scroller}
    />
  ));
  return (
    <PullDown refreshing={refreshing} onRefresh={onRefresh}>
      {(onOffset) => (
        <ScrollView
          ref={scroller}
          onScroll={({ nativeEvent }) => onOffset(nativeEvent.contentOffset.y)}
          scrollEventThrottle={50}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={contentContainerStyle}
          style={style}
        >
          {blocks.length ? blocks : empty}
        </ScrollView>
      )}
    </PullDown>
  );
}
