/*
 * Puts the footer for joining with another team under the older leaderboard. A public contest gets
 * JoinMoreFooter as it is. A private one gets the same footer with two changes: joining goes
 * through the contest's invite code, and a button for inviting friends is passed in as its child.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { JoinMoreFooter } from '../../ContestDetail/JoinMoreFooter';
import { useContestPlace } from '../../Contests/contestPlace';
import { useJoins } from '../../JoinContest/useJoin';

const event = TaxonomyEvents.INVITE_FRIENDS.T_INVITE_FRIENDS_CONTEST_DESCRIPTION_SCREEN_INITIATOR;
/**
 * Serves both as the button's label and as the text given to setTestIdPlatform, so a change here
 * alters what tests may look for.
 */
const INVITE = 'Invite Code';

/** Into a private contest by its code, beside the way to invite friends. */
function PrivateFooter({ contest }: { contest: ContestRecord }) {
  const { matchId, actions } = useContestPlace();
  const { getInviteDetailsAndProceedToJoin } = useJoins();
  const { contestId, inviteCode = '' } = contest;
  // The event is queued first and whatever follows, because inviteFriends is optional: where the
  // surrounding contest place supplies no such action, the touch is still counted and nothing
  // opens.
  const invite = () => {
    Taxonomy.queue(event);
    actions.inviteFriends?.(contest);
  };
  return (
    <JoinMoreFooter contest={contest} onJoin={() => getInviteDetailsAndProceedToJoin(inviteCode, matchId)}>
      <TouchableOpacity
        {...setTestIdPlatform(TestIds.Leaderboard.inviteBtnClick(contestId), INVITE)}
        role="button"
        onPress={invite}
        style={styles.invite}
      >
        <CardText weight="bold" size={14} color={colors.textBlue}>
          {INVITE}
        </CardText>
      </TouchableOpacity>
    </JoinMoreFooter>
  );
}

/** For the next team. */
export const OlderFooter = ({ contest }: { contest: ContestRecord }) =>
  contest.isPrivate ? <PrivateFooter contest={contest} /> : <JoinMoreFooter contest={contest} />;

const styles = StyleSheet.create({
  invite: {
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.borderBlue,
  },
});
