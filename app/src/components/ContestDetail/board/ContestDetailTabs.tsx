/*
 * Puts the prizes and the leaderboard of a contest on two tabs. The selected index is kept here,
 * and IconTabView reports a choice through turnTo, which stores it and queues an analytics event
 * with the match and the contest.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { TestIds } from '@/ui/testIds/TestIds';
import { IconTabView } from '../../Commons/IconTabView';
import { isPractice } from '../../Contests/contestFacts';
import { useContestPlace } from '../../Contests/contestPlace';
import { PrizePage } from './PrizePage';
import { RisingLeaderboard } from './RisingLeaderboard';

const { T_CONTEST_DETAIL_PRIZE_TAB_CLICK, T_CONTEST_DETAIL_LEADERBOARD_TAB_CLICK } = TaxonomyEvents.CONTESTS;
const { newContestTab } = TestIds.Contests;

/**
 * These two numbers are positions in the tabs array below, so its order has to agree with them.
 */
const PRIZES = 0;
const LEADERBOARD = 1;

/** What can be won, and who else is in. A contest for practice has nothing to win. */
export function ContestDetailTabs({ contest }: { contest: ContestRecord }) {
  const { matchId } = useContestPlace();
  // The starting tab is read on the first render only; a later change of contest does not move the
  // selection. No event is queued for it, since turnTo has not run.
  const [selected, select] = useState(isPractice(contest) ? LEADERBOARD : PRIZES);
  const { contestId } = contest;
  const turnTo = (index: number) => {
    select(index);
    // Whatever is not PRIZES is reported as the leaderboard, so a third tab would need a case of
    // its own.
    const event =
      index === PRIZES ? T_CONTEST_DETAIL_PRIZE_TAB_CLICK : T_CONTEST_DETAIL_LEADERBOARD_TAB_CLICK;
    Taxonomy.queue(event, { matchId, contestId });
  };
  // The leaderboard and the empty View share a key but differ in type, so React unmounts the one
  // when it mounts the other.
  return (
    <IconTabView
      selected={selected}
      onSelect={turnTo}
      tabs={[
        {
          title: 'PRIZE BREAK-UP',
          icon: 'trophy',
          id: 'prize-tab',
          titleId: newContestTab('PRIZE BREAK-UP'),
          page: <PrizePage key="prizes" contest={contest} />,
        },
        {
          title: 'LEADERBOARD',
          icon: 'podium',
          id: 'leaderboard-tab',
          titleId: newContestTab('LEADERBOARD'),
          // It begins anew each time the user comes to it.
          page:
            selected === LEADERBOARD ? (
              <RisingLeaderboard key="leaderboard" contest={contest} />
            ) : (
              <View key="leaderboard" />
            ),
        },
      ]}
    />
  );
}
