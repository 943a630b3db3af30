/*
 * Draws what stands between the tabs and the ranks: the count of joined teams, the download, the
 * column titles and a spinner for further rows. The titles use the same column measures as the
 * leaderboard's rows and change with the match status, so they have to be kept in step with what a
 * row shows. The spinner listens to the board by itself, while the rest depends on the contest and
 * the match.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LegendTooltip, useLegendTooltip } from '@/components/Commons/LegendTooltip';
import { useContestPlace } from '@/components/Contests/contestPlace';
import { useStanding } from '@/components/Leaderboard/board';
import { BUTTON_COLUMN, COLUMNS } from '@/components/Leaderboard/row/columns';
import { Config } from '@/core/constants/Config';
import { Contest } from '@/core/constants/Contest';
import { Match } from '@/core/constants/Match';
import { numberCut } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';
import { DownloadArea } from './DownloadArea';

/**
 * Shown in the tooltip when the download is pressed before the match.
 */
const TOO_EARLY = 'You can download teams once the match is live or complete';
/**
 * Spread into each column title; as const keeps the size a literal type instead of widening it to
 * number.
 */
const title = { size: 11, color: base.dark450 } as const;

/** More rows are on their way. It lies over those that are there, so that none of them moves. */
function Waiting() {
  // The flag is read in this small component and not in the head, so that loading more rows
  // needn't concern the count and the titles.
  const isLoadingMore = useStanding((view) => view.isLoadingMore);
  return isLoadingMore ? (
    <View style={styles.waiting}>
      <ActivityIndicator size="large" color={colors.textRedDarker8} />
    </View>
  ) : null;
}

/** How many teams there are, the way to all of them in one file, and the titles of the columns. */
export function BoardHead({ contest }: { contest: ContestRecord }) {
  const { match } = useContestPlace();
  // The tooltip's state lives here because the tooltip is drawn beside the download icon, not
  // within it. DownloadArea only receives the handler that explain makes for the text.
  const { shown, explain } = useLegendTooltip({ toggles: true, time: Config.TOOLTIP_TIMEOUT });
  // Contests of any other category show no download at all, not even the icon with the
  // explanation.
  const hasFile = contest.contestCategoryType === Contest.CONTEST_CATEGORY.NORMAL;
  // An unknown match counts as having points. StandingRow decides between points and the switch
  // button by the same comparison; if only one of them changes, the title no longer fits its
  // column.
  const hasPoints = match?.matchStatus !== Match.MATCH_STATUS.UPCOMING;
  return (
    <View>
      <View style={styles.line}>
        <CardText id="teams-joined" size={12} color={base.dark200}>
          {`Teams Joined : ${numberCut(contest.joinedTeamCount)}`}
        </CardText>
        {hasFile ? <DownloadArea contest={contest} onEarly={explain(TOO_EARLY)} /> : null}
        <LegendTooltip shown={shown} isAtRight />
      </View>
      <View style={styles.titles}>
        <CardText {...title} style={[styles.rank, styles.centred]}>
          Rank
        </CardText>
        <CardText {...title} style={styles.team}>
          Team
        </CardText>
        {hasPoints ? (
          <CardText {...title} style={[styles.points, styles.centred]}>
            Points
          </CardText>
        ) : (
          <View style={styles.button} />
        )}
      </View>
      <Waiting />
    </View>
  );
}

/**
 * The spinner is positioned absolutely at 100% from the top, so it begins where the head ends and
 * takes no room. Without pointerEvents 'none' it would catch the touches meant for the rows
 * beneath it.
 */
const styles = StyleSheet.create({
  line: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 14,
  },
  // The rank's title stands over the number, behind the room for its mark.
  titles: {
    height: 26,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 24,
    borderBottomWidth: 1,
    borderColor: base.dark900,
    backgroundColor: base.light960,
  },
  centred: { textAlign: 'center' },
  rank: { flex: COLUMNS.rank },
  team: { flex: COLUMNS.team },
  points: { flex: COLUMNS.points },
  button: { width: BUTTON_COLUMN },
  waiting: {
    position: 'absolute',
    top: '100%',
    alignSelf: 'center',
    margin: 8,
    padding: 6,
    borderRadius: 30,
    backgroundColor: base.lightAlpha9,
    pointerEvents: 'none',
  },
});
