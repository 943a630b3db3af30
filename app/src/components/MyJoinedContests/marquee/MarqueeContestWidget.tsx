/*
 * Shows an upcoming match under a heading: its fixture card, at most one contest of it, and a link
 * to the rest. The widget builds the contest actions for that match and passes them to the row,
 * which does the joining and opening. Nothing is fetched here; both records come in as props, and
 * without a contest the card and the link still stand.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Match } from '@/core/constants/Match';
import { Screen } from '@/core/constants/Screen';
import type { ContestRecord } from '@/core/records/contests';
import type { MatchRecord } from '@/core/records/matches';
import { useAppStore } from '@/core/store/hooks';
import { selectIsNewerArm } from '@/core/store/selectors/experiments';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { useContestActions } from '../../Contests/useContestActions';
import { FixtureCard } from '../../Lobby/matchTile/FixtureCard';
import { MarqueeContestRow } from './MarqueeContestRow';

/**
 * Used both as the visible text and for the test id, so the two can't drift apart.
 */
const OTHERS = 'View Other Contests';

/** The match that comes next, one contest of it, and the way to the others. */
export function MarqueeContestWidget({ match, contest }: { match: MatchRecord; contest?: ContestRecord }) {
  const { getState } = useAppStore();
  const { matchId } = match;
  const matchStatusStr = Match.MATCH_STATUS_STRINGS.UPCOMING;
  // The match record says `isJoined` where the contest actions expect `myMatch`, so the value is
  // handed over under that name. The status string is set after the spread and therefore wins over
  // one in the record.
  const actions = useContestActions(matchId, { ...match, myMatch: match.isJoined, matchStatusStr });

  const openOthers = () => {
    Taxonomy.queue(TaxonomyEvents.CONTESTS.T_CONTEST_VIEW_OTHER_CONTESTS);
    // The experiment is looked up at the press, so the arm that holds at that moment decides the
    // page. Either page gets the same `matchId`.
    const page = selectIsNewerArm(getState()) ? Screen.CONTEST_SECTION : Screen.CONTEST_LIST_LOADING;
    NavigationService.navigate(page, { matchId });
  };
  return (
    <View>
      <CardText
        id="join-upcoming-contest-label"
        weight="bold"
        size={14}
        color={colors.textGrayDarker7}
        style={styles.heading}
      >
        JOIN UPCOMING CONTESTS
      </CardText>
      <View style={styles.panel}>
        <FixtureCard match={{ ...match, isMarquee: true }} />
        <View style={styles.offer}>
          {contest ? <MarqueeContestRow data={contest} matchId={matchId} actions={actions} /> : null}
          <TouchableOpacity
            {...setTestIdPlatform('view-other-contests-cta', OTHERS)}
            role="link"
            onPress={openOthers}
            style={styles.others}
          >
            <CardText weight="bold" size={13} color={colors.textBlue}>
              {OTHERS}
            </CardText>
          </TouchableOpacity>
        </View>
      </View>
    </View>
  );
}

/**
 * The hidden overflow of `offer` cuts the row's square corners to the rounded panel.
 */
const styles = StyleSheet.create({
  heading: { marginVertical: 14, textAlign: 'center' },
  panel: {
    paddingHorizontal: 10,
    paddingTop: 10,
    paddingBottom: 14,
    backgroundColor: colors.bgYellowLigher6,
  },
  offer: { overflow: 'hidden', borderRadius: 8, backgroundColor: colors.bgWhite },
  others: { height: 40, alignItems: 'flex-end', justifyContent: 'center', paddingHorizontal: 14 },
});
