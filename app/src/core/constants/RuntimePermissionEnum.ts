/** The two numbers that go with a permission or location request to the host. */
export const RuntimePermissionEnum = {
  PEMISSION_TYPE: { LOCATION: 0, STORAGE: 1, CAMERA: 2, CONTACTS: 3 },
  ORIGIN_IDS: {
    VPX_JOIN_CONTEST: 0,
    VPX_ADD_CASH: 1,
    VPX_JOIN_PRIVATE_CONTEST: 2,
    VALIDATE_VPA: 3,
    VPX_BAF_CONTACT: 4,
    VPX_KYC_CAMERA: 5,
    VPX_KYC_STORAGE: 6,
    VPX_SPLASH: 7,
    CARROM_PLAY_NOW: 10,
    CARROM_ALREADY_PLAYING: 11,
    CARROM_ADD_CASH: 12,
    CARROM_INSUFFICIENCE_ADD_CASH: 13,
    DOWNLOAD_TEAM_STORAGE: 14,
    POKER_LAUNCH: 15,
  },
} as const;
