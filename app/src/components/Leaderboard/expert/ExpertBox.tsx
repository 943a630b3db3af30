/*
 * Shows the expert's portrait, name and points as one button that reports the touch and opens his
 * team. All it shows comes from the board above it through two narrow questions, so it redraws
 * only when the expert changes or the first answer arrives. Until then it is invisible but keeps
 * its place.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Contest } from '@/core/constants/Contest';
import { Leaderboard } from '@/core/constants/Leaderboard';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { Picture } from '@/ui/common/Picture';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { useStanding } from '../board';
import type { TeamRankState } from '../leaderboardModel';

const { EXPERT_TEAM_CLICK } = TaxonomyEvents.VARIABLE_ENTRYFEE;

/**
 * Stands in for a missing portrait. The view box is 36 units wide like SIDE, so one unit is one
 * pixel: a head of radius 6 around (18, 14), and shoulders from 6 to 30 at the lower edge.
 */
const Silhouette = () => (
  <Svg width={SIDE} height={SIDE} viewBox="0 0 36 36">
    <Path
      d="M18 8a6 6 0 1 1 0 12a6 6 0 0 1 0-12ZM6 36c0-8 5-13 12-13s12 5 12 13Z"
      fill={colors.borderGrayDarker2}
    />
  </Svg>
);

/** Whom to beat, and how many points he has. A touch shows his team. */
export function ExpertBox({ onOpen }: { onOpen: (team: TeamRankState) => void }) {
  const expert = useStanding((view) => view.expert);
  // A failure counts as an answer too: the box then appears with the silhouette, no name and 0
  // points. A new attempt clears the failure, so before any page has loaded the box hides again
  // until the reply.
  const hasAnswer = useStanding((view) => view.isLoaded || !!view.failure);
  const { loginid = '', leaderboardImgUrl, totalScore = 0 } = expert ?? {};
  // The same words are put together again below, where the number is bold. Both have to change
  // together.
  const points = `Points - ${totalScore}`;
  const open = () => {
    // An invisible box still takes touches, so one may come before there is an expert to open.
    if (!expert) return;
    const { teamId, rank, teamName, userId } = expert;
    Taxonomy.queue(EXPERT_TEAM_CLICK, { teamId, rank, totalScore, teamName, username: loginid, userId });
    // The opener takes a team in the form of a row, with its change of rank. The box shows no such
    // change, so the neutral status is passed.
    onOpen({
      data: expert,
      change: Leaderboard.STATUS_ARROW.CHANGE_STATUS_QUO,
      teamType: Contest.TEAM_TYPE.EXPERT_TEAM,
    });
  };
  return (
    <TouchableOpacity role="button" onPress={open} style={[styles.box, !hasAnswer && styles.waiting]}>
      <View {...setTestIdPlatform(TestIds.Leaderboard.bteExpertsImage, 'Expert')} style={styles.portrait}>
        {leaderboardImgUrl ? <Picture uri={leaderboardImgUrl} style={styles.picture} /> : <Silhouette />}
      </View>
      <View style={styles.texts}>
        <CardText id="expert-name" weight="bold" size={13} lines={1} color={colors.textGrayDarker8}>
          {loginid}
        </CardText>
        <CardText
          {...setTestIdPlatform('expert-points', points)}
          size={12}
          lines={1}
          color={colors.textGrayDarker7}
        >
          {'Points - '}
          <CardText weight="bold">{totalScore}</CardText>
        </CardText>
      </View>
      <View {...setTestIdPlatform('expert-team-arrow', 'Open the team')}>
        <Icon name="caret-forward" size={14} color={colors.textBlue} />
      </View>
    </TouchableOpacity>
  );
}

/**
 * The silhouette reads this only when it is drawn, but the styles below read it while the module
 * loads, so it must stand above them.
 */
const SIDE = 36;

const styles = StyleSheet.create({
  box: { maxWidth: 170, flexDirection: 'row', alignItems: 'center', gap: 8 },
  // It keeps its place, so that nothing moves when the expert comes.
  waiting: { opacity: 0 },
  portrait: {
    width: SIDE,
    height: SIDE,
    overflow: 'hidden',
    borderRadius: SIDE / 2,
    backgroundColor: colors.bgBlueLighter1,
  },
  picture: { width: SIDE, height: SIDE },
  texts: { flexShrink: 1, gap: 3 },
});
