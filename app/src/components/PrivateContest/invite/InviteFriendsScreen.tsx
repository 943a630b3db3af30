/*
 * Shows the ways to send a contest's invite code and, below them, the footer that joins it. The
 * contest comes from useInvitedContest, and sending stays off until it is there. hasInvited and
 * hasJoined follow what a host has done; useInviteLeaving gets both, along with the same join that
 * the footer uses, and gives back the way to the lobby.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Match } from '@/core/constants/Match';
import type { ContestRecord } from '@/core/records/contests';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { MatchTopBar } from '../../Commons/matchHeader/MatchTopBar';
import { matchNow } from '../../Commons/useOpenedMatch';
import { useDeadline } from '../../CreateTeam/useDeadline';
import { useJoins } from '../../JoinContest/useJoin';
import { InviteFooter } from './InviteFooter';
import { InvitePicture } from './InvitePictures';
import { InviteWays } from './InviteWays';
import { inviteLink, useInvitations } from './useInvitations';
import { useInvitedContest } from './useInvitedContest';
import { useInviteLeaving } from './useInviteLeaving';
import { useJoinTooltip } from './useJoinTooltip';

export type InviteFriendsParams = {
  matchId: number;
  inviteCode?: string;
  contest?: ContestRecord;
  /** The user has made the contest a moment ago. */
  fromPrivateContestCreate?: boolean;
};

/** Spreads the code of one private contest, and lets its host join it. */
export function InviteFriendsScreen({ route }: StaticScreenProps<InviteFriendsParams>) {
  const { matchId, contest: given, fromPrivateContestCreate: isHost = false } = route.params;
  // A code in the params goes before the contest's own; ?? moves on just for null or undefined.
  const inviteCode = String(route.params.inviteCode ?? given?.inviteCode ?? '');
  // Somebody who hasn't just made the contest starts with both flags true, so the footer is there
  // as soon as the contest is. A host sees it after the first invitation.
  const [hasInvited, setInvited] = useState(!isHost);
  const [hasJoined, setJoined] = useState(!isHost);
  const tooltip = useJoinTooltip();
  const contest = useInvitedContest({ matchId, inviteCode, contest: given, onJoined: () => setJoined(true) });
  const { getInviteDetailsAndProceedToJoin } = useJoins();
  const { getState } = useAppStore();
  // Opened for a match that runs already, it is there to look at the code.
  const [isLate] = useState(() => matchNow(getState(), matchId).matchStatus !== Match.MATCH_STATUS.UPCOMING);
  // isLate is fixed at the first render, so a match that starts while the screen is open doesn't
  // turn it true.
  useDeadline(matchId, isLate);
  const join = () => {
    Taxonomy.queue(TaxonomyEvents.PRIVATE_CONTEST.T_CLICK_ON_JOIN_PRIVATE_CONTEST, { contest, matchId });
    getInviteDetailsAndProceedToJoin(inviteCode);
  };
  const { goToLobby } = useInviteLeaving({ matchId, isHost, hasInvited, hasJoined, join });
  const ways = useInvitations({
    matchId,
    inviteCode,
    contest,
    // The tip is drawn inside the footer, so announcing it would show nothing to a host unless
    // hasInvited is set too.
    onInvited() {
      setInvited(true);
      tooltip.announce();
    },
  });

  return (
    <View style={styles.screen}>
      <MatchTopBar matchId={matchId} />
      <ScrollView contentContainerStyle={styles.content}>
        <InvitePicture />
        <CardText weight="bold" size={16} color={colors.textGrayDarker8} style={styles.title}>
          Invite friends via
        </CardText>
        <InviteWays link={inviteLink(inviteCode)} canSend={!!contest} ways={ways} />
      </ScrollView>
      {hasInvited && contest ? (
        <InviteFooter contest={contest} hasTooltip={tooltip.isShown} onLobby={goToLobby} onJoin={join} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.pcMianbg },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  title: { marginTop: 14, marginBottom: 16 },
});
