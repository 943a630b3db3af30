/*
 * Adds a stripe to a private contest with either the host's earnings or a call to invite friends,
 * and on the contest's page an invite button as well. Who is looking, where the stripe stands and
 * the contest's revenue share decide what appears. The button builds its message when pressed and
 * opens the share sheet with it.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { SplitTest } from '@/core/constants/SplitTest';
import { getNewInviteCodeMessage } from '@/core/helpers/inviteTexts';
import { rupeesRounded } from '@/core/helpers/money';
import { getEarnings } from '@/core/helpers/PrivateContest';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { shareSheet } from '@/ui/common/shareSheet';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { isFull } from '../contestFacts';
import { useContestPlace } from '../contestPlace';
import { isHostedBy } from './HostLine';

const ids = TestIds.PrivateContest;
/**
 * The outer spaces are for display only; the test label gets the trimmed text.
 */
const INVITE = ' Invite friends to play with them. ';
const { PRIVATE_CONTEST_REVAMP_NEW_VIEW_WITH_REVENUE_SHARE: SOURCE } = SplitTest;

/**
 * What the joined teams bring now, and in italics the most the contest can bring, both rounded for
 * display.
 */
function Earnings({ contest }: { contest: ContestRecord }) {
  const { currentEarnings, maxEarnings } = getEarnings(contest);
  return (
    <CardText>
      {`Your current earning: ${rupeesRounded(currentEarnings)}`}
      <CardText style={styles.most}>{` (Max: ${rupeesRounded(maxEarnings)})`}</CardText>
    </CardText>
  );
}

function InviteButton({ contest }: { contest: ContestRecord }) {
  const { matchId, match } = useContestPlace();
  const { contestId, joinedTeamCount } = contest;
  // A full contest keeps its button, but pale and without effect, as nobody else could join.
  const hasNoPlace = isFull(contest);
  const invite = () => {
    const event = TaxonomyEvents.CONTESTS.T_CONTEST_CLICK_ON_CONTEST_SHARE;
    Taxonomy.queue(event, { matchId, contestId, joinedTeamCount });
    const message = getNewInviteCodeMessage(contest, match, SOURCE);
    // A sheet that is closed without a choice fails in browsers.
    shareSheet
      .share({ title: 'Share with', message }, { subject: 'Share with your friends' })
      .catch(() => {});
  };
  return (
    <TouchableOpacity
      {...setTestIdPlatform(ids.shareStripeButton(contestId), 'Invite')}
      role="button"
      hitSlop={8}
      disabled={hasNoPlace}
      onPress={invite}
      style={[styles.button, hasNoPlace && styles.pale]}
    >
      <CardText weight="bold" size={11} color={colors.textWhite}>
        {'Invite '}
      </CardText>
    </TouchableOpacity>
  );
}

/**
 * Under a private contest's tile: what its host earns. On its own page everybody can invite from here.
 * The store flavour speaks of no money.
 */
export function PrivateContestShareStripe({
  contest,
  isOnPage,
}: {
  contest: ContestRecord;
  isOnPage: boolean;
}) {
  const { userId } = useContestPlace();
  // A contest without a share counts as 0, so its host is treated like anyone else.
  const { contestId, isPrivate, revSharePerc = 0 } = contest;
  // With a share of 5 the host sees the earnings in a list and on the page. With a share of 0, or
  // for another user, the invite text appears, and only on the page.
  const earns = isHostedBy(contest, userId) && revSharePerc > 0;
  // The first two conditions rule the stripe out for everybody; the last one drops it in lists
  // where there are no earnings to show.
  if (isPlaystoreBuild || !isPrivate || !(earns || isOnPage)) return null;
  return (
    <View style={styles.stripe}>
      <CardText
        {...setTestIdPlatform(ids.shareStripeText(contestId), earns ? '' : INVITE.trim())}
        size={11}
        color={colors.textGrayDarker7}
        lines={1}
        style={styles.text}
      >
        {earns ? <Earnings contest={contest} /> : INVITE}
      </CardText>
      {isOnPage ? <InviteButton contest={contest} /> : null}
    </View>
  );
}

/**
 * The stripe is pulled up by 6 to overlap what stands above it. Its top padding of 10 makes up for
 * that and leaves 4 beyond the overlap, so the two numbers should change together.
 */
const styles = StyleSheet.create({
  stripe: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginTop: -6,
    marginHorizontal: 10,
    paddingTop: 10,
    paddingBottom: 4,
    paddingHorizontal: 10,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: '#fff6da',
  },
  text: { flexShrink: 1 },
  most: { fontStyle: 'italic' },
  button: {
    height: 22,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: colors.bgBlueDarker1,
  },
  pale: { opacity: 0.7 },
});
