/** Values of experiment paths. */
export const EE = {
  CRE_AB: { CONTROL: '1', PATH_A: '2', PATH_B: '3', PATH_C: '4', PATH_D: '5' },
  BRISOL_PATH: { control: '0', test: '1' },
} as const;
