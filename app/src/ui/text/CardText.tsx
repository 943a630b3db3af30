import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { typography } from '@/ui/theme/DesignTokens';
import { cardTextScale } from './cardTextScale';

export type CardTextProps = Omit<TextProps, 'style' | 'testID' | 'children'> & {
  children?: ReactNode;
  size?: number;
  weight?: keyof typeof typography.fontFamily;
  color?: string;
  /** Its test id. A screen reader hears the text itself. */
  id?: string;
  /** Cuts the text after so many lines. */
  lines?: number;
  /** For reading, in a box that grows with it: as large as the user has set the system's font. */
  grows?: boolean;
  style?: StyleProp<TextStyle>;
};

const spoken = (children: ReactNode) =>
  typeof children === 'string' || typeof children === 'number' ? String(children) : undefined;

type Look = Pick<CardTextProps, 'size' | 'weight' | 'color'>;

const looks = new Map<string, TextStyle>();

/** Each look is registered once: a loose style would be worked out anew for every text of a long list. */
function lookOf({ weight = 'regular', size, color }: Look): TextStyle {
  const key = `${weight} ${size} ${color}`;
  const known = looks.get(key);
  if (known) return known;
  const fontFamily = typography.fontFamily[weight];
  const { look } = StyleSheet.create({ look: { fontFamily, fontSize: size, color } });
  looks.set(key, look);
  return look;
}

/** The text of cards, pages and dialogs. `style` comes last and so beats the rest. */
export function CardText({
  children,
  size,
  weight,
  color,
  id,
  lines,
  grows = false,
  style,
  ...others
}: CardTextProps) {
  return (
    <Text
      maxFontSizeMultiplier={grows ? undefined : cardTextScale}
      {...(id !== undefined && setTestIdPlatform(id, spoken(children)))}
      numberOfLines={lines}
      {...others}
      style={[lookOf({ weight, size, color }), style]}
    >
      {children}
    </Text>
  );
}
