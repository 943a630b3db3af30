import { memo, type RefCallback, useEffect, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView } from 'react-native';
import type { LongListProps } from './LongListProps';
import { PullDown } from './PullDown';
import { useDrawnRows } from './useDrawnRows';
import { useListEnd } from './useListEnd';
import { useRest } from './useRest';
import { useTravel } from './useTravel';

type RowProps<Item> = {
  item: Item;
  index: number;
  renderItem: LongListProps<Item>['renderItem'];
  heightOf: (row: number) => number;
  measure: RefCallback<HTMLElement>;
};

/** How far a row's shadow reaches. */
const SHADOW = 10;

/** The browser skips it while it is out of sight. */
function DrawnRow<Item>({ item, index, renderItem, heightOf, measure }: RowProps<Item>) {
  const [height] = useState(() => heightOf(index));
  const whenSkipped = { containIntrinsicSize: `auto ${height}px`, overflowClipMargin: SHADOW };
  return (
    <div ref={measure} data-row={index} style={{ contentVisibility: 'auto', ...whenSkipped }}>
      {renderItem({ item, index })}
    </div>
  );
}

/** The list is drawn anew with every few rows that come or go; `memo` spares the others that. */
const Row = memo(DrawnRow) as typeof DrawnRow;

/** `FlatList` measures every row, and goes over all of them for each that it adds or takes away. */
export function LongList<Item>(props: LongListProps<Item>) {
  const { ref, data, renderItem, keyExtractor, rowHeight, refreshing, onRefresh } = props;
  const items = data ?? [];
  const keys = items.map(keyExtractor);
  const rows = useDrawnRows(keys, rowHeight);
  const { scroller, area, places, drawn, measure, look } = rows;
  useTravel(ref, rows);
  const checkEnd = useListEnd(keys.length, props.onEndReached, props.onEndReachedThreshold);
  const move = useRest(props.onRest);

  useEffect(() => checkEnd(scroller.current?.getScrollableNode()), [keys, drawn]);

  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    look();
    checkEnd(scroller.current?.getScrollableNode());
    move(event);
  };
  return (
    <PullDown refreshing={refreshing} onRefresh={onRefresh}>
      {(onOffset) => (
        <ScrollView
          ref={scroller}
          onScroll={(event) => {
            onOffset(event.nativeEvent.contentOffset.y);
            follow(event);
          }}
          onLayout={look}
          scrollEventThrottle={1}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={props.contentContainerStyle}
          style={props.style}
        >
          {props.ListHeaderComponent}
          <div ref={area}>
            <div style={{ height: drawn.before }} />
            {items.slice(drawn.from, drawn.to).map((item, at) => (
              <Row
                key={keys[drawn.from + at]}
                item={item}
                index={drawn.from + at}
                renderItem={renderItem}
                heightOf={places.heightOf}
                measure={measure}
              />
            ))}
            <div style={{ height: drawn.after }} />
          </div>
          {items.length ? null : props.ListEmptyComponent}
          {props.ListFooterComponent}
        </ScrollView>
      )}
    </PullDown>
  );
}
