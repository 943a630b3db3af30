import { isPlaystoreBuild } from '@/core/constants/flavour';
import { platformName } from '@/core/platformName';
import type { SimulatedHost } from './SimulatedHost';
import { serviceUrl } from './serviceUrl';

let events: EventSource | null = null;

export function stopRelay() {
  events?.close();
}

/** On a phone the host receives the service's messages for its user; here a stream of them is passed on. */
export function relayServiceEvents(host: SimulatedHost) {
  stopRelay();
  const app = `platform=${platformName()}&isNonCashAppVersion=${isPlaystoreBuild}`;
  events = new EventSource(`${serviceUrl()}/dev/host-events?${app}`, { withCredentials: true });
  events.onmessage = ({ data }) => {
    const { key, payload } = JSON.parse(data);
    host.deliver(key, payload);
  };
}
