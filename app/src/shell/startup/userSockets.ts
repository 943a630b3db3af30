/*
 * Connects a user's session to the notifier and hands its zone messages to the store.
 * `startNotifier` opens the connection, while `listenToZones` registers a listener and adds the
 * platform to each message.
 */
import { isPlaystoreBuild } from '@/core/constants/flavour';
import { Ws } from '@/core/constants/Ws';
import { getChannelId } from '@/core/helpers/CommonUtils';
import { handleNotifierMessage } from '@/core/notifier/handleNotifierMessage';
import { platformName } from '@/core/platformName';
import type { CheckLoginResponse } from '@/core/records/login';
import type { StoreAccess } from '@/core/store/storeAccess';
import { notifierEventWrapper } from '@/shell/services/sockets/sockets';

type User = Partial<CheckLoginResponse>;

/** The store flavour has no notifier. */
export function startNotifier({ ssid, userId, edsNotifierUrl }: User, usualAddress?: string) {
  // `||` rather than `??`, because `edsNotifierUrl` starts as an empty string in the start-up
  // state, and that too must give way to the usual address.
  const address = edsNotifierUrl || usualAddress;
  if (isPlaystoreBuild || !address || !ssid) return;
  notifierEventWrapper.init(address, ssid, userId, getChannelId(platformName()));
}

/** Passes the notifier's zones to the store; returns the way to stop. */
export const listenToZones = ({ dispatch }: StoreAccess) =>
  notifierEventWrapper.listen(Ws.EVENTS.NOTI_ZONES, (message) =>
    handleNotifierMessage({ ...message, OS: platformName() }, dispatch),
  );
