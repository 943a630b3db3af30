/*
 * Draws one contest as a tappable row with its prize, winners, entry fee, join button and number
 * of teams. The record handed in is replaced by the store's copy when there is one, and the values
 * below are derived from that choice. The joined count is kept apart, since it moves with socket
 * messages. A tap on the row opens the contest page, while the winners column and the join button
 * hand the contest to the caller's actions.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { DownChevron } from '@/components/Contests/olderCards/ordinary/DownChevron';
import { Contest } from '@/core/constants/Contest';
import { Match } from '@/core/constants/Match';
import { hideProgressBarAndMaxJoinees } from '@/core/helpers/Contest';
import { getContestById } from '@/core/helpers/getContestById';
import { numberCut, prizeInWords } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { FillBar } from '../../Commons/FillBar';
import { LegendMarker } from '../../Commons/LegendMarker';
import { openContestPage } from '../../ContestDetail/openContestPage';
import { fillRatio, isGuaranteed, isPractice } from '../../Contests/contestFacts';
import type { ContestActions } from '../../Contests/contestPlace';
import { DiscountOfferTimer } from '../../Contests/entry/DiscountOfferTimer';
import { EntryFeeLabel } from '../../Contests/entry/EntryFeeLabel';
import { useIsDiscounted } from '../../Contests/entry/useIsDiscounted';
import { MarqueeJoinButton } from './MarqueeJoinButton';
import { useJoinedCount } from './useJoinedCount';

const { JOIN_FROM, FORCE_JOIN } = Contest;
const PALE_TO_ORANGE = ['#ffe9b0', '#f6a04d'] as const;

/**
 * The handlers in `actions` are called only if present: without `openPrizes` or `validateJoin`, a
 * press on that part does nothing.
 */
type MarqueeContestRowProps = { data: ContestRecord; matchId: number; actions: ContestActions };

