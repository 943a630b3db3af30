export type CheckLoginResponse = {
  /** Auto-login needs exactly true */
  loggedIn: boolean;
  ssid: string;
  user_id: number;
  /** The same id under both names */
  userId: number;
  mobile: string;
  email?: string;
  loginId: string;
  isCashPlayer: boolean;
  /** As text: whether the user has changed the name they were given. */
  pathc_unique: 'true' | 'false';
  /** Login challenge to store for the next auto-login */
  challenge?: string;
  cashBalance?: number;
  depositString?: number;
  withdrawableString?: number;
  nonwithdrawable?: number;
  promoCash?: number;
  /** Read only when cashBalance is present */
  funBalance?: number;
  edsNotifierUrl?: string;
};
