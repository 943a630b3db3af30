import { useEffect } from 'react';
import { HALVORO_BUNDLE } from '@/core/constants/flavour';
import { lazyView } from '@/core/helpers/lazyView';
import { useAppSelector } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import type { HubLobby } from './hubMenu';

const HubBar = lazyView(async () => (await import('./HubBar')).HubBar);

/** Inside the hub app it stands in for the tab bar, and leads to the hub's other apps. */
export function HubFloatingActionBar({ comingFrom }: { comingFrom: HubLobby }) {
  const isInHub = useAppSelector(({ root }) => root.bundleType === HALVORO_BUNDLE);
  useEffect(() => {
    Taxonomy.queue(TaxonomyEvents.FAB.T_SET_INITIATION_POINT, { comingFrom });
  }, [comingFrom]);
  return isInHub ? <HubBar comingFrom={comingFrom} /> : null;
}
