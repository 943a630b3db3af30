import { Match } from '@/core/constants/Match';
import { Screen } from '@/core/constants/Screen';
import { getMatchStatusString } from '@/core/helpers/CommonUtils';
import type { FootballScore } from '@/core/helpers/common/matchStatus';
import type { Sport } from '@/core/records/matches';
import { TestIds } from '@/ui/testIds/TestIds';

const { LIVE, COMPLETED } = Match.MATCH_STATUS;
const { CRICKET, KABADDI, FOOTBALL } = Match.SPORTS_TAB_ID;
const ids = TestIds.ScoreBoard;

export type StatusRowPlan = {
  label: FootballScore | string | undefined;
  testID: string;
  /** What a tap opens: the panel below, or the scoreboard's own page. */
  opens?: 'panel' | 'page';
  /** On which of the two forms the row may carry its hint. */
  hintOn?: 'both' | 'newer';
};

type Shown = {
  sport: Sport;
  status: number | undefined;
  /** The text that the panel was last told. */
  score: string | undefined;
  /** The text in the store's list of live ones. */
  liveText: string | undefined;
};

/** The row over the score panel. Abandoned cricket has none, and neither has football before it begins. */
export function planStatusRow({ sport, status, score, liveText }: Shown): StatusRowPlan | null {
  if (sport === KABADDI) return { label: 'Full Scoreboard', testID: ids.fullScoreBoard, opens: 'page' };
  if (sport === FOOTBALL) {
    if (status === COMPLETED) {
      return { label: 'Full Scorecard', testID: ids.scorePanel, opens: 'page', hintOn: 'newer' };
    }
    if (liveText === '') return null;
    return { label: 'View Summary', testID: ids.viewSummaryButton, opens: 'panel', hintOn: 'both' };
  }
  if (sport !== CRICKET || (status !== LIVE && status !== COMPLETED)) return null;
  const row = { label: getMatchStatusString(score, status, Screen.CONTESTS), testID: ids.scorePanel };
  if (status === LIVE && !score) return row;
  return { ...row, opens: status === LIVE ? 'panel' : 'page', hintOn: 'both' };
}
