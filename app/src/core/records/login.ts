export type CheckLoginResponse = {
  loggedIn: boolean; // auto-login needs exactly true
  ssid: string;
  user_id: number;
  userId: number; // the same id under both names
  mobile: string;
  email?: string;
  loginId: string;
  isCashPlayer: boolean;
  pathc_unique: 'true' | 'false'; // TEXT: user has changed the given user name; "false" enables the user-name tooltip
  challenge?: string; // login challenge to store for the next auto-login
  cashBalance?: number;
  depositString?: number;
  withdrawableString?: number;
  nonwithdrawable?: number;
  promoCash?: number;
  funBalance?: number; // read only when cashBalance is present
  edsNotifierUrl?: string;
}; // notifier websocket, N
