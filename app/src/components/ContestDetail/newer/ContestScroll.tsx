/*
 * Lays out one contest as a single scroll: a section at the top, a bar of tabs, and under it
 * either the ranks or the content of the first tab. The exported component keys the page by
 * whether a match status is known. The page then holds the chosen tab and the live leaderboard,
 * and gives the board to everything below through a provider. The scroll reads that board with
 * useStanding, so it has to be rendered inside the provider. A press in the bar goes up through
 * onSelect, and the new tab decides both what is drawn and whether the board counts as shown.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useContestPlace } from '@/components/Contests/contestPlace';
import { BoardRows } from '@/components/Leaderboard/BoardRows';
import { BoardProvider, useStanding } from '@/components/Leaderboard/board';
import { EmptyNote } from '@/components/Leaderboard/table/EmptyNote';
import { emptyText } from '@/components/Leaderboard/table/emptyText';
import { useLiveLeaderboard } from '@/components/Leaderboard/useLiveLeaderboard';
import { Match } from '@/core/constants/Match';
import { base } from '@/ui/theme/DesignTokens';
import type { PageSectionsProps } from '../ContestPage';
import { BoardHead } from './board/BoardHead';
import { StandingRow } from './board/StandingRow';
import { useRowFacts } from './board/useRowFacts';
import { FirstTab } from './FirstTab';
import { PageTabs } from './PageTabs';
import { firstTabTitle, openingTab, type PageTab } from './pageTabs';
import { TopSection } from './TopSection';

type ScrollProps = PageSectionsProps & { tab: PageTab; onSelect: (tab: PageTab) => void };

function Scroll({ contest, params, tab, onSelect }: ScrollProps) {
  const { matchId, match } = useContestPlace();
  const facts = useRowFacts(contest);
  // A match that isn't known gives false here, so it is handled like one that has started.
  const isUpcoming = match?.matchStatus === Match.MATCH_STATUS.UPCOMING;
  // Null until the board has loaded and also from the start of the match on, so the note can only
  // appear before it. A note also takes the head with the column titles out of the bar.
  const empty = useStanding(({ isLoaded, order }) =>
    isUpcoming && isLoaded ? emptyText(contest, !order.length) : null,
  );
  const isOnBoard = tab === 'leaderboard';
  const { contestId } = contest;
  const { sectionData, teamId } = params;
  return (
    <BoardRows
      head={<TopSection contest={contest} params={params} />}
      bar={
        <View style={styles.bar}>
          <PageTabs
            firstTitle={firstTabTitle(contest, isUpcoming)}
            tab={tab}
            onSelect={onSelect}
            about={{ matchId, contestId, sectionData }}
          />
          {isOnBoard && !empty ? <BoardHead contest={contest} /> : null}
        </View>
      }
      instead={
        isOnBoard ? (
          empty && <EmptyNote {...empty} />
        ) : (
          <FirstTab contest={contest} teamId={teamId} isUpcoming={isUpcoming} />
        )
      }
      renderRow={(id) => <StandingRow teamId={id} {...facts} />}
    />
  );
}

function Page(props: PageSectionsProps) {
  const { contest } = props;
  const { match } = useContestPlace();
  const isUpcoming = match?.matchStatus === Match.MATCH_STATUS.UPCOMING;
  // The initialiser runs at mount only: when the match starts, an open page keeps its tab, though
  // firstTabTitle may then be asked for another title.
  const [tab, select] = useState(() => openingTab(contest, isUpcoming));
  // Only isShown changes during the life of the page; it follows the tab.
  const board = useLiveLeaderboard(contest, {
    expert: 'first',
    pairsCutOff: true,
    showsBoosters: true,
    isShown: tab === 'leaderboard',
  });
  return (
    <BoardProvider value={board}>
      <View style={styles.page}>
        <Scroll {...props} tab={tab} onSelect={select} />
      </View>
    </BoardProvider>
  );
}

/** A contest's whole page in one scroll: what it is about goes away at the top, the tabs stay over the ranks. */
export function ContestScroll(props: PageSectionsProps) {
  // From live to completed the key stays 'known' and the chosen tab survives. From no status to
  // any status the key changes, and openingTab is asked again.
  const { match } = useContestPlace();
  // Once the lists know the match, the page is built anew. The end of a match doesn't do that: the user stays
  // where they are.
  return <Page key={match?.matchStatus ? 'known' : 'unknown'} {...props} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: base.light0 },
  bar: { backgroundColor: base.light0 },
});
