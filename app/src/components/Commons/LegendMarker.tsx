/*
 * Draws a small touchable mark, either a letter in a ring or the children given to it. Its meaning
 * goes into the test id helper together with the id; showing an explanation is left to the
 * caller's onPress.
 */
import type { ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet, TouchableOpacity } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/**
 * A letter that isn't empty wins over children. Without onPress the mark is still drawn but is
 * disabled.
 */
type LegendMarkerProps = {
  id: string;
  /** One letter in a ring, or a drawing. */
  letter?: string;
  /** What a drawing stands for. */
  label?: string;
  children?: ReactNode;
  onPress?: (event: GestureResponderEvent) => void;
};

/**
 * Looked up when no label is given: "G" yields "Guaranteed", while an unlisted letter or none
 * yields undefined.
 */
const meanings: Partial<Record<string, string>> = { G: 'Guaranteed', M: 'Several teams', S: 'One team' };
/**
 * Widens the touch area around the 15 by 15 ring to 23 by 33.
 */
const HIT_SLOP = { top: 10, bottom: 8, left: 4, right: 4 };

/** A small mark at a card's foot that explains itself when it is touched. */
export function LegendMarker({
  id,
  letter = '',
  label = meanings[letter],
  children,
  onPress,
}: LegendMarkerProps) {
  return (
    <TouchableOpacity
      {...setTestIdPlatform(id, label)}
      disabled={!onPress}
      hitSlop={HIT_SLOP}
      onPress={onPress}
      style={letter ? styles.ring : styles.drawn}
    >
      {letter ? (
        <CardText weight="medium" size={9} color={colors.textGrayDarker4}>
          {letter}
        </CardText>
      ) : (
        children
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: 15,
    height: 15,
    borderRadius: 8,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: colors.borderGrayDarker2,
  },
  drawn: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
