/*
 * Draws the bar that hangs below the card and leads to the user's standing. Its text comes from
 * the app's configuration or from the contest, and the same text goes to the test id helper. The
 * expert's picture appears only if the match of the contest place has one.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { useContestPlace } from '../../contestPlace';

const { smContestDescGoTo, smContestDescText } = TestIds.SuperMega;

/** From a contest over several matches to what the user has won in them. */
export function SuperMegaFooter({ contest, onPress }: { contest: ContestRecord; onPress: () => void }) {
  const { match, appConfigs } = useContestPlace();
  const { contestId, childMatches, displayAttributes } = contest;
  // Only a list that is present and empty counts. With childMatches undefined, or with two matches
  // in it, the contest's own footerText is used.
  const hasStandardText = !!childMatches && !childMatches.length;
  // The configuration may be absent; the text is then undefined, with no step back to footerText.
  const standardText = appConfigs?.superMegaContest?.parentContestFooterText;
  const text = hasStandardText ? standardText : displayAttributes.footerText;
  return (
    <TouchableOpacity
      {...setTestIdPlatform(smContestDescGoTo(contestId), text)}
      role="button"
      onPress={onPress}
      style={styles.bar}
    >
      {match?.expertImgUrl ? (
        <View style={styles.place}>
          <Picture uri={match.expertImgUrl} style={styles.expert} />
        </View>
      ) : null}
      <CardText
        id={smContestDescText(contestId)}
        weight="bold"
        size={11}
        color={colors.textBlue}
        lines={1}
        style={styles.text}
      >
        {text}
      </CardText>
      <Icon name="caret-forward" size={11} color={colors.textBlue} />
    </TouchableOpacity>
  );
}

/**
 * The bar's padding of 10 and the margin of -24 put the picture 14 to the left of the bar's inner
 * edge. Its height equals the bar's minimum, so it does not make the bar taller.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 27.5,
    maxWidth: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: 6,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderTopWidth: 0,
    borderBottomLeftRadius: 3,
    borderBottomRightRadius: 3,
    borderColor: colors.borderGrayLighter1,
    backgroundColor: colors.bgGrayLighter5,
  },
  /** Looks over the left end of the bar. */
  place: { alignSelf: 'flex-end', marginLeft: -24 },
  expert: { width: 37, height: 27.5 },
  text: { flexShrink: 1 },
});
