import { StyleSheet, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { ChallengerColors as colors } from '../ChallengerColors';

type HintBubbleProps = { id: string; text: string; color?: string; isAbove?: boolean };

/** Floats over what lies around it. */
export function HintBubble({ id, text, color = colors.hint, isAbove }: HintBubbleProps) {
  return (
    <View style={styles.place}>
      <View
        {...setTestIdPlatform(id, text)}
        style={[styles.bubble, { backgroundColor: color }, isAbove ? styles.above : styles.below]}
      >
        <CardText size={11} color={colors.light0}>
          {text}
        </CardText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** As high as what it explains, for a phone takes the padding there from whatever is measured in per cent. */
  place: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'none' },
  bubble: {
    position: 'absolute',
    left: 0,
    paddingHorizontal: 10,
    paddingVertical: 7,
    borderRadius: 5,
  },
  above: { bottom: '110%' },
  below: { top: '110%' },
});
