/*
 * Makes menu rows out of leaderboard data from two sources. Series leaderboards come from the
 * store and become one link each; the others are requested from the API and gathered as children
 * of a single row. Each link queues its analytics event before it navigates.
 */
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { Screen } from '@/core/constants/Screen';
import type { MatchListReply, Sport } from '@/core/records/matches';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import type { MoreMenuItem } from './moreMenuItems';

const { BONANZA, BTE_LEADERBOARD } = TaxonomyEvents;
/**
 * The order here is the order of the sports in the expanded group.
 */
const SPORTS: readonly Sport[] = [1, 2, 3];
const initPoint = 'more_menu';

/**
 * Missing data gives no rows, and an entry without a menu title is skipped by returning an empty
 * list to flatMap. Object keys are strings, so the sport is turned back into a number for the
 * fallback sign, while the string form keeps the row ids distinct.
 */
export const seriesRows = (leaderboards: MatchListReply['seriesLeaderBoards']): MoreMenuItem[] =>
  Object.entries(leaderboards ?? {}).flatMap(([sport, { seriesId, moreMenuTitle, moreMenuIcon }]) => {
    if (!moreMenuTitle) return [];
    return {
      id: `seriesLeaderboard-${sport}`,
      title: moreMenuTitle,
      icon: moreMenuIcon ? { uri: moreMenuIcon } : { sport: Number(sport) as Sport },
      open() {
        Taxonomy.queue(BTE_LEADERBOARD.T_BTE_SERIES_LEADERBOARD_INIT, { journeyInitiator: initPoint });
        NavigationService.navigate(Screen.SERIES_LEADERBOARD, { seriesId });
      },
    };
  });

/** The leaderboards of all sports under one row: null when there are none, undefined when they can't be had. */
export async function leaderboardGroup(): Promise<MoreMenuItem | null | undefined> {
  const reply = await ApiWrapper.Api.getAllLBCards();
  if (isApiError(reply)) return undefined;
  // A sport absent from the reply adds nothing. All children carry the same id, so whoever renders
  // them must tell them apart by position. The extra lbId is kept for the event below.
  const children = SPORTS.flatMap((sportsType) =>
    (reply[sportsType] ?? []).map(({ lbId, lbDName }) => ({
      id: 'newLeaderboard',
      title: lbDName,
      icon: { sport: sportsType },
      lbId,
      open() {
        Taxonomy.queue(BONANZA.T_CLICK_ON_LB_NAME_INSIDE_MORE_MENU, { lbId, sportsType });
        Taxonomy.queue(BONANZA.T_LEADERBOARD_PAGE_INITIATOR, { initPoint });
        NavigationService.navigate(Screen.NEW_LEADERBOARD, { initPoint, lbId, sportsType });
      },
    })),
  );
  if (!children.length) return null;
  const newLbList = children.map(({ lbId }) => lbId);
  return {
    id: 'newLeaderboard',
    title: 'Leaderboard',
    icon: 'leaderboard',
    children,
    onToggle: () => Taxonomy.queue(BONANZA.T_CLICK_ON_LB_INSIDE_MORE_MENU, { newLbList }),
  };
}
