import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { getTrnCardStatus } from '@/core/helpers/CarromHelper';
import { buttonOf } from '../cards/tournamentRules';
import type { CarromTab } from '../look/CarromTabStrip';
import type { useGames } from './useGames';
import type { Tournaments } from './useTournaments';

const { TABS } = LegacyEnums.CARROM;

/** What the button of the card in the middle does, and for how much; nothing without a card. */
export function offerInMiddle(tab: CarromTab, games: ReturnType<typeof useGames>, tournaments: Tournaments) {
  if (tab === TABS.tournament) {
    const item = tournaments.list[tournaments.at];
    const button = item && buttonOf(getTrnCardStatus(item), item);
    return item && `${item.id} ${button?.act} ${item.discEntryFee || item.entryFee}`;
  }
  const { cash = [], practice = [] } = games.games ?? {};
  const game = (tab === TABS.cash ? cash[games.cashAt] : practice[games.practiceAt])?.contestConfig;
  return game && `${game.id} ${game.discEntryFee ?? game.entryFee}`;
}
