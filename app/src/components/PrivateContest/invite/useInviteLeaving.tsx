/*
 * Decides what happens when the user leaves the invitation, by the header button, the hardware
 * back key or the lobby button. Going back asks at most one question per press: first about
 * inviting, and about joining only once somebody has been invited. The lobby button skips the
 * first question. The hook stores nothing itself; the caller passes in what has been done so far
 * and the function that joins.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { BackHandler } from 'react-native';
import { Screen } from '@/core/constants/Screen';
import { useAppDispatch } from '@/core/store/hooks';
import type { RootStackParams } from '@/shell/navigation/rootStackParams';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { HeaderBackButton } from '@/ui/common/HeaderBackButton';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { askFirst } from '../askFirst';

const { PRIVATE_CONTEST } = TaxonomyEvents;

const fromMyContest = (text: string) => (
  <CardText>
    {`${text} `}
    <CardText weight="bold">My Contest</CardText>
    {' page'}
  </CardText>
);

type Leaving = {
  matchId: number;
  /** The contest has just been made: the form below goes too, and nobody leaves by mistake. */
  isHost: boolean;
  hasInvited: boolean;
  hasJoined: boolean;
  join: () => void;
};

/** Every way out of the invitation. */
export function useInviteLeaving({ matchId, isHost, hasInvited, hasJoined, join }: Leaving) {
  const navigation = useNavigation<NativeStackNavigationProp<RootStackParams>>();
  const dispatch = useAppDispatch();
  const name = 'invite-friends-back-confirmation';
  const bodyId = TestIds.PrivateContest.confirmationModalContent;

  // A host goes back two screens, past the form that made the contest; others go back one.
  const leave = () => (isHost ? navigation.pop(2) : navigation.goBack());
  // Only the first answer carries an action. 'Invite Now' has none, so the user stays on the page.
  const askToInvite = () =>
    dispatch(
      askFirst({
        name,
        bodyId,
        header: 'INVITE FRIENDS',
        body: fromMyContest(
          'Your Private Contest is live, but you are yet to Invite your friends. Invite Now or you can Invite them later from',
        ),
        answers: [{ text: 'Go to Contest Page', onPress: leave }, { text: 'Invite Now' }],
      }),
    );
  // The way on is a parameter because the question is shared: going back passes `leave`, the lobby
  // button passes its own navigation. 'Join Now' runs `join` and does not go on from here.
  const askToJoin = (goOn: () => void) =>
    dispatch(
      askFirst({
        name,
        bodyId,
        header: 'JOIN CONTEST',
        body: fromMyContest('You are yet to join this contest. You can Join Now or Join Later from'),
        answers: [
          { text: 'Join Later', onPress: goOn },
          { text: 'Join Now', onPress: join },
        ],
      }),
    );

  // As an effect event it sees the latest `hasInvited` and `hasJoined`, although the back key
  // listener is added only once. With neither done, the user gets the question about inviting and
  // not both.
  const goBack = useEffectEvent(() => {
    // The page stays mounted under a screen opened on top of it, and its listener still hears the
    // back key. False passes the press on to the other handlers.
    if (!navigation.isFocused()) return false;
    Taxonomy.queue(PRIVATE_CONTEST.T_CLICK_PRIVATE_CONTEST_BACK_BUTTON, { matchId });
    if (!hasInvited) askToInvite();
    else if (hasJoined) leave();
    else askToJoin(leave);
    // True marks the press as dealt with. Otherwise the default would go back while the question
    // is still up.
    return true;
  });
  // A layout effect sets the options before the screen is painted, so the default back button does
  // not show first.
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerLeft: () => <HeaderBackButton onClickHandler={() => goBack()} />,
        // A swipe from the edge would leave without the question.
        gestureEnabled: !isHost,
      }),
    [navigation, isHost],
  );
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => goBack());
    return () => subscription.remove();
  }, []);

  return {
    goToLobby() {
      Taxonomy.queue(PRIVATE_CONTEST.T_CLICK_ON_PRIVATE_CONTEST_GO_TO_LOBBY_CTA, { matchId });
      // Who came by a code has left another tab open below.
      const toLobby = () => NavigationService.navigate(Screen.MATCH_CENTER);
      // Whether anyone was invited plays no part here, unlike on the way back.
      if (hasJoined) toLobby();
      else askToJoin(toLobby);
    },
  };
}