/** One contest in one row: what it pays, what it costs, and the way in. */
export function MarqueeContestRow({ data, matchId, actions }: MarqueeContestRowProps) {
  // The store itself is taken, not a selected value, because the state is needed only when the row
  // is pressed; reading it then causes no extra renders.
  const { getState } = useAppStore();
  // Once the user has joined it, the lists know more than the offer.
  const contest = useAppSelector(({ contests }) => getContestById(data.contestId, contests.list)) ?? data;
  const configData = useAppSelector(({ root }) => root.configData);
  // The count starts from the record's `joinedTeamCount`, or 0 where that is missing, and then
  // follows the JOIN_COUNTS messages that name this match and this contest.
  const joined = useJoinedCount(contest, matchId);
  const isDiscounted = useIsDiscounted(contest);
  // These come from `contest`, not from `data`, so that the tag, the size and the end of the
  // discount belong to the same record as the fee and the button.
  const { contestId, contestTileTag, maxJoinees, discountEndTime } = contest;
  // One flag governs two places: the "/max" after the joined count and the bar below it. A bar
  // without its maximum would give away the size that the text leaves out.
  const hidesSize = hideProgressBarAndMaxJoinees(contest, configData);
  // For a practice contest the words "Practice Contest" take the place of the prize, and the
  // number of winners is dropped together with its chevron. The "Winners" label stays.
  const isWithoutPrize = isPractice(contest);
  // Both parts are needed: the discount must hold, and the timer needs an end to count down to.
  // The double negation keeps this a boolean, so a missing or zero end time can't slip into the
  // styles or the output.
  const hasTimer = isDiscounted && !!discountEndTime;
  // The row isn't told a status; it opens the page as that of an upcoming match, in line with the
  // status that the surrounding widget gives its actions.
  const matchStatus = Match.MATCH_STATUS.UPCOMING;
  // `label` and `value` are spread into the texts of the columns, so captions and figures look the
  // same in each. `as const` keeps "bold" a literal type instead of a plain string.
  const label = { size: 11, color: colors.textGrayDarker4 } as const;
  const value = { size: 14, weight: 'bold', color: colors.textGrayDarker8 } as const;
  // A touchable is by default one accessible element that swallows its children. Turning that off
  // on the row keeps the winners column and the join button reachable by themselves. Those two
  // also take their own touches, so pressing them doesn't open the contest page as well.
  return (
    <TouchableOpacity
      accessible={false}
      activeOpacity={0.7}
      onPress={() => openContestPage(getState(), { matchId, details: true, matchStatus, contestId })}
      style={styles.row}
    >
      {hasTimer ? <DiscountOfferTimer discountEndTime={discountEndTime} /> : null}
      {contestTileTag ? (
        <View style={styles.tag}>
          <CardText id="contest-tag" weight="bold" size={10} color={colors.textWhite} style={styles.slanted}>
            {contestTileTag.toUpperCase()}
          </CardText>
        </View>
      ) : null}
      <View style={[styles.columns, hasTimer && !contestTileTag && styles.belowTimer]}>
        <View style={styles.column}>
          <CardText {...label}>Total winnings</CardText>
          <CardText id="prize-value" {...value}>
            {isWithoutPrize ? 'Practice Contest' : prizeInWords(contest.totalPrizeAmount)}
          </CardText>
        </View>
        <TouchableOpacity
          {...setTestIdPlatform('winners-cta', numberCut(contest.noOfWinners))}
          role="button"
          hitSlop={8}
          onPress={() => actions.openPrizes?.(contest)}
          style={styles.column}
        >
          <View style={styles.line}>
            <CardText {...label}>Winners</CardText>
            {isGuaranteed(contest) ? <LegendMarker id="guarantee-tag" letter="G" /> : null}
          </View>
          {isWithoutPrize ? null : (
            <View style={styles.line}>
              <CardText {...value}>{numberCut(contest.noOfWinners)}</CardText>
              <DownChevron />
            </View>
          )}
        </TouchableOpacity>
        <View style={styles.entry}>
          <EntryFeeLabel contest={contest} />
          <MarqueeJoinButton
            contest={contest}
            onJoin={() =>
              actions.validateJoin?.(
                matchId,
                contest,
                JOIN_FROM.CONTEST_LIST,
                FORCE_JOIN.FALSE,
                {},
                { isMarquee: true },
              )
            }
          />
        </View>
      </View>
      <CardText id="teams-joined" size={10} color={colors.textGrayDarker4} style={styles.joined}>
        {`Teams joined: ${joined}${hidesSize ? '' : ` /${maxJoinees}`}`}
      </CardText>
      {hidesSize ? null : (
        <FillBar ratio={fillRatio(joined, maxJoinees)} height={4} colors={PALE_TO_ORANGE} />
      )}
    </TouchableOpacity>
  );
}

/**
 * `belowTimer` makes room only when a timer is shown without a tag, as the tag already pushes the
 * columns down. The tabular digits in `joined` have equal widths, so the line doesn't jitter while
 * the count changes.
 */
const styles = StyleSheet.create({
  row: {
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGrayLighter8,
    backgroundColor: colors.bgWhite,
  },
  tag: {
    alignSelf: 'flex-start',
    paddingLeft: 10,
    paddingRight: 14,
    paddingVertical: 3,
    borderBottomRightRadius: 10,
    boxShadow: '2px 1px 0 #b4b6ba',
    backgroundColor: colors.bgRed,
  },
  slanted: { fontStyle: 'italic' },
  columns: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, paddingTop: 10 },
  belowTimer: { paddingTop: 20 },
  column: { flex: 1, gap: 4 },
  line: { minHeight: 16, flexDirection: 'row', alignItems: 'center', gap: 5 },
  entry: { alignItems: 'flex-end', gap: 6 },
  joined: { paddingHorizontal: 12, paddingVertical: 5, textAlign: 'right', fontVariant: ['tabular-nums'] },
});
