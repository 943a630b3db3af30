/*
 * Prints a number in white on a small blue badge.
 */
import { StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

/** How many of the user's teams are in. */
export const TeamCount = ({ count, id }: { count: number; id?: string }) => (
  <View style={styles.badge}>
    <CardText id={id} weight="bold" size={9} color={colors.textWhite}>
      {count}
    </CardText>
  </View>
);

/**
 * The least width equals the height, so one digit sits in a round badge; longer numbers stretch it
 * sideways only, with the padding kept.
 */
const styles = StyleSheet.create({
  badge: {
    minWidth: 15,
    height: 15,
    paddingHorizontal: 3,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bgBlueDarker1,
  },
});
