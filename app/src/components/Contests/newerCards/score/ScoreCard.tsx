/*
 * Draws the card of a contest in which the user picks a target score on a slider and joins with
 * that pick. The chosen index lives in kept state; the milestone it leads to feeds the reward row,
 * the slider and the join call, so all three speak of the same reward. Touches go through
 * useCardTouches, which opens the contest, joins, or opens the leaderboard. With no milestones the
 * card still shows, but its button is closed.
 */
import { StyleSheet, View } from 'react-native';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { buttonFee, feeText, hasAllTeams } from '../../contestFacts';
import { useContestPlace, useKeptState } from '../../contestPlace';
import { firstChoice } from '../../olderCards/score/milestones';
import { RewardSlider } from '../../olderCards/score/RewardSlider';
import type { CardProps } from '../cardPlace';
import { leaderboardFor } from '../cardRules';
import { CardHeader } from '../parts/CardHeader';
import { CardPanel } from '../parts/CardPanel';
import { ContestLine } from '../parts/ContestLine';
import { JoinedFooter } from '../parts/JoinedFooter';
import { JoinRow } from '../parts/JoinRow';
import { useCardTouches } from '../useCardTouches';
import { RewardRow } from './RewardRow';
import { ScoreEmblem } from './ScoreEmblem';

const ids = TestIds.Contests;
const MARK = 'Beat the target score';

/** The user chooses a mark to beat: the higher it is, the more it brings. */
export function ScoreCard(card: CardProps) {
  const { contest, place } = card;
  const listed = useContestPlace();
  const touches = useCardTouches(card);
  const { contestId, contestTileTag, displayAttributes, mileStoneDetails: milestones = [] } = contest;
  // What is kept is the index, not the milestone, so new rewards from the service show up under
  // the old choice. The contest's id in the key gives each contest a choice of its own.
  const [chosen, choose] = useKeptState(`reward ${contestId}`, () => firstChoice(milestones));
  // The service may take rewards back.
  const selected = Math.min(chosen, Math.max(milestones.length - 1, 0));
  // If index 4 was chosen and three milestones remain, selected is min(4, 2) = 2. If none remain,
  // selected is 0 and this is undefined, which closes the button and removes the reward row and
  // the slider.
  const milestone = milestones[selected];
  // Takes the last entry without comparing, so "Win upto" is right only while the list rises
  // towards its end. An empty list gives undefined, and the texts then leave out the promise and
  // the "&".
  const highest = milestones.at(-1)?.multiplier;

  // The reports are handed over as a callback, and what comes back is the press handler for the
  // panel. The event gets a shallow copy of the contest, not the record itself.
  const openContest = touches.openContest(() => {
    touches.reportTile();
    Taxonomy.queue(TaxonomyEvents.BTS.CLICK_ON_BTS_CONTEST_TILE, {
      matchId: listed.matchId,
      contestData: { ...contest },
    });
  });
  return (
    <CardPanel
      contestId={contestId}
      onPress={openContest}
      line={<ContestLine contest={contest} text={displayAttributes?.conLine} />}
    >
      <CardHeader contest={contest} label={contestTileTag} />
      <JoinRow
        contest={contest}
        label={buttonFee(contest)}
        isClosed={!milestone || hasAllTeams(contest)}
        onJoin={(label) => touches.join(label, milestone && { ...milestone })}
      >
        <ScoreEmblem contestId={contestId} />
        <View style={styles.texts}>
          <CardText
            id={`bts-contest-subdesc-${contestId}`}
            size={11}
            color={colors.textGrayDarker4}
            lines={1}
          >
            {highest ? `${MARK} &` : MARK}
          </CardText>
          {highest ? (
            <CardText id={ids.btsWinUpto(contestId)} weight="bold" size={15} color={colors.textGrayDarker9}>
              {`Win upto ${highest}x`}
            </CardText>
          ) : null}
        </View>
      </JoinRow>
      {milestone ? (
        <>
          <RewardRow contestId={contestId} fee={feeText(contest)} milestone={milestone} />
          <View style={styles.slider}>
            <RewardSlider
              contestId={contestId}
              milestones={milestones}
              selected={selected}
              onSelect={(index) => choose(index)}
            />
          </View>
        </>
      ) : null}
      <JoinedFooter
        contest={contest}
        lbDetails={leaderboardFor(contest, place, listed)}
        onLeaderboard={touches.openLeaderboard}
      />
    </CardPanel>
  );
}

const styles = StyleSheet.create({
  texts: { flexShrink: 1, gap: 1 },
  slider: { paddingTop: 6, paddingBottom: 16 },
});
