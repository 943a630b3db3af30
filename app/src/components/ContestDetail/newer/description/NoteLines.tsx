import { StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';

const GREY = '#999999';

/** The service's own notes on a contest. */
export const NoteLines = ({ notes }: { notes: readonly string[] }) => (
  <View style={styles.area}>
    <CardText id="note-header" weight="bold" size={10} color={base.dark200}>
      {'Note: '}
    </CardText>
    {notes.map((note, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: notes have no name, and two may read the same
      <View key={at} style={styles.line}>
        <View style={styles.bullet} />
        <CardText id={`contest-entry-fee-note-${at}`} size={10} color={GREY} style={styles.text}>
          {note}
        </CardText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  area: { gap: 4, paddingLeft: 4 },
  line: { flexDirection: 'row', gap: 7 },
  bullet: { width: 4, height: 4, marginTop: 5, borderRadius: 2, backgroundColor: GREY },
  text: { flex: 1, lineHeight: 14 },
});
