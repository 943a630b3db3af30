import type { HubInputs } from '@/shell/root/useHubInputs';
import { host } from './modules';

const told =
  (name: string) =>
  (...values: unknown[]) =>
    void host.request(name, JSON.stringify(values));

/** With `?hub` in the address, the hub app shows the client inside itself; what the client asks of it is recorded. */
export const simulatedHub = (): HubInputs =>
  new URLSearchParams(window.location.search).has('hub')
    ? {
        bundleType: 'HALVORO',
        application: 'VPX',
        halvoroStackNavigation: { navigate: told('HUB_NAVIGATE') },
        cleanUpDeepLinkData: told('HUB_FORGET_LINK'),
        switchToTq: told('HUB_SWITCH'),
      }
    : {};
