import { type ReactNode, useId } from 'react';
import { View } from 'react-native';
import Svg, { Circle, Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import type { ESwitchAppName } from './apps';

type Art = { from: string; to: string; mark: ReactNode };

/** Each mark is drawn in a square of 40. */
const art: Record<ESwitchAppName, Art> = {
  zorvani: {
    from: '#e8261a',
    to: '#7d0d06',
    mark: <Path d="M20 5c7 7 10 11 10 17a10 10 0 0 1-20 0c0-3 2-6 4-8 0 3 1 4 3 5 1-5 0-9 3-14Z" />,
  },
  tavrelo: {
    from: '#1ba05a',
    to: '#06431f',
    mark: <Path d="M20 5c6 8 12 10 12 16a6 6 0 0 1-10 4l2 8h-8l2-8a6 6 0 0 1-10-4c0-6 6-8 12-16Z" />,
  },
  carrom: {
    from: '#d78a2c',
    to: '#643105',
    mark: (
      <>
        <Circle cx={20} cy={20} r={6} />
        <Path d="M6 6h8L6 14ZM34 6v8l-8-8ZM34 34h-8l8-8ZM6 34v-8l8 8Z" />
      </>
    ),
  },
  halvoro: {
    from: '#6d3be0',
    to: '#26105f',
    mark: <Path d="M8 7h7v10h10V7h7v26h-7V23H15v10H8Z" />,
  },
};

type AppLogoProps = { appName: ESwitchAppName; size: number };

export function AppLogo({ appName, size }: AppLogoProps) {
  const { from, mark } = art[appName];
  return (
    <Svg width={size} height={size} viewBox="0 0 40 40">
      <Rect width={40} height={40} rx={10} fill={from} />
      <G fill="#ffffff" transform="translate(4 4) scale(0.8)">
        {mark}
      </G>
    </Svg>
  );
}

type AppPreviewProps = { appName: ESwitchAppName; width: number; height: number };

/** How an app looks from afar. */
export function AppPreview({ appName, width, height }: AppPreviewProps) {
  const id = useId();
  const { from, to, mark } = art[appName];
  return (
    <View style={{ width, height, overflow: 'hidden', borderRadius: 15 }}>
      <Svg width={width} height={height} viewBox="0 0 200 350" preserveAspectRatio="xMidYMid slice">
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="0.6" y2="1">
            <Stop offset="0" stopColor={from} />
            <Stop offset="1" stopColor={to} />
          </LinearGradient>
        </Defs>
        <Rect width={200} height={350} fill={`url(#${id})`} />
        <Path d="M0 90 200 10v70L0 200ZM0 260 200 150v40L0 330Z" fill="#ffffff" opacity={0.07} />
        <G fill="#ffffff" transform="translate(52 74) scale(2.4)">
          {mark}
        </G>
        <G fill="#ffffff" opacity={0.2}>
          <Rect x={20} y={210} width={160} height={30} rx={8} />
          <Rect x={20} y={250} width={160} height={30} rx={8} />
          <Rect x={20} y={290} width={160} height={30} rx={8} />
        </G>
      </Svg>
    </View>
  );
}
