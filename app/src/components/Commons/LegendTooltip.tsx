import { useEffect, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const TIME = 3000;
const ARROW = 5;

type Shown = { text: string; x: number };

/**
 * One bubble for all the marks of a card: a tap on another mark moves it, and it goes by itself. `restarts`: each
 * tap gives it its full time again. `toggles`: a second tap on its mark closes it.
 */
export function useLegendTooltip({ restarts = false, toggles = false, time = TIME } = {}) {
  const [shown, setShown] = useState<Shown | null>(null);
  const showing = restarts ? shown : !!shown;
  useEffect(() => {
    if (!showing) return;
    const timer = setTimeout(() => setShown(null), time);
    return () => clearTimeout(timer);
  }, [showing, time]);
  /** `text` may be missing: not every mark has something to say. */
  const explain = (text: string | undefined) => (event: GestureResponderEvent) => {
    const next = text ? { text, x: event.nativeEvent.pageX } : null;
    if (next) setShown((now) => (toggles && now?.text === text ? null : next));
  };
  return { shown, explain };
}

type LegendTooltipProps = {
  id?: string;
  shown: Shown | null;
  /** How far the card stands from the screen's edge, since the arrow follows the finger. */
  left?: number;
  /** Over marks at the right end of a card. */
  isAtRight?: boolean;
};

export function LegendTooltip({ id, shown, left = 0, isAtRight }: LegendTooltipProps) {
  if (!shown) return null;
  return (
    <View style={styles.place}>
      <View style={[styles.bubble, isAtRight && styles.right]}>
        <CardText id={id} size={11} color={colors.textWhite}>
          {shown.text}
        </CardText>
      </View>
      <View style={[styles.arrow, { left: shown.x - ARROW - left }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 8, right: 8, bottom: 25, pointerEvents: 'none' },
  bubble: {
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 7,
    borderRadius: 4,
    backgroundColor: colors.backgroungGreyDarker1,
  },
  right: { alignSelf: 'flex-end' },
  arrow: {
    width: 0,
    height: 0,
    marginLeft: -8,
    borderLeftWidth: ARROW,
    borderRightWidth: ARROW,
    borderTopWidth: ARROW,
    borderLeftColor: colors.transparent,
    borderRightColor: colors.transparent,
    borderTopColor: colors.backgroungGreyDarker1,
  },
});
