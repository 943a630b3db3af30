/*
 * Draws a bubble whose arrow points up at the rummy switch. useCountedHint decides whether it
 * shows, and an effect tells the native side when it does.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { NativeCommunication } from '@/shell/services/native/NativeCommunication';
import { useCountedHint } from '@/ui/hooks/useCountedHint';
import { CardText } from '@/ui/text/CardText';
import { widthToDp } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';
import { HEADER_CALM } from '@/ui/toast/bubbles';

/**
 * Passed both to useCountedHint and to updateToolTipFlags, so the hint and its native flag go by
 * one name.
 */
const COUNTER = 'goToRummyTooltip';
const TITLE = 'Tap here to try our popular Rummy game. ';
const TEXT = 'We have a variety of Rummy game formats available to join.\nTry now.';

/** Points out the switch above it, the first few times that it is there. */
export function SwitchTooltip() {
  const isShown = useCountedHint({ feature: 'lobby', counter: COUNTER, calm: HEADER_CALM });
  // Depends on isShown alone, so re-renders during one showing do not report it again.
  useEffect(() => {
    if (isShown) NativeCommunication.updateToolTipFlags(COUNTER);
  }, [isShown]);
  if (!isShown) return null;
  return (
    <View style={styles.place}>
      <View style={styles.arrow} />
      <View style={styles.bubble}>
        <CardText
          id="switch-to-tq-tooltip"
          accessibilityLabel={TITLE.trim()}
          size={14}
          color={colors.textGrayDarker7}
          style={styles.text}
        >
          <CardText weight="bold">{TITLE}</CardText>
          {`\n${TEXT}`}
        </CardText>
      </View>
    </View>
  );
}

/**
 * Shared by arrow and bubble, which must match to look like one shape.
 */
const GROUND = 'rgba(255, 255, 255, 0.96)';

/**
 * The arrow is a 12-point square turned by 45 degrees, with its upper corner above the bubble. The
 * place starts at 34, 8 points below the 26-point pill, and the arrow reaches into that gap. With
 * pointerEvents off, touches go through to what lies beneath.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', top: 34, left: 10, width: widthToDp(90), pointerEvents: 'none' },
  arrow: {
    position: 'absolute',
    top: -5,
    left: 19,
    width: 12,
    height: 12,
    backgroundColor: GROUND,
    transform: [{ rotate: '45deg' }],
  },
  bubble: {
    padding: 14,
    borderRadius: 4,
    backgroundColor: GROUND,
    boxShadow: '0 4px 14px rgba(0, 0, 0, 0.3)',
  },
  text: { letterSpacing: 0.5, lineHeight: 20 },
});
