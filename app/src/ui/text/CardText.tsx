import type { ReactNode, Ref } from 'react';
import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { typography } from '@/ui/theme/DesignTokens';
import { cardTextScale } from './cardTextScale';

export type CardTextProps = Omit<TextProps, 'style' | 'testID' | 'children'> & {
  ref?: Ref<Text>;
  children?: ReactNode;
  size?: number;
  weight?: keyof typeof typography.fontFamily;
  color?: string;
  /** Its test id. A screen reader hears the text itself. */
  id?: string;
  /** Cuts the text after so many lines. */
  lines?: number;
  /** Grows as far as the user's font setting says: for text in a box that grows with it. */
  grows?: boolean;
  style?: StyleProp<TextStyle>;
};

const spoken = (children: ReactNode) =>
  typeof children === 'string' || typeof children === 'number' ? String(children) : undefined;

/** The text of cards, pages and dialogs. `style` comes last and so beats the rest. */
export function CardText({
  children,
  size,
  weight = 'regular',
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
      style={[
        { fontFamily: typography.fontFamily[weight] },
        size !== undefined && { fontSize: size },
        color !== undefined && { color },
        style,
      ]}
    >
      {children}
    </Text>
  );
}
