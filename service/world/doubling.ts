import type { DYWProps } from '@/core/records/matches';
import { pictureUrl } from '../http/addresses';
import type { Fixture } from './fixtures';

/** Double your winnings: the result of a fine match doubles the prizes of the contests that take part. */
export function doublingOf(fixture: Fixture): DYWProps | undefined {
  const { id, sport, home, traits } = fixture;
  if (!traits.isMarquee) return undefined;
  const winner = traits.hasDoubled && fixture.board(fixture.endsAt).winner;
  const named = winner && winner !== 'draw' ? winner : home;
  // Draws are common enough in football alone.
  const offer = sport === 3 && id % 2 === 0 ? { drawMult: 2 } : { wngTid: named.id, wngMult: 2 };
  return {
    isDYW: true,
    ...offer,
    assets: {
      cSImg: pictureUrl('doubled'),
      cSSubTxt: 'drawMult' in offer ? 'if the match is drawn' : `if ${named.short} wins`,
      csBgImg: pictureUrl(`tile/${sport}`),
      animUrl: pictureUrl('trophy'),
      mTileBGImg: pictureUrl(`tile/${sport}`),
      mTileSrsImg: pictureUrl('promotions'),
    },
  };
}

/** What a prize grows to, once the match is decided. */
export function multiplierOf(fixture: Fixture, now: number) {
  const { winner } = fixture.board(now);
  const { wngTid, wngMult = 1, drawMult = 1 } = doublingOf(fixture) ?? {};
  if (winner === 'draw') return drawMult;
  return winner && winner.id === wngTid ? wngMult : 1;
}
