import { CardText, type CardTextProps } from './CardText';

/** One line, written smaller where it would be cut. */
export const FittedText = (props: CardTextProps) => (
  <CardText {...props} lines={1} adjustsFontSizeToFit minimumFontScale={0.5} />
);
