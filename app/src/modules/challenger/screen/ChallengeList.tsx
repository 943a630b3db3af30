/*
 * Shows the chains of one tab, read from the store, and keeps them fresh. One effect calls the
 * tab's use case with `dispatch` and a check whether its answer is still wanted; the component
 * itself keeps only the outcome, a failure or none. Focus, a new win, a milestone's time that has
 * passed, a reconnected socket and a retry all lead back to that effect. What is drawn depends on
 * the chains first, and on the outcome only where there are none.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import type { ChallengeChain } from '@/core/challenges/ChallengeChain';
import { Messages } from '@/core/challenges/ChallengerConstants';
import { milestoneStatus } from '@/core/challenges/challengerEnums';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectZone } from '@/core/store/selectors/notifier';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { ScreenError } from '@/ui/common/ScreenError';
import { useAnswerInTime } from '@/ui/hooks/useSecondTick';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { ChallengerColors as colors } from '../ChallengerColors';
import { ActiveChallengeChain } from '../chain/ActiveChallengeChain';
import { PastChallengeChain } from '../chain/PastChallengeChain';
import { ChallengerUseCases } from '../challengerUseCases';
import type { ChallengerTab } from './ChallengerTabs';
import type { useFold } from './useFold';

/**
 * Both entries have the same shape, so the component picks one by tab and needs no branches for
 * loading, card or words.
 */
const lists = {
  active: {
    load: ChallengerUseCases.getActiveChallenges,
    Card: ActiveChallengeChain,
    title: Messages.noChallengeHeader,
    desc: Messages.noChallengeDescActive,
  },
  past: {
    load: ChallengerUseCases.getPastChallenges,
    Card: PastChallengeChain,
    title: Messages.noChallengeHeaderPast,
    desc: Messages.noChallengeDescPast,
  },
};

function Nothing({ title, desc }: { title: string; desc: string }) {
  return (
    <View style={styles.nothing}>
      <Svg width={130} height={104} viewBox="0 0 130 104">
        <Path d="M14 96h102" stroke="#dfe4ea" strokeWidth={4} strokeLinecap="round" />
        <Rect x={30} y={38} width={70} height={56} rx={5} fill="#eef1f4" />
        <Path d="M24 26h82v16H24Z" fill="#dfe4ea" />
        <Path d="M58 26h14v68H58Z" fill="#c8d0d9" />
        <Path
          d="M65 26C50 26 44 8 54 8s11 18 11 18 1-18 11-18 4 18-11 18Z"
          fill="none"
          stroke="#c8d0d9"
          strokeWidth={5}
        />
      </Svg>
      <CardText id={TestIds.CHALLENGER.EMPTY_SCREEN_HEADER} weight="bold" size={15} color={colors.dark200}>
        {title}
      </CardText>
      <CardText
        id={TestIds.CHALLENGER.EMPTY_SCREEN_DESC}
        size={13}
        color={colors.dark450}
        style={styles.desc}
      >
        {desc}
      </CardText>
    </View>
  );
}

/** How many milestones have opened or ended since the service told of them. */
function changedBy(now: number, chains: readonly ChallengeChain[]): number {
  // A milestone gives one time at most: its opening while it is upcoming, its expiry while it is
  // live. Others give false, which is dropped below together with missing times.
  const times = chains.flatMap(({ milestoneList }) =>
    milestoneList.map((milestone) =>
      milestone.status === milestoneStatus.UPCOMING
        ? milestone.openAt
        : milestone.isMilestoneLive() && milestone.expiry,
    ),
  );
  // With times 1000 and 3000 the count is 1 at 2000 and 2 at 4000. Being a count and not a yes or
  // no, it changes again when a second milestone ends before fresh chains are in.
  return times.filter((time) => time && time < now).length;
}

type ChallengeListProps = { tab: ChallengerTab; listeners: ReturnType<typeof useFold>['listeners'] };

/**
 * Loads its chains each time it is shown, also when the user is back from a contest that counts, and when one of them
 * has gone on meanwhile: by the clock, by a win, or while the phone slept.
 */
export function ChallengeList({ tab, listeners }: ChallengeListProps) {
  const dispatch = useAppDispatch();
  const { load, Card, title, desc } = lists[tab];
  const chains = useAppSelector(({ challenger }) =>
    tab === 'active'
      ? challenger.ActiveChallenges.challengeChainArr
      : challenger.PastChallenges.challengeChainArr,
  );
  const lastWin = useAppSelector((state) => selectZone(state, 'challengeWon')?.winMessage);
  const isFocused = useIsFocused();
  const [attempt, setAttempt] = useState(1);
  // Null until a load has been answered; after that an undefined `failure` means that it went
  // well.
  const [answer, setAnswer] = useState<{ failure?: string } | null>(null);
  useEffect(() => {
    if (!isFocused) return;
    // The cleanup clears this on blur, on unmount and before each new run, so a load that was
    // overtaken can't set the outcome.
    let isHere = true;
    void load(dispatch, () => isHere).then((failure) => isHere && setAnswer({ failure }));
    return () => {
      isHere = false;
    };
  }, [load, dispatch, isFocused, attempt, lastWin]);

  const changed = useAnswerInTime(tab === 'active' && chains.length > 0, (now) => changedBy(now, chains));
  const loadAgain = () => setAttempt((last) => last + 1);
  // A count of 0 asks for nothing. Fresh chains whose times all lie ahead bring it back to 0, and
  // the next time that passes makes it 1 again. While the count stays the same no further load
  // follows, which keeps this from going round in circles.
  useEffect(() => {
    if (changed) loadAgain();
  }, [changed]);
  useSocketMessage(RECONNECTED, loadAgain);

  // A load that fails while there are chains leaves them on the screen; the error shows only where
  // the list is empty.
  if (!chains.length) {
    if (!answer) return <ActivityIndicator size="large" color={colors.dark670} style={styles.spinner} />;
    if (answer.failure === undefined) return <Nothing title={title} desc={desc} />;
    const retry = () => {
      // Brings the spinner back; without it the old error would stay up until the new answer.
      setAnswer(null);
      loadAgain();
    };
    return <ScreenError errorMessage={answer.failure} onPress={retry} isPart />;
  }
  return (
    <ScrollView {...listeners} scrollEventThrottle={32} contentContainerStyle={styles.content}>
      {chains.map((chain, at) => (
        // A hint hangs out of its card, over the next one.
        <View key={chain.id} style={{ zIndex: chains.length - at }}>
          <Card chain={chain} />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Always a little to scroll, or a banner that has folded could not be had back.
  content: { minHeight: '101%', paddingTop: 14, paddingBottom: 24 },
  spinner: { flex: 1 },
  nothing: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10, padding: 24 },
  desc: { textAlign: 'center', lineHeight: 19 },
});
