import { StyleSheet, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { ChallengerColors as colors } from '../ChallengerColors';

type HintBubbleProps = { id: string; text: string; color?: string; isAbove?: boolean };

/** Floats over what lies around it. */
export function HintBubble({ id, text, color = colors.hint, isAbove }: HintBubbleProps) {
  return (
    <View
      {...setTestIdPlatform(id, text)}
      style={[styles.bubble, { backgroundColor: color }, isAbove ? styles.above : styles.below]}
    >
      <CardText size={11} color={colors.light0}>
        {text}
      </CardText>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    zIndex: 1,
    left: 0,
    paddingHorizontal: 10,
    paddingVertical: 7,
    borderRadius: 5,
  },
  above: { bottom: '110%' },
  below: { top: '110%' },
});
