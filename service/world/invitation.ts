import { BASE } from '../http/addresses';
import type { Contest } from './contests';

/** Large contests, and those with room for all, have places for friends, and a present for whoever brings some. */
export const invitationTo = ({ fixture, template }: Contest, now: number) =>
  (!template.size || template.size > 1000) && fixture.isOpen(now)
    ? {
        bafShareLinkText: 'Get ₹100 for every friend who plays',
        bafMsgText: `Play against me in ${fixture.home.short} vs ${fixture.away.short}: ${BASE}/lobby/contests/${fixture.id}`,
      }
    : {};
