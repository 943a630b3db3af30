/*
 * Shows slides in a horizontal paging scroller with arrows and dots. The scroll position leads:
 * arrows and the caller's ref only ask the scroller to move, and the scroll events then update the
 * shown index, which decides the drawn slides, the arrows and the active dot. The caller hears of
 * a change through `onShow`.
 */
import { type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { whenScrolled } from '@/ui/common/whenScrolled';
import { setTestIdPlatform, TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';

type Props = {
  count: number;
  startIndex: number;
  /**
   * Called only for slides near the shown one, so a slide that moves further away is unmounted and
   * loses its local state.
   */
  renderSlide: (index: number) => ReactElement;
  /**
   * Not called for the starting slide, only when the shown index changes.
   */
  onShow: (index: number) => void;
  /** Gets the way to bring a slide into view. */
  ref: Ref<(index: number) => void>;
};

/**
 * Slide width and scroll offsets must use this same number, or slides and indexes drift apart.
 */
const { width } = windowSize;
const MOST_DOTS = 10;
/** Slides on each side of the shown one that are drawn. */
const AROUND = 2;

/** One slide at a time; the arrows do what a swipe does. */
export function PassSwiper({ count, startIndex, renderSlide, onShow, ref }: Props) {
  const scroller = useRef<ScrollView>(null);
  // `startIndex` only seeds this state; a later value doesn't change it unless the component is
  // remounted.
  const [shown, setShown] = useState(startIndex);

  const scrollTo = (index: number, animated = true) => {
    // Out-of-range indexes are ignored, so a caller may pass the -1 of a failed search.
    if (index >= 0 && index < count) scroller.current?.scrollTo({ x: index * width, animated });
  };
  // Without a dependency list the handle is renewed on each render, so it checks against the
  // current `count`.
  useImperativeHandle(ref, () => scrollTo);

  const follow = (x: number) => {
    // The nearest slide wins: at a width of 400, x = 590 gives 1 and x = 610 gives 2.
    const index = Math.round(x / width);
    // Many events arrive during one swipe, and a bounce past an end can round to -1 or `count`;
    // neither may reach `onShow`.
    if (index === shown || index < 0 || index >= count) return;
    setShown(index);
    onShow(index);
  };

  const arrow = (text: string, step: number, id: string, place: object) =>
    shown + step < 0 || shown + step >= count ? null : (
      <TouchableOpacity
        {...setTestIdPlatform(id)}
        role="button"
        hitSlop={10}
        onPress={() => scrollTo(shown + step)}
        style={[styles.arrow, place]}
      >
        <CardText size={38} color={colors.textGrayDarker5} style={styles.sign}>
          {text}
        </CardText>
      </TouchableOpacity>
    );

  // With slide 4 shown, slides 2 to 6 have content. The others stay as empty views of full width,
  // which keeps the offset of each slide at index × width.
  return (
    <View style={styles.swiper}>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        contentOffset={{ x: startIndex * width, y: 0 }}
        onLayout={() => scrollTo(shown, false)}
        onScroll={whenScrolled(follow)}
        scrollEventThrottle={32}
      >
        {Array.from({ length: count }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place
          <View key={index} style={styles.slide}>
            {Math.abs(index - shown) <= AROUND ? renderSlide(index) : null}
          </View>
        ))}
      </ScrollView>
      {arrow('‹', -1, TestIds.TicketStore.previousTicketItem, styles.left)}
      {arrow('›', 1, TestIds.TicketStore.nextTicketItem, styles.right)}
      {count > 1 && count <= MOST_DOTS ? (
        <View style={styles.dots}>
          {Array.from({ length: count }, (_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
            <View key={index} style={[styles.dot, index === shown && styles.activeDot]} />
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  swiper: { flex: 1 },
  slide: { width, paddingHorizontal: 30, alignItems: 'center' },
  arrow: {
    position: 'absolute',
    top: 150,
    width: 30,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
  },
  left: { left: 4 },
  right: { right: 4 },
  sign: { lineHeight: 46 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 7, paddingVertical: 14 },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: colors.bgGrayLigher1v1 },
  activeDot: { width: 18, backgroundColor: colors.bgRed },
});
