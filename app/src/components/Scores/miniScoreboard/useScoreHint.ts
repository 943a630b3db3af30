/*
 * Chooses the hint for the score panel, by sport, and reports when cricket's is shown. Whether a
 * hint is up is decided by one shared hook per sport.
 */
import { useEffect } from 'react';
import { Match } from '@/core/constants/Match';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { useCountedHint } from '@/ui/hooks/useCountedHint';
import { useFlaggedHint } from '@/ui/hooks/useFlaggedHint';
import { TestIds } from '@/ui/testIds/TestIds';

const { CRICKET, FOOTBALL } = Match.SPORTS_TAB_ID;

const hints = {
  cricket: {
    text: 'Full scorecard now at your finger tips! Tap here!',
    testID: 'mini-score-board-tooltip',
  },
  football: { text: 'Tap to view match stats', testID: TestIds.ScoreBoard.scoreboardToolTips },
};
export type ScoreHint = (typeof hints)[keyof typeof hints];

/** What points at the score panel, while it is up. */
export function useScoreHint(sport: number, matchId: number, isWanted: boolean): ScoreHint | undefined {
  // Both hooks run on each render, as React demands, so the sport is part of the condition passed
  // in rather than a branch around the calls.
  const isCricketShown = useFlaggedHint('scoreBoardTooltipShown', isWanted && sport === CRICKET);
  const isFootballShown = useCountedHint({
    feature: 'football',
    counter: 'viewSummaryToolTip',
    isWanted: isWanted && sport === FOOTBALL,
  });
  useEffect(() => {
    // Depends on the flag alone: one report each time the hint comes up, not one per render.
    if (isCricketShown) Taxonomy.queue(TaxonomyEvents.SCORE_BOARD.T_SCOREBOARD_TOOLTIP_SHOWN, { matchId });
  }, [isCricketShown]);
  if (isCricketShown) return hints.cricket;
  return isFootballShown ? hints.football : undefined;
}
