import type { Figure } from './figure';
import { type Loaded, sizeOf } from './loaded';
export const overLimits = (a: Loaded[], b: Loaded[]): Figure[] => { for (const l of a) console.error(l.initiatorType, l.decodedBodySize, l.name); return []; };
