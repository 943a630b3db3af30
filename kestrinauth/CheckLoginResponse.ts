/** The body of the check-login reply, handed to the host unchanged. */
export type CheckLoginResponse = {
  loggedIn: boolean;
  ssid: string;
  user_id: number;
  userId: number;
  mobile: string;
  email?: string;
  loginId: string;
  isCashPlayer: boolean;
  /** Text: whether the user has changed the given user name. */
  pathc_unique: 'true' | 'false';
  challenge?: string;
  cashBalance?: number;
  depositString?: number;
  withdrawableString?: number;
  nonwithdrawable?: number;
  promoCash?: number;
  funBalance?: number;
  edsNotifierUrl?: string;
};
