/** One size in three tiers of window height. */
export type SizeSet = Readonly<{ sm: number; md: number; lg: number }>;

/**
 * The middle and large tiers share the second size: `tiers(14, 15.4)` gives 14 at `sm` and 15.4 at
 * both `md` and `lg`.
 */
const tiers = (sm: number, larger: number): SizeSet => ({ sm, md: larger, lg: larger });

/**
 * A size here is a whole set, not a number, and goes through `Resp` before a style can use it:
 * `Size14` becomes 14 in a window 700 high and 15.4 in one 800 high.
 */
export const fontSize = {
  Size5: tiers(5, 5.5),
  Size6: tiers(6, 6.6),
  Size7: tiers(7, 7.7),
  Size8: tiers(8, 8.8),
  Size9: tiers(9, 9.9),
  Size10: tiers(10, 11),
  Size11: tiers(11, 12.1),
  Size12: tiers(12, 13.2),
  Size13: tiers(13, 14.3),
  Size14: tiers(14, 15.4),
  Size15: tiers(15, 16.5),
  Size16: tiers(16, 17.6),
  Size17: tiers(17, 18.7),
  Size18: tiers(18, 19.8),
  Size19: tiers(19, 20.9),
  Size20: tiers(20, 22),
  Size21: tiers(21, 23.1),
  Size22: tiers(22, 24.2),
  Size24: tiers(24, 26.4),
  Size25: tiers(25, 27.5),
  Size26: tiers(26, 28.6),
  Size27: tiers(27, 29.7),
  Size30: tiers(30, 33),
  Size32: tiers(32, 34.2),
  Size35: tiers(35, 38.5),
  Size38: tiers(38, 41.8),
  Size40: tiers(40, 44),
  Size52: tiers(52, 55.8),
  basefont: 'RobotoCondensed-Regular',
  basefontBold: 'RobotoCondensed-Bold',
} as const;
