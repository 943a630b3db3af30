/*
 * Follows up a successful join: a toast at once, then fresh matches, joined contests and coins.
 */
import { getJoinedContests } from '@/core/actions/joinedContestActions';
import { reloadMatches } from '@/core/actions/matchListThunks';
import { refreshCoins } from '@/core/actions/refreshCoins';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import type { AppStore } from '@/core/store/appStore';
import { colors } from '@/ui/theme/LegacyTheme';
import { showTopToast } from '@/ui/toast/showTopToast';

/** After every join, public or private. */
export function tellSuccess({ dispatch }: AppStore, matchId: number, hasBooster = false) {
  showTopToast({
    text: `You have successfully joined the contest${hasBooster ? ' with a booster' : ''}`,
    icon: 'check',
    iconColor: colors.toastGreen,
    durationMs: LegacyEnums.TOAST_DURATION,
  });
  // The three reloads start together and nobody waits for them, so the caller goes on before the
  // new data is in.
  void dispatch(reloadMatches());
  void dispatch(getJoinedContests(matchId));
  void dispatch(refreshCoins());
}
