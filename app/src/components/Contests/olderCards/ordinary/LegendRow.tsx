/*
 * Draws the foot of a contest card: small marks at the left, the number of joined teams at the
 * right and a fill bar beneath. LegendRow decides by mode and by hideProgressBarAndMaxJoinees what
 * is shown. Marks, drawn in list mode only, picks its marks from the contest and the shared
 * contest place, and leaves the booster coins to Boosters. The explain function comes from the
 * caller and is passed down; it is called while rendering, and what it returns becomes a mark's
 * onPress.
 */
import { StyleSheet, View } from 'react-native';
import { FillBar } from '@/components/Commons/FillBar';
import { GuaranteeHand } from '@/components/Commons/GuaranteeHand';
import { LegendMarker } from '@/components/Commons/LegendMarker';
import type { useLegendTooltip } from '@/components/Commons/LegendTooltip';
import { Contest } from '@/core/constants/Contest';
import { hideProgressBarAndMaxJoinees } from '@/core/helpers/Contest';
import { tooltipMessageDecider } from '@/core/helpers/contest/tooltips';
import type { ContestRecord } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import {
  fillRatio,
  isEnhancedPrize,
  isGuaranteed,
  isPractice,
  isUltimatelyGuaranteed,
  joinedText,
} from '../../contestFacts';
import { useContestPlace } from '../../contestPlace';
import type { CardMode } from './cardMode';

const { TOOLTIPS } = Contest;
/**
 * Coins drawn one by one before the rest is summed up as a number.
 */
const MOST_COINS = 3;

/**
 * The type of explain is taken from the tooltip hook itself, so the two cannot drift apart; the
 * hook is imported as a type only and is not run here.
 */
type MarksProps = { contest: ContestRecord; explain: ReturnType<typeof useLegendTooltip>['explain'] };

/**
 * The divider is drawn even for an empty list, which is why Marks checks the length first. The
 * position of a coin picks its tooltip message, so the slice has to start at the first booster for
 * the index to fit boosterDetails.
 */
function Boosters({ contest, explain }: MarksProps) {
  const boosters = contest.displayAttributes?.boosterDetails ?? [];
  // With five boosters this is 5 - 3 = 2: three coins and a "+2" that has no tooltip. With three
  // or fewer it is zero or negative, and no such mark follows.
  const others = boosters.length - MOST_COINS;
  return (
    <>
      <View style={styles.divider} />
      {boosters.slice(0, MOST_COINS).map(({ perkId, iconUrl }, position) => (
        <LegendMarker
          key={perkId}
          id={TestIds.LoyaltyPoints.contestCardBoosterCoin(perkId)}
          onPress={explain(tooltipMessageDecider(TOOLTIPS.BOOSTERS, contest, position))}
        >
          <Picture uri={iconUrl} contentFit="contain" style={styles.coin} />
        </LegendMarker>
      ))}
      {others > 0 ? (
        <LegendMarker id={TestIds.LoyaltyPoints.contestCardBoosterPlusInfo(others)} letter={`+${others}`} />
      ) : null}
    </>
  );
}

/**
 * The order of the marks is the order on screen. A dyw contest spells out its team limit and needs
 * a divider only if a leaderboard or guarantee mark follows; other contests get the letter M or S
 * instead.
 */
