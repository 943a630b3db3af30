import { cardTextScale } from '@/ui/text/cardTextScale';
import { Title as PlainTitle, type TitleProps } from '@/ui/text/Title';
import { CarromDesignTokens } from '@/ui/theme/CarromDesignTokens';

/** The text of the carrom screens. */
export const Title = (props: TitleProps) => (
  <PlainTitle
    accessible
    maxFontSizeMultiplier={cardTextScale}
    color={CarromDesignTokens.base.dark400}
    {...props}
  />
);
