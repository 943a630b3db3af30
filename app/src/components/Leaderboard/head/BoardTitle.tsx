/*
 * Draws the bar above a list of teams: a podium icon and the title on the left, then a people
 * icon, the number of joined teams and whatever the caller adds as children. The number comes from
 * the contest record and not from the rows that are loaded, so it doesn't grow while the user
 * scrolls.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { numberCut } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { Icon } from '@/ui/icons/Icon';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';

type BoardTitleProps = {
  contest: ContestRecord;
  titleId?: string;
  /**
   * Without it the id is built from the contest's id, which keeps the counts of several contests
   * apart.
   */
  countId?: string;
  /** What more there is to get. */
  children?: ReactNode;
};

/** What the list is, and how many teams are in it. */
export function BoardTitle({ contest, titleId = 'lb-header', countId, children }: BoardTitleProps) {
  return (
    <View style={styles.bar}>
      <View {...setTestIdPlatform('lb-header-icon', 'Leaderboard')}>
        <Icon name="podium" size={18} color={colors.textGrayDarker7} />
      </View>
      <CardText id={titleId} size={13} weight="bold" color={colors.textGrayDarker8} style={styles.title}>
        LEADERBOARD
      </CardText>
      <View {...setTestIdPlatform('users-header-icon', 'Teams joined')}>
        <Icon name="people" size={18} color={colors.textGrayDarker4} />
      </View>
      <CardText
        id={countId ?? TestIds.Leaderboard.bteTotalJoined(contest.contestId)}
        size={13}
        weight="bold"
        color={colors.textGrayDarker8}
      >
        {numberCut(contest.joinedTeamCount)}
      </CardText>
      {children}
    </View>
  );
}

/**
 * The title takes all the free width, and that pushes the count and the children to the right end.
 */
const styles = StyleSheet.create({
  bar: { height: 38, flexDirection: 'row', alignItems: 'center', gap: 7, paddingHorizontal: 10 },
  title: { flex: 1 },
});