function Marks({ contest, explain }: MarksProps) {
  const { isLBOnAllContests, lbDetails, offersBoosters } = useContestPlace();
  const { contestId, multiTeamJoinAllowed, maxJoinTeamCount = 1, displayAttributes, isPrivate } = contest;
  // Practice and private contests do not count, whatever leaderboard is near. For the others one
  // source is enough: the flag for all contests, their own lbDetails or those of the place. The
  // mark stays in a list where isLBOnAllContests is set, although cardLayout leaves the badge out
  // there.
  const countsForLeaderboard =
    !isPractice(contest) && !isPrivate && (isLBOnAllContests || !!contest.lbDetails || !!lbDetails);
  // The message is worked out while rendering, not at the touch, so it fits the contest as it was
  // last drawn.
  const about = (kind: string) => explain(tooltipMessageDecider(kind, contest));
  const guarantee = isUltimatelyGuaranteed(contest) ? '100% Guaranteed' : 'Guaranteed';
  // A guarantee shows either as the letter G or in words, not as both, which lets the two marks
  // share one test id. An ultimate guarantee is put in words in any case, a plain one only
  // together with an enhanced prize.
  const isSpelledOut = isUltimatelyGuaranteed(contest) || (isGuaranteed(contest) && isEnhancedPrize(contest));
  return (
    <>
      {displayAttributes?.dyw ? (
        <>
          <CardText id={`dyw-cc-max-text-${contestId}`} size={10} color={colors.textGrayDarker4}>
            {multiTeamJoinAllowed ? `Max. ${maxJoinTeamCount} teams` : 'Max. 1 team'}
          </CardText>
          {countsForLeaderboard || isGuaranteed(contest) || isUltimatelyGuaranteed(contest) ? (
            <View style={styles.divider} />
          ) : null}
        </>
      ) : (
        <LegendMarker
          id={TestIds.Contests.newContestMultiTeamJoined(contestId, multiTeamJoinAllowed)}
          letter={multiTeamJoinAllowed ? 'M' : 'S'}
          onPress={about(TOOLTIPS.ENTRYFEE)}
        />
      )}
      {isGuaranteed(contest) && !isSpelledOut ? (
        <LegendMarker
          id={TestIds.Contests.newContestGuranteedTag()}
          letter="G"
          onPress={about(TOOLTIPS.PRIZETYPE)}
        />
      ) : null}
      {countsForLeaderboard ? (
        <LegendMarker id="lbIcon" label="Leaderboard" onPress={about(TOOLTIPS.BONANZA)}>
          <Picture source={require('@assets/images/bonanza/lb_icon.svg')} style={styles.leaderboard} />
        </LegendMarker>
      ) : null}
      {isSpelledOut ? (
        <LegendMarker
          id={TestIds.Contests.newContestGuranteedTag()}
          label={guarantee}
          onPress={about(TOOLTIPS.PRIZETYPE)}
        >
          <GuaranteeHand />
          <CardText size={10} color={colors.textGrayDarker4}>
            {guarantee}
          </CardText>
        </LegendMarker>
      ) : null}
      {offersBoosters && displayAttributes?.boosterDetails?.length ? (
        <Boosters contest={contest} explain={explain} />
      ) : null}
    </>
  );
}

type LegendRowProps = MarksProps & { mode: CardMode };

/** The small print at a card's foot, how many are in, and how full that makes the contest. */
export function LegendRow({ contest, mode, explain }: LegendRowProps) {
  const { appConfigs } = useContestPlace();
  const { contestId, joinedTeamCount, maxJoinees, displayAttributes } = contest;
  // One answer serves both the joined text and the fill bar, so the two agree on whether the size
  // of the contest may show.
  const hidesSize = hideProgressBarAndMaxJoinees(contest, { zkData: { appConfigs } });
  // Marks are not drawn in a bundle, so the left of the row is free and the row can move up beside
  // the picture.
  const standsBesidePicture = mode === 'bundle' && !!displayAttributes?.imgUrl;
  return (
    <>
      <View style={[styles.row, standsBesidePicture && styles.raised]}>
        <View style={styles.marks}>
          {mode === 'list' ? <Marks contest={contest} explain={explain} /> : null}
        </View>
        <CardText
          id={TestIds.Contests.newContestTeamsJoined(contestId)}
          size={10}
          color={colors.textGrayDarker4}
          style={styles.digits}
        >
          {`Teams Joined: ${joinedText(contest, hidesSize)}`}
        </CardText>
      </View>
      {hidesSize ? null : (
        <FillBar
          ratio={fillRatio(joinedTeamCount, maxJoinees)}
          testID={TestIds.Contests.newContestProgressBar(contestId)}
          style={mode === 'page' && styles.inset}
        />
      )}
    </>
  );
}

/**
 * The style raised comes after row and replaces its marginTop: the row goes from 4 to -23, which
 * is 27 higher. Tabular digits keep the count from shifting as it changes.
 */
const styles = StyleSheet.create({
  row: { minHeight: 22, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10, marginTop: 4 },
  raised: { marginTop: -23 },
  marks: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  digits: { fontVariant: ['tabular-nums'] },
  divider: { width: 1, height: 12, backgroundColor: colors.borderGrayLighter5 },
  coin: { width: 16, height: 16, borderRadius: 8 },
  leaderboard: { width: 13, height: 13 },
  inset: { marginHorizontal: 10, marginBottom: 8, borderRadius: 3 },
});
