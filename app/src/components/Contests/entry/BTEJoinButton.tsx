import { getInviteCodeMessage } from '@/core/helpers/inviteTexts';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { expertJoinState } from '../contestFacts';
import { useContestPlace } from '../contestPlace';
import { shareWithFriends } from '../share/shareWithFriends';
import { JoinPill, type JoinPillProps } from './JoinPill';

type BTEJoinButtonProps = Omit<JoinPillProps, 'onInvite'> & { contest: ContestRecord };

/** The join against an expert. A private contest is shared from here, without a screen of its own. */
export function BTEJoinButton({ contest, ...pill }: BTEJoinButtonProps) {
  const { matchId, match } = useContestPlace();
  const { contestId, inviteCode = '' } = contest;
  const invite = () => {
    const event = TaxonomyEvents.INVITE_FRIENDS.T_INVITE_FRIENDS_FROM_CONTEST_CARD_INITIATOR;
    Taxonomy.queue(event, { matchId, contestId });
    shareWithFriends(getInviteCodeMessage(inviteCode, match));
  };
  return <JoinPill {...pill} contestId={contestId} state={expertJoinState(contest)} onInvite={invite} />;
}
