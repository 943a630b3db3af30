/*
 * Puts together the contest screen of a match: header, notices, tag bar, list and footer. Tag
 * selection is held here, above both the bar that changes it and the list that is narrowed by it.
 * Side tasks such as analytics, booster offers and missed joins start as hooks at mount, even
 * while the user's own contests are still loading. Once those are there, ContestListPlace wraps
 * the content and gives it the match and its actions.
 */
import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useLayoutEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { MatchHeaderTitle } from '@/components/Commons/matchHeader/MatchHeaderTitle';
import { MatchTopBar } from '@/components/Commons/matchHeader/MatchTopBar';
import { HmsManager } from '@/core/featureData/HmsManager';
import { isDYWMatch } from '@/core/helpers/contest/doubleYourWinnings';
import { getMatchDetailById } from '@/core/helpers/getMatchDetailById';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { afterPaint } from '@/ui/common/afterPaint';
import { HeaderBackButton } from '@/ui/common/HeaderBackButton';
import { ScreenError } from '@/ui/common/ScreenError';
import { TestIds } from '@/ui/testIds/TestIds';
import { colors } from '@/ui/theme/LegacyTheme';
import type { MatchOfContests } from '../contestPlace';
import { PrivateContestEntry } from '../privateContest/PrivateContestEntry';
import { useOpensPrivateContest } from '../privateContest/useOpensPrivateContest';
import { useEndOfJoining } from '../useEndOfJoining';
import { useMissedJoins } from '../useMissedJoins';
import { AllContests } from './AllContests';
import { ContestListPlace } from './ContestListPlace';
import { ContestsFooter } from './ContestsFooter';
import { LeaderboardStrip } from './LeaderboardStrip';
import { ListHeader } from './ListHeader';
import { MatchNotice } from './MatchNotice';
import { FilterTagBar } from './tags/FilterTagBar';
import { useTagSelection } from './tags/useTagSelection';
import { useBoosterOffer } from './useBoosterOffer';
import { useContestsBack } from './useContestsBack';
import { useOwnContests } from './useOwnContests';
import { useScoreJoinCount } from './useScoreJoinCount';
import { useVipContests } from './useVipContests';

/**
 * Shared with ContestListLoadingScreen, which passes its params on unchanged; a new field reaches
 * this screen through there as well.
 */
export type ContestsParams = { matchId: number; showPrivateContestScreen?: boolean };

/**
 * Stands in when the match list has no such match, so the components below can read a match
 * without a null check.
 */
const UNKNOWN: MatchOfContests = { myMatch: false, matchStatusStr: '' };
const { CONTESTS } = TaxonomyEvents;

/**
 * The user type is 1 for a VIP and 2 for anyone else, so a flag that is still undefined is
 * reported as 2.
 */
function reportLoaded(matchId: number, allContestLbId: number | null, usrVip: boolean | undefined) {
  Taxonomy.queue(CONTESTS.T_CONTESTS_SCREEN_LOADED_SECONDARY, { matchId });
  Taxonomy.queue(CONTESTS.T_CONTESTS_SCREEN_LOADED, { matchId, allContestLbId, userType: usrVip ? 1 : 2 });
  Taxonomy.queue(CONTESTS.T_CONTESTS_SCREEN_LOADED_LEADERBOARD, { matchId, allContestLbId });
}

type ContestsScreenProps = StaticScreenProps<ContestsParams> & { hasNewerCards?: boolean };

/** All contests of one upcoming match. */
export function ContestsScreen({ route, hasNewerCards }: ContestsScreenProps) {
  const { matchId, showPrivateContestScreen } = route.params;
  const store = useAppStore();
  const navigation = useNavigation();
  // The initialiser runs once, so the match is a snapshot from the first render. Later changes in
  // the store's match list, or another matchId in the same mounted screen, don't reach it.
  const [match] = useState(() => getMatchDetailById(matchId, store.getState().match.list) ?? UNKNOWN);
  const tags = useTagSelection(matchId);
  const goBack = useContestsBack(matchId);
  const { isLoading, error, retry } = useOwnContests(matchId);

  // A layout effect sets the header before the screen is painted, so the default title and back
  // button don't flash up first. It runs again when goBack changes, or the button would keep
  // calling the old one.
  useLayoutEffect(() => {
    const testid = [TestIds.Contests.contestsHeader, TestIds.Contests.matchStatus];
    navigation.setOptions({
      headerTitle: () => <MatchHeaderTitle header="Contests" testid={testid} state={route} />,
      headerLeft: () => <HeaderBackButton onClickHandler={goBack} />,
    });
  }, [navigation, route, goBack]);

  // The empty list means once per mount. The values are read from the store at that moment and
  // kept through the wait for the paint, so the report doesn't follow later changes.
  useEffect(() => {
    const { lbDetails, usrVip } = store.getState().contests.list;
    // The report goes through every contest, so the tiles come first.
    void afterPaint().then(() => reportLoaded(matchId, lbDetails?.lbId ?? null, usrVip));
    void HmsManager.getAllHMSData();
  }, []);
  useScoreJoinCount();
  // These hooks stand above the early return below on purpose: React needs the same hooks in the
  // same order at each render, whether loading or not.
  useVipContests(!hasNewerCards);
  useBoosterOffer();
  useOpensPrivateContest(matchId, showPrivateContestScreen);
  useMissedJoins(matchId);
  useEndOfJoining(matchId);

  // An error wins over the spinner, even if loading is still on. The list and the footer aren't
  // mounted until both are out of the way, so their own effects start only then.
  if (isLoading || error !== null) {
    return (
      <View style={styles.screen}>
        <MatchTopBar matchId={matchId} />
        {error === null ? (
          <ActivityIndicator size="large" color={colors.ActivityIndicatorcolor} style={styles.ground} />
        ) : (
          <ScreenError errorMessage={error} onPress={retry} />
        )}
      </View>
    );
  }
  // Newer cards decide first: such a match gets plain white even when it is a doubled one. The
  // shading is seen only with older cards.
  const shaded = isDYWMatch(match) ? FROM_WHITE : EVEN;
  const ground = hasNewerCards ? WHITE : shaded;
  return (
    <ContestListPlace matchId={matchId} match={match} hasNewerCards={hasNewerCards}>
      <View style={styles.screen}>
        <MatchNotice match={match} />
        <MatchTopBar matchId={matchId} />
        <LeaderboardStrip />
        <LinearGradient colors={ground} style={styles.ground}>
          <FilterTagBar selection={tags}>
            <PrivateContestEntry matchId={matchId} />
          </FilterTagBar>
          <ListHeader />
          <AllContests selectedTags={tags.selected} />
        </LinearGradient>
        <ContestsFooter matchId={matchId} match={match} />
      </View>
    </ContestListPlace>
  );
}

/**
 * A gradient needs at least two colours, so an even ground names the same one twice. That way one
 * LinearGradient serves the three cases and the tree below keeps its shape.
 */
const EVEN = [colors.bgGrayLighter7, colors.bgGrayLighter7] as const;
const WHITE = [colors.bgWhite, colors.bgWhite] as const;
const FROM_WHITE = [colors.bgWhite, colors.bgGrayLighter7] as const;

const styles = StyleSheet.create({ screen: { flex: 1 }, ground: { flex: 1 } });

/**
 * The same screen under a component of its own, so that a navigator, which passes just the route,
 * can show it with newer cards.
 */
export const ContestsScreenOldListViewNewTiles = (props: StaticScreenProps<ContestsParams>) => (
  <ContestsScreen {...props} hasNewerCards />
);
