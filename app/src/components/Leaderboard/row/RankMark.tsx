/*
 * Draws the small sign that stands before a rank, in a box of fixed width, so that the ranks line
 * up whether or not a row has one. The mark decides the drawing: trophy and badge are pictures,
 * while the three moves are plain views whose style is looked up by the mark's own name. With null
 * or undefined the box stays empty and gets no test id.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { colors } from '@/ui/theme/LegacyTheme';
import { Trophy } from '../../Commons/Trophy';
import type { Mark } from './markOf';

const Badge = () => (
  <Svg width={13} height={17} viewBox="0 0 13 17">
    <Path d="M3 9v8l3.5-2.4L10 17V9Z" fill={colors.bgRed} />
    <Path d="M6.5 0a6 6 0 1 1 0 12a6 6 0 0 1 0-12Z" fill="#ffc600" />
    <Path d="M6.5 2.6a3.4 3.4 0 1 1 0 6.8a3.4 3.4 0 0 1 0-6.8Z" fill="#fff7dd" />
  </Svg>
);

/** Thousands of rows have one: arrows are borders, which cost less to draw than pictures. */
export function RankMark({ id, mark }: { id: string; mark: Mark | null | undefined }) {
  return (
    <View {...(mark && setTestIdPlatform(id, mark))} style={styles.box}>
      {mark === 'trophy' ? <Trophy width={15} /> : null}
      {mark === 'badge' ? <Badge /> : null}
      {mark === 'rank-up' || mark === 'rank-down' || mark === 'rank-same' ? (
        <View style={styles[mark]} />
      ) : null}
    </View>
  );
}

/**
 * A view without width or height shows nothing but its borders, which meet at a slant. Two
 * transparent sides of 5 and one coloured edge of 8 leave a triangle 10 wide and 8 high: pointing
 * up with the edge at the bottom, down with it at the top.
 */
const arrow = {
  width: 0,
  height: 0,
  borderLeftWidth: 5,
  borderRightWidth: 5,
  borderLeftColor: colors.transparent,
  borderRightColor: colors.transparent,
} as const;

/**
 * The keys of the three moves must stay equal to the names in Mark, since styles[mark] looks them
 * up. The bars of rank-same are its borders: a height of 7 less twice 2 leaves a gap of 3.
 */
const styles = StyleSheet.create({
  box: { width: 24, alignItems: 'center', justifyContent: 'center' },
  'rank-up': { ...arrow, borderBottomWidth: 8, borderBottomColor: colors.bgGreenDaker1 },
  'rank-down': { ...arrow, borderTopWidth: 8, borderTopColor: colors.bgRed },
  'rank-same': {
    width: 9,
    height: 7,
    borderTopWidth: 2,
    borderBottomWidth: 2,
    borderColor: colors.borderGrayDarker3,
  },
});
