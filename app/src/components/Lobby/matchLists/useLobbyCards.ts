/*
 * Picks one tab's promotional cards out of the stored lobby zone, for the sport that is selected
 * in the store.
 */
import { useAppSelector } from '@/core/store/hooks';
import { selectZone } from '@/core/store/selectors/notifier';
import { cardsOf } from './matchRows';

/** The promotional cards of one tab. */
export function useLobbyCards(tab: 1 | 2 | 3) {
  const zone = useAppSelector((state) => selectZone(state, 'nonIntrusiveLobbyZone'));
  const sport = useAppSelector(({ match }) => match.sportsType);
  return cardsOf(zone, tab, sport);
}
