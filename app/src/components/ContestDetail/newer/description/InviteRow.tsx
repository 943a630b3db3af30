/*
 * Shows a row that asks the user to bring friends, with share as the press handler of both the row
 * and its Invite button. A private contest has a fixed text and opens the share sheet with a
 * message from getNewInviteCodeMessage; other contests show the text they came with and go through
 * shareWithFriends.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { isFull } from '@/components/Contests/contestFacts';
import { useContestPlace } from '@/components/Contests/contestPlace';
import { shareWithFriends } from '@/components/Contests/share/shareWithFriends';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { SplitTest } from '@/core/constants/SplitTest';
import { getNewInviteCodeMessage } from '@/core/helpers/inviteTexts';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Buttons } from '@/ui/buttons/Buttons';
import { shareSheet } from '@/ui/common/shareSheet';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';

const { contestDetailCardShare, contestDetailCardShareMessage } = TestIds.Contests;
const { T_CONTEST_CLICK_ON_CONTEST_SHARE } = TaxonomyEvents.CONTESTS;

/** To play with friends, or to earn by bringing them. */
export function InviteRow({ contest }: { contest: ContestRecord }) {
  const { matchId, match } = useContestPlace();
  // The default makes bafMsgText a string for shareWithFriends when the contest has no such field.
  // It replaces undefined only, not null.
  const { contestId, isPrivate, joinedTeamCount, bafShareLinkText, bafMsgText = '' } = contest;
  // A private contest has a text in every build. For the others a Play Store build gives '', which
  // ends in the null below, so no row is drawn; elsewhere a missing or empty bafShareLinkText
  // hides the row in the same way.
  const text = isPrivate ? 'Invite friends to play with them.' : isPlaystoreBuild ? '' : bafShareLinkText;
  if (!text) return null;
  // The event is queued before the paths part, so it counts presses on both kinds of contest,
  // including those where the sheet is then closed without sharing.
  const share = () => {
    Taxonomy.queue(T_CONTEST_CLICK_ON_CONTEST_SHARE, { matchId, contestId, joinedTeamCount });
    if (!isPrivate) {
      shareWithFriends(bafMsgText);
      return;
    }
    const source = SplitTest.PRIVATE_CONTEST_REVAMP_NEW_VIEW_WITH_REVENUE_SHARE;
    const message = getNewInviteCodeMessage(contest, match, source);
    const subject = 'Share with your friends';
    // A sheet that is closed without a choice fails in browsers: nothing is lost by it.
    shareSheet.open({ title: 'Share with', subject, message }).catch(() => {});
  };
  // With accessible off, the row is not read as one single element, and a screen reader can reach
  // the Invite button inside it.
  return (
    <TouchableOpacity
      accessible={false}
      disabled={isPrivate && isFull(contest)}
      activeOpacity={0.8}
      onPress={share}
      style={styles.row}
    >
      <View style={styles.circle}>
        <Icon name="person-add-outline" size={14} color={base.primary0} />
      </View>
      <CardText
        id={contestDetailCardShareMessage(contestId)}
        weight="medium"
        size={12}
        color={base.dark200}
        style={styles.text}
      >
        {text}
      </CardText>
      <Buttons
        {...setTestIdPlatform(contestDetailCardShare(contestId), 'Invite')}
        btnType="link"
        btnSize="small"
        fontWeight="medium"
        title="Invite"
        onPress={share}
      />
    </TouchableOpacity>
  );
}

/**
 * The height is a minimum: two lines of text take 34 and fit into 40, while three take 51 and make
 * the row grow.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 8,
    borderRadius: 6,
    boxShadow: '0 1px 4px rgba(16, 32, 56, 0.18)',
    backgroundColor: base.light0,
  },
  circle: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: base.primary960,
  },
  text: { flex: 1, lineHeight: 17 },
});
