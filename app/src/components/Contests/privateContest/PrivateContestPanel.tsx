/*
 * Offers two folding sections, one to create a private contest and one to join with an invite
 * code. The panel keeps which section is open and the code typed so far, while the create form
 * keeps its own draft. Both ways end in callbacks from the parent, so no request is made here.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { FloatingLabelInput } from '@/ui/common/FloatingLabelInput';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import type { CreatePrivateContest, JoinByCode } from '../../JoinContest/joinCall';
import { CreateSection } from './CreateSection';
import { PanelButton, PanelSection } from './PanelSection';

const { CONTESTS, INVITE_WITH_CODE } = TaxonomyEvents;

type PrivateContestPanelProps = {
  matchId: number;
  createPrivateContestValidate: CreatePrivateContest;
  getInviteDetailsAndProceedToJoin: JoinByCode;
};

/** In the place of a contest list: open a contest for friends with the usual prizes, or join theirs. */
export function PrivateContestPanel(props: PrivateContestPanelProps) {
  const { matchId, createPrivateContestValidate, getInviteDetailsAndProceedToJoin } = props;
  // One value for both sections, so at most one is open; `null` means both are closed. The panel
  // starts with the invite code.
  const [open, setOpen] = useState<'create' | 'join' | null>('join');
  // Held by the panel, so the code is still there after its section was closed and opened again.
  const [inviteCode, setInviteCode] = useState('');
  // A code made of spaces alone counts as none.
  const hasCode = !!inviteCode.trim();
  // With "join" open, a press on the create header switches to "create", and a second press there
  // closes it.
  const toggle = (section: 'create' | 'join') => () => setOpen(open === section ? null : section);

  const join = () => {
    if (!hasCode) return;
    Taxonomy.queue(INVITE_WITH_CODE.T_CLICK_ON_JOIN_CONTEST_WITH_INVITE_CODE_FROM_PVT_CONTEST_INITIATOR);
    getInviteDetailsAndProceedToJoin(inviteCode, matchId);
  };

  // With "handled", a tap on a button works while the keyboard is up, instead of just closing the
  // keyboard.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={() => Taxonomy.queue(CONTESTS.T_PRIVATE_CONTEST_SCROLL)}
      style={styles.panel}
    >
      <PanelSection title="CREATE YOUR OWN CONTEST" isOpen={open === 'create'} onToggle={toggle('create')}>
        <CreateSection matchId={matchId} onCreate={createPrivateContestValidate} />
      </PanelSection>
      <PanelSection title="ENTER INVITE CODE" isOpen={open === 'join'} onToggle={toggle('join')}>
        <FloatingLabelInput
          label="Invite Code"
          testID="enter-invite-code-private-contest"
          value={inviteCode}
          autoCapitalize="characters"
          autoCorrect={false}
          onChangeText={setInviteCode}
          onBlur={() => Taxonomy.queue(CONTESTS.T_INVITE_CODE_ENTERED, { iniviteCode: inviteCode })}
          error=""
        />
        <CardText size={11} color={colors.textGray}>
          Enter invite code to join
        </CardText>
        <PanelButton
          id="join-contest-private-contest"
          text="Join This Contest"
          isOn={hasCode}
          onPress={join}
        />
      </PanelSection>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ panel: { flex: 1, backgroundColor: colors.pcMianbg } });
