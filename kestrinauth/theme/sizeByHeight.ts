import { Dimensions } from 'react-native';

export type SizeRecord = { sm: number; md: number; lg: number };

/** Only windows of a middling height take the smaller lengths; a very low one is as roomy as a tall one. */
export function heightClass(height: number): keyof SizeRecord {
  if (height >= 600 && height < 731) return 'sm';
  return height >= 731 && height < 812 ? 'md' : 'lg';
}

const { width, height } = Dimensions.get('window');
const windowClass = heightClass(height);

/** Where only little room may go to the edges: the longest hint stands beside the country code. */
export const isNarrow = width < 350;

/** The length for this window; null, which fixes no length, where the record has none. */
export const sizeByHeight = (size?: Partial<SizeRecord> | null, of = windowClass): number | null =>
  size?.[of] || null;
