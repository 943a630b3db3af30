/*
 * Lays out the card of a contest over several matches for a list, its own page or a dialog. The
 * contest passes through useContestNow first, and the result feeds the prize, winners, fee, legend
 * and footer parts as well as the touch handlers. Those handlers go down as callbacks, and the
 * mode decides which parts get one: the frame opens the contest only in a list, and a dialog has
 * no join button, footer or way to the prizes.
 */
import { StyleSheet, View } from 'react-native';
import { LegendTooltip, useLegendTooltip } from '@/components/Commons/LegendTooltip';
import { hideProgressBarAndMaxJoinees } from '@/core/helpers/Contest';
import { numberRounded } from '@/core/helpers/money';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { useContestPlace } from '../../contestPlace';
import { JoinContestButton } from '../../entry/JoinContestButton';
import { useContestNow } from '../../entry/useContestNow';
import { CornerBadge } from '../CornerBadge';
import { FoldedTag } from '../FoldedTag';
import { TileFrame } from '../TileFrame';
import { DiscountStripe } from './DiscountStripe';
import { SuperMegaFee } from './SuperMegaFee';
import { SuperMegaFooter } from './SuperMegaFooter';
import { SuperMegaLegend } from './SuperMegaLegend';
import { SuperMegaPrize } from './SuperMegaPrize';
import { SuperMegaWinners } from './SuperMegaWinners';
import { useSuperMegaTouches } from './useSuperMegaTouches';

const ids = TestIds.SuperMega;
const caption = { size: 10, color: colors.textGrayDarker4 } as const;

type SuperMegaContestCardProps = {
  contest: ContestRecord;
  /** In a dialog the card only tells what there is. */
  mode?: 'list' | 'page' | 'dialog';
};

/** One contest over several matches: each win against the expert in one of them makes it cheaper. */
export function SuperMegaContestCard({ mode = 'list', ...given }: SuperMegaContestCardProps) {
  // All parts below take this contest and not the prop, so the fee, the counts and the handlers
  // speak of the same record.
  const contest = useContestNow(given.contest);
  const isOnPage = mode === 'page';
  // A list is what remains when both flags are false. The dialog drops the head, so the discount
  // stripe that otherwise goes to the corner badge moves to the foot, in place of the team count.
  const isInDialog = mode === 'dialog';
  const { appConfigs } = useContestPlace();
  const touches = useSuperMegaTouches(contest, isOnPage);
  // The card holds one bubble for its whole legend: a marker sets it through explain and
  // LegendTooltip draws it from shown, so the state has to live above both.
  const { shown, explain } = useLegendTooltip();
  const { contestId, contestName, joinedTeamCount, maxJoinees } = contest;
  // A maximum of zero or none is left out before the helper is asked. With maxJoinees 500 and no
  // objection from the helper the line ends in "/500"; with 0 it stops after the joined count.
  const hidesSize = !maxJoinees || hideProgressBarAndMaxJoinees(contest, { zkData: { appConfigs } });
  // One element serves two layouts: under the Entry Fee caption in a dialog, above the join button
  // elsewhere.
  const fee = <SuperMegaFee contest={contest} />;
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
          <SuperMegaPrize contest={contest} />
          <SuperMegaWinners contest={contest} onOpen={isInDialog ? undefined : touches.openPrizes} />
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
              {`Teams Joined: ${numberRounded(joinedTeamCount)}${hidesSize ? '' : `/${maxJoinees}`}`}
            </CardText>
          )}
        </View>
        <LegendTooltip shown={shown} left={8} />
      </TileFrame>
      {isInDialog ? null : <SuperMegaFooter contest={contest} onPress={touches.openStanding} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: 8 },
  flat: { boxShadow: 'none', borderRadius: 0 },
  head: { minHeight: 27, flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 10 },
  corner: { marginLeft: 'auto', flexShrink: 1 },
  middle: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 10, paddingTop: 8 },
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
