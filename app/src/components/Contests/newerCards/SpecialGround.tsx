import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useContestPlace } from '../contestPlace';

const RIGHT = { x: 1, y: 0.5 };
const LEFT = { x: 0, y: 0.5 };

/** Makes a featured contest stand out in its list. The configuration may name two colours of its own. */
export function SpecialGround() {
  const look = useContestPlace().appConfigs?.contestRevampViewConfig;
  const { contestCardGradientColor1: first, contestCardGradientColor2: second } = look ?? {};
  return (
    <LinearGradient
      colors={first && second ? [first, second] : ['#feffdf', '#edffe9']}
      start={RIGHT}
      end={LEFT}
      style={StyleSheet.absoluteFill}
    />
  );
}
