/*
 * Shows the two teams of a match with their flags, and below them one line about its status. The
 * match is read from the store once, when the header mounts, while the countdown comes through a
 * selector and keeps the header up to date. Which text appears depends on the status of the match
 * as first read.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VsMark } from '@/components/Commons/matchHeader/VsMark';
import { Match } from '@/core/constants/Match';
import { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import type { MatchTeam } from '@/core/records/matches';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { selectMatchStatusText } from '@/core/store/selectors/matches';
import { Picture } from '@/ui/common/Picture';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

const { MATCH_STATUS, MATCH_STATUS_TEXT, MATCH_SUB_STATUS } = Match;

/**
 * One team, with the flag before its name. A team without a flag URL shows just the name, and a
 * missing team leaves the side empty but still as wide, so the mark between the sides stays in the
 * middle.
 */
function Side({ team, testID, isRight }: { team?: MatchTeam; testID: string; isRight?: boolean }) {
  return (
    <View {...setTestIdPlatform(testID, team?.dName)} style={[styles.side, isRight && styles.right]}>
      {team?.teamFlagURL ? <Picture uri={team.teamFlagURL} style={styles.flag} /> : null}
      <CardText size={16} weight="bold" color={colors.textGrayDarker9}>
        {team?.dName}
      </CardText>
    </View>
  );
}

/** Who plays, and when. Only the time to an upcoming match moves. */
export function ChooseTeamMatchHeader({ matchId }: { matchId: number }) {
  const store = useAppStore();
  // A lazy initializer instead of a selector: later changes to the match list don't replace this
  // match or render the header again.
  const [match] = useState(() => getMatchDetailById(matchId, store.getState().match.list));
  // The selector is called whatever the status, since a hook can't be conditional; its text is
  // used for an upcoming match alone.
  const countdown = useAppSelector((state) => selectMatchStatusText(state, MATCH_STATUS.UPCOMING, matchId));
  const { matchStatus, matchSubStatus, team1, team2 } = match ?? {};
  const isReviewed = matchSubStatus === MATCH_SUB_STATUS.UNDER_REVIEW;
  // Texts by status. A live match under review says so instead of saying that it is live, and a
  // status without an entry gives no text.
  const statusTexts: Record<number, string | undefined> = {
    [MATCH_STATUS.UPCOMING]: countdown,
    [MATCH_STATUS.LIVE]: isReviewed ? MATCH_STATUS_TEXT.UNDER_REVIEW : MATCH_STATUS_TEXT.LIVE,
    [MATCH_STATUS.COMPLETED]: MATCH_STATUS_TEXT.COMPLETED,
    [MATCH_STATUS.ABANDONED]: MATCH_STATUS_TEXT.ABANDONED,
  };
  return (
    <View style={styles.header}>
      <View style={styles.sides}>
        <Side team={team1} testID="team1-flag" />
        <VsMark />
        <Side team={team2} testID="team2-flag" isRight />
      </View>
      <CardText id="match-status" size={12} weight="bold" color={colors.textRed}>
        {matchStatus && statusTexts[matchStatus]}
      </CardText>
    </View>
  );
}

/**
 * The right side reverses its row, so its flag lies at the outer edge and the names of both teams
 * face the middle.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 4, paddingVertical: 8, backgroundColor: colors.bgWhite },
  sides: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', paddingHorizontal: 14 },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  right: { flexDirection: 'row-reverse' },
  flag: {
    width: 42,
    height: 30,
    borderWidth: 2,
    borderColor: colors.borderWhite,
    boxShadow: '0 1px 3px rgba(16, 32, 56, 0.3)',
  },
});
