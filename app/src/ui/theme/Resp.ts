import type { SizeSet } from './fontSize';
import { windowSize } from './windowSize';

/** Heights below 500 count as large, as do those from 813. */
export function sizeTier(height: number): keyof SizeSet {
  if (height >= 500 && height < 731) return 'sm';
  if (height >= 731 && height < 813) return 'md';
  return 'lg';
}

const tier = sizeTier(windowSize.height);

export function Resp(size: SizeSet): number;
export function Resp(size?: Partial<SizeSet>): number | null;
/** Null leaves the style property unset, so that the framework's default holds. */
export function Resp(size?: Partial<SizeSet>): number | null {
  return size?.[tier] || null;
}
