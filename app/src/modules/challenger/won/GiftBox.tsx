/*
 * Draws the gift box for the given `step` and keeps no state or timing of its own, so a new step
 * simply swaps the picture. SVG paints in source order: the rays come before the box, whose front
 * hides their lower ends, and the lid comes last to overlap its top edge.
 */
import { StyleSheet } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/** Closed, with its lid lifted, and open with what was in it. */
export function GiftBox({ step }: { step: 0 | 1 | 2 }) {
  // At step 1 the lid turns 9 degrees anticlockwise about its own centre (28 + 114/2 = 85, 54 +
  // 24/2 = 66) and then rises by 14 units.
  return (
    <Svg width={170} height={150} viewBox="0 0 170 150" style={styles.box}>
      {step === 2 ? (
        <G>
          <Path
            d="M85 80 40 8M85 80l44-72M85 80V2M85 80 12 36M85 80l74-44"
            stroke="#ffe17a"
            strokeWidth={7}
            strokeOpacity={0.6}
          />
          <Circle cx={64} cy={54} r={12} fill="#ffc600" stroke="#c98a04" strokeWidth={2} />
          <Circle cx={104} cy={48} r={14} fill="#ffd84d" stroke="#c98a04" strokeWidth={2} />
          <Circle cx={84} cy={32} r={11} fill="#ffc600" stroke="#c98a04" strokeWidth={2} />
        </G>
      ) : null}
      <Rect x={35} y={72} width={100} height={70} rx={6} fill="#d8291c" />
      <Rect x={76} y={72} width={18} height={70} fill="#ffd84d" />
      {step === 2 ? null : (
        <G transform={step === 1 ? 'translate(0 -14) rotate(-9 85 66)' : undefined}>
          <Rect x={28} y={54} width={114} height={24} rx={5} fill="#f4473b" />
          <Rect x={76} y={54} width={18} height={24} fill="#ffe17a" />
          <Path
            d="M85 54C58 54 52 26 68 26s17 28 17 28 1-28 17-28 10 28-17 28Z"
            fill="none"
            stroke="#ffd84d"
            strokeWidth={7}
          />
        </G>
      )}
    </Svg>
  );
}

const styles = StyleSheet.create({ box: { alignSelf: 'center' } });
