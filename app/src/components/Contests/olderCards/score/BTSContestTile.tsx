/*
 * Shows a contest in one of two steps, an introduction or the choice of a reward, inside a frame
 * that opens the contest when the tile is not on a page. The index of the choice is kept here,
 * goes down to RewardStep as selected and comes back through onSelect. useScoreIntro decides which
 * step shows, and both handlers report the tap before they turn the step.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ContestRecord } from '@/core/records/contests';
import { TestIds } from '@/ui/testIds/TestIds';
import { useContestPlace, useKeptState } from '../../contestPlace';
import { ContestShareRow } from '../../share/ContestShareLinkRow';
import { TileFrame } from '../TileFrame';
import { firstChoice } from './milestones';
import { RewardStep } from './RewardStep';
import { ScoreIntro } from './ScoreIntro';
import { ScoreTag } from './ScoreTag';
import { useScoreIntro } from './useScoreIntro';
import { useScoreTouches } from './useScoreTouches';

type BTSContestTileProps = {
  contest: ContestRecord;
  isOnPage?: boolean;
  /** At the card's foot, where the reward is chosen. */
  children?: ReactNode;
};

/** Against a score of one's own choice, with a reward that grows with it. */
export function BTSContestTile({ contest, isOnPage = false, children }: BTSContestTileProps) {
  const { matchId, milestone } = useContestPlace();
  const { contestId, contestTileTag, mileStoneDetails = [] } = contest;
  // The key holds the contest's id, so each contest keeps a choice of its own. A shrinking list
  // does not lower the kept index, only the value read from it: a kept 2 with two rewards left
  // gives min(2, 1) = 1, and with none left 0.
  const [chosen, choose] = useKeptState(`reward ${contestId}`, () =>
    firstChoice(mileStoneDetails, milestone),
  );
  const { isIntro, hasBack, turnTo } = useScoreIntro(contestId, isOnPage);
  const { report, openContest } = useScoreTouches(contest, isOnPage);
  // The service may take rewards back.
  const selected = Math.min(chosen, Math.max(mileStoneDetails.length - 1, 0));

  const next = () => {
    report('T_CONTEST_CLICK_ON_BTS_NEXT');
    turnTo(false);
  };
  const back = () => {
    report('CLICK_ON_BACK_INSIDE_BTS_TILE');
    turnTo(true);
  };
  // With an empty list mileStoneDetails[selected] is undefined, and the contest opens without a
  // reward.
  return (
    <View>
      <TileFrame
        id={TestIds.Contests.contestCardClick(contestId)}
        onPress={isOnPage ? undefined : () => openContest(mileStoneDetails[selected])}
      >
        {contestTileTag ? <ScoreTag contestId={contestId} text={contestTileTag} /> : null}
        {isIntro ? (
          <ScoreIntro contest={contest} onNext={next} />
        ) : (
          <RewardStep
            contest={contest}
            isOnPage={isOnPage}
            selected={selected}
            onSelect={choose}
            onBack={hasBack ? back : undefined}
          >
            {children}
          </RewardStep>
        )}
      </TileFrame>
      {isOnPage ? <ContestShareRow contest={contest} matchId={matchId} /> : null}
    </View>
  );
}
