import { LegacyEnums } from '@/core/constants/LegacyEnums';
import type { CarromTournament } from '@/core/records/carrom';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';

const tooLittleCash: readonly unknown[] = [LegacyEnums.CARROM_RESPONSE_CODES.INSUFFICIENT_BALANCE, 1010];

/** Notes that the user's cash did not reach; other reasons are not reported here. */
export function reportPoor(code: unknown, tournament?: CarromTournament) {
  if (!tooLittleCash.includes(code)) return;
  Taxonomy.queue(
    TaxonomyEvents.CARROM.T_LOAD_OF_CARROM_INSUFFICIENCE_SCREEN,
    tournament
      ? { tournament_id: tournament.id, seats_filled: tournament.joinCnt, game_type: 2 }
      : { game_type: 1 },
  );
}
