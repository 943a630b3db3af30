/*
 * Draws the foot of a card: the count of teams, a row of marks that explain themselves when
 * touched, and a bar for how full the contest is. The list from legendsOf drives the marks, while
 * idOf and LegendIcon turn each kind into a test ID and a picture. All marks share one tooltip,
 * whose state holds the text on show and not the mark it came from.
 */
import { StyleSheet, View } from 'react-native';
import { FillBar } from '@/components/Commons/FillBar';
import { GuaranteeHand } from '@/components/Commons/GuaranteeHand';
import { LegendMarker } from '@/components/Commons/LegendMarker';
import { LegendTooltip, useLegendTooltip } from '@/components/Commons/LegendTooltip';
import { Config } from '@/core/constants/Config';
import type { ContestRecord } from '@/core/records/contests';
import { Picture } from '@/ui/common/Picture';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { base } from '@/ui/theme/DesignTokens';
import { colors } from '@/ui/theme/LegacyTheme';
import { fillRatio, isUltimatelyGuaranteed, teamsText } from '../../contestFacts';
import { useContestPlace } from '../../contestPlace';
import { type Legend, legendsOf } from './legends';
import { TeamsIcon } from './TeamsIcon';

const { Contests, ContestsV2 } = TestIds;

/**
 * Whatever is neither teams nor boosters counts as the guarantee, so a new kind needs a branch of
 * its own here. LegendIcon below ends differently: there the coin of the boosters is what remains.
 */
function idOf({ kind }: Legend, contest: ContestRecord) {
  const { contestId } = contest;
  if (kind === 'teams') return ContestsV2.footerLegendJoinType(contestId);
  if (kind === 'boosters') return ContestsV2.footerLegendBooster(contestId);
  return isUltimatelyGuaranteed(contest)
    ? ContestsV2.footerLegendUltimateGuaranteed(contestId)
    : ContestsV2.footerLegendGuaranteed(contestId);
}

function LegendIcon({ kind, isForMany }: { kind: Legend['kind']; isForMany: boolean }) {
  if (kind === 'teams') return <TeamsIcon isForMany={isForMany} />;
  if (kind === 'guarantee') return <GuaranteeHand />;
  return <Picture source={require('@assets/images/booster/boosterCoin.svg')} style={styles.coin} />;
}

type CardFooterProps = {
  contest: ContestRecord;
  /** Only how many teams one may join with. */
  isShort?: boolean;
  /**
   * Leaves out the bar and also tells teamsText to word the count accordingly.
   */
  hidesSize?: boolean;
  /** Says in words that the prizes are sure, also where the mark alone would do. */
  tellsGuarantee?: boolean;
  /**
   * Called at each touch of a mark, also at the one that closes its explanation.
   */
  onLegend: () => void;
};

/** How many are in, the small print as marks that explain themselves, and how full that makes the contest. */
export function CardFooter({ contest, isShort, hidesSize, tellsGuarantee, onLegend }: CardFooterProps) {
  const { offersBoosters } = useContestPlace();
  // With toggles a second touch on the same mark takes the explanation away.
  const { shown, explain } = useLegendTooltip({ toggles: true, time: Config.TOOLTIP_TIMEOUT });
  const { contestId, joinedTeamCount, maxJoinees, multiTeamJoinAllowed } = contest;
  // The second argument asks for the full set of marks; a short footer passes false and keeps only
  // the one for teams.
  const legends = legendsOf(contest, !isShort, offersBoosters);
  // The tooltip knows only its text, so the mark is found again by comparing texts, to get the
  // place for the test ID. This needs the texts of one footer to differ. While nothing is shown no
  // mark is found, and the place is undefined.
  const explained = legends.find(({ text }) => text === shown?.text);
  return (
    <View>
      <View style={styles.band}>
        <CardText
          id={Contests.newContestTeamsJoined(contestId)}
          size={10}
          color={colors.textGrayDarker4}
          style={styles.teams}
        >
          {teamsText(contest, hidesSize)}
        </CardText>
        {legends.map((legend) => {
          const { kind, text } = legend;
          // The word fills in only where a mark brings no label, so "100%" stays as it is. The
          // test doesn't look at the kind: with tellsGuarantee set, other marks escape the word
          // only by having a label of their own.
          const label = legend.label || (tellsGuarantee ? 'Guaranteed' : '');
          return (
            <LegendMarker
              key={kind}
              id={idOf(legend, contest)}
              label={text}
              onPress={(event) => {
                // The call explain(text) gives back a handler, which then needs the event of the
                // press.
                explain(text)(event);
                onLegend();
              }}
            >
              <LegendIcon kind={kind} isForMany={multiTeamJoinAllowed} />
              {label ? (
                <CardText size={10} color={kind === 'guarantee' ? base.primary0 : colors.textGrayDarker4}>
                  {label}
                </CardText>
              ) : null}
            </LegendMarker>
          );
        })}
      </View>
      {hidesSize ? null : (
        <FillBar
          ratio={fillRatio(joinedTeamCount, maxJoinees)}
          height={3}
          colors={SUNSET}
          testID={Contests.newContestProgressBar(contestId)}
          style={styles.bar}
        />
      )}
      <LegendTooltip
        id={ContestsV2.footerTpTxt(contestId, explained?.place)}
        shown={shown}
        left={8}
        isAtRight
      />
    </View>
  );
}

/**
 * It may stand below the component that uses it, since it is read only while drawing, after the
 * module has loaded.
 */
const SUNSET = ['#FFB84F', '#FA547C'] as const;

const styles = StyleSheet.create({
  band: {
    minHeight: 26,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.03)',
  },
  teams: { flex: 1, fontVariant: ['tabular-nums'] },
  coin: { width: 13, height: 13 },
  bar: { backgroundColor: colors.bgWhite },
});
