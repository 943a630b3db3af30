import type { SizeRecord } from './sizeByHeight';

const steps = [5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 24, 26, 27, 30] as const;
type Token = `Size${(typeof steps)[number]}`;

const grown = (size: number) => Math.round(size * 11) / 10;

/** `Size15` is 15 points in windows of a middling height and a tenth more in the others. */
export const LoginSizes = Object.fromEntries(
  steps.map((sm) => [`Size${sm}`, { sm, md: grown(sm), lg: grown(sm) }]),
) as Record<Token, SizeRecord>;
