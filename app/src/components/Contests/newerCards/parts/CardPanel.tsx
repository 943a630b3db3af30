import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { CardTouch } from '../../olderCards/ordinary/CardTouch';

type CardPanelProps = {
  contestId: number;
  onPress?: () => void;
  /** What the card says of itself, on a strip of its own below what leads to the contest. */
  line?: ReactNode;
  /** Behind the card, where it isn't plain white. */
  ground?: ReactNode;
  children: ReactNode;
};

export const CardPanel = ({ contestId, onPress, line, ground, children }: CardPanelProps) => (
  <View style={styles.panel}>
    <CardTouch id={TestIds.Contests.newContestCard(contestId)} activeOpacity={1} onPress={onPress}>
      {ground}
      {children}
    </CardTouch>
    {line}
  </View>
);

const styles = StyleSheet.create({
  panel: {
    overflow: 'hidden',
    borderRadius: 10,
    boxShadow: '0 1px 4px rgba(16, 32, 56, 0.14)',
    backgroundColor: colors.bgWhite,
  },
});
