/*
 * Sums up a contest in one of two forms, depending on whether the user has a team in it. Without
 * one it is the contest's ordinary card with some padding. With one it is a white block that runs
 * from the contest's tags and figures to the number of joined teams, a button for switching and
 * the winnings of boosters. Both forms are fed from the same contest record, and no state is kept
 * here.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { ContestDetailCard } from '../../ContestDetail/card/ContestDetailCard';
import { StatsBand } from '../../ContestDetail/result/StatsBand';
import { useTeamSwitch } from '../../ContestDetail/useTeamSwitch';
import { isGuaranteed } from '../../Contests/contestFacts';
import { BoosterBanner } from './BoosterBanner';

const SWITCH = 'Switch Team';

/** What kind of contest it is. */
function Strip({ contest }: { contest: ContestRecord }) {
  const { contestTileTag } = contest;
  // Either fact is enough for a strip. With neither, null is returned, because the strip's least
  // height of 26 would otherwise leave an empty band.
  const isSafe = isGuaranteed(contest);
  if (!contestTileTag && !isSafe) return null;
  return (
    <View style={styles.strip}>
      {isSafe ? (
        <View style={styles.guaranteed}>
          <Icon name="checkmark-circle" size={14} color={colors.bgGreenDaker1} />
          <CardText size={11} color={colors.textGrayDarker4}>
            Guaranteed Prize / Winner
          </CardText>
        </View>
      ) : null}
      {contestTileTag ? (
        <CardText weight="medium" size={11} color={colors.textWhite} style={styles.tag}>
          {contestTileTag.toUpperCase()}
        </CardText>
      ) : null}
    </View>
  );
}

/** The contest for who is in: with how many teams, and the way to change one of them. */
function Joined({ contest }: { contest: ContestRecord }) {
  // The button calls this through an arrow function, so that the press event doesn't arrive as its
  // first argument.
  const startSwitch = useTeamSwitch(contest);
  const { contestId, userJoinedTeams } = contest;
  // The count is nested in the outer text so that both flow as one sentence, "Joined with - 2
  // Teams". Its spaces are inside the string because JSX drops those at line breaks. The booster
  // banner needs no condition here, as it returns null by itself when nothing was won.
  return (
    <View style={styles.joined}>
      <Strip contest={contest} />
      <StatsBand contest={contest} />
      <View style={styles.teams}>
        <CardText size={13} color={colors.textGrayDarker4}>
          {'Joined with -'}
          <CardText weight="bold" color={colors.textGrayDarker8}>
            {` ${userJoinedTeams.length} Teams  `}
          </CardText>
        </CardText>
        <TouchableOpacity
          {...setTestIdPlatform(TestIds.Leaderboard.switchTeamClick(contestId), SWITCH)}
          role="button"
          onPress={() => startSwitch()}
          style={styles.button}
        >
          <CardText weight="medium" size={12} color={colors.textBlue}>
            {SWITCH}
          </CardText>
        </TouchableOpacity>
      </View>
      <BoosterBanner contest={contest} />
    </View>
  );
}

/**
 * Choosing between two components, instead of inside one, lets useTeamSwitch run just for who has
 * joined without breaking the rule that hooks mustn't be conditional. When the first team joins,
 * Joined is mounted afresh in place of the card.
 */
export const DetailHead = ({ contest }: { contest: ContestRecord }) =>
  contest.userJoinedTeams.length ? (
    <Joined contest={contest} />
  ) : (
    <View style={styles.card}>
      <ContestDetailCard contest={contest} />
    </View>
  );

/**
 * The tag's automatic left margin pushes it to the right edge, whether or not the guarantee stands
 * before it. Hiding the overflow clips its red background to the rounded corner.
 */
const styles = StyleSheet.create({
  joined: { backgroundColor: colors.bgWhite },
  strip: { minHeight: 26, flexDirection: 'row', alignItems: 'center' },
  guaranteed: { flexDirection: 'row', alignItems: 'center', gap: 5, paddingLeft: 10 },
  tag: {
    marginLeft: 'auto',
    paddingVertical: 4,
    paddingLeft: 14,
    paddingRight: 10,
    borderBottomLeftRadius: 14,
    overflow: 'hidden',
    backgroundColor: colors.bgRed,
  },
  teams: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 10,
  },
  button: {
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.borderBlue,
  },
  card: { padding: 8 },
});
