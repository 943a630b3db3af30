/*
 * Turns a tap on a match into analytics events and a navigation. Two events go out for every tap;
 * then the match's status picks one of three ways out: the joined contests, a toast for closed
 * contests, or the contests themselves.
 */
import { Match } from '@/core/constants/Match';
import { Msg } from '@/core/constants/Msg';
import { Screen } from '@/core/constants/Screen';
import type { MatchRecord } from '@/core/records/matches';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { showTopToast } from '@/ui/toast/showTopToast';
import { isClosed } from './tileStatus';

type Way = { opensSections: boolean; fromContestPage?: boolean };

const errorToast = (text: string) => showTopToast({ text, icon: 'warning' });

/** What a tap on a match does: its contests before it starts, the user's own afterwards. */
export function openMatch(match: MatchRecord, { opensSections, fromContestPage }: Way) {
  const { matchId, isParent, addInfo } = match;
  const { CONTESTS, MATCHCENTER } = TaxonomyEvents;
  Taxonomy.queue(CONTESTS.T_CONTEST_LOADED_ON_MATCH_CLICK_INITIATOR);
  Taxonomy.queue(MATCHCENTER.T_MATCH_SELECTED_INITIATOR, {
    lbList: addInfo?.lbIds ?? null,
    matchId,
    contestFlag: isParent ? 1 : 0,
    initSource: 'Matches',
  });
  // Comes first, so a started match goes to the joined contests whatever opensSections and
  // fromContestPage say.
  if (match.matchStatus !== Match.MATCH_STATUS.UPCOMING) {
    NavigationService.navigate(Screen.MY_JOINED_CONTESTS_LOADING, { matchId });
    return;
  }
  if (isClosed(match)) {
    const res = { errorMessage: Msg.REG_CLOSE_MSG };
    Taxonomy.queue(MATCHCENTER.T_MATCH_CARD_CLICK_ERROR, { matchId, res });
    errorToast(Msg.REG_CLOSE_MSG);
    return;
  }
  Taxonomy.queue(MATCHCENTER.T_UPCOMING_MATCH_CARD_CLICKED, { matchId });
  // Going back must precede the push: it removes the old contest page, and the new one then lands
  // in its place.
  if (fromContestPage) NavigationService.goBack();
  NavigationService.push(opensSections ? Screen.CONTEST_SECTION : Screen.CONTEST_LIST_LOADING, { matchId });
}
