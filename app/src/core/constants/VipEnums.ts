/**
 * Club ids that tell VIP users, 2, from others, 1.
 */
export const VipEnums = {
  VIP_CLUB_ENUMS: { VIP_CLUB_ID: 2, NON_VIP_CLUB_ID: 1 },
} as const;
