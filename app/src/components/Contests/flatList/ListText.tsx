/*
 * Renders one text row of the contest list in one of two looks: a bold heading without a box, or a
 * centred note in a white one. Only the row's kind decides between them, and an id the row lacks
 * is passed on as undefined.
 */
import { StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { TextRowItem } from './contestRows';

/** Between the tiles: a heading, or a note in their place. */
export const ListText = ({ row: { id, kind, text } }: { row: TextRowItem }) =>
  kind === 'heading' ? (
    <View style={styles.heading}>
      <CardText id={id} weight="bold" size={13} color={colors.textGrayDarker7}>
        {text}
      </CardText>
    </View>
  ) : (
    <View style={styles.note}>
      <CardText id={id} size={13} color={colors.textGrayDarker6} style={styles.centred}>
        {text}
      </CardText>
    </View>
  );

/**
 * The centring is a style of the text, because a View doesn't hand text styles down to its
 * children.
 */
const styles = StyleSheet.create({
  heading: { paddingTop: 4, paddingBottom: 10, paddingHorizontal: 4 },
  note: {
    marginBottom: 12,
    paddingVertical: 28,
    paddingHorizontal: 24,
    borderRadius: 8,
    backgroundColor: colors.bgWhite,
  },
  centred: { textAlign: 'center' },
});
