import { focusedField } from '@kestrinauth/native/phone';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { type HostInstance, ScrollView, type ScrollViewProps, View } from 'react-native';

/** Room for the error that a field may have below it. */
const UNDER_FIELD = 48;
const OVER_FIELD = 8;

export type FieldScrollerHandle = {
  /** Scrolls as little as it can. */
  show: (part: HostInstance | null | undefined) => void;
};

type FieldScrollerProps = Omit<ScrollViewProps, 'ref' | 'onLayout' | 'onScroll'> & {
  ref?: Ref<FieldScrollerHandle>;
};

/**
 * Fields that scroll above their buttons. When the keyboard has taken its room, the field that it writes into comes
 * into view. A press beside the fields counts at once, with the keyboard open too.
 */
export function FieldScroller({ ref, children, ...scroll }: FieldScrollerProps) {
  const scroller = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const height = useRef(0);
  const offset = useRef(0);
  const length = useRef(0);

  const show: FieldScrollerHandle['show'] = (part) => {
    if (!content.current) return;
    part?.measureLayout(content.current, (_left, top, _width, partHeight) => {
      const lowest = top + partHeight + UNDER_FIELD - height.current;
      const y = Math.max(0, Math.min(top - OVER_FIELD, Math.max(offset.current, lowest)));
      if (y !== offset.current) scroller.current?.scrollTo({ y });
    });
  };
  useImperativeHandle(ref, () => ({ show }), []);

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...scroll}
      ref={scroller}
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y;
      }}
      onLayout={({ nativeEvent }) => {
        height.current = nativeEvent.layout.height;
        // Without the keyboard the view is taller again, and must not stay scrolled past the last field.
        const end = Math.max(0, length.current - height.current);
        if (offset.current > end) scroller.current?.scrollTo({ y: end, animated: false });
        else show(focusedField());
      }}
      onContentSizeChange={(_width, contentHeight) => {
        length.current = contentHeight;
      }}
    >
      <View ref={content}>{children}</View>
    </ScrollView>
  );
}
