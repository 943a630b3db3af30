import type { AppState } from '../appStore';

/** The login's reply is there first; what it hands over counts as soon as it is stored. */
export const selectUserId = ({ root }: AppState) =>
  root.configData.userParams?.userId || root.checkLoginResp.userId || root.userParams?.userId;

export const selectSessionId = ({ root }: AppState) =>
  root.configData.ssid || root.checkLoginResp.ssid || root.userParams?.ssid;
