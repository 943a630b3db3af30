import { StyleSheet, View } from 'react-native';
import type { TeamsBoard } from '@/core/records/scores';
import { Collapsible } from '@/ui/common/Collapsible';
import { TestIds } from '@/ui/testIds/TestIds';
import { Resp } from '@/ui/theme/LegacyTheme';
import { FootballTimeline } from '../FootballTimeline';
import { FullScoreButton } from './FullScoreButton';
import { Pitch } from './Pitch';

type FootballGroundCardProps = {
  isOpen: boolean;
  board: TeamsBoard | undefined;
  openFullScoreBoard: () => void;
};

/** Goals and cards by the minute, over the pitch on which they fell. */
export function FootballGroundCard({ isOpen, board, openFullScoreBoard }: FootballGroundCardProps) {
  return (
    <Collapsible isOpen={isOpen}>
      <View style={styles.ground}>
        <Pitch />
        <View style={styles.events}>
          <FootballTimeline board={board} on="pitch" />
        </View>
        <FullScoreButton
          title="Full Scorecard"
          testID={TestIds.ScoreBoard.fullScoreCTA}
          onPress={openFullScoreBoard}
        />
      </View>
    </Collapsible>
  );
}

const styles = StyleSheet.create({
  // Many goals need more room than the picture has by itself.
  ground: { minHeight: Resp({ sm: 170, md: 194, lg: 211 }), paddingBottom: 12 },
  events: { flexGrow: 1 },
});
