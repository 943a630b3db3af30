/*
 * Draws the card of a super mega contest in three forms: a touchable tile in a list, a flat head
 * on the contest's page, and a still summary in a dialog. The mode decides which parts render and
 * which of them answer a touch, while `useSuperMegaTouches` supplies the handlers. First prize,
 * winners and fee appear in all three forms. The legend and its tooltip work together through
 * `useLegendTooltip`: the legend calls `explain`, and the tooltip draws what is `shown`.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { hideProgressBarAndMaxJoinees } from '@/core/helpers/Contest';
import { formatMoneyInString, numberWithCommas } from '@/core/helpers/contest/money';
import { calculateFirstPrizeForSuperMegaContest } from '@/core/helpers/contest/prizes';
import { formatNumber } from '@/core/helpers/MatchCenter';
import type { ContestRecord } from '@/core/records/contests';
import { setTestIdPlatform } from '@/ui/testIds/TestIdHelper';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { LegendTooltip, useLegendTooltip } from '../../../Commons/LegendTooltip';
import { DownChevron } from '../../contestCard/DownChevron';
import { useContestPlace } from '../../contestPlace';
import { JoinContestButton } from '../../entry/JoinContestButton';
import { CornerBadge } from '../CornerBadge';
import { FoldedTag } from '../FoldedTag';
import { TileFrame } from '../TileFrame';
import { DiscountStripe } from './DiscountStripe';
import { SuperMegaFee } from './SuperMegaFee';
import { SuperMegaFooter } from './SuperMegaFooter';
import { SuperMegaLegend } from './SuperMegaLegend';
import { useSuperMegaTouches } from './useSuperMegaTouches';

const ids = TestIds.SuperMega;
const caption = { size: 10, color: colors.textGrayDarker4 } as const;

/**
 * The first prize isn't a field of the contest but is calculated from it, whereas the total is
 * read directly. Only the total is formatted with the short suffix.
 */
function Prize({ contest }: { contest: ContestRecord }) {
  const { contestId, totalPrizeAmount } = contest;
  const first = formatMoneyInString(calculateFirstPrizeForSuperMegaContest(contest));
  return (
    <View style={styles.prize}>
      <CardText id={`sm-first-prize-header-${contestId}`} {...caption}>
        FIRST PRIZE
      </CardText>
      <CardText id={ids.smFirstWinnerAmount(contestId)} size={18} color={colors.textGrayDarker9} lines={1}>
        {'₹ '}
        <CardText weight="bold">{first}</CardText>
      </CardText>
      <CardText id={ids.smTotalPrizePool(contestId)} {...caption}>
        {`Total Prize ₹ ${formatMoneyInString(totalPrizeAmount, { shortSuffix: true })}`}
      </CardText>
    </View>
  );
}

/**
 * Without `onOpen` the count is plain text under a caption; with it the count becomes a button
 * with a chevron.
 */
function Winners({ contest, onOpen }: { contest: ContestRecord; onOpen?: () => void }) {
  const { contestId, noOfWinners } = contest;
  const count = formatNumber(noOfWinners);
  const id = ids.smPrizeStructureTotalWinners(contestId);
  // Both forms spread these props, so the count keeps the same test id and look whether or not it
  // can be touched.
  const number = { id, weight: 'medium', size: 12, color: colors.textGrayDarker6 } as const;
  if (!onOpen) {
    return (
      <View style={styles.figure}>
        <CardText {...caption}>Winners</CardText>
        <CardText {...number}>{count}</CardText>
      </View>
    );
  }
  return (
    <TouchableOpacity
      {...setTestIdPlatform(ids.smGoToPrizeStructure(contestId))}
      role="button"
      hitSlop={6}
      onPress={onOpen}
      style={styles.winners}
    >
      <CardText {...number}>{`Winners : ${count}`}</CardText>
      <DownChevron />
    </TouchableOpacity>
  );
}

/**
 * `mode` falls back to `list`, so tiles that pass only a contest get the touchable form.
 */
type SuperMegaContestCardProps = {
  contest: ContestRecord;
  /** In a dialog the card only tells what there is. */
  mode?: 'list' | 'page' | 'dialog';
};

