import type { AppState } from '../appStore';
import { ModalTypes } from '../modalTypes';

/** The login's reply comes first and stays until the logout; a hub that shows the client hands over its own. */
export const selectUserId = ({ root }: AppState) =>
  root.checkLoginResp.userId || root.configData.userParams?.userId || root.userParams?.userId;

/** The session has ended; the question stays in the queue until its user is back. */
export const selectMustLogIn = ({ appModals }: AppState) =>
  appModals.modals.some(({ modalType }) => modalType === ModalTypes.LogInAgain);

export const selectSessionId = ({ root }: AppState) =>
  root.configData.ssid || root.checkLoginResp.ssid || root.userParams?.ssid;
