/*
 * Draws a ticket with a dashed tear line and a star as a vector, scaled by its height alone.
 */
import Svg, { Path } from 'react-native-svg';

/** A ticket is the way in, alone or beside the fee. */
export function TicketIcon({ height = 16.5, isWhite }: { height?: number; isWhite?: boolean }) {
  // Paper and print change together, so the star and the tear line stay visible on either ground.
  const [paper, print] = isWhite ? ['#ffffff', '#e02217'] : ['#e65c00', '#ffffff'];
  // The width keeps the 24 to 16 ratio of the view box: the default height of 16.5 gives 24.75.
  return (
    <Svg width={(height * 24) / 16} height={height} viewBox="0 0 24 16" style={{ flexShrink: 0 }}>
      <Path
        d="M2 0h20a2 2 0 0 1 2 2v3.2a2.9 2.9 0 0 0 0 5.6V14a2 2 0 0 1-2 2H2a2 2 0 0 1-2-2v-3.2a2.9 2.9 0 0 0 0-5.6V2a2 2 0 0 1 2-2Z"
        fill={paper}
      />
      <Path d="M8 2v12" stroke={print} strokeWidth={1.2} strokeDasharray="1.6 1.6" />
      <Path d="m15 4.2 1.2 2.4 2.6.4-1.9 1.9.5 2.6-2.4-1.2-2.4 1.2.5-2.6-1.9-1.9 2.6-.4Z" fill={print} />
    </Svg>
  );
}
