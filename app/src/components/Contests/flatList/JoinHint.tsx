import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { useContestPlace } from '../contestPlace';
import { usePrivateContestHint } from '../privateContest/usePrivateContestHint';

const TEXT = 'You can invite more friends or Join with more teams in this Private contest';

function Hint({ isOverCard }: { isOverCard?: boolean }) {
  if (!usePrivateContestHint('inviteButton')) return null;
  return (
    <View
      {...setTestIdPlatform('join-contest-button-tooltip', TEXT)}
      style={isOverCard ? styles.over : styles.below}
    >
      <View style={[styles.arrow, isOverCard ? styles.toButton : styles.up]} />
      <View style={[styles.bubble, isOverCard && styles.small]}>
        <CardText
          weight={isOverCard ? 'bold' : 'medium'}
          size={isOverCard ? 11 : 12}
          color={colors.textWhite}
          style={styles.text}
        >
          {TEXT}
        </CardText>
      </View>
    </View>
  );
}

type JoinHintProps = { contestId: number; isOverCard?: boolean };

/**
 * Below the first private contest of a screen, for users who have not seen it yet; on the newer cards over the card,
 * pointing at its button.
 */
export function JoinHint({ contestId, isOverCard }: JoinHintProps) {
  const { takesHint } = useContestPlace();
  const [isFirst, setFirst] = useState(false);
  // Cards mount from top to bottom.
  useEffect(() => setFirst(takesHint(contestId)), []);
  return isFirst ? <Hint isOverCard={isOverCard} /> : null;
}

const ARROW = 7;

const styles = StyleSheet.create({
  below: { alignItems: 'flex-end', marginTop: 4 },
  over: {
    position: 'absolute',
    left: 4,
    right: 118,
    top: 1,
    flexDirection: 'row-reverse',
    pointerEvents: 'none',
  },
  arrow: {
    width: 0,
    height: 0,
    borderWidth: ARROW,
    borderColor: colors.transparent,
  },
  up: { marginRight: 36, borderTopWidth: 0, borderBottomColor: colors.backgroungGreyDarker1 },
  toButton: {
    height: 2 * ARROW,
    marginTop: 14,
    borderRightWidth: 0,
    borderLeftColor: colors.backgroungGreyDarker1,
  },
  bubble: {
    height: 52,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 4,
    backgroundColor: colors.backgroungGreyDarker1,
  },
  // A narrow screen needs a third line.
  small: { height: 'auto', flexShrink: 1, paddingHorizontal: 10, paddingVertical: 4 },
  text: { lineHeight: 17, textAlign: 'right' },
});
