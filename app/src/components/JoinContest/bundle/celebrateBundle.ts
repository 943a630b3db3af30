/*
 * Finishes a joined bundle: it tells the user, hands the answer to takeContests and has the
 * matches, joined contests and coins loaded again. It needs only the store, not the window.
 * Nothing is awaited, so a slow reload holds up neither the toast nor the caller.
 */
import { getJoinedContests } from '@/core/actions/joinedContestActions';
import { reloadMatches } from '@/core/actions/matchListThunks';
import { refreshCoins } from '@/core/actions/refreshCoins';
import { Config } from '@/core/constants/Config';
import type { AppStore } from '@/core/store/appStore';
import { colors } from '@/ui/theme/LegacyTheme';
import { showTopToast } from '@/ui/toast/showTopToast';
import { takeContests } from '../takeContests';
import type { BundleAnswer } from './payForBundle';

export function celebrateBundle(store: AppStore, matchId: number, { list, joined }: BundleAnswer) {
  showTopToast({
    text: 'You have successfully joined contests in the bundle.',
    icon: 'check',
    iconColor: colors.toastGreen,
    durationMs: Config.TOAST_DURATION,
  });
  // payForBundle fills `list` when the confirmation was answered, and `joined` when the bundle was
  // found by looking it up.
  void takeContests(store, matchId, list, joined);
  void store.dispatch(reloadMatches());
  void store.dispatch(getJoinedContests(matchId));
  void store.dispatch(refreshCoins());
}
