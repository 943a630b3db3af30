/*
 * Holds a fixed set of small vector drawings and shows one of them by name at the wanted size. The
 * drawings are built once, when the module loads, and each Mark puts the chosen one into an Svg of
 * its own. Within a drawing the later shapes lie over the earlier ones, so their order matters: in
 * the striker the circle of radius 10 covers the one of 11.5 but for a rim of 1.5.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { CarromDesignTokens } from '@/ui/theme/CarromDesignTokens';

const { base } = CarromDesignTokens;

/** Signs in colours of their own, each on a ground of 24 by 24. */
const marks = {
  live: (
    <>
      <Circle cx={12} cy={12} r={10} fill={base.success430} opacity={0.3} />
      <Circle cx={12} cy={12} r={5.5} fill={base.success430} />
    </>
  ),
  joined: (
    <>
      <Circle cx={12} cy={12} r={11} fill={base.success430} />
      <Path
        d="m6.5 12.4 3.8 3.8 7.2-7.6"
        fill="none"
        stroke={base.light0}
        strokeWidth={2.4}
        strokeLinecap="round"
      />
    </>
  ),
  info: (
    <>
      <Circle cx={12} cy={12} r={9.6} fill="none" stroke={base.secondary900} strokeWidth={1.8} />
      <Path d="M12 11v6M12 7.2v.2" stroke={base.secondary900} strokeWidth={2.2} strokeLinecap="round" />
    </>
  ),
  offer: (
    <>
      <Circle cx={12} cy={12} r={11} fill={base.success430} />
      <Path d="m8 16 8-8" stroke={base.light0} strokeWidth={2} strokeLinecap="round" />
      <Circle cx={8.6} cy={8.8} r={1.8} fill={base.light0} />
      <Circle cx={15.4} cy={15.2} r={1.8} fill={base.light0} />
    </>
  ),
  error: (
    <>
      <Circle cx={12} cy={12} r={11} fill={base.danger0} opacity={0.14} />
      <Circle cx={12} cy={12} r={8.4} fill={base.danger0} />
      <Path d="M12 7.6v5.2M12 16v.1" stroke={base.light0} strokeWidth={2.2} strokeLinecap="round" />
    </>
  ),
  /** The slider's thumb: a striker. */
  striker: (
    <>
      <Circle cx={12} cy={12} r={11.5} fill={base.primary370} />
      <Circle cx={12} cy={12} r={10} fill={base.primary670} />
      <Circle cx={12} cy={12} r={6.4} fill="none" stroke={base.primary370} strokeWidth={1.2} />
      <Circle cx={12} cy={12} r={2.6} fill={base.danger0} />
    </>
  ),
  board: (
    <>
      <Rect x={1.5} y={1.5} width={21} height={21} rx={3} fill={base.primary370} />
      <Rect x={4} y={4} width={16} height={16} rx={1} fill={base.primary870} />
      <Circle cx={5.6} cy={5.6} r={1.3} fill={base.dark200} />
      <Circle cx={18.4} cy={5.6} r={1.3} fill={base.dark200} />
      <Circle cx={5.6} cy={18.4} r={1.3} fill={base.dark200} />
      <Circle cx={18.4} cy={18.4} r={1.3} fill={base.dark200} />
      <Circle cx={12} cy={12} r={3.6} fill="none" stroke={base.danger0} strokeWidth={1} />
      <Circle cx={12} cy={12} r={1.4} fill={base.danger0} />
    </>
  ),
} satisfies Record<string, ReactNode>;

/**
 * The names come from the keys of marks. Since satisfies checks that object without widening its
 * type, a misspelt name fails to compile.
 */
type Props = { name: keyof typeof marks; size: number };

/**
 * The viewBox maps the 24 units to size, and strokes scale along: at size 48 a radius of 11
 * becomes 22 and a stroke of 2.4 becomes 4.8. A drawing that goes beyond 0 to 24 would be cut off.
 */
export const Mark = ({ name, size }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    {marks[name]}
  </Svg>
);
