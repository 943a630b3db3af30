export const WebView = {
  /** The web lobby is never shown inside the app. */
  WEBVIEW_RESTRICTED_URL_STR: 'lobby.html',
  WEBVIEW_LOGOUT_URL_STR: 'logout',
  /** `evtName` of what account, refer and promotion pages send. */
  WV_EVENTS: {
    GOTO_HOMEPAGE: 'TQLogoClick',
    CONNECT_FB_ACCOUNT: 'connectFacebookNative',
    REFRESH_BALANCE: 'refreshBalance',
    CLOSE_WEBVIEW: 'closeWebView',
    GET_CONTACTS: 'getContacts',
    GET_CONTACTS_CONSENT_STATUS: 'getAddressBookConsentStatus',
    SET_CONTACTS_CONSENT_STATUS: 'setAddressBookConsentStatus',
    FETCH_CONTACTS: 'fetchContacts',
    SHARE_TO_ALL: 'shareToAll',
    CHECK_PERMISSION: 'checkForPermission',
  },
  /** Numbered messages of the web-app container. */
  MESSAGE_IDS: {
    NATIVE_HW_BACK_CLICKED: 6,
    QUIZZER_PEXO_TO_VPX_EVENT: 31,
    SEND_QUIZZER_DATA: 32,
  },
  /** Keys of web-app addresses in the address registry. */
  pexoAppUrlKey: { QUIZZER: 'pexoQuizzer', SMART_WIN: 'pexoSmartWin' },
} as const;
