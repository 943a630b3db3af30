/*
 * Draws a long list in the browser with only a span of its rows in the page; empty blocks above
 * and below stand in for the rest. `useDrawnRows` gives that span, and its results go on to
 * `useTravel` for the handle and to `useListEnd` for the next page. Each scroll event tells
 * `PullDown` the offset, then looks for the rows to draw, checks the end and restarts the wait for
 * rest.
 */
import { memo, type RefCallback, useEffect } from 'react';
import { ScrollView } from 'react-native';
import type { LongListProps } from './LongListProps';
import { PullDown } from './PullDown';
import { RowBoundary } from './RowBoundary';
import { useDrawnRows } from './useDrawnRows';
import { useListEnd } from './useListEnd';
import { useRest } from './useRest';
import { useTravel } from './useTravel';

type RowProps<Item> = {
  item: Item;
  index: number;
  renderItem: LongListProps<Item>['renderItem'];
  measure: RefCallback<HTMLElement>;
};

/** As tall as the row with its margins. */
const whole = { display: 'flow-root' };
/**
 * Rows come later in the page, and those with a position of their own could be painted over the
 * piece without the `zIndex`.
 */
const sticky = { position: 'sticky', top: 0, zIndex: 1 } as const;

function DrawnRow<Item>({ item, index, renderItem, measure }: RowProps<Item>) {
  return (
    <div ref={measure} data-row={index} style={whole}>
      <RowBoundary item={item} index={index} renderItem={renderItem} />
    </div>
  );
}

/** The list is drawn anew with every few rows that come or go; `memo` spares the others that. */
const Row = memo(DrawnRow) as typeof DrawnRow;

/**
 * Done without `FlatList`, which measures every row, and goes over all of them for each that it adds or takes
 * away.
 */
export function LongList<Item>(props: LongListProps<Item>) {
  const { ref, data, renderItem, keyExtractor, rowHeight, refreshing, onRefresh } = props;
  const items = data ?? [];
  const keys = items.map(keyExtractor);
  // `drawn` counts in places of the whole list: with `from` at 20, the third row drawn has index
  // 22.
  const rows = useDrawnRows(keys, rowHeight);
  const { scroller, area, drawn, measure, look, isLaid } = rows;
  useTravel(ref, rows);
  const checkEnd = useListEnd(scroller, keys.length, props);
  const startRest = useRest(props.onRest);
  // Rows that don't fill the view cause no scroll event, so the end is also checked when the rows
  // or the drawn span change, once `isLaid` says yes.
  useEffect(() => {
    if (isLaid()) checkEnd();
  }, [keys, drawn]);

  return (
    <PullDown refreshing={refreshing} onRefresh={onRefresh}>
      {(onOffset) => (
        <ScrollView
          ref={scroller}
          onScroll={(event) => {
            onOffset(event.nativeEvent.contentOffset.y);
            look();
            checkEnd();
            startRest(event);
          }}
          onScrollBeginDrag={props.onScrollBeginDrag}
          onLayout={look}
          scrollEventThrottle={1}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={props.contentContainerStyle}
          style={props.style}
        >
          {props.ListHeaderComponent}
          {props.StickyComponent ? <div style={sticky}>{props.StickyComponent}</div> : null}
          <div ref={area}>
            <div style={{ height: drawn.before }} />
            {items.slice(drawn.from, drawn.to).map((item, at) => (
              <Row
                key={keys[drawn.from + at]}
                item={item}
                index={drawn.from + at}
                renderItem={renderItem}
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
