/*
 * Shows the expert's login and points from the leaderboard's standing as one touchable row. The
 * standing supplies the expert, and the same entry is handed on to the team opener when the row is
 * touched. Until the standing has an expert, nothing is drawn.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useStanding } from '@/components/Leaderboard/board';
import { Contest } from '@/core/constants/Contest';
import { Leaderboard } from '@/core/constants/Leaderboard';
import { Icon } from '@/ui/icons/Icon';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import { useTeamTap } from '../board/useTeamTap';

/** Whom to beat, and how many points he has. A touch shows his team. */
export function ExpertBox({ contestId }: { contestId: number }) {
  const expert = useStanding((view) => view.expert);
  // Has to stay above the early return: React needs the same hooks in the same order on each
  // render, and the expert may appear later.
  const openTeam = useTeamTap(contestId);
  if (!expert) return null;
  const { loginid, totalScore } = expert;
  // The row shows no movement in rank, so the status quo arrow is passed as the change.
  const open = () =>
    openTeam({
      data: expert,
      change: Leaderboard.STATUS_ARROW.CHANGE_STATUS_QUO,
      teamType: Contest.TEAM_TYPE.EXPERT_TEAM,
    });
  return (
    <TouchableOpacity role="link" onPress={open} style={styles.box}>
      <CardText id="bte-expert-loginid" size={12} lines={1} color={base.dark200} style={styles.name}>
        {loginid}
      </CardText>
      <CardText id="bte-expert-points" weight="medium" size={12} color={base.primary0}>
        {`Points : ${totalScore || 0}`}
      </CardText>
      <Icon name="chevron-forward" size={11} color={base.dark400} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: base.dark900,
  },
  name: { flex: 1 },
});
