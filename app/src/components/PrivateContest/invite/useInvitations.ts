/*
 * Turns a press into an invitation: the code or link goes to the clipboard, or a message goes to a
 * messenger or the share sheet. Each way reports its own event and then tells the caller, without
 * waiting for the outcome. The message is built at the moment of the press, from the match the
 * store holds then.
 */
import { Clipboard } from 'react-native';
import { Config } from '@/core/constants/Config';
import { DeepLink } from '@/core/constants/DeepLink';
import { SplitTest } from '@/core/constants/SplitTest';
import { getNewInviteCodeMessage } from '@/core/helpers/inviteTexts';
import type { ContestRecord } from '@/core/records/contests';
import { useAppStore } from '@/core/store/hooks';
import { selectMatch } from '@/core/store/selectors/matches';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import type { Messenger } from '@/shell/services/share/Messenger';
import { shareTo } from '@/shell/services/share/shareTo';
import { shareSheet } from '@/ui/common/shareSheet';
import { showTopToast } from '@/ui/toast/showTopToast';

const { PRIVATE_CONTEST } = TaxonomyEvents;
const UPCOMING = 1;

export const inviteLink = (inviteCode: string) => `${DeepLink.URL.invite}${inviteCode}`;

type Invitations = {
  matchId: number;
  inviteCode: string;
  contest: ContestRecord | undefined;
  /** After each of them, whether or not the user sends it off in the end. */
  onInvited: () => void;
};

/** The ways in which an invitation leaves the phone. Only the code and the link can go without the contest. */
export function useInvitations({ matchId, inviteCode, contest, onInvited }: Invitations) {
  const { getState } = useAppStore();
  // `contest` and `matchId` come after the spread, so extra fields cannot replace them.
  const report = (event: keyof typeof PRIVATE_CONTEST, more?: object) =>
    Taxonomy.queue(PRIVATE_CONTEST[event], { ...more, contest, matchId });

  // Returns the press handler and copies nothing yet. Text and event are fixed when the hook
  // renders, so a new invite code takes effect with the next render.
  const copy = (text: string, event: keyof typeof PRIVATE_CONTEST, toast: string) => () => {
    Clipboard.setString(text);
    report(event);
    showTopToast({ text: toast, durationMs: Config.TOAST_DURATION });
    onInvited();
  };
  const message = (invited: ContestRecord) => {
    // The match may not be in the store, for example when it is not among the upcoming ones. The
    // text is then made from the contest's sport alone.
    const match = selectMatch(getState(), UPCOMING, matchId) ?? { sportsType: invited.sportsType };
    const source = SplitTest.PRIVATE_CONTEST_REVAMP_NEW_VIEW_WITH_REVENUE_SHARE;
    return getNewInviteCodeMessage(invited, match, source);
  };

  return {
    copyCode: copy(inviteCode, 'T_CLICK_ON_COPY_OF_SHARE_INVITE_CODE', 'Invite code copied'),
    copyLink: copy(inviteLink(inviteCode), 'T_CLICK_ON_COPY_OF_SHARE_INVITE_URL', 'URL copied'),
    sendBy(messenger: Messenger) {
      // The contest may still be loading. Nothing is reported then, and the invitation does not
      // count as made.
      if (!contest) return;
      report('T_CLICK_ON_SOCIAL_SHARE_PRIVATE_CONTEST', { source: messenger });
      void shareTo(messenger, message(contest));
      onInvited();
    },
    share() {
      if (!contest) return;
      report('T_CLICK_ON_INVITE_FRIEND');
      const sheet = { title: 'Share with', subject: 'Share with your friends', message: message(contest) };
      // A sheet that is closed without a choice fails in browsers.
      shareSheet.open(sheet).catch(() => {});
      onInvited();
    },
  };
}
