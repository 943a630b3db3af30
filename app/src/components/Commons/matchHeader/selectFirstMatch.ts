import type { AppState } from '@/core/store/appStore';
import { selectMatch } from '@/core/store/selectors/matches';

/** A match by its id alone; one that stands in two lists counts as the earlier. */
export const selectFirstMatch = (state: AppState, matchId: number) =>
  selectMatch(state, 1, matchId) ?? selectMatch(state, 2, matchId) ?? selectMatch(state, 3, matchId);
