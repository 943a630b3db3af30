/*
 * Draws the icon of a sport as vector shapes in a 24 by 24 box, scaled to the wanted size.
 * SportIcon picks the drawing by the sport's id and hands it the colour, which the shapes use as
 * stroke or fill.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import type { Sport } from '@/core/records/matches';

type Props = { sport: Sport; size: number; color: string };

/**
 * Spread first in a shape, so that a strokeWidth written after it wins, as the thinner seams of
 * the football do.
 */
const line = { fill: 'none', strokeWidth: 1.8, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

function Cricket({ color }: { color: string }) {
  return (
    <>
      <Path
        d="M15.4 3.2l-2.6 2.6m-.9-.6l1.6 1.6-7.2 9.9a1.9 1.9 0 0 1-2.8.2 1.9 1.9 0 0 1 .2-2.8z"
        {...line}
        stroke={color}
      />
      <Circle cx={17.5} cy={16.5} r={3.3} {...line} stroke={color} />
      <Path d="M15.8 14.6c1.2.9 2.2 2.1 2.9 3.6" {...line} strokeWidth={1.2} stroke={color} />
    </>
  );
}

function Kabaddi({ color }: { color: string }) {
  return (
    <>
      <Circle cx={14.6} cy={4.3} r={2.1} fill={color} />
      <Path
        d="M12.8 8.2l-3.4 5 4.4 2.2-1 5.4M9.4 13.2l-2.2 3.9-4 .3M12.8 8.2l3 3.6 5-.9M12.8 8.2l-5.2-.8-2.7 3"
        {...line}
        strokeWidth={2.2}
        stroke={color}
      />
    </>
  );
}

/**
 * The five seams start at the corners of the filled pentagon, such as 15.6 10.9, which is 12 8.3
 * moved by 3.6 2.6. Move both paths together.
 */
function Football({ color }: { color: string }) {
  return (
    <>
      <Circle cx={12} cy={12} r={8.9} {...line} stroke={color} />
      <Path d="M12 8.3l3.6 2.6-1.4 4.2H9.8l-1.4-4.2z" fill={color} />
      <Path
        d="M12 8.3V3.5M15.6 10.9l4.7-1.7M14.2 15.1l2.9 4.1M9.8 15.1l-2.9 4.1M8.4 10.9L3.7 9.2"
        {...line}
        strokeWidth={1.5}
        stroke={color}
      />
    </>
  );
}

/**
 * The keys are the ids of the sports; a new sport needs its drawing here, or there is nothing to
 * render for it.
 */
const drawings = { 1: Cricket, 2: Kabaddi, 3: Football };

/** Drawn in place, so that the tabs are whole from the first frame. */
export function SportIcon({ sport, size, color }: Props) {
  const Drawing = drawings[sport];
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Drawing color={color} />
    </Svg>
  );
}
