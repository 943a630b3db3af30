import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { useContestPlace } from '../contestPlace';
import { usePrivateContestHint } from '../privateContest/usePrivateContestHint';

const TEXT = 'You can invite more friends or Join with more teams in this Private contest';

type JoinHintProps = { contestId: number; isNewer?: boolean };

function Hint({ isNewer }: Pick<JoinHintProps, 'isNewer'>) {
  if (!usePrivateContestHint('inviteButton')) return null;
  return (
    <View
      {...setTestIdPlatform('join-contest-button-tooltip', TEXT)}
      style={[styles.place, isNewer && styles.newer]}
    >
      <View style={styles.arrow} />
      <View style={styles.bubble}>
        <CardText weight="bold" size={11} color={colors.textWhite} style={styles.text}>
          {TEXT}
        </CardText>
      </View>
    </View>
  );
}

/**
 * Points at the button of a screen's first private contest, for users who have not seen it yet. It lies over the card:
 * in a place of its own it would push the other contests away from under the finger.
 */
export function JoinHint({ contestId, isNewer }: JoinHintProps) {
  const { takesHint } = useContestPlace();
  const [isFirst, setFirst] = useState(false);
  // Cards mount from top to bottom.
  useEffect(() => setFirst(takesHint(contestId)), []);
  return isFirst ? <Hint isNewer={isNewer} /> : null;
}

const ARROW = 7;

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 4,
    right: 88,
    top: 25,
    flexDirection: 'row-reverse',
    pointerEvents: 'none',
  },
  newer: { right: 118, top: 1 },
  arrow: {
    width: 0,
    height: 2 * ARROW,
    marginTop: 14,
    borderWidth: ARROW,
    borderRightWidth: 0,
    borderColor: colors.transparent,
    borderLeftColor: colors.backgroungGreyDarker1,
  },
  bubble: {
    justifyContent: 'center',
    flexShrink: 1,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: colors.backgroungGreyDarker1,
  },
  text: { lineHeight: 17, textAlign: 'right' },
});
