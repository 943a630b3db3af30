/*
 * Paints a stadium at night as static shapes on the field of 390 by 844, from the back to the
 * front: sky, floodlights, stands, crowd, pitch. The crowd's places come from remainders instead
 * of random numbers, so the picture is the same at each drawing. Person 7, for instance, stands at
 * x = 427 % 390 = 37 and y = 566 + 259 % 104 = 617.
 */
import { Circle, Defs, Ellipse, G, LinearGradient, Path, RadialGradient, Rect, Stop } from 'react-native-svg';
import { WindowPicture } from './WindowPicture';

/**
 * The x of the two masts, each 44 units from its side of the field. They also serve as React keys,
 * so no value may occur twice.
 */
const LIGHTS = [44, 346];
/** Between the logo and the form, on low phones too. */
const LAMPS_AT = 170;

/** Spread unevenly but always the same: the lights that people in the stands hold up. */
const CROWD = Array.from({ length: 90 }, (_, person) => ({
  x: (person * 61) % 390,
  y: 566 + ((person * 37) % 104),
  size: 0.8 + ((person * 13) % 5) * 0.35,
  strength: 0.08 + ((person * 7) % 6) * 0.045,
}));

/** A floodlit ground behind the login forms. */
export function StadiumNight() {
  // The order matters: the masts come before the stands, which cover their feet. The crowd reaches
  // down to y = 669 at most and so stays above the pitch, whose edge peaks at 692. A person's key
  // is unique because 61 and 390 share no factor, so 90 people get 90 different x values. The
  // pitch and its white edge use the same curve and must move together.
  return (
    <WindowPicture>
      <Defs>
        <LinearGradient id="sky" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#14060c" />
          <Stop offset="0.42" stopColor="#57100f" />
          <Stop offset="0.68" stopColor="#a81d10" />
          <Stop offset="1" stopColor="#3a0805" />
        </LinearGradient>
        <RadialGradient id="halo" cx="50%" cy="50%" r="50%">
          <Stop offset="0" stopColor="#fff6d8" stopOpacity="0.75" />
          <Stop offset="0.18" stopColor="#ffd9a0" stopOpacity="0.32" />
          <Stop offset="1" stopColor="#ff8a4a" stopOpacity="0" />
        </RadialGradient>
        <LinearGradient id="stands" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#5d0f0b" stopOpacity="0.2" />
          <Stop offset="1" stopColor="#1d0504" />
        </LinearGradient>
        <RadialGradient id="ground" cx="50%" cy="0%" r="95%">
          <Stop offset="0" stopColor="#1f6a2b" />
          <Stop offset="1" stopColor="#082511" />
        </RadialGradient>
      </Defs>
      <Rect width={390} height={844} fill="url(#sky)" />
      {LIGHTS.map((x) => (
        <G key={x}>
          <Path d={`M${x} ${LAMPS_AT + 14}V640`} stroke="#1d0504" strokeOpacity={0.5} strokeWidth={3} />
          <Circle cx={x} cy={LAMPS_AT} r={190} fill="url(#halo)" />
          <G fill="#fffdf2">
            {[-14, 0, 14].map((lamp) => (
              <Ellipse key={lamp} cx={x + lamp} cy={LAMPS_AT} rx={4.5} ry={3.2} />
            ))}
          </G>
        </G>
      ))}
      <Path d="M0 548Q195 606 390 548V844H0Z" fill="url(#stands)" />
      <G fill="#ffe3b8">
        {CROWD.map(({ x, y, size, strength }) => (
          <Circle key={`${x}-${y}`} cx={x} cy={y} r={size} fillOpacity={strength} />
        ))}
      </G>
      <Path d="M0 724Q195 660 390 724V844H0Z" fill="url(#ground)" />
      <Path d="M0 724Q195 660 390 724" stroke="#fff" strokeOpacity={0.35} strokeWidth={2} fill="none" />
      <Path d="M180 694H210L232 844H158Z" fill="#d9bd86" fillOpacity={0.32} />
    </WindowPicture>
  );
}
