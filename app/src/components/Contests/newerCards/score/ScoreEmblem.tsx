/*
 * Shows the emblem of a contest in a 36 by 36 box: a picture whose address comes from the app
 * configuration, or else a target drawn as vectors. The address is read from the contest place and
 * not from the contest, so contests in the same place share one emblem. The contest's id goes only
 * into the test id.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import { useContestPlace } from '../../contestPlace';

/** A target that is hit. */
export const TargetDrawing = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 36 36">
    <Circle cx={18} cy={18} r={18} fill={colors.bgBlueDarker1} />
    <Circle cx={18} cy={18} r={12.5} fill={colors.bgWhite} />
    <Circle cx={18} cy={18} r={8.5} fill={colors.bgOrange} />
    <Circle cx={18} cy={18} r={4} fill={colors.bgWhite} />
    <Path d="m18 18 9.5-9.5" stroke={colors.bgRed} strokeWidth={2} strokeLinecap="round" />
    <Path d="m25.5 10.5.3-4.3L29.9 3l.7 2.6 2.6.7-3.3 4-4.4.2Z" fill={colors.bgRed} />
  </Svg>
);

/** The configuration may name a picture of its own. */
export function ScoreEmblem({ contestId }: { contestId: number }) {
  // A missing configuration, a missing address and an empty one all lead to the drawing.
  const picture = useContestPlace().appConfigs?.btsContestIconUrl;
  return (
    <View {...setTestIdPlatform(TestIds.ContestsV2.btsContestImg(contestId))}>
      {picture ? <Picture uri={picture} contentFit="contain" style={styles.picture} /> : null}
      {picture ? null : <TargetDrawing size={36} />}
    </View>
  );
}

/**
 * The same 36 as the size given to TargetDrawing, so either form takes equal room.
 */
const styles = StyleSheet.create({ picture: { width: 36, height: 36 } });
