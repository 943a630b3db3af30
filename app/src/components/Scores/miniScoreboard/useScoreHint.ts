import { useEffect, useState } from 'react';
import { Config } from '@/core/constants/Config';
import { Match } from '@/core/constants/Match';
import { HmsManager } from '@/core/featureData/HmsManager';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { useCountedHint } from '@/ui/hooks/useCountedHint';
import { TestIds } from '@/ui/testIds/TestIds';

const { CRICKET, FOOTBALL } = Match.SPORTS_TAB_ID;
const SEEN = 'scoreBoardTooltipShown';

/** Cricket's hint comes once for each user, whether or not the page has room for it. */
function useFirstTimeHint(isWanted: boolean, matchId: number): boolean {
  const store = useAppStore();
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const { attributes } = store.getState().allHMSData;
    if (!isWanted || !attributes || attributes[SEEN]) return;
    Taxonomy.queue(TaxonomyEvents.SCORE_BOARD.T_SCOREBOARD_TOOLTIP_SHOWN, { matchId });
    setShown(true);
    // Written also when the page has gone by then.
    setTimeout(() => {
      HmsManager.setHMSAttribute(SEEN, true);
      setShown(false);
    }, Config.TOOLTIP_TIMEOUT);
  }, []);
  return isShown;
}

const hints = {
  cricket: {
    text: 'Full scorecard now at your finger tips! Tap here!',
    testID: 'mini-score-board-tooltip',
  },
  football: { text: 'Tap to view match stats', testID: TestIds.ScoreBoard.scoreboardToolTips },
};
export type ScoreHint = (typeof hints)[keyof typeof hints];

/** What points at the score panel, while it is up. */
export function useScoreHint(sport: number, matchId: number): ScoreHint | undefined {
  const isCricketShown = useFirstTimeHint(sport === CRICKET, matchId);
  const isFootballShown = useCountedHint({
    feature: 'football',
    counter: 'viewSummaryToolTip',
    isWanted: sport === FOOTBALL,
  });
  if (isCricketShown) return hints.cricket;
  return isFootballShown ? hints.football : undefined;
}
