/*
 * Paints the splash picture as static vector shapes on the field of 390 by 844 that
 * `WindowPicture` stretches over the window. The rays are worked out once, when the module loads,
 * and joined into a single path; everything else is written out as fixed coordinates.
 */
import { Circle, Defs, G, LinearGradient, Path, RadialGradient, Rect, Stop } from 'react-native-svg';
import { WindowPicture } from './WindowPicture';

/**
 * The glow, the ball and the turn of its seam repeat these numbers as literals, so moving the
 * centre means changing them too.
 */
const CENTRE = { x: 195, y: 400 };
/**
 * A point 600 units from the centre, as path text: angle 0 gives '795 400'. The farthest corner of
 * the field is about 485 away, so the rays end outside it. Each ray is a thin triangle 0.1 radians
 * wide, and 24 of them stand 15 degrees apart.
 */
const at = (angle: number) =>
  `${Math.round(CENTRE.x + 600 * Math.cos(angle))} ${Math.round(CENTRE.y + 600 * Math.sin(angle))}`;

/** In one path: the first picture is to be there at once. */
const RAYS = Array.from({ length: 24 }, (_, ray) => (ray * Math.PI) / 12)
  .map((angle) => `M${CENTRE.x} ${CENTRE.y}L${at(angle - 0.05)}L${at(angle + 0.05)}Z`)
  .join('');

/** The first picture of the product: a ball that flies out of the ground, towards the user. */
export function SplashScene() {
  // Later shapes cover earlier ones: sky, rays, glow, ball, seam, then the white ground with its
  // yellow edge. The last two paths share one curve and must change together.
  return (
    <WindowPicture>
      <Defs>
        <LinearGradient id="evening" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#ea2015" />
          <Stop offset="0.65" stopColor="#b41509" />
          <Stop offset="1" stopColor="#7d0d05" />
        </LinearGradient>
        <RadialGradient id="glow" cx="50%" cy="50%" r="50%">
          <Stop offset="0" stopColor="#ffd23d" stopOpacity="0.95" />
          <Stop offset="0.45" stopColor="#ff7a1a" stopOpacity="0.5" />
          <Stop offset="1" stopColor="#ea2015" stopOpacity="0" />
        </RadialGradient>
        <RadialGradient id="ball" cx="34%" cy="28%" r="78%">
          <Stop offset="0" stopColor="#ff8672" />
          <Stop offset="0.5" stopColor="#cf2113" />
          <Stop offset="1" stopColor="#5f0a04" />
        </RadialGradient>
      </Defs>
      <Rect width={390} height={844} fill="url(#evening)" />
      <Path d={RAYS} fill="#fff" fillOpacity={0.06} />
      <Circle cx={195} cy={400} r={210} fill="url(#glow)" />
      <Circle cx={195} cy={400} r={92} fill="url(#ball)" />
      <G stroke="#fff" strokeWidth={3.5} strokeDasharray="9 6" fill="none" transform="rotate(24 195 400)">
        <Path d="M174 311C212 362 212 438 174 489" />
        <Path d="M186 309C224 362 224 438 186 491" />
      </G>
      <Path d="M0 706Q195 640 390 706V844H0Z" fill="#fff" />
      <Path d="M0 706Q195 640 390 706" stroke="#fdec08" strokeWidth={4} fill="none" />
    </WindowPicture>
  );
}
