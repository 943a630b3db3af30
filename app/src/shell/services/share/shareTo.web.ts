import { host } from '@host/modules';
import type { Messenger } from './Messenger';

/** The simulated phone has both apps, unless a script refuses. */
export const shareTo = (messenger: Messenger, message: string) =>
  new Promise<boolean>((resolve) => {
    const payload = JSON.stringify({ messenger, message });
    void host.request(
      'SHARE_TO',
      payload,
      () => resolve(true),
      () => resolve(false),
    );
  });
