/*
 * Draws a button in one of four looks, chosen by the type number of the message. The press
 * handler, test id and label pass through untouched to the touchable, so the caller decides what a
 * press does.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { NicZoneItem } from '@/core/notifier/zoneTypes';
import { isIOS } from '@/core/platformName';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

type ZoneCtaButtonProps = {
  ctatype: NicZoneItem['primaryctatype'];
  text?: string;
  /** Round at its ends unless given. */
  corners?: number;
  onPress: () => void;
  testID: string;
  accessibilityLabel: string;
};

/** A card's button. An unknown type draws none: a tap on the card then does the same. */
export function ZoneCtaButton({ ctatype, text, corners, ...others }: ZoneCtaButtonProps) {
  // Type 0 and a missing type skip the lookup, and a number such as 5 finds nothing in it; each
  // case draws no button.
  const look = ctatype ? looks[ctatype] : undefined;
  if (!look) return null;
  // Later styles win: given corners replace the platform's rounding, and the look comes last so
  // that type 4 can remove the side padding. Corners are compared with undefined, so 0 would give
  // square ones.
  return (
    <TouchableOpacity
      {...others}
      role="button"
      activeOpacity={0.8}
      style={[styles.button, corners !== undefined && { borderRadius: corners }, look.button]}
    >
      <CardText weight="bold" size={12} lines={1} style={[styles.text, look.text]}>
        {text}
      </CardText>
    </TouchableOpacity>
  );
}

const GREEN = '#02bb0b';
const BLUE = '#024680';
const whiteText = { color: colors.textWhite };

/**
 * Read only while rendering, so it may stand below the component that uses it.
 */
const looks = {
  1: { button: { backgroundColor: GREEN }, text: whiteText },
  2: { button: { backgroundColor: BLUE }, text: whiteText },
  3: {
    button: { backgroundColor: colors.bgWhite, borderWidth: 1, borderColor: BLUE },
    text: { color: BLUE },
  },
  4: {
    button: { paddingHorizontal: 0 },
    text: { color: BLUE, textDecorationLine: 'underline', lineHeight: isIOS() ? 12 : undefined },
  },
} as const;

const styles = StyleSheet.create({
  button: { borderRadius: isIOS() ? 10 : 20, paddingHorizontal: 16.5, paddingVertical: 6.5 },
  text: { textAlign: 'center' },
});
