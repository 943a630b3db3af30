import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { getTrnCardStatus } from '@/core/helpers/CarromHelper';
import { buttonOf } from '../cards/tournamentRules';
import type { CarromTab } from '../look/CarromTabStrip';
import type { useGames } from './useGames';
import type { Tournaments } from './useTournaments';

const { TABS } = LegacyEnums.CARROM;

/** `deed`: what the button says, and where. A faint one that takes presses from now on says the same. */
export type Offer = { deed: string; price: number | undefined };

/** Of the card in the middle; nothing without a card. */
export function offerInMiddle(
  tab: CarromTab,
  games: ReturnType<typeof useGames>,
  tournaments: Tournaments,
): Offer | undefined {
  if (tab === TABS.tournament) {
    const item = tournaments.list[tournaments.at];
    const button = item && buttonOf(getTrnCardStatus(item), item);
    return item && { deed: `${item.id} ${button?.label}`, price: item.discEntryFee || item.entryFee };
  }
  const { cash = [], practice = [] } = games.games ?? {};
  const game = (tab === TABS.cash ? cash[games.cashAt] : practice[games.practiceAt])?.contestConfig;
  return game && { deed: `${game.id}`, price: game.discEntryFee ?? game.entryFee };
}
