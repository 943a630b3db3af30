/*
 * Draws a stadium as a backdrop at the bottom of its parent. It is positioned absolutely and takes
 * no room in the layout, so what is rendered after it lies on top.
 */
import { StyleSheet } from 'react-native';
import Svg, { Circle, Ellipse, G, Path } from 'react-native-svg';

/**
 * Twelve lights, three rows of four at steps of 5: x runs from 0 to 15, y from 0 to 10.
 */
const LIGHTS = [0, 1, 2].flatMap((row) => [0, 1, 2, 3].map((column) => ({ x: column * 5, y: row * 5 })));

const Mast = ({ x }: { x: number }) => (
  <G x={x} y={14}>
    <Path d="M9 16 7 92h6l-2-76Z" fill="#c3cfdb" />
    <Path d="M-3-3h26v18H-3Z" fill="#b3c1cf" />
    {LIGHTS.map((light) => (
      <Circle key={`${light.x}-${light.y}`} cx={light.x + 2.5} cy={light.y + 1} r={1.8} fill="#ffffff" />
    ))}
  </G>
);

/** An empty ground at the foot of the page. */
export const StadiumPicture = () => (
  <Svg viewBox="0 0 360 150" preserveAspectRatio="xMidYMax slice" style={styles.picture}>
    <Mast x={44} />
    <Mast x={296} />
    <Path d="M0 104c60-34 300-34 360 0v46H0Z" fill="#d5dee8" />
    <Path d="M0 116c70-28 290-28 360 0v34H0Z" fill="#c3cfdb" />
    <Ellipse cx={180} cy={152} rx={210} ry={34} fill="#b8dcc0" />
    <Ellipse cx={180} cy={152} rx={120} ry={19} fill="#a6d2b0" />
    <Path d="m170 136 20 0 4 14h-28Z" fill="#e6d9b8" />
  </Svg>
);

/**
 * 2.4 is 360 / 150, the shape of the view box, so the full width shows the whole picture.
 */
const styles = StyleSheet.create({
  picture: { position: 'absolute', left: 0, right: 0, bottom: 0, width: '100%', aspectRatio: 2.4 },
});
