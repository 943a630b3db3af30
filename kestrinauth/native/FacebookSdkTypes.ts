export type FacebookToken = { userID: string; accessToken: string; firstName?: string; lastName?: string };

/** The four operations of the phone's Facebook login that the package uses. All of them may reject. */
export interface FacebookSdk {
  logOut(): Promise<void>;
  logIn(permissions: readonly string[]): Promise<{ isCancelled: boolean }>;
  currentAccessToken(): Promise<FacebookToken | null>;
  graphRequest(path: string): Promise<{ name?: string; email?: string }>;
}