/** One contest over several matches: each win against the expert in one of them makes it cheaper. */
export function SuperMegaContestCard({ contest, mode = 'list' }: SuperMegaContestCardProps) {
  const isOnPage = mode === 'page';
  const isInDialog = mode === 'dialog';
  const { appConfigs } = useContestPlace();
  // The hook also needs to know whether the card is on the page; it runs in every mode, though a
  // dialog passes none of its handlers on.
  const touches = useSuperMegaTouches(contest, isOnPage);
  const { shown, explain } = useLegendTooltip();
  const { contestId, contestName, joinedTeamCount, maxJoinees } = contest;
  // The size is left out when `maxJoinees` is missing or 0, or when the helper says so. The helper
  // takes its configuration in the shape of the store, so `appConfigs` from the place is wrapped
  // in `zkData` for it.
  const hidesSize = !maxJoinees || hideProgressBarAndMaxJoinees(contest, { zkData: { appConfigs } });
  // Built once because two layouts use it: under a caption in the dialog, above the join button
  // elsewhere.
  const fee = <SuperMegaFee contest={contest} />;
  // Only the list passes `openContest` to the frame; elsewhere the frame is disabled, but the
  // buttons inside it still answer. In the list a touch on the winners or the join button goes to
  // that inner button and doesn't open the contest as well. The footer lies outside the frame and
  // so has a touch of its own. On the page an empty view takes the legend's place, because
  // `space-between` would otherwise move the team count to the left. With 12 teams and
  // `maxJoinees` 50 that count reads "Teams Joined: 12/50", or "Teams Joined: 12" when the size is
  // hidden.
  return (
    <View>
      <TileFrame
        id={TestIds.Contests.newContestCard(contestId)}
        onPress={mode === 'list' ? touches.openContest : undefined}
        style={[styles.card, mode !== 'list' && styles.flat]}
      >
        {isInDialog ? null : (
          <View style={styles.head}>
            <FoldedTag id={ids.smContestName(contestId)} text={contestName} tone="dark" />
            <View style={styles.corner}>
              <CornerBadge
                contest={contest}
                isOnPage={isOnPage}
                otherwise={<DiscountStripe contest={contest} />}
              />
            </View>
          </View>
        )}
        <View style={styles.middle}>
          <Prize contest={contest} />
          <Winners contest={contest} onOpen={isInDialog ? undefined : touches.openPrizes} />
          {isInDialog ? (
            <View style={[styles.figure, styles.atEnd]}>
              <CardText id="sm-entry-fee-label" {...caption}>
                Entry Fee
              </CardText>
              {fee}
            </View>
          ) : (
            <View style={styles.entry}>
              {fee}
              <JoinContestButton contest={contest} onJoin={touches.join} />
            </View>
          )}
        </View>
        <View style={styles.foot}>
          {isOnPage ? <View /> : <SuperMegaLegend contest={contest} explain={explain} />}
          {isInDialog ? (
            <DiscountStripe contest={contest} />
          ) : (
            <CardText id={ids.smTeamsJoinedCount(contestId)} {...caption}>
              {`Teams Joined: ${numberWithCommas(joinedTeamCount)}${hidesSize ? '' : `/${maxJoinees}`}`}
            </CardText>
          )}
        </View>
        <LegendTooltip shown={shown} left={8} />
      </TileFrame>
      {isInDialog ? null : <SuperMegaFooter contest={contest} onPress={touches.openStanding} />}
    </View>
  );
}

/**
 * `flat` comes after `card` in the frame's style list and takes away the shadow and the rounding,
 * so the card joins what surrounds it. The automatic left margin of `corner` pushes the badge to
 * the right edge, and `flexShrink` lets it give way to a long contest name. `prize` takes the
 * width that the winners and the entry leave free.
 */
const styles = StyleSheet.create({
  card: { paddingBottom: 8 },
  flat: { boxShadow: 'none', borderRadius: 0 },
  head: { minHeight: 27, flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 10 },
  corner: { marginLeft: 'auto', flexShrink: 1 },
  middle: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 10, paddingTop: 8 },
  prize: { flex: 1, gap: 2 },
  winners: {
    height: 25.5,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.borderGrayLighter5,
  },
  figure: { alignItems: 'center', gap: 4 },
  atEnd: { alignItems: 'flex-end' },
  entry: { alignItems: 'flex-end', gap: 6 },
  foot: {
    minHeight: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 10,
    paddingHorizontal: 10,
  },
});
