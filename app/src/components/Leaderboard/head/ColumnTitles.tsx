import { StyleSheet, View } from 'react-native';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { BUTTON_COLUMN, COLUMNS } from '../row/columns';

type ColumnTitlesProps = {
  /** What stands at the end of a row. The buttons of the user's teams have room there, and no title. */
  side?: 'points' | 'switch';
};

const Title = ({ name, flex, centred }: { name: string; flex: number; centred?: boolean }) => (
  <CardText
    id={`${name}-col-header`}
    size={11}
    color={colors.textGrayDarker4}
    style={[{ flex }, centred && styles.centred]}
  >
    {name.toUpperCase()}
  </CardText>
);

export const ColumnTitles = ({ side }: ColumnTitlesProps) => (
  <View style={styles.row}>
    <Title name="rank" flex={COLUMNS.rank} centred />
    <Title name="team" flex={COLUMNS.team} />
    {side === 'points' ? <Title name="points" flex={COLUMNS.points} centred /> : null}
    {side === 'switch' ? <View testID="switch-col-header" style={styles.button} /> : null}
  </View>
);

const styles = StyleSheet.create({
  // The rank's title stands over the number, behind the room for its mark.
  row: {
    height: 25,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 24,
    backgroundColor: colors.bgGrayLighter5,
  },
  centred: { textAlign: 'center' },
  button: { width: BUTTON_COLUMN },
});
