import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { widthToDp } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';
import { windowSize } from '@/ui/theme/windowSize';

type StepHeadProps = {
  matchId: number;
  /** Of a match that doubles winnings. */
  picture?: string | null;
  isTall?: boolean;
  children: ReactNode;
};

/** The match, and what the user must have in view, over each step of a team. */
export function StepHead({ matchId, picture, isTall, children }: StepHeadProps) {
  return (
    <View
      {...setTestIdPlatform(`dyw-create-team-bgImage-${matchId}`, String(matchId))}
      style={[styles.head, isTall && styles.tall]}
    >
      {picture ? <Picture uri={picture} style={StyleSheet.absoluteFill} /> : null}
      {children}
    </View>
  );
}

/** On a tablet the share of the width that a phone's head has would be more than it can fill. */
const isTablet = windowSize.width >= 600;

const styles = StyleSheet.create({
  head: { justifyContent: 'space-between', backgroundColor: colors.bgBlueLighter4 },
  tall: { minHeight: isTablet ? undefined : widthToDp(38.88) },
});
