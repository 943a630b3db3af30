/*
 * Stacks a title, the word WIN, a touchable frame around the caller's children and an optional
 * foot. Only the frame answers a touch, by calling onPress; what to report and open is left to the
 * caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

type PrizeBoxProps = {
  contestId: number;
  titleId: string;
  boxId?: string;
  isGrey?: boolean;
  onPress: () => void;
  /** Below the box: no part of what can be touched. */
  foot?: ReactNode;
  children: ReactNode;
};

/** "Score more than me to WIN", and in a frame what that is worth. The whole frame leads to more. */
export const PrizeBox = (props: PrizeBoxProps) => {
  // The default for boxId is built from contestId, so contestId must come first in this pattern;
  // read before it is set, it would throw.
  const { contestId, titleId, boxId = TestIds.BTExpert.bteGoToPrizeStructure(contestId) } = props;
  return (
    <View style={styles.column}>
      <CardText id={titleId} size={10} color={colors.textGrayDarker6} lines={1}>
        Score more than me to
      </CardText>
      <View style={styles.patch}>
        <CardText
          id={TestIds.BTExpert.bteWinLabel(contestId)}
          weight="bold"
          size={12}
          color={colors.textGrayDarker8}
        >
          WIN
        </CardText>
      </View>
      <TouchableOpacity
        {...setTestIdPlatform(boxId, 'Prizes')}
        role="button"
        onPress={props.onPress}
        style={[styles.box, props.isGrey && styles.grey]}
      >
        {props.children}
      </TouchableOpacity>
      {props.foot}
    </View>
  );
};

/**
 * WIN is 16 high with a bottom margin of -8, so the frame's top border runs behind its middle. The
 * white ground hides the border there, zIndex keeps the word above the later frame, and the
 * frame's paddingTop of 8 clears its lower half.
 */
const styles = StyleSheet.create({
  column: { flexShrink: 1, alignItems: 'center' },
  patch: {
    zIndex: 1,
    height: 16,
    justifyContent: 'center',
    marginTop: 2,
    marginBottom: -8,
    paddingHorizontal: 6,
    backgroundColor: colors.bgWhite,
  },
  box: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: 1,
    paddingTop: 8,
    paddingBottom: 6,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.borderBlue,
  },
  grey: { borderColor: colors.borderGrayLighter5 },
});
