/*
 * Shows the prizes and the ranks of a leaderboard as two tabs and decides which of them opens
 * first. The choice waits for the first lbDetails and is made once; from then on the user's taps
 * move the selection. Taps are also reported to analytics, while the automatic choice is not.
 */
import { type ReactElement, useState } from 'react';
import { Leaderboard } from '@/core/constants/Leaderboard';
import type { LBDetails } from '@/core/records/leaderboards';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { colors } from '@/ui/theme/LegacyTheme';
import { IconTabView } from '../../Commons/IconTabView';

const { UPCOMING, INITIAL } = Leaderboard.STATUS;
const { T_PRIZE_TAB_CLICKED, T_LB_TAB_CLICKED } = TaxonomyEvents.BONANZA;

type LBTabsProps = {
  lbDetails: LBDetails | undefined;
  initPoint: string | undefined;
  prizes: ReactElement;
  ranks: ReactElement;
};

export function LBTabs({ lbDetails, initPoint, prizes, ranks }: LBTabsProps) {
  const [selected, select] = useState(0);
  const [isChosen, setChosen] = useState(false);
  // The first leaderboard that comes decides, and none after it.
  if (lbDetails && !isChosen) {
    // State is set during render, so React renders again at once with the right tab. The flag has
    // to be set along with it, or the condition would hold again and the renders would loop.
    setChosen(true);
    // Without a started match there are no ranks to see, so UPCOMING and INITIAL open Prizes (0);
    // another status opens Leaderboard (1).
    select(lbDetails.status === UPCOMING || lbDetails.status === INITIAL ? 0 : 1);
  }
  const turn = (index: number) => {
    select(index);
    Taxonomy.queue(index ? T_LB_TAB_CLICKED : T_PRIZE_TAB_CLICKED, {
      leaderboard_id: lbDetails?.lbId,
      initiation_point: initPoint,
      sportsType: lbDetails?.sportsType,
    });
  };
  return (
    <IconTabView
      tabs={[
        { title: 'Prizes', icon: 'trophy', titleId: 'prizes-tab', page: prizes },
        { title: 'Leaderboard', icon: 'podium', titleId: 'leaderboard-tab', page: ranks },
      ]}
      selected={selected}
      onSelect={turn}
      color={colors.fontActiveTabRed}
    />
  );
}
