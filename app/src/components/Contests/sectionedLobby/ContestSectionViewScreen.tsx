/*
 * Loads a match's contests in sections and draws them under a bar with sort, filter and create
 * controls. Sorting and filtering don't change the sections here; both lead to the list screen,
 * the order as route parameters and the filter by way of the store. Loading, failure and loss of
 * the contests are settled before anything else is drawn, and they share one reload. The exported
 * screen keys the lobby by match id, so a change of match mounts it anew, with fresh state and
 * with the cleanup of the old one run.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { MatchTopBar } from '@/components/Commons/matchHeader/MatchTopBar';
import { clearSelectedFilters } from '@/core/actions/contestFilterActions';
import { SORT_DIR } from '@/core/constants/Contest';
import { EE } from '@/core/constants/EE';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectContestRevampArm } from '@/core/store/selectors/experiments';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { ScreenError } from '@/ui/common/ScreenError';
import { colors } from '@/ui/theme/LegacyTheme';
import { ContestsFooter } from '../flatList/ContestsFooter';
import type { ContestsParams } from '../flatList/ContestsScreen';
import { LeaderboardStrip } from '../flatList/LeaderboardStrip';
import { MatchNotice } from '../flatList/MatchNotice';
import { useContestsBack } from '../flatList/useContestsBack';
import { useOpensPrivateContest } from '../privateContest/useOpensPrivateContest';
import { useEndOfJoining } from '../useEndOfJoining';
import { useMissedJoins } from '../useMissedJoins';
import { ContestFilterOverlay } from './ContestFilterOverlay';
import { ContestSectionView } from './ContestSectionView';
import { CreateContestLink } from './CreateContestLink';
import { FilterSec } from './FilterSec';
import { SectionedPlace } from './SectionedPlace';
import { useLostContests } from './useLostContests';
import { useMatchOfScreen } from './useMatchOfScreen';
import { useSections } from './useSections';

/**
 * Only these two of the flat list's parameters are read here.
 */
export type ContestSectionParams = Pick<ContestsParams, 'matchId' | 'showPrivateContestScreen'>;

type ContestSectionProps = StaticScreenProps<ContestSectionParams>;

/** A match's contests in sections. One arm of the experiment adds what the flat list has around them. */
function SectionedLobby({ route }: ContestSectionProps) {
  const { matchId, showPrivateContestScreen } = route.params;
  const goBack = useContestsBack(matchId);
  const match = useMatchOfScreen({ route, header: 'Contests', testid: ['contests', 'match-status'], goBack });
  const dispatch = useAppDispatch();
  // Gates four pieces at once: the notice, the top bar and the leaderboard strip above the
  // sections, and the footer below them.
  const isFull = useAppSelector((state) => selectContestRevampArm(state) === EE.CRE_AB.PATH_C);
  const { isLoading, error, sections, reload } = useSections(matchId);
  // The loss check gets the loading state and the error as well as the reload, so it can take the
  // running request into account.
  const isLost = useLostContests(matchId, { isLoading, error }, reload);
  const [isFiltering, setFiltering] = useState(false);
  useOpensPrivateContest(matchId, showPrivateContestScreen);
  useMissedJoins(matchId);
  useEndOfJoining(matchId);
  // What was chosen here and not applied would narrow another match's lists.
  useEffect(() => () => void dispatch(clearSelectedFilters()), []);

  // Loading is asked before the error, so a retry shows the spinner even if the old error is still
  // set.
  if (isLoading || isLost) {
    return <ActivityIndicator size="large" color={colors.textRedDarker8} style={styles.wait} />;
  }
  if (error !== null) return <ScreenError errorMessage={error} onPress={reload} />;
  // The bar gets no sorting and no selection, so both sort buttons show the neutral sign and the
  // filter has no dot. A press on one opens the list with that column, descending and without a
  // sectionId, which means all contests of the match and not one section.
  return (
    <SectionedPlace matchId={matchId} match={match}>
      <View style={styles.screen}>
        {isFull ? (
          <>
            <MatchNotice match={match} />
            <MatchTopBar matchId={matchId} />
            <LeaderboardStrip />
          </>
        ) : null}
        <FilterSec
          matchId={matchId}
          onSort={(sortBy) =>
            NavigationService.navigate('ContestListViewV2', {
              matchId,
              SORT_BY: sortBy,
              SORT_DIR: SORT_DIR.DESC,
            })
          }
          onFilter={() => setFiltering(true)}
        >
          <CreateContestLink matchId={matchId} />
        </FilterSec>
        <ContestSectionView sections={sections} />
        {isFull ? <ContestsFooter matchId={matchId} match={match} isSectioned /> : null}
      </View>
      {isFiltering ? (
        <ContestFilterOverlay
          matchId={matchId}
          onClose={() => setFiltering(false)}
          onClearFilter={() => dispatch(clearSelectedFilters())}
          onApplyFilter={() => {
            // Closed before leaving, as the lobby can stay mounted below the list and would
            // otherwise show the overlay again on return.
            setFiltering(false);
            // The filter isn't a parameter: it stays in the store, where the list screen reads it.
            // It must therefore not be cleared here, as the list does that when it unmounts.
            NavigationService.navigate('ContestListViewV2', { matchId, sectionId: null });
          }}
        />
      ) : null}
    </SectionedPlace>
  );
}

/** A link or an invitation can lead from one match's lobby to another's, which is the same route. */
export const ContestSectionViewScreen = ({ route }: ContestSectionProps) => (
  <SectionedLobby key={route.params.matchId} route={route} />
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgWhite },
  wait: { flex: 1 },
});
