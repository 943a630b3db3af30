import type { HubInputs } from '@/shell/root/useHubInputs';
import { host } from './modules';
import type { SimulatedHost } from './SimulatedHost';

/** The client's apps among those of the hub, as the hub names them. */
export type HubApplication = 'VPX' | 'carrom';

/** What the hub app gives the client that it shows inside itself; what the client asks of it is recorded. */
export function hubInputs(asked: SimulatedHost, application: HubApplication): HubInputs {
  const told =
    (name: string) =>
    (...values: unknown[]) =>
      void asked.request(name, JSON.stringify(values));
  return {
    bundleType: 'HALVORO',
    application,
    halvoroStackNavigation: { navigate: told('HUB_NAVIGATE') },
    cleanUpDeepLinkData: told('HUB_FORGET_LINK'),
    switchToTq: told('HUB_SWITCH'),
  };
}

/** With `?hub` in the address the hub has opened the client for its matches, with `?hub=carrom` for carrom. */
export function simulatedHub(): HubInputs {
  const opened = new URLSearchParams(window.location.search).get('hub');
  if (opened === null) return {};
  return hubInputs(host, opened === 'carrom' ? 'carrom' : 'VPX');
}
