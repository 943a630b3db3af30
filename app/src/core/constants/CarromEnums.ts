/**
 * Names the kinds of carrom game and of service fee.
 */
export const CarromEnums = {
  GAME_TYPE: { CASH: 'cash', PRACTICE: 'practice' },
  SERVICE_FEE_TYPE: { PERCENTAGE: 'percentage', ABSOLUTE: 'absolute' },
} as const;
