import { Match } from '@/core/constants/Match';
import { Screen } from '@/core/constants/Screen';
import type { EventParams } from '../definition';
import { eventsOf, opener } from '../eventKinds';
import { TaxonomyJourneys } from '../journeys';
import { match, paramsAndMatch, withMatch } from '../slots';

const event = eventsOf(TaxonomyJourneys.SCORE_BORAD);
const contestEvent = eventsOf(TaxonomyJourneys.CONTEST);

const boardPoint = (params?: EventParams) => {
  const screen = params?.screen === Screen.LEADERBOARD ? 'leaderboard_screen' : 'contest_screen';
  return `${screen}_of_${params?.matchStatus === Match.MATCH_STATUS.LIVE ? 'live' : 'completed'}_match`;
};

export const ScoreBoardEvents = {
  T_SCOREBOARD_INITIATOR: opener(TaxonomyJourneys.SCORE_BORAD, 'scoreboard_initiator', boardPoint),
  T_SCOREBOARD_TOOLTIP_SHOWN: event('scoreboard_tooltip_shown', withMatch),
  T_SCORE_PANEL_CLICKED: event('score_panel_clicked', paramsAndMatch),
  T_MINI_SCORE_CARD_CLICKED: contestEvent('click_on_mini_scorecard', paramsAndMatch),
  T_FULLSCORE_BTN_CLICKED: event('full_score_btn_clicked', withMatch),
  T_FULLSCORE_SCREEN_LOADED: event('full_score_screen_loaded', (reader, params) => ({
    str4: match(reader, params),
    ...(params.errorCode ? { str8: params } : {}),
  })),
  T_INNINGS_PANEL_CLICKED: event('innings_panel_clicked', paramsAndMatch),
  T_SCOREBOARD_DURATION: event('scoreboard_duration', paramsAndMatch),
};
