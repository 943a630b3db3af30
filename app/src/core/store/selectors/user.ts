import type { AppState } from '../appStore';

/** The login's reply comes first and stays until the logout; a hub that shows the client hands over its own. */
export const selectUserId = ({ root }: AppState) =>
  root.checkLoginResp.userId || root.configData.userParams?.userId || root.userParams?.userId;

export const selectSessionId = ({ root }: AppState) =>
  root.configData.ssid || root.checkLoginResp.ssid || root.userParams?.ssid;
