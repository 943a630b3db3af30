import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import { text, typography } from '@/ui/theme/DesignTokens';
import { textStrikeThrough, titleSize } from './titleSize';

export type TitleProps = Omit<TextProps, 'style' | 'children'> & {
  title?: ReactNode;
  textType?: keyof typeof titleSize;
  textCase?: keyof typeof text.textTransform;
  weight?: keyof typeof typography.fontFamily;
  strikeThrough?: boolean;
  lineValue?: number;
  elipsisType?: TextProps['ellipsizeMode'];
  color?: string;
  styleProps?: StyleProp<TextStyle>;
};

/** The text of the newer screens. `styleProps` comes last and so beats `color`. */
export function Title({
  title,
  textType,
  textCase,
  weight,
  strikeThrough,
  lineValue,
  elipsisType,
  color,
  styleProps,
  ...others
}: TitleProps) {
  return (
    <Text
      numberOfLines={lineValue}
      ellipsizeMode={elipsisType}
      {...others}
      style={[
        textType && titleSize[textType],
        textCase && text.textTransform[textCase],
        weight && { fontFamily: typography.fontFamily[weight] },
        strikeThrough && textStrikeThrough.strikeThrough,
        color !== undefined && { color },
        styleProps,
      ]}
    >
      {title}
    </Text>
  );
}
