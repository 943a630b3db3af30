/*
 * Puts a caption over the text that joinedText makes of the contest, so the introduction and the
 * reward step show the number of teams in the same form.
 */
import { View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { joinedText } from '../../contestFacts';

export const TeamsJoined = ({ contest }: { contest: ContestRecord }) => (
  <View style={{ gap: 2 }}>
    <CardText size={9} color={colors.textGrayDarker4}>
      Teams Joined
    </CardText>
    <CardText
      id={TestIds.Contests.btsJoinedTeamCount(contest.contestId)}
      weight="medium"
      size={11}
      color={colors.textGrayDarker7}
    >
      {joinedText(contest)}
    </CardText>
  </View>
);
