/*
 * Gathers what the scoreboard draws and does: it reads the match from the store, has planStatusRow
 * choose the row, and derives from that plan whether the panel is open, whether a hint may show
 * and where a press leads. The only state of its own is the last match seen, the first coverage
 * note and the user's wish to have the panel open.
 */
import { useEffect, useState } from 'react';
import { Match } from '@/core/constants/Match';
import { useAppSelector } from '@/core/store/hooks';
import { selectMatch, selectMatchStatusText } from '@/core/store/selectors/matches';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import type { ScoreHeaderPage } from '../scoreHeader/useScoreHeader';
import { planStatusRow } from './statusRow';
import { useScoreHint } from './useScoreHint';

const { LIVE, COMPLETED } = Match.MATCH_STATUS;
const { SCORE_BOARD } = TaxonomyEvents;

export type MiniScoreboardProps = {
  matchId: number;
  status: number | undefined;
  screen: ScoreHeaderPage;
  /** The look of the newer contest pages. */
  isNewer?: boolean;
};

/** The match as the lists have it; once it has left them, as they had it last. */
function useScoredMatch(matchId: number, status: number | undefined) {
  const found = useAppSelector((state) => {
    const live = selectMatch(state, LIVE, matchId);
    // The completed list is searched only from that status on; a status of 0 or undefined leaves
    // the live list alone to answer.
    return live ?? (status && status >= COMPLETED ? selectMatch(state, COMPLETED, matchId) : undefined);
  });
  const [kept, setKept] = useState(found);
  // Set while rendering, so React renders again at once; the comparison ends the loop.
  if (found && found !== kept) setKept(found);
  return found ?? kept;
}

export function useMiniScoreboard({ matchId, status, screen, isNewer }: MiniScoreboardProps) {
  const sport = useAppSelector(({ match }) => match.sportsType);
  const liveText = useAppSelector((state) => selectMatchStatusText(state, LIVE, matchId));
  const match = useScoredMatch(matchId, status);
  // Pushes tell nothing of the coverage.
  const [coverageInfo] = useState(match?.coverageInfo);
  const [isWanted, setWanted] = useState(false);
  const row = planStatusRow({ sport, status, score: match?.score, liveText });
  // When the match ends, the row leads to the page: nothing would close the panel any more.
  const isOpen = isWanted && row?.opens === 'panel';
  // The leaderboard gets no hint, and "newer" counts only together with isNewer.
  const hasHint =
    screen !== 'Leaderboard' && (row?.hintOn === 'both' || (!!isNewer && row?.hintOn === 'newer'));
  const hint = useScoreHint(sport, matchId, hasHint && !isOpen);

  useEffect(() => {
    // Reported once per mount, with the screen and status of that moment.
    Taxonomy.queue(SCORE_BOARD.T_SCOREBOARD_INITIATOR, { screen, matchStatus: status });
  }, []);

  const openPage = () => {
    // Kabaddi's row leads straight to the page, and that press is not reported.
    if (sport !== Match.SPORTS_TAB_ID.KABADDI) {
      Taxonomy.queue(SCORE_BOARD.T_FULLSCORE_BTN_CLICKED, { matchId });
    }
    NavigationService.navigate('FullScoreBoard', { matchId });
  };
  const togglePanel = () => {
    // Carries the state after the tap: true when the panel is about to open.
    const params = { openMiniScore: !isOpen, matchId };
    Taxonomy.queue(SCORE_BOARD.T_SCORE_PANEL_CLICKED, params);
    if (isNewer) Taxonomy.queue(SCORE_BOARD.T_MINI_SCORE_CARD_CLICKED, params);
    setWanted(!isOpen);
  };

  return {
    sport,
    row,
    onRowPress: row?.opens && (row.opens === 'panel' ? togglePanel : openPage),
    hint,
    coverageInfo: status === LIVE ? coverageInfo : undefined,
    miniScore: match?.miniScore,
    isOpen,
    openPage,
  };
}
