/*
 * Lays out two tabs for a contest played against a target score: the user's own teams, and the
 * leaderboard. The match status decides what the first tab is. Before the start it lists the teams
 * and lets them be switched; afterwards it shows the performance of the team given by teamId, with
 * the contest's result and a share row above the tabs. The selected index is held here, and
 * changes through turnTo, which reports the tap first.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Match } from '@/core/constants/Match';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { colors } from '@/ui/theme/LegacyTheme';
import { IconTabView } from '../../Commons/IconTabView';
import { useContestPlace } from '../../Contests/contestPlace';
import { ContestShareRow } from '../../Contests/share/ContestShareLinkRow';
import { RisingLeaderboard } from '../board/RisingLeaderboard';
import { BTSLeaderboardContestDetail } from '../result/BTSLeaderboardContestDetail';
import { BTSPerformanceView } from './BTSPerformanceView';
import { YourInformation } from './YourInformation';

const { CLICK_ON_YOUR_INFORMATION, CLICK_ON_YOUR_PERFORMANCE, CLICK_ON_LEADERBOARD_BTE } = TaxonomyEvents.BTS;

/** Each of the user's teams against its own mark, and everybody against each other. */
export function BTSLeaderboardTable({ contest, teamId }: { contest: ContestRecord; teamId?: number }) {
  const { matchId, match } = useContestPlace();
  // While the match is unknown this is false, so the page is then laid out as for a match that has
  // begun.
  const isUpcoming = match?.matchStatus === Match.MATCH_STATUS.UPCOMING;
  // Once the match has begun, the first tab is empty for a user who hasn't joined.
  const [selected, select] = useState(isUpcoming || teamId ? 0 : 1);
  // The status and teamId set only the first value of selected. If the match begins while the page
  // is open, the user stays on the same tab, though its title, icon and page change.
  const turnTo = (index: number) => {
    const ownTab = isUpcoming ? CLICK_ON_YOUR_INFORMATION : CLICK_ON_YOUR_PERFORMANCE;
    // Index 0 is the user's own tab, which has one event before the start and another after it;
    // index 1 is the leaderboard.
    Taxonomy.queue(index ? CLICK_ON_LEADERBOARD_BTE : ownTab, { matchId, contestData: { ...contest } });
    select(index);
  };
  // The leaderboard element exists only while its tab is selected; otherwise an empty View holds
  // its place, and going back to the first tab drops it.
  return (
    <View style={styles.card}>
      {isUpcoming ? null : (
        <>
          <BTSLeaderboardContestDetail contest={contest} teamId={teamId} />
          <ContestShareRow contest={contest} matchId={matchId} />
        </>
      )}
      <IconTabView
        selected={selected}
        onSelect={turnTo}
        color={colors.textRedDarker5}
        underline={4}
        tabs={[
          {
            title: isUpcoming ? 'Your Information' : 'Your Performance',
            icon: isUpcoming ? 'reader' : 'trending-up',
            titleId: 'tab-1',
            page: isUpcoming ? (
              <YourInformation key="own" contest={contest} />
            ) : (
              <BTSPerformanceView key="own" contest={contest} teamId={teamId} />
            ),
          },
          {
            title: 'Leaderboard',
            icon: 'podium',
            titleId: 'tab-2',
            page: selected ? (
              <RisingLeaderboard key="leaderboard" contest={contest} />
            ) : (
              <View key="leaderboard" />
            ),
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ card: { flex: 1, backgroundColor: colors.bgWhite } });
