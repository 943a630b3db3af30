/*
 * Renders the small print under a prize table: a list of short lines, each with a drawn arrow
 * before it, and a single paragraph with a bold lead. Both parts only lay out the words they are
 * given. Which words apply to a contest is settled by the callers.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

type PrizeDescriptionListProps = {
  headerText?: string;
  /**
   * Undefined falls back to an empty list, which leaves just the padded box. Each text is also the
   * React key of its line, so the texts within one list must differ.
   */
  descText: readonly string[] | undefined;
  headerId?: string;
  /**
   * The place of the line, counted from 1, is added to this prefix: 'disclaimer-bullet-' becomes
   * 'disclaimer-bullet-1' on the first line.
   */
  lineId?: string;
};

/** Lines that each begin with an arrow. */
export function PrizeDescriptionList({
  headerText,
  descText = [],
  headerId,
  lineId,
}: PrizeDescriptionListProps) {
  return (
    <View style={styles.list}>
      {headerText ? (
        <CardText id={headerId} weight="bold" size={10} color={colors.textGrayDarker3}>
          {headerText}
        </CardText>
      ) : null}
      {descText.map((text, at) => (
        <View key={text} style={styles.line}>
          <Svg width={6} height={7} viewBox="0 0 6 7" style={styles.arrow}>
            <Path d="M0 0 6 3.5 0 7Z" fill={colors.textGrayDarker3} />
          </Svg>
          <CardText
            id={lineId && `${lineId}${at + 1}`}
            size={10}
            color={colors.textGrayDarker3}
            style={styles.text}
          >
            {text}
          </CardText>
        </View>
      ))}
    </View>
  );
}

/** What a tie, a contest that doesn't fill up and the tax do to the prizes. */
export function PrizeNote({ note, lead = 'Note : ' }: { note: string; lead?: string }) {
  return (
    <CardText id="prize-note-text" size={10} color={colors.textGrayDarker3} style={styles.note}>
      <CardText weight="bold">{lead}</CardText>
      {note}
    </CardText>
  );
}

const styles = StyleSheet.create({
  list: { gap: 4, paddingVertical: 6 },
  line: { flexDirection: 'row', gap: 6 },
  arrow: { marginTop: 4 },
  text: { flex: 1, lineHeight: 15 },
  note: { lineHeight: 16, marginTop: 8 },
});
