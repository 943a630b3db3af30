/*
 * Shows the cut-off of the shared standing in a box: a picture and the lines with rank and points,
 * and the note below them. It reads lbDetails through useStanding, so the box comes and goes with
 * what replies and pushes leave there. The contest's id serves only the test id of the points.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { useStanding } from '../board';
import { CutOffLines, CutOffNote } from './CutOff';

/**
 * From which rank and points on a team counts for the leaderboard over several matches; nothing before the
 * first points.
 */
export function CutOffBox({ contestId }: { contestId: number }) {
  const lbDetails = useStanding((view) => view.lbDetails);
  // A rank of 0 hides the box just as a missing cut-off does, so "Rank = 0" is never drawn. The
  // check also narrows the type for the lines below.
  if (!lbDetails?.rank) return null;
  const { percent, rank, score } = lbDetails;
  return (
    <View style={styles.box}>
      <View style={styles.cutOff}>
        <View
          {...setTestIdPlatform(TestIds.Leaderboard.bteExpertsImage, 'Leaderboard')}
          style={styles.circle}
        >
          <Picture source={require('@assets/images/bonanza/lb_icon.svg')} style={styles.trophy} />
        </View>
        <CutOffLines contestId={contestId} percent={percent} rank={rank} score={score} />
      </View>
      <CutOffNote />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderTopWidth: 1, borderColor: colors.borderGrayLighter7 },
  cutOff: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 10,
    backgroundColor: colors.bgBlueLighter4,
  },
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: colors.bgWhite,
  },
  trophy: { width: 24, height: 24 },
});
